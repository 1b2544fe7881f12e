import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Divider, Screen, type RouteProps } from '@/kit';
import { NewPostSocialNetworks } from './accounts/NewPostSocialNetworks';
import { AccountsButton, BackButton, CloseButton } from './HeaderButtons';
import { ToolHandOver } from './intake/ToolHandOver';
import { CustomizeView } from './pages/CustomizeView';
import { ScrollingBody } from './ScrollingBody';
import { NewPostActions } from './toolbar/NewPostActions';
import { StylingBar } from './toolbar/StylingBar';

/** The composer. It reads nothing that typing changes: each of its pieces follows its own part of the slice. */
export function NewPostScreen({ navigation }: RouteProps<'NewPostScreen'>) {
  const { translate } = useTranslation();
  const editMode = useAppSelector(state => state.newPost.editMode);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: translate(editMode ? AppStrings.NEW_POST_EDIT_POST : AppStrings.NEW_POST_NEW_POST),
      headerLeft: () => (editMode ? <BackButton /> : <AccountsButton />),
      headerRight: () => !editMode && <CloseButton />,
    });
  }, [navigation, translate, editMode]);

  return (
    <Screen avoidKeyboard>
      <ScrollingBody
        head={
          <>
            <NewPostSocialNetworks orientation="horizontal" />
            <CustomizeView />
            <Divider style={styles.divider} />
          </>
        }
      />
      {/* Above the toolbar: a press there ends the selection and hides this bar, which must not move the toolbar. */}
      {isBrowser && <StylingBar />}
      <NewPostActions />
      {!isBrowser && <StylingBar />}
      <ToolHandOver />
    </Screen>
  );
}

const styles = StyleSheet.create({ divider: { marginTop: spacing.sm } });
