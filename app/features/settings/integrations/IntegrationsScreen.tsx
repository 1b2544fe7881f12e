import { updateProfile } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError } from '@/core/request';
import { showError } from '@/foundation/banners';
import { externalLinks } from '@/foundation/config';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Button, ButtonRow, Card, Disc, FormScreen, openLink, PopUp, Row, Text, useOverlay } from '@/kit';
import { AIIntegrationPopup } from './AIIntegrationPopup';

/** Lets the AI features run on the user's own key. */
export function IntegrationsScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isConnected = useAppSelector(state => Boolean(state.users.userProfile?.open_ai_key));
  const keyPopUp = useOverlay();

  async function removeKey() {
    const result = await dispatch(updateProfile({ open_ai_key: '' }));
    if (failed(result)) showError(firstError(result));
  }

  return (
    <FormScreen>
      <Card>
        <Row noTranslation left={<Disc icon="sparkles" size={40} />} title="OpenAI" />
        <OpenAIInfo />
        <ButtonRow>
          {isConnected && (
            <Button buttonType="destructive" title={AppStrings.INTEGRATIONS_REMOVE} onPress={removeKey} />
          )}
          <Button
            title={isConnected ? AppStrings.INTEGRATIONS_REAUTHORIZE : AppStrings.INTEGRATIONS_CONNECT}
            onPress={() => keyPopUp.open()}
          />
        </ButtonRow>
      </Card>
      <PopUp {...keyPopUp.props} title={translate(AppStrings.INTEGRATIONS_CONNECT_OPEN_AI)}>
        <AIIntegrationPopup onCancel={keyPopUp.hide} />
      </PopUp>
    </FormScreen>
  );
}

function OpenAIInfo() {
  return (
    <Text color="textMuted">
      <LocalizedText
        textKey={AppStrings.INTEGRATIONS_AI_ASSIST_POWERED_BY}
        components={{
          contact: <Text variant="tags" color="link" onPress={() => openLink(externalLinks.aiAssist)} />,
        }}
      />
    </Text>
  );
}
