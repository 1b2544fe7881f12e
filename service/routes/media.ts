import type { Id, Media } from '@/foundation/records';

import { is } from '../http/is';
import { find } from '../http/reply';
import { route } from '../http/route';
import type { MediaRow, WorkspaceRow } from '../state/db';
import { startJob } from '../state/jobs';
import { labelFor, sentLabel } from '../state/labels';
import { addMediaFromUrl } from '../state/media';
import { demand, mayPost } from '../state/rights';
import { showMedia } from '../state/show';

const pageSize = 20;
const ids = is.list(is.id);

/** Newest first. */
const libraryOf = ({ media }: WorkspaceRow) =>
  media.filter(({ inLibrary }) => inLibrary).sort((a, b) => b.created_at.localeCompare(a.created_at));

const among = (media: MediaRow[], wanted: Id[]) => media.filter(({ id }) => wanted.includes(id));

const isIn = (medium: MediaRow, source = '') =>
  source === 'favorites' ? medium.favorite : (medium.source ?? '') === source;

export const mediaRoutes = [
  route.workspace(
    'GET /api/v1/media',
    {
      query: {
        ids: is.optional(ids),
        page: is.optional(is.count),
        types: is.optional(is.list(is.oneOf(['photo', 'video', 'gif']))),
        used: is.optional(is.list(is.oneOf(['true', 'false']))),
        source: is.optional(is.list(is.oneOf(['', 'favorites', 'canva', 'vista']))),
        search: is.optional(is.text),
        labels: is.optional(ids),
      },
    },
    ({ workspace, query }) => {
      if (query.ids) return { media: among(workspace.media, query.ids).map(({ id, validity }) => ({ id, validity })) };
      const { page = 0, types, used, source, search = '', labels } = query;
      const inPosts = new Set(workspace.posts.flatMap(post => post.media?.map(({ id }) => id) ?? []));
      const found = libraryOf(workspace).filter(
        medium =>
          isIn(medium, source?.[0]) &&
          (!types || types.includes(medium.type)) &&
          (!used || used.includes(`${inPosts.has(medium.id)}`)) &&
          (!labels || medium.labels.some(({ id }) => labels.includes(id))) &&
          [medium.name, medium.caption].join('\n').toLowerCase().includes(search.trim().toLowerCase()),
      );
      return { media: found.slice(page * pageSize, (page + 1) * pageSize).map(showMedia), total: found.length };
    },
  ),

  route.workspace('PUT /api/v1/media/favorite', { body: { ids, favorite: is.flag } }, ({ workspace, member, body }) => {
    // A lack of permission is no error here: the answer only names fewer ids.
    const changed = member.role === 'client' ? [] : among(libraryOf(workspace), body.ids);
    for (const medium of changed) medium.favorite = body.favorite;
    return { updated_ids: changed.map(({ id }) => id) };
  }),

  route.workspace('DELETE /api/v1/media', { body: { ids } }, ({ workspace, member, body }) => {
    demand(mayPost(member));
    const deleted = among(libraryOf(workspace), body.ids);
    // The posts that use them keep them.
    for (const medium of deleted) Object.assign(medium, { inLibrary: false, labels: [] });
    return { deleted_ids: deleted.map(({ id }) => id) };
  }),

  route.workspace(
    'PUT /api/v1/media/:id',
    {
      body: {
        media: is.record({
          name: is.upTo(255),
          caption: is.text,
          labels: is.list(sentLabel),
        }),
      },
    },
    ({ db, workspace, member, params, body: { media } }): Media => {
      const medium = find(libraryOf(workspace), params.id, 'Media');
      demand(mayPost(member));
      const labels = [...new Set(media.labels.map(label => labelFor(db, workspace, label)))];
      return showMedia(Object.assign(medium, media, { labels }));
    },
  ),

  route.workspace(
    'POST /api/v1/media/from-url',
    {
      body: {
        media: is.where(
          is.list(
            is.record({ url: is.filled, name: is.optional(is.text), caption: is.optional(is.nullable(is.text)) }),
          ),
          items => items.length > 0,
          "can't be blank",
        ),
        type: is.oneOf(['single', 'bulk', 'thumbnail']),
        directUpload: is.flag,
        inLibrary: is.flag,
      },
    },
    ({ db, user, workspace, member, body: { media, inLibrary } }) => {
      demand(mayPost(member));
      return startJob(db, user, () => ({
        payload: media.map(item => {
          const medium = addMediaFromUrl(db, workspace, { ...item, inLibrary });
          return medium ? showMedia(medium) : { error: 'No photo, video or GIF was found at this address.' };
        }),
      }));
    },
  ),
];
