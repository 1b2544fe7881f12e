import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserProfile, updateProfile } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import { webSiteUrl } from '@/foundation/config';
import { FONT_MEDIUM, spacing } from '@/foundation/theme';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { CancelAndSave, CheckboxWithText, Info, openLink, Text, TextInput } from '@/kit';

const linkTo = (path: string) => (
  <Text color="link" style={FONT_MEDIUM} onPress={() => openLink(`${webSiteUrl}${path}`)} />
);

/** The content of the pop-up in which the user names who referred them. That can be done only once. */
export function AddReferrerModal({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isSaving = useAppSelector(state => state.users.updateUserInformationLoading);
  const [text, setText] = useState('');
  const [isConfirmed, setIsConfirmed] = useState(false);
  const username = text.trim();

  async function save() {
    const result = await dispatch(updateProfile({ referred_by: username }));
    // The name may be saved although no answer has come, to this try or an earlier one.
    const profile = failed(result) ? await dispatch(getUserProfile(true)) : undefined;
    if (succeeded(result) || (succeeded(profile) && profile.payload.data.referred_by)) onClose();
    else if (failed(result)) showError(firstError(result));
  }

  return (
    <>
      <View>
        <View style={styles.question}>
          <Text style={styles.caption}>{translate(AppStrings.SETTINGS_ADD_REFERRER_INPUT_TITLE)}</Text>
          <Info top size={18} tooltipText={AppStrings.SETTINGS_ADD_REFERRER_TOOLTIP} />
        </View>
        <TextInput
          placeholder={AppStrings.SETTINGS_USERNAME}
          value={text}
          onChangeText={setText}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
        />
      </View>
      <CheckboxWithText
        text={AppStrings.SETTINGS_ADD_REFERRER_CONFIRMATION}
        checked={isConfirmed}
        onPress={() => setIsConfirmed(!isConfirmed)}
      />
      <Text color="textMuted">
        <LocalizedText
          textKey={AppStrings.SETTINGS_ADD_REFERRER_DESCRIPTION}
          components={{ ambassador: linkTo('/ambassador'), employee: linkTo('/about') }}
        />
      </Text>
      <CancelAndSave
        canSave={isConfirmed && username !== ''}
        canCancel={!isSaving}
        isLoading={isSaving}
        onSave={save}
        onCancel={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.xs },
  caption: { ...FONT_MEDIUM, flexShrink: 1 },
});
