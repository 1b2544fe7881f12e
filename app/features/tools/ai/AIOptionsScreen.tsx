import { useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, singleError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { AiChoices, AiForm } from '@/foundation/records';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FailedState, FormScreen, Screen, ScreenLoading, useHeaderTitle, type RouteProps } from '@/kit';
import { usePaging } from '@/kit/list';
import { getAIToolsConfig, putAIToolsSubmit } from '../actions';
import { ComponentMapper } from './ComponentMapper';
import { navigateToResults } from './navigateToResults';

/** The form of one AI writer, as the service describes it. */
export function AIOptionsScreen({ navigation, route }: RouteProps<'AIOptionsScreen'>) {
  const { type } = route.params;
  const dispatch = useAppDispatch();
  const { language, translate } = useTranslation();
  const [form, setForm] = useState<AiForm>({});
  const [aiOptions, setAIOptions] = useState<AiChoices>({});

  const load = usePaging({
    query: type,
    async load() {
      const result = await dispatch(getAIToolsConfig(language));
      if (succeeded(result)) setForm(result.payload.data?.[type] ?? {});
      return result;
    },
  });

  useHeaderTitle(translate(route.params.title));

  async function generate() {
    const result = await dispatch(putAIToolsSubmit({ [type]: aiOptions }, language));
    if (failed(result)) showError(singleError(result.payload?.data) ?? firstError(result));
    if (succeeded(result) && navigation.isFocused()) navigateToResults(type, navigation, result.payload.data);
  }

  if (load.loading) return <ScreenLoading />;
  if (load.failed) {
    return (
      <Screen>
        <FailedState message={load.error} onRetry={load.reload} />
      </Screen>
    );
  }

  const action = (typeof form.cta === 'string' && form.cta) || translate(AppStrings.PLACEHOLDERS_GENERATE);
  return (
    <FormScreen
      footer={<Button noTranslation buttonType="tertiary" icon="sparkles" title={action} onPress={generate} />}
    >
      <ComponentMapper toolsConfig={form} aiOptions={aiOptions} setAIOptions={setAIOptions} />
    </FormScreen>
  );
}
