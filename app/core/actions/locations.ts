import type { Id, Network, Place } from '@/foundation/records';
import { GET_LOCATIONS } from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { request } from '../request';

/** `searchingLocationFor` names the account, or the network, whose field is searching. */
export const getLocations = (provider: Network, q: string, searchingLocationFor: Id) =>
  request<Place[], { searchingLocationFor: Id }>(
    GET_LOCATIONS,
    { url: endpoints.locations(provider), method: httpMethods.get, answer: 'list', params: { q }, onlyNewest: true },
    { searchingLocationFor },
  );
