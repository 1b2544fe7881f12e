// Plays the stock-photo service, which the app asks itself.
import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route, type Incoming } from '../http/route';
import type { Db } from '../state/db';
import { fileOf, shapes, stockPhotos, tones, type StockPhoto } from '../state/stockPhotos';

const paging = { page: is.optional(is.count), per_page: is.optional(is.count) };

function demandKey({ header }: Pick<Incoming, 'header'>, clientId?: string) {
  if (!clientId && !/^Client-ID \S/.test(header('authorization') ?? '')) {
    refuse(401, 'OAuth error: The access token is invalid');
  }
}

function show(db: Db, photo: StockPhoto) {
  const { id, description, photographer } = photo;
  const { width, height } = fileOf(db, photo);
  const links = {
    html: `https://unsplash.example/photos/${id}`,
    download_location: `${db.origin}/unsplash/photos/${id}/download?ixid=${id}`,
  };
  const urls = { small: fileOf(db, photo, 400).path };
  return { id, description, width, height, urls, links, user: { name: photographer } };
}

const pageOf = (db: Db, photos: StockPhoto[], { page = 1, per_page = 10 }) =>
  photos.slice((page - 1) * per_page, page * per_page).map(photo => show(db, photo));

export const stockPhotoRoutes = [
  route.open('GET /unsplash/photos', { query: paging }, call => {
    demandKey(call);
    return pageOf(call.db, stockPhotos, call.query);
  }),

  route.open(
    'GET /unsplash/search/photos',
    {
      query: {
        ...paging,
        query: is.text,
        orientation: is.optional(is.oneOf(Object.keys(shapes))),
        color: is.optional(is.oneOf(Object.keys(tones))),
      },
    },
    call => {
      demandKey(call);
      const { query, orientation, color, per_page = 10 } = call.query;
      const found = stockPhotos.filter(
        photo =>
          photo.description?.toLowerCase().includes(query.trim().toLowerCase()) &&
          (!orientation || photo.orientation === orientation) &&
          (!color || photo.color === color),
      );
      const results = pageOf(call.db, found, call.query);
      return { total: found.length, total_pages: Math.ceil(found.length / per_page), results };
    },
  ),

  route.open('GET /unsplash/photos/:id/download', { query: { client_id: is.optional(is.text) } }, call => {
    demandKey(call, call.query.client_id);
    return { url: fileOf(call.db, find(stockPhotos, call.params.id, 'Photo')).path };
  }),
];
