import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getCommunities, getVersion, newPostUpdateDetail } from '@/features/composer-state';
import type { Community } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, Info, InfoText, SectionHead, SwitchRow, TextOptionItem } from '@/kit';
import { SearchChoice } from './SearchChoice';

/** The content of the pop-up in which an X post gets its community. */
export function XCommunitiesModal({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const stored = useAppSelector(state => getVersion(state, 'twitter').details?.community);
  const isAsking = useAppSelector(state => state.newPostOptions.getXCommunitiesLoading);
  const [community, setCommunity] = useState(
    stored ? { ...stored, share_with_followers: stored.share_with_followers ?? true } : undefined,
  );

  const save = () => {
    dispatch(newPostUpdateDetail('community', community));
    onClose();
  };

  return (
    <>
      <InfoText type={infoType.info} text={translate(AppStrings.NEW_POST_X_COMMUNITY_DISCLAIMER)} />
      <View style={styles.choice}>
        <SectionHead
          small
          title={AppStrings.NEW_POST_CHOOSE_A_TWITTER_COMMUNITY}
          beside={<Info size={18} tooltipText={AppStrings.NEW_POST_CHOOSE_A_COMMUNITY_TOOLTIP} />}
        />
        <SearchChoice<Community>
          label={AppStrings.NEW_POST_COMMUNITY}
          placeholder={AppStrings.NEW_POST_ADD_A_COMMUNITY}
          ask={term => dispatch(getCommunities(term))}
          chosen={community}
          renderItem={({ name, info }) => <TextOptionItem noTranslation text={name} description={info} />}
          onChoose={chosen => setCommunity(chosen && { ...chosen, share_with_followers: true })}
        />
      </View>
      {community && (
        <SwitchRow
          text={AppStrings.NEW_POST_ALSO_SHARE_WITH_FOLLOWERS}
          value={community.share_with_followers}
          onValueChange={share_with_followers => setCommunity({ ...community, share_with_followers })}
        />
      )}
      <CancelAndSave isLoading={isAsking} onCancel={onClose} onSave={save} />
    </>
  );
}

const styles = StyleSheet.create({ choice: { gap: spacing.sm } });
