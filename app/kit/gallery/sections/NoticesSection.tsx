import { hideNetInfo, showError, showNetInfo, showSuccess } from '@/foundation/banners';
import { helpUrl } from '@/foundation/config';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, EmptyPlaceholder, FormScreen, Indicator, Info, InfoText } from '../..';
import { Specimen } from '../Specimen';

export function NoticesSection() {
  const { translate } = useTranslation();
  const sentence = translate(AppStrings.NEW_POST_X_COMMUNITY_DISCLAIMER);
  const banners = {
    Error: () => showError(translate(AppStrings.APP_REQUEST_FAILED)),
    Success: () => showSuccess(translate(AppStrings.PLACEHOLDERS_SAVE), sentence),
    Offline: showNetInfo,
    Online: hideNetInfo,
  };

  return (
    <FormScreen>
      <Specimen name="Banners" inRow>
        {Object.entries(banners).map(([name, show]) => (
          <Button key={name} title={name} noTranslation buttonType="tertiary" onPress={show} />
        ))}
      </Specimen>
      <Specimen name="Info" inRow>
        <Info tooltipText="Number of times this post was seen" noTranslation plural helperText="1.2K" link={helpUrl} />
        <Info
          tooltipText={AppStrings.NEW_POST_X_COMMUNITY_DISCLAIMER}
          text={AppStrings.NEW_POST_COMMUNITY}
          color="errorText"
          top
        />
      </Specimen>
      <Specimen name="InfoText">
        <InfoText
          type={infoType.info}
          text={sentence}
          pressableText={translate(AppStrings.MEDIA_PRESS_TO_LEARN_MORE)}
          onPressPressableText={() => showSuccess('The phrase')}
        />
        <InfoText type={infoType.warning} text={sentence} onPress={() => showSuccess('The notice')} />
        <InfoText type={infoType.error} text={sentence} />
        <InfoText type={infoType.success} text={sentence} />
      </Specimen>
      <Specimen name="Indicator" inRow>
        <Indicator size={20} />
        <Indicator />
        <Indicator size={64} />
      </Specimen>
      <Specimen name="EmptyPlaceholder">
        <EmptyPlaceholder description={AppStrings.NEWS_NO_MEDIA} />
        <EmptyPlaceholder
          description={AppStrings.PLACEHOLDERS_NO_DATA}
          tooltip={AppStrings.NEW_POST_X_COMMUNITY_DISCLAIMER}
        />
      </Specimen>
    </FormScreen>
  );
}
