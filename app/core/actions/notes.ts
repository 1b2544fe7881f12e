import type { Id, Note } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { sameText } from '@/foundation/text';
import { ADD_NOTE, DELETE_NOTE, EDIT_NOTE, GET_POST_NOTES } from '../actionTypes';
import { endpoints, httpMethods, pathOf } from '../endpoints';
import { request, type Trace } from '../request';

/** The answer holds the notes under the post's id. */
export const getPostNotes = (postId: Id) =>
  request<Record<string, Note[]>>(GET_POST_NOTES, {
    url: `${endpoints.notes}/`,
    method: httpMethods.get,
    outdatedBy: [endpoints.notes, endpoints.posts],
    answer: 'map',
    params: { post_ids: [postId] },
  });

const notesIn = (body: unknown, postId: Id) => (body as Record<Id, Note[] | undefined>)[postId] ?? [];

/** How to find a note that the user has written, or, with a `reason`, the note that approving or declining leaves. */
export const traceNote = (
  postId: Id,
  authorId: Id | undefined,
  { text, reason }: Partial<Pick<Note, 'text' | 'reason'>>,
): Omit<Trace<Note>, 'answer'> => ({
  list: getPostNotes(postId).payload.request,
  find: body =>
    notesIn(body, postId).filter(
      note =>
        sameId(note.user_id, authorId) &&
        (text === undefined || sameText(note.text, text)) &&
        (!reason || note.reason === reason),
    ),
});

/** `known` are the post's notes, if they are loaded. */
export const addNote = (postId: Id, text: string, authorId?: Id, known?: readonly Note[]) => {
  const trace: Trace<Note> = { ...traceNote(postId, authorId, { text }), known, answer: ([data]) => ({ data }) };
  return request<Note>(ADD_NOTE, {
    url: pathOf(endpoints.posts, postId, 'notes'),
    method: httpMethods.post,
    answer: 'record',
    data: { text },
    trace,
  });
};

export const editNote = (postId: Id, noteId: Id, text: string) =>
  request<Note>(EDIT_NOTE, {
    url: pathOf(endpoints.posts, postId, 'notes', noteId),
    method: httpMethods.patch,
    answer: 'record',
    data: { text },
    isRepeatable: true,
  });

export const deleteNote = (postId: Id, noteId: Id) =>
  request<Pick<Note, 'id'>>(DELETE_NOTE, {
    url: pathOf(endpoints.posts, postId, 'notes', noteId),
    method: httpMethods.delete,
    answer: 'record',
  });
