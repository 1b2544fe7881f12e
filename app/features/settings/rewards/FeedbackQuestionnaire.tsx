import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserProfile, sendFeedback, type Feedback } from '@/core/actions/profile';
import { useAppDispatch } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, FieldLabel, IconButton, LabelledInput } from '@/kit';

const questions = [
  ['source', AppStrings.SETTINGS_HOW_DID_YOU_HEAR_ABOUT_US],
  ['best_thing', AppStrings.SETTINGS_WHICH_FEATURE_DID_YOU_LIKE_THE_MOST],
  ['worst_thing', AppStrings.SETTINGS_WHAT_DONT_YOU_LIKE],
  ['killer_feature', AppStrings.SETTINGS_WHAT_WOULD_A_KILLER_FEATURE_BE],
  ['payment', AppStrings.SETTINGS_HOW_MUCH_ARE_YOU_WILLING_TO_PAY],
  ['comment', AppStrings.SETTINGS_OPTIONAL_ANY_OTHER_COMMENTS],
] as const;

const unanswered: Feedback = {
  stars: 0,
  source: '',
  best_thing: '',
  worst_thing: '',
  killer_feature: '',
  payment: '',
  comment: '',
};

interface Props {
  onCancel: () => void;
  /** After the service has taken the answers. */
  onContinue: () => void;
}

/** The content of the pop-up of the feedback reward. */
export function FeedbackQuestionnaire({ onCancel, onContinue }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [answers, setAnswers] = useState(unanswered);
  const answer = (change: Partial<Feedback>) => setAnswers(given => ({ ...given, ...change }));
  const isComplete = answers.stars > 0 && questions.every(([name]) => name === 'comment' || answers[name] !== '');
  const satisfaction = translate(AppStrings.SETTINGS_HOW_SATISFIED_ARE_YOU);

  async function submit() {
    const result = await dispatch(sendFeedback(answers));
    if (!wentThrough(result, AppStrings.SETTINGS_ERROR_SUBMITTING_FEEDBACK)) return;
    showSuccess(translate(AppStrings.SETTINGS_SUCCESSFULLY_SENT_FEEDBACK));
    void dispatch(getUserProfile());
    onContinue();
  }

  return (
    <>
      <View>
        <FieldLabel text={satisfaction} />
        <View role="radiogroup" aria-label={satisfaction} style={styles.stars}>
          {[1, 2, 3, 4, 5].map(stars => (
            <IconButton
              key={stars}
              role="radio"
              aria-checked={stars === answers.stars}
              label={translate(AppStrings.SETTINGS_STARS_OF_FIVE, { stars })}
              icon="star"
              size={28}
              filled={stars <= answers.stars}
              color={stars <= answers.stars ? 'primary' : 'borderStrong'}
              onPress={() => answer({ stars })}
            />
          ))}
        </View>
      </View>
      {questions.map(([name, title]) => (
        <LabelledInput key={name} title={title} value={answers[name]} onChangeText={text => answer({ [name]: text })} />
      ))}
      <CancelAndSave
        saveTitle={AppStrings.PLACEHOLDERS_SUBMIT}
        canSave={isComplete}
        onSave={submit}
        onCancel={onCancel}
      />
    </>
  );
}

const styles = StyleSheet.create({ stars: { flexDirection: 'row' } });
