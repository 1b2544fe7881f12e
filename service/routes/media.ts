import type { Id, Media } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse, Reply } from '../http/reply';
import { route, type Incoming } from '../http/route';
import { createRouter } from '../http/router';
import type { Db, MediaRow, WorkspaceRow } from '../state/db';
import { startJob } from '../state/jobs';
import { labelFor, sentLabel } from '../state/labels';
import { addMedia, addMediaFromUrl, copyMedia } from '../state/media';
import { demand, mayPost } from '../state/rights';
import { showMedia } from '../state/show';
import { pictureRoutes } from './pictures';

const pageSize = 20;
const ids = is.list(is.id);

/** Newest first. */
const libraryOf = ({ media }: WorkspaceRow) =>
  media.filter(({ inLibrary }) => inLibrary).sort((a, b) => b.created_at.localeCompare(a.created_at));

const among = (media: MediaRow[], wanted: Id[]) => media.filter(({ id }) => wanted.includes(id));

const isIn = (medium: MediaRow, source = '') =>
  source === 'favorites' ? medium.favorite : (medium.source ?? '') === source;

const findPicture = createRouter(pictureRoutes);

/** What the static host has at an address. Nothing is ever fetched from another host. */
function pictureAt(db: Db, url: string) {
  const match = url.startsWith(`${db.origin}/`) ? findPicture('GET', new URL(url).pathname) : undefined;
  const asked: Omit<Incoming, 'params'> = { db, query: {}, body: {}, bytes: Buffer.alloc(0), header: () => undefined };
  const reply = match?.route.answer({ ...asked, params: match.params });
  const type = reply instanceof Reply ? reply.headers['content-type'] : undefined;
  if (!(reply instanceof Reply) || !type?.startsWith('image/')) refuse(422, 'No picture was found at this address.');
  return { type, bytes: reply.body as Buffer };
}

const imageDataUri = /^data:(image\/(?:png|jpeg|webp));base64,/;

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
      if (query.ids) return { media: among(workspace.media, query.ids).map(showMedia) };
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
          name: is.where(is.text, name => name.length <= 255, 'is longer than 255 characters'),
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

  route.workspace(
    'POST /api/v1/media/from-library',
    { body: { media: is.list(is.record({ url: is.filled })) } },
    ({ db, workspace, body }): Media[] =>
      body.media.map(({ url }) => {
        const original = libraryOf(workspace).find(({ path }) => path === url) ?? refuse(404, 'Media not found.');
        return showMedia(copyMedia(db, workspace, original));
      }),
  ),

  route.workspace('POST /api/v1/media/url_to_data_uri', { body: { url: is.filled } }, ({ db, body }) => {
    const { type, bytes } = pictureAt(db, body.url);
    return { data: `data:${type};base64,${bytes.toString('base64')}` };
  }),

  route.workspace(
    'POST /api/v1/media/upload_data_uri',
    { body: { data: is.matching(imageDataUri, 'must be an image') } },
    ({ db, workspace, member, body: { data } }): Media => {
      demand(mayPost(member));
      const [head = '', fileType = ''] = imageDataUri.exec(data) ?? [];
      const bytes = Buffer.from(data.slice(head.length), 'base64');
      return showMedia(
        addMedia(db, workspace, { name: 'Edited photo', type: 'photo', fileType, bytes, inLibrary: false }),
      );
    },
  ),
];
