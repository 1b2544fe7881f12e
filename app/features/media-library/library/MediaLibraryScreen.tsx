import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { NotificationHeaderIcon } from '@/features/notifications';
import { spacing } from '@/foundation/theme';
import { Screen, useOverlay, type RouteProps } from '@/kit';
import { resetMediaLibrary } from '../actions';
import { FilterButton } from './FilterButton';
import { MediaLibrary } from './MediaLibrary';
import { MediaLibraryFilters } from './MediaLibraryFilters';

export function MediaLibraryScreen({ navigation }: RouteProps<'MediaLibraryScreen'>) {
  const dispatch = useAppDispatch();
  const filterSheet = useOverlay();
  const openFilters = filterSheet.open;

  useEffect(() => () => void dispatch(resetMediaLibrary()), [dispatch]);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitleContainerStyle: styles.title,
      headerRight: () => (
        <View style={styles.buttons}>
          <NotificationHeaderIcon />
          <FilterButton onPress={openFilters} />
        </View>
      ),
    });
  }, [navigation, openFilters]);

  return (
    <Screen edges={[]}>
      <MediaLibrary onFilterPress={openFilters} />
      <MediaLibraryFilters {...filterSheet.props} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // With large text, the title would run into the two buttons.
  title: { maxWidth: '51%', marginHorizontal: 0 },
  buttons: { flexDirection: 'row', marginRight: spacing.sm },
});
