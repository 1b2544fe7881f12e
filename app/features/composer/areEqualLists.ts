import { shallowEqual } from 'react-redux';

/** For a selector that builds its flat records anew: the component is drawn only when one of them differs. */
export const areEqualLists = <Entry>(one: readonly Entry[], other: readonly Entry[]) =>
  one.length === other.length && one.every((entry, index) => shallowEqual(entry, other[index]));
