import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { WebView } from '@/device/webView';
import { webAppUrl } from '@/foundation/config';
import { AppStrings, useTranslation } from '@/i18n';
import { Indicator, Screen } from '@/kit';

/** The support chat is a page of the web app. It also opens for somebody who is signed out. */
export function CrispChatScreen() {
  const { translate } = useTranslation();
  const visitor = useAppSelector(state => state.users.userProfile?.id ?? 'public');
  const [isLoading, setIsLoading] = useState(true);
  const [restarts, setRestarts] = useState(0);
  const endLoading = () => setIsLoading(false);

  // The system may end the page while the app is in the background.
  const restart = () => {
    setIsLoading(true);
    setRestarts(count => count + 1);
  };

  return (
    <Screen avoidKeyboard>
      {isLoading && <Indicator style={StyleSheet.absoluteFill} />}
      <WebView
        key={restarts}
        source={{ uri: `${webAppUrl}/chat/${encodeURIComponent(visitor)}` }}
        title={translate(AppStrings.NAVIGATION_KAVORI_SUPPORT)}
        cacheEnabled={false}
        onLoad={endLoading}
        onError={endLoading}
        onEnded={restart}
      />
    </Screen>
  );
}
