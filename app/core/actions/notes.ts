import type { Id, Note } from '@/foundation/records';
import { ADD_NOTE, DELETE_NOTE, EDIT_NOTE, GET_POST_NOTES } from '../actionTypes';
import { endpoints, httpMethods, pathOf } from '../endpoints';
import { request } from '../request';

/** The answer holds the notes under the post's id. */
export const getPostNotes = (postId: Id) =>
  request<Record<string, Note[]>>(GET_POST_NOTES, {
    url: `${endpoints.notes}/`,
    method: httpMethods.get,
    answer: 'record',
    params: { post_ids: [postId] },
  });

export const addNote = (postId: Id, text: string) =>
  request<Note>(ADD_NOTE, {
    url: pathOf(endpoints.posts, postId, 'notes'),
    method: httpMethods.post,
    answer: 'record',
    data: { text },
  });

export const editNote = (postId: Id, noteId: Id, text: string) =>
  request<Note>(EDIT_NOTE, {
    url: pathOf(endpoints.posts, postId, 'notes', noteId),
    method: httpMethods.patch,
    answer: 'record',
    data: { text },
  });

export const deleteNote = (postId: Id, noteId: Id) =>
  request<Note>(DELETE_NOTE, {
    url: pathOf(endpoints.posts, postId, 'notes', noteId),
    method: httpMethods.delete,
    answer: 'record',
  });
