import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { sharedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { NavigationHeaderButton, NavigationHeaderButtonsView } from '@/kit';
import { NotificationHeaderIcon } from './NotificationHeaderIcon';

/** Puts the filter button beside the bell. Inner tabs share their header: only the one on show sets `isShown`. */
export function useFilterButton(name: TextKey, onPress: () => void, isShown = true) {
  const navigation = useNavigation();
  const label = useTranslation().translate(name);

  useLayoutEffect(() => {
    if (!isShown) return;
    navigation.setOptions({
      headerRight: () => (
        <View style={sharedStyles.row}>
          <NotificationHeaderIcon />
          <NavigationHeaderButtonsView position="right" label={label} onPress={onPress}>
            <NavigationHeaderButton icon="listFilter" />
          </NavigationHeaderButtonsView>
        </View>
      ),
    });
  }, [navigation, isShown, label, onPress]);
}
