import { useEffect } from 'react';
import { isAndroid } from '@/device/platform';
import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { hasAndroidPermission } from '@/foundation/utils/downloads';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FormScreen, PopUp, ProgressPopUp, TextInput } from '@/kit';
import { ContactSupportText } from '../ContactSupportText';
import { useDownloader } from './useDownloader';

export function DownloaderScreen() {
  const { translate } = useTranslation();
  const { text, setText, isRunning, progress, hasFailed, popUpProps, onDownloadPress } = useDownloader();

  // Asked early; a refusal shows when the first file is saved.
  useEffect(() => {
    if (isAndroid) void hasAndroidPermission();
  }, []);

  const footer = (
    <>
      <Button
        buttonType="tertiary"
        icon="download"
        title={AppStrings.TOOLS_DOWNLOAD}
        isLoading={isRunning}
        onPress={() => onDownloadPress(text)}
      />
      {hasFailed && <ContactSupportText />}
    </>
  );

  return (
    <FormScreen footer={footer}>
      <TextInput
        multiline
        title={AppStrings.NEW_POST_HTTPS}
        keyboardType="url"
        autoCapitalize="none"
        pattern={validationPatterns.fieldNotEmpty}
        errorMessage={translate(AppStrings.SETTINGS_THIS_FIELD_IS_REQUIRED)}
        value={text}
        onChangeText={setText}
      />
      <PopUp {...popUpProps} label={translate(AppStrings.TOOLS_DOWNLOADING_MEDIA)}>
        <ProgressPopUp
          title={progress ? AppStrings.TOOLS_SAVING_MEDIA : AppStrings.TOOLS_DOWNLOADING_MEDIA}
          subtitle={AppStrings.TOOLS_DOWNLOADING_MEDIA_SUBTITLE}
          showProgress={progress !== undefined}
          received={progress?.received}
          total={progress?.total}
          currentMedia={progress && progress.index + 1}
          numberOfMedias={progress?.numberOfDownloads}
        />
      </PopUp>
    </FormScreen>
  );
}
