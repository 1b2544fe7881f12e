import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Member } from '@/foundation/records';

export type OnboardingStackRoutes = {
  OnboardingQuestionnaireScreen: undefined;
  CreateWorkspaceScreen: undefined;
};

export type AddMemberStackRoutes = {
  AddMemberScreen: { editMode: true; memberToBeEdited: Member } | undefined;
};

/** In the app's root stack. */
export type WorkspacesRoutes = {
  CreateWorkspaceNavigation: undefined;
  AddMemberNavigation: NavigatorScreenParams<AddMemberStackRoutes>;
  WorkspaceDrawer: undefined;
};
