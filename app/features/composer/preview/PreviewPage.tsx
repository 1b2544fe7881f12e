import { compressToEncodedURIComponent } from 'lz-string';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { succeeded } from '@/core/request';
import type { WebViewHandle } from '@/device/types';
import { WebView } from '@/device/webView';
import { generatePreview } from '@/features/composer-state';
import { webSiteUrl } from '@/foundation/config';
import { keyOfLocale } from '@/foundation/tables/interfaceLanguages';
import { sharedStyles, usePreferredScheme, useTheme } from '@/foundation/theme';
import { AppStrings, currentLanguage, useTranslation } from '@/i18n';
import { Indicator } from '@/kit';
import { livePreviewPayload, previewPost } from './previewMessage';

const source = { uri: `${webSiteUrl}/mobile-web-view/live-preview` };

/** The page doesn't tell when it has drawn the posts. */
const DRAWING_TIME = 700;

/** Without the service's renderings the page still has the versions to draw. */
const buildMessage =
  (isDarkMode: boolean): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { newPost } = getState();
    const params = previewPost(newPost);
    const result = await dispatch(generatePreview({ posts: [params] }));
    const renderings = succeeded(result) ? result.payload.data : {};
    const look = { isDarkMode, codeLang: keyOfLocale(currentLanguage()) };
    return compressToEncodedURIComponent(JSON.stringify(livePreviewPayload(newPost, params, renderings, look)));
  };

/** The web site's page, which gets exactly one message. */
export function PreviewPage({ onError }: { onError: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const colors = useTheme();
  const scheme = usePreferredScheme();
  const page = useRef<WebViewHandle>(null);
  const isStarted = useRef(false);
  const [phase, setPhase] = useState<'loading' | 'sent' | 'shown'>('loading');

  useEffect(() => {
    if (phase !== 'sent') return undefined;
    const timer = setTimeout(() => setPhase('shown'), DRAWING_TIME);
    return () => clearTimeout(timer);
  }, [phase]);

  async function sendTestMessage() {
    if (isStarted.current) return;
    isStarted.current = true;
    const message = await dispatch(buildMessage(scheme === 'dark'));
    page.current?.postMessage(message);
    setPhase('sent');
  }

  return (
    <View style={sharedStyles.fill}>
      <WebView
        ref={page}
        source={source}
        title={translate(AppStrings.NAVIGATION_POST_PREVIEW)}
        cacheEnabled={false}
        onLoad={() => void sendTestMessage()}
        onError={onError}
      />
      {phase !== 'shown' && (
        <Indicator style={[StyleSheet.absoluteFill, sharedStyles.backgroundColor(colors.background)]} />
      )}
    </View>
  );
}
