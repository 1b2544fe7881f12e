import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, Screen, type RouteProps } from '@/kit';
import { Pager, TabBarHeader } from '@/kit/pager';
import { downloaderSetUrl } from '../actions';
import { RecentDownloadsScreen } from '../downloads/RecentDownloadsScreen';
import { DownloaderScreen } from './DownloaderScreen';

export function DownloaderToolScreen({ route: { params } }: RouteProps<'DownloaderToolScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const [index, setIndex] = useState(0);
  // The list reads the gallery, and may ask for permission: not before the user has opened it.
  const [wasRecentShown, setWasRecentShown] = useState(false);

  // Each share brings new `params`, so an address that is shared a second time starts again.
  useEffect(() => {
    if (params?.initialUrl) dispatch(downloaderSetUrl(params.initialUrl));
  }, [dispatch, params]);

  const routes = [
    { key: 'download', title: translate(AppStrings.TOOLS_DOWNLOAD_MEDIA), keepsCase: true },
    { key: 'recent', title: translate(AppStrings.TOOLS_RECENT_DOWNLOADS), keepsCase: true },
  ];

  function turnTo(page: number) {
    setIndex(page);
    if (page > 0) setWasRecentShown(true);
  }

  return (
    <Screen edges={[]}>
      <InfoText type={infoType.info} text={translate(AppStrings.TOOLS_DOWNLOADER_INFO)} style={styles.info} />
      <TabBarHeader navigationState={{ index, routes }} onIndexChange={turnTo} />
      <Pager
        fill
        items={routes}
        keyOf={({ key }) => key}
        page={index}
        onPageChange={turnTo}
        renderPage={({ key }) =>
          key === 'download' ? <DownloaderScreen /> : wasRecentShown && <RecentDownloadsScreen />
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ info: { marginHorizontal: spacing.xl, marginVertical: spacing.md } });
