import type { HomeWidget, Workspace } from '@/foundation/records';
import { CREATE_WORKSPACE, END_ONBOARDING, GET_THINGS_TO_DO, GET_WORKSPACES } from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { picturePart, request, type Trace } from '../request';
import { localAction } from '../store/localAction';

export const getWorkspaces = (isInitial = false) =>
  request<Workspace[]>(GET_WORKSPACES, {
    url: endpoints.workspaces,
    method: httpMethods.get,
    outdatedBy: [endpoints.workspaces],
    answer: 'list',
    isInitial,
    belongsTo: 'user',
  });

/** Its success makes the new workspace the current one. */
export const createWorkspace = (name: string, industry: string, picture?: { uri: string } | null) => {
  const trace: Trace<Workspace> = {
    list: getWorkspaces().payload.request,
    find: workspaces => (workspaces as Workspace[]).filter(workspace => workspace.name === name.trim()),
    answer: ([data]) => ({ data }),
  };
  return request<Workspace>(CREATE_WORKSPACE, {
    url: endpoints.workspaces,
    method: httpMethods.post,
    answer: 'record',
    form: { name, industry, picture: picturePart(picture) },
    belongsTo: 'user',
    trace,
  });
};

/** For when the creation screen closes: a new user who has made a workspace must not be asked for one again. */
export const endOnboarding = () => localAction(END_ONBOARDING);

export const getThingsToDo = () =>
  request<{ widgets: HomeWidget[] }>(GET_THINGS_TO_DO, {
    url: endpoints.homeWidgets,
    method: httpMethods.get,
    answer: 'record',
  });
