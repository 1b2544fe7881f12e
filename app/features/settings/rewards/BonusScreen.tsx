import { useIsFocused } from '@react-navigation/native';
import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserProfile } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { webAppUrl } from '@/foundation/config';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, Divider, FormScreen, openLink, PopUp, SectionHead, Text, useOverlay } from '@/kit';
import { bonusTypes } from './bonuses';
import { BonusItem } from './BonusItem';
import { FeedbackQuestionnaire } from './FeedbackQuestionnaire';
import { ambassadorReward, rewardSections, type Reward } from './rewards';

const closingText =
  "Discounts are awarded manually within 1-2 business days. Please contact us if it's taking longer than that.";

export function BonusScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const bonuses = useAppSelector(state => state.users.userProfile?.settings.bonuses);
  const questionnaire = useOverlay();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) void dispatch(getUserProfile());
  }, [dispatch, isFocused]);

  function claim({ type }: Reward) {
    if (type === bonusTypes.feedback) questionnaire.open();
    else if (type === ambassadorReward.type) openLink(`${webAppUrl}/ambassador`);
    else openLink(`${webAppUrl}/bonus/${encodeURIComponent(type)}?id=${userId}`);
  }

  const sections = bonuses ? rewardSections(bonuses).filter(({ rewards }) => rewards.length > 0) : [];
  return (
    <FormScreen style={styles.sections}>
      {sections.map(({ title, rewards }) => (
        <View key={title ?? ''} style={styles.section}>
          {title ? <SectionHead small noTranslation title={title} /> : null}
          <Card>
            {rewards.map((reward, index) => (
              <Fragment key={reward.type}>
                {index > 0 && <Divider />}
                <BonusItem reward={reward} onPress={() => claim(reward)} />
              </Fragment>
            ))}
          </Card>
        </View>
      ))}
      <Text color="textMuted">{closingText}</Text>
      <PopUp {...questionnaire.props} title={translate(AppStrings.SETTINGS_FEEDBACK)}>
        <FeedbackQuestionnaire onCancel={questionnaire.hide} onContinue={questionnaire.hide} />
      </PopUp>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ sections: { gap: spacing.xxl }, section: { gap: spacing.md } });
