import { useLayoutEffect, useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { AiChoices, AiForm } from '@/foundation/records';
import type { AiToolType } from '@/foundation/tables/tools';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FailedState, FormScreen, Screen, ScreenLoading, type RouteProps } from '@/kit';
import { usePaging } from '@/kit/list';
import { getAIToolsConfig, putAIToolsSubmit } from '../actions';
import { ComponentMapper } from './ComponentMapper';

const resultScreens: Record<AiToolType, 'TitleResultsScreen' | 'ParagraphResultsScreen'> = {
  username_generator: 'TitleResultsScreen',
  hashtag_generator: 'TitleResultsScreen',
  title_generator: 'TitleResultsScreen',
  bio_generator: 'ParagraphResultsScreen',
  caption_generator: 'ParagraphResultsScreen',
  post_generator: 'ParagraphResultsScreen',
  emoji_translator: 'ParagraphResultsScreen',
};

/** The form of one AI writer, as the service describes it. */
export function AIOptionsScreen({ navigation, route }: RouteProps<'AIOptionsScreen'>) {
  const { type } = route.params;
  const dispatch = useAppDispatch();
  const { language, translate } = useTranslation();
  const [form, setForm] = useState<AiForm>({});
  const [aiOptions, setAIOptions] = useState<AiChoices>({});
  const title = translate(route.params.title);

  const load = usePaging({
    query: type,
    async load() {
      const result = await dispatch(getAIToolsConfig(language));
      if (succeeded(result)) setForm(result.payload.data?.[type] ?? {});
      return result;
    },
  });

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  async function generate() {
    const result = await dispatch(putAIToolsSubmit({ [type]: aiOptions }, language));
    if (failed(result)) showError(firstError(result));
    if (succeeded(result) && navigation.isFocused()) {
      navigation.navigate(resultScreens[type], { text: result.payload.data?.text });
    }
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
