import type { Label } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { labelsType, type LabelType } from '@/foundation/tables/labels';
import type { getLabels, getLabelsForType } from '../actions/labels';
import { GET_LABELS, GET_LABELS_FOR_TYPE } from '../actionTypes';
import { sliceReducer } from '../store/sliceReducer';

/** Under the name of each kind: the labels last loaded for it, such as those of the posts in view. */
interface LabelsState extends Partial<Record<LabelType, Label[]>> {
  /** All labels of the workspace. */
  labels?: Label[];
  getLabelsLoading?: boolean;
}

const initialState: LabelsState = {};

export const labelsReducer = sliceReducer(initialState, on => {
  on.loading('getLabelsLoading', GET_LABELS, GET_LABELS_FOR_TYPE);

  on.success<typeof getLabels>(GET_LABELS, (state, { data }) => {
    state.labels = data.data;
    // The chips of the posts tab and the library follow what was renamed, recoloured or deleted.
    for (const kind of Object.values(labelsType)) {
      const held = state[kind];
      if (held) state[kind] = held.flatMap(({ id }) => data.data.find(label => sameId(label.id, id)) ?? []);
    }
  });
  on.success<typeof getLabelsForType>(GET_LABELS_FOR_TYPE, (state, { data: { type, data } }) => {
    state[type] = data;
    // A label that was typed into a new post is first seen here.
    const isNew = ({ id }: Label) => !state.labels?.some(label => sameId(label.id, id));
    if (type === labelsType.post) state.labels?.push(...data.filter(isNew));
  });
  on.workspaceLeft(() => initialState);
});
