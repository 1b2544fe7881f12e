import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { AppStrings, useTranslation } from '@/i18n';
import { NavigationHeaderButton } from './NavigationHeaderButton';
import { NavigationHeaderButtonsView } from './NavigationHeaderButtonsView';

/** Puts "more" at the right of the screen's header, while there is something for it to do. */
export function useMoreButton(onPress: (() => void) | undefined) {
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const label = translate(AppStrings.APP_MORE_ACTIONS);

  useLayoutEffect(() => {
    const button = onPress && (
      <NavigationHeaderButtonsView position="right" label={label} onPress={() => onPress()}>
        <NavigationHeaderButton icon="ellipsisVertical" />
      </NavigationHeaderButtonsView>
    );
    navigation.setOptions({ headerRight: () => button });
  }, [navigation, label, onPress]);
}
