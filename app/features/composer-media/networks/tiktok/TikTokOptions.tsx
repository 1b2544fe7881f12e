import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, updateTikTokOptions } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { TikTokPrivacy } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CheckboxWithText, ContextMenuList, Dropdown, FieldLabel, SwitchRow } from '@/kit';
import { Disclosure } from './Disclosure';
import { humanizeTikTokOptions } from './privacy';
import { interactions } from './tikTokRules';
import { useTikTokDetails } from './useTikTokDetails';

const interactionTitles = {
  comment: AppStrings.NEW_POST_COMMENT,
  duet: AppStrings.NEW_POST_DUET,
  stitch: AppStrings.NEW_POST_STITCH,
};

/** What TikTok demands to know about a photo or a video that the service publishes. */
export function TikTokOptions() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const type = useAppSelector(state => getVersion(state, 'tiktok').type);
  const { details, info } = useTikTokDetails();
  const { privacy, hasDiscloseVideoContent: isDisclosed } = details;
  if (details.reminder || (type !== 'photo' && type !== 'video')) return null;

  const choosePrivacy = (level: TikTokPrivacy) => {
    if (level === 'SELF_ONLY' && isDisclosed) showError(translate(AppStrings.NEW_POST_CANNOT_SET_TO_PRIVATE));
    else dispatch(updateTikTokOptions(level, 'privacy'));
  };

  return (
    <>
      <Dropdown
        mode="outlined"
        title={translate(AppStrings.NEW_POST_WHO_CAN_VIEW_VIDEO)}
        placeholder={AppStrings.NEW_POST_SELECT_AN_OPTION}
        value={privacy && humanizeTikTokOptions[privacy]}
        dropdown={
          <ContextMenuList
            isTall
            items={info?.privacy_level_options ?? []}
            renderItem={level => (level in humanizeTikTokOptions ? translate(humanizeTikTokOptions[level]) : level)}
            isSelected={level => level === privacy}
            onSelect={choosePrivacy}
          />
        }
      />
      <View>
        <FieldLabel text={translate(AppStrings.NEW_POST_ALLOW_USERS_TO)} />
        <View style={styles.interactions}>
          {interactions
            .filter(option => type === 'video' || option === 'comment')
            .map(option => (
              <CheckboxWithText
                key={option}
                text={interactionTitles[option]}
                checked={Boolean(details[option])}
                disabled={!info || info[`${option}_disabled`]}
                onPress={() => dispatch(updateTikTokOptions(!details[option], option))}
              />
            ))}
        </View>
      </View>
      <SwitchRow
        text={AppStrings.NEW_POST_DISCLOSE_VIDEO_CONTENT}
        value={isDisclosed}
        // If the account offers only this level, both can be set: it must then be possible to turn the switch off.
        disabled={privacy === 'SELF_ONLY' && !isDisclosed}
        onValueChange={value => dispatch(updateTikTokOptions(value, 'hasDiscloseVideoContent'))}
      />
      {type === 'photo' && (
        <SwitchRow
          text={AppStrings.NEW_POST_ADD_RECOMMENDED_MUSIC_TIKTOK}
          value={details.auto_add_music}
          onValueChange={value => dispatch(updateTikTokOptions(value, 'auto_add_music'))}
        />
      )}
      <Disclosure details={details} />
    </>
  );
}

const styles = StyleSheet.create({
  interactions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.xl },
});
