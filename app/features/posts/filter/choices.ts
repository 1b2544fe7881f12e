import type { Members } from '@/foundation/records';
import {
  defaultPostsFilters,
  postStateFilters,
  type MemberFilter,
  type StateFilter,
  type StateFilterGroup,
} from '@/foundation/tables/postFilters';
import { composedKey, type Translate } from '@/i18n';

export const stateGroups = Object.keys(postStateFilters) as StateFilterGroup[];

export const groupName = (group: StateFilterGroup) => composedKey('posts', group);

export const holdsState = (group: StateFilterGroup, { state }: StateFilter) =>
  postStateFilters[group].some(entry => entry.state === state);

/** Tapping the chosen state again goes back to all posts. */
export const afterTap = (chosen: StateFilter, tapped: StateFilter) =>
  tapped.state === chosen.state ? defaultPostsFilters.state : tapped;

/** "All members", the owner, then the others: as many of them as are known. */
export function memberChoices(record: Partial<Members> | null | undefined): MemberFilter[] {
  const people = [record?.owner, ...(record?.members ?? []).map(({ user }) => user)];
  const named = people.flatMap(person => (person ? [{ text: person.name || person.email, key: person.id }] : []));
  return [defaultPostsFilters.member_id, ...named];
}

export const memberName = (translate: Translate, member: MemberFilter) =>
  member.key === undefined ? translate(member.text) : member.text;
