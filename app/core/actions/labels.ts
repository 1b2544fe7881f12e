import type { Id, IsoDate, Label, PostState } from '@/foundation/records';
import { labelsType, type LabelType } from '@/foundation/tables/labels';
import { DELETE_LABEL, EDIT_LABEL, GET_LABELS, GET_LABELS_FOR_TYPE } from '../actionTypes';
import { endpoints, httpMethods, pathOf } from '../endpoints';
import { request, type QueryParams } from '../request';

export const getLabels = () =>
  request<{ data: Label[] }>(GET_LABELS, {
    url: endpoints.labels,
    method: httpMethods.get,
    outdatedBy: [endpoints.labels],
    answer: 'record',
    sharesNewest: true,
  });

const labelsOfKind = (kind: LabelType, params: QueryParams) =>
  request<{ type: LabelType; data: Label[] }>(GET_LABELS_FOR_TYPE, {
    url: pathOf(endpoints.labels, kind),
    method: httpMethods.get,
    outdatedBy: [endpoints.labels],
    answer: 'record',
    params,
    onlyNewest: kind,
  });

export const getLabelsForType = (type: LabelType) => labelsOfKind(type, { type });

export const getLabelsForPostState = (state: PostState | '') => labelsOfKind(labelsType.post, { state });

export const getLabelsForDate = (from: IsoDate, to: IsoDate, query?: string) =>
  labelsOfKind(labelsType.post, { from, to, query: query || undefined });

export const editLabel = (label: Label) =>
  request(EDIT_LABEL, { url: pathOf(endpoints.labels, label.id), method: httpMethods.put, data: { ...label } });

export const deleteLabel = (labelId: Id, type: LabelType) =>
  request(DELETE_LABEL, {
    url: pathOf(endpoints.labels, labelId),
    method: httpMethods.delete,
    params: { type },
  });
