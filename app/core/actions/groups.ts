import type { AccountGroup } from '@/foundation/records';
import { GET_GROUPS, UPDATE_SELECTED_GROUP } from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { request } from '../request';
import { localAction } from '../store/localAction';

export const getGroups = (isInitial = false) =>
  request<AccountGroup[]>(GET_GROUPS, {
    url: endpoints.groups,
    method: httpMethods.get,
    answer: 'list',
    isInitial,
    sharesNewest: true,
  });

export const updateSelectedGroup = (selectedGroup: AccountGroup | null) =>
  localAction(UPDATE_SELECTED_GROUP, { selectedGroup });
