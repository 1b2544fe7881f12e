import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { Icon } from '@/foundation/icons';
import { sameId } from '@/foundation/rules/ids';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { enterWorkspace } from '../actions';
import { useWorkspaceChoice } from '../useWorkspaceChoice';
import { WorkspacePicture } from '../WorkspacePicture';
import { WelcomePage } from './WelcomePage';
import { WorkspaceCell } from './WorkspaceCell';

export function ChooseWorkspaceScreen() {
  const { translate } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const workspaces = useAppSelector(state => state.workspaces.workspaces);
  const workspaceId = useAppSelector(state => state.auth.workspaceId);
  // Users who have just made their first workspace come here too, and have lost none.
  const hasLostWorkspace = !workspaces?.some(({ id }) => sameId(id, workspaceId));
  const { pendingId, choose } = useWorkspaceChoice(id => dispatch(enterWorkspace(id)));

  return (
    <WelcomePage
      motif="choice"
      title={AppStrings.WORKSPACES_SELECT_WORKSPACE}
      text={hasLostWorkspace ? AppStrings.WORKSPACES_SELECT_WORKSPACE_DESCRIPTION : undefined}
    >
      <View style={styles.grid}>
        <WorkspaceCell
          isNew
          name={translate(AppStrings.WORKSPACES_CREATE_WORKSPACE)}
          onPress={() => navigation.navigate('CreateWorkspaceNavigation')}
        >
          <Icon name="plus" size={28} color="link" />
        </WorkspaceCell>
        {workspaces?.map(workspace => (
          <WorkspaceCell key={workspace.id} name={workspace.name} onPress={() => choose(workspace.id)}>
            <WorkspacePicture workspace={workspace} isPending={workspace.id === pendingId} size={64} />
          </WorkspaceCell>
        ))}
      </View>
    </WelcomePage>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.sm, marginHorizontal: -spacing.xs },
});
