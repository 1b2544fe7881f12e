import { shallowEqual } from 'react-redux';

/** For a selector that makes new flat records each time: the component is redrawn only if one of them has changed. */
export const areEqualLists = <Entry>(one: readonly Entry[], other: readonly Entry[]) =>
  one.length === other.length && one.every((entry, index) => shallowEqual(entry, other[index]));
