import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AppThunk } from '@/core/hooks';
import type { UploadOwner } from '@/core/tusService';
import { externalLinks } from '@/foundation/config';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, translate as translateNow, useTranslation } from '@/i18n';
import { CancelAndSave, FieldScrollView, InfoText, openLink, TextInput, usePressLock } from '@/kit';
import { isForPost } from '../picker/checkPicks';
import type { PanelProps } from '../picker/types';
import type { MediaOutcome } from '../sortOutMedia';
import { PanelLayout } from './PanelLayout';
import { fetchMedia, useHandOn } from './useHandOn';

/** Only the service's answer tells what kind of media lies at an address, so whether it fits is checked after that. */
const fetchFitting =
  (url: string, owner: UploadOwner): AppThunk<Promise<MediaOutcome>> =>
  async (dispatch, getState) => {
    const failureText = translateNow(AppStrings.NEW_POST_ERROR_UPLOAD_URL);
    const outcome = await dispatch(fetchMedia([{ url }], owner, failureText));
    const [first] = outcome.media;
    if (!first || !isForPost(owner)) return outcome;

    const { customizations, customizingProvider } = getState().newPost;
    const held = customizations[customizingProvider]?.media ?? [];
    const fits = held.every(item => (item.type ?? item.uploadInfo?.mediaType) === first.type);
    return fits ? outcome : { media: [], error: translateNow(AppStrings.MEDIA_YOU_CANNOT_MIX_MEDIA) };
  };

export function AddMediaFromUrl(panel: PanelProps) {
  const { translate } = useTranslation();
  const handOn = useHandOn(panel);
  const [url, setUrl] = useState('');
  const { press: submit, isLocked: isWaiting } = usePressLock(() => handOn(fetchFitting(url, panel.owner)));

  return (
    <PanelLayout
      footer={
        <CancelAndSave
          saveTitle={AppStrings.MEDIA_USE_MEDIA}
          canSave={url !== ''}
          canCancel={!isWaiting}
          isLoading={isWaiting}
          onSave={submit}
          onCancel={panel.onClose}
        />
      }
    >
      <FieldScrollView contentContainerStyle={styles.form}>
        <InfoText
          type={infoType.info}
          text={translate(AppStrings.MEDIA_YOU_CAN_PASTE_LINKS)}
          pressableText={translate(AppStrings.MEDIA_PRESS_TO_LEARN_MORE)}
          onPressPressableText={() => openLink(externalLinks.mediaDownloader)}
        />
        <TextInput
          title={AppStrings.NEW_POST_UPLOAD_FROM_EXTERNAL_URL}
          placeholder={AppStrings.NEW_POST_HTTPS}
          value={url}
          onChangeText={setUrl}
          helperText={isWaiting ? translate(AppStrings.NEW_POST_THIS_MAY_TAKE_A_WHILE) : undefined}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          onSubmitEditing={() => url !== '' && submit()}
        />
      </FieldScrollView>
    </PanelLayout>
  );
}

const styles = StyleSheet.create({ form: { paddingHorizontal: spacing.xl, paddingTop: spacing.xs, gap: spacing.xl } });
