import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { watchConnection } from '@/device/network';
import { newPostAddLink, newPostSetCustomizingProvider } from '@/features/composer-state';
import { Pager } from '@/kit/pager';
import { NetworkPage } from './NetworkPage';
import { useAutomaticLongPost } from './useAutomaticLongPost';

/** The editing area: a page for each network while customizing, else the one of the edited version. */
export function NewPostContainer({ isDraft }: { isDraft?: boolean }) {
  const dispatch = useAppDispatch();
  const networks = useAppSelector(state => state.newPost.selectedProviders);
  const customizing = useAppSelector(state => state.newPost.customizing);
  const current = useAppSelector(state => state.newPost.customizingProvider);
  const shouldGetLink = useAppSelector(state => state.newPost.shouldGetLink);
  useAutomaticLongPost();

  // The user has not asked for this card, so a failure is not shown. Offline, the request waits for a connection.
  useEffect(() => {
    if (!shouldGetLink) return undefined;
    return watchConnection(isOnline => {
      if (isOnline) void dispatch(newPostAddLink(shouldGetLink, true));
    });
  }, [dispatch, shouldGetLink]);

  if (!customizing) return <NetworkPage provider={current} isDraft={isDraft} />;
  return (
    <Pager
      items={networks}
      keyOf={String}
      renderPage={network => (
        <View style={network === current ? styles.page : styles.pageBeside}>
          <NetworkPage provider={network} />
        </View>
      )}
      page={networks.findIndex(network => network === current)}
      onPageChange={page => networks[page] && dispatch(newPostSetCustomizingProvider(networks[page]))}
      style={styles.pager}
    />
  );
}

const styles = StyleSheet.create({
  pager: { flexGrow: 1 },
  page: { flexGrow: 1 },
  // Out of the flow: a longer page beside the shown one would leave an empty screen to scroll to.
  pageBeside: { position: 'absolute', top: 0, left: 0, right: 0 },
});
