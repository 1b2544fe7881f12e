import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateInstagramStory, offersReminder } from '@/features/composer-state';
import type { Provider } from '@/foundation/records';
import { reminderInfo } from '@/foundation/rules/composerOptions';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, Radio, SectionHead } from '@/kit';
import { isAutomatic } from './optionRules';
import { TikTokOptions } from './tiktok/TikTokOptions';

/** Asks whether the service publishes the version or reminds the user to, where its kind leaves the choice. */
export function AutomaticStory({ provider, style }: { provider: Provider; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isShown = useAppSelector(state =>
    offersReminder(provider, getVersion(state, provider), state.newPost.selectedAccounts),
  );
  const reminder = useAppSelector(state => !isAutomatic(getVersion(state, provider)));
  if (!isShown) return null;

  return (
    <View style={[styles.block, style]}>
      <View role="radiogroup" aria-label={translate(AppStrings.NEW_POST_HOW_WOULD_YOU_LIKE_TO_POST)}>
        <SectionHead small title={AppStrings.NEW_POST_HOW_WOULD_YOU_LIKE_TO_POST} />
        <Radio
          text={AppStrings.NEW_POST_POST_AUTOMATICALLY}
          isChecked={!reminder}
          onPress={() => dispatch(newPostUpdateInstagramStory(false))}
        />
        <Radio
          text={AppStrings.NEW_POST_GET_A_REMINDER}
          isChecked={reminder}
          onPress={() => dispatch(newPostUpdateInstagramStory(true))}
        />
      </View>
      {reminder && <InfoText type={infoType.info} text={translate(reminderInfo(provider))} />}
      {provider === 'tiktok' && <TikTokOptions />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { paddingTop: spacing.sm, gap: spacing.md } });
