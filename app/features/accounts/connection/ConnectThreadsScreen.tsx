import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { useFormWorkspace } from '@/core/whichWorkspace';
import type { PickedFile } from '@/device/types';
import { PhotoChangeComponent } from '@/features/media-library';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, FormScreen, InfoText, Text, TextInput, type RouteProps } from '@/kit';
import { connectThreadsAccount } from './actions';
import { InstagramImportModal } from './dialogs/InstagramImportModal';
import { useDialog } from './dialogs/useDialog';
import { changeAccounts } from './steps';

/** Adds a Threads account by hand, without the network's authorization. */
export function ConnectThreadsScreen({ navigation }: RouteProps<'ConnectThreadsScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const styles = useStyles();
  const { workspaceId } = useFormWorkspace({ isNew: true });
  const dialog = useDialog(workspaceId);
  const accounts = useAppSelector(state => state.accounts.accounts);
  const isBusy = useAppSelector(state => state.socials.connectThreadsAccountLoading);
  const [candidates] = useState(() => accounts.filter(account => account.provider === 'instagram' && account.name));
  const [source, setSource] = useState<Account>();
  const [picture, setPicture] = useState<PickedFile | string>();
  const [name, setName] = useState('');
  const [username, setUsername] = useState('');

  const takeOver = (account: Account) => {
    setSource(account);
    setName(account.name);
    setUsername(account.username ?? '');
    setPicture(account.picture ?? undefined);
  };

  const openImport = () =>
    dialog.show(props => (
      <InstagramImportModal {...props} candidates={candidates} initialChoice={source} onImport={takeOver} />
    ));

  const connect = async () => {
    const success = translate(AppStrings.WORKSPACES_SUCCESSFULLY_CONNECTED_THREADS_ACCOUNT, { name });
    const account = connectThreadsAccount(name, username, picture);
    const isConnected = await dispatch(changeAccounts(workspaceId, account, success));
    if (isConnected && navigation.isFocused()) navigation.popToTop();
  };

  return (
    <FormScreen
      footer={
        <CancelAndSave
          saveTitle={AppStrings.PLACEHOLDERS_CONNECT}
          canSave={Boolean(name && username)}
          isLoading={isBusy}
          onSave={connect}
          onCancel={() => navigation.goBack()}
        />
      }
    >
      <PhotoChangeComponent image={picture} onImageChange={setPicture} />
      <TextInput title={AppStrings.SETTINGS_NAME} value={name} onChangeText={setName} />
      <TextInput
        title={AppStrings.SETTINGS_USERNAME}
        autoCapitalize="none"
        autoCorrect={false}
        value={username}
        onChangeText={setUsername}
      />
      <View style={styles.divider}>
        <View style={styles.rule} />
        <Text color="textMuted">{translate(AppStrings.PLACEHOLDERS_OR)}</Text>
        <View style={styles.rule} />
      </View>
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.SETTINGS_ENTER_YOUR_THREADS_DETAILS)}
        pressableText={translate(AppStrings.SETTINGS_IMPORT_FROM_INSTAGRAM)}
        onPressPressableText={openImport}
      />
      {dialog.element}
    </FormScreen>
  );
}

const useStyles = themedStyles(colors => ({
  divider: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  rule: { flex: 1, height: 1, backgroundColor: colors.border },
}));
