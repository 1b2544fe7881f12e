// Who can be named in a text: accounts of a network, and in notes the members of the workspace.
import type { Mention, Network, Person } from '@/foundation/records';

import { is } from '../http/is';
import { refuse } from '../http/reply';
import { route } from '../http/route';
import { type Motif, pictureUrl } from '../pictures';
import { findPost } from '../state/posts';
import { accountsOf } from '../state/rights';
import { showPerson } from '../state/show';

type Entry = [name: string, handle: string, motif: Motif, verified?: string];

const directory: Entry[] = [
  ['Jane Doe', 'jane', 'person'],
  ['Jan Eriksen', 'jan_eriksen', 'person', 'verified'],
  ['Janne Mäkelä Photography', 'jannemakela', 'person'],
  ['Anna Berg', 'annaberg', 'person', 'verified'],
  ['Maya Lindqvist', 'maya_outside', 'person'],
  ['Sofia Marino', 'sofiamarino', 'person'],
  ['Tom Okafor', 'tom_on_tour', 'person'],
  ['Visit the Fjords', 'visitthefjords', 'emblem', 'verified_business'],
  ['Nordic Rail', 'nordicrail', 'emblem', 'verified_business'],
  ['Northern Lights Watch', 'auroraalerts', 'emblem'],
  ['North Cape Cabins [Official]', 'northcapecabins', 'emblem', 'verified'],
  ['Café Morgenrot', 'cafemorgenrot', 'emblem'],
  ['Polar Gear', 'polargear', 'emblem', 'verified'],
  ['The Association of Small Mountain Huts and Guesthouses of Lapland', 'laplandhuts', 'emblem'],
];

type Naming = (handle: string, index: number) => Pick<Mention, 'id' | 'username'>;

const byHandle: Naming = handle => ({ id: handle, username: handle });

const namings: Record<string, Naming> = {
  facebook: (handle, index) => ({ id: String(104_220_731_000 + index), username: handle }),
  linkedin: (_handle, index) => ({ id: `urn:li:organization:${2_414_100 + index}` }),
  twitter: byHandle,
  instagram: byHandle,
  threads: byHandle,
  // Every second one lives on another server.
  mastodon: (handle, index) => byHandle(index % 2 ? `${handle}@fjord.example.org` : handle, index),
  bluesky: (handle, index) => ({ id: `did:plc:k4v${index}`, username: `${handle.replaceAll('_', '-')}.example.com` }),
} satisfies Partial<Record<Network, Naming>>;

export const mentionRoutes = [
  route.workspace('GET /api/v1/mentions/:network', { query: { q: is.filled } }, ({ db, params, query }): Mention[] => {
    const naming = Object.hasOwn(namings, params.network) && namings[params.network];
    if (!naming) return refuse(404, 'This network has no mentions.');
    const term = query.q.trim().toLowerCase().replace(/^@/, '');
    return directory
      .map(([name, handle, motif, verified], index) => ({
        ...naming(handle, index),
        name,
        picture: pictureUrl(db, motif, name),
        verified,
      }))
      .filter(({ name, username }) => [name, username].some(known => known?.toLowerCase().includes(term)));
  }),

  route.workspace('GET /api/v1/mentions/post_members/:id', {}, (call): Person[] => {
    const { account_id } = findPost(call);
    return call.workspace.members
      .filter(member => !member.pending_invitation)
      .filter(member => !account_id || accountsOf(call.workspace, member).some(({ id }) => id === account_id))
      .map(({ user }) => showPerson(user));
  }),
];
