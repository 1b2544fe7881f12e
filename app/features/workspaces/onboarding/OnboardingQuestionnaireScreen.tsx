import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { updateUserProfile } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showError } from '@/foundation/banners';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, ButtonRow, Card, type RouteProps } from '@/kit';
import { ChoiceField } from './ChoiceField';
import { onboardingQuestionnaire, type OnboardingQuestion } from './questions';
import { WelcomePage } from './WelcomePage';

/** The service gets the text as the user read it. So it is kept here: the language may change before it is sent. */
type Answers = Partial<Record<OnboardingQuestion['key'], { option: TextKey; text: string }>>;

export function OnboardingQuestionnaireScreen({ navigation }: RouteProps<'OnboardingQuestionnaireScreen'>) {
  const { translate } = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const isSaving = useAppSelector(state => state.users.updateUserProfileLoading);
  const [answers, setAnswers] = useState<Answers>({});

  const goOn = () => navigation.navigate('CreateWorkspaceScreen');

  async function save() {
    if (onboardingQuestionnaire.some(({ key, required }) => required && !answers[key])) {
      return showError(translate(AppStrings.WORKSPACES_YOU_NEED_TO_ANSWER_ALL_THE_QUESTIONS));
    }
    const persona = Object.fromEntries(Object.entries(answers).map(([key, { text }]) => [key, text]));
    const result = await dispatch(updateUserProfile(userId ?? '', { persona }));
    if (wentThrough(result) && navigation.isFocused()) goOn();
  }

  return (
    <WelcomePage
      motif="questions"
      title={AppStrings.WORKSPACES_WE_LIKE_TO_KNOW_YOU_BETTER}
      text={AppStrings.WORKSPACES_HELP_US_BY_ANSWERING_QUESTIONS}
      footer={
        <ButtonRow>
          <Button buttonType="cancel" title={AppStrings.WORKSPACES_SKIP} onPress={goOn} />
          <Button title={AppStrings.PLACEHOLDERS_CONTINUE} onPress={save} />
        </ButtonRow>
      }
    >
      <Card kind="outlined" style={styles.questions}>
        {onboardingQuestionnaire.map(({ key, question, required, options }) => (
          <ChoiceField
            key={key}
            title={question}
            required={required}
            options={options}
            disabled={isSaving}
            value={answers[key]?.option}
            onChange={option => setAnswers({ ...answers, [key]: { option, text: translate(option) } })}
          />
        ))}
      </Card>
    </WelcomePage>
  );
}

const styles = StyleSheet.create({ questions: { gap: spacing.lg } });
