import { deletePost, getPost, getPosts, updateDraftState } from '@/core/actions/posts';
import { editPost } from '@/features/composer-state';
import { exchange, launchSignedIn, switchWorkspace } from '@/core/testing';
import { deleteDraft, editDraft, getDrafts } from './actions';

const idea = (id: number, text = 'Old', state = 'draft_public') => ({ id, text, state });

test('the ideas and the posts tab both follow an edit, a switch and a deletion', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getDrafts()), { posts: [idea(1), idea(2)] });
  await exchange(app, app.dispatch(getPosts({ page: 0, state: 'draft' })), {
    posts: [1, 2, 3].map(id => idea(id)),
    total: 3,
  });

  await exchange(app, app.dispatch(editDraft(idea(3))), idea(3, 'New'));
  await exchange(app, app.dispatch(updateDraftState(2, 'draft_private')), idea(2, 'Old', 'draft_private'));
  await exchange(app, app.dispatch(deleteDraft(2)), { deleted_ids: [] });
  await exchange(app, app.dispatch(deleteDraft(1)), { deleted_ids: [1] });

  const left = [idea(2, 'Old', 'draft_private'), idea(3, 'New')];
  expect(app.state().drafts.drafts).toEqual({ posts: left });
  expect(app.state().posts.posts).toMatchObject({ posts: left, total: 2 });
});

test('a failed load keeps the ideas, another workspace drops them, and a change makes up no list', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getDrafts()), { posts: [idea(1)] });
  await exchange(app, app.dispatch(getDrafts()), { errors: ['Not now'] }, { status: 500 });
  expect(app.state().drafts).toEqual({ drafts: { posts: [idea(1)] }, loadFailure: 'Not now', draftsLoading: false });

  await switchWorkspace(app, 2);
  await exchange(app, app.dispatch(editDraft(idea(1))), idea(1));
  await exchange(app, app.dispatch(deleteDraft(1)), { deleted_ids: [1] });
  expect(app.state().drafts).toEqual({ editDraftLoading: false, draftDeleteLoading: false });
});

test('ideas that are changed as posts, from their notifications, and a post that is none', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getDrafts()), { posts: [1, 2, 3].map(id => idea(id)) });
  await exchange(app, app.dispatch(editPost({ id: 1, type: 'status', text: 'New' })), idea(1, 'New'));
  await exchange(app, app.dispatch(deletePost(2)), { deleted_ids: [2] });
  for (const id of [3, 4]) await exchange(app, app.dispatch(getPost(id)), idea(id, 'Post', 'scheduled'));
  expect(app.state().drafts.drafts).toEqual({ posts: [idea(1, 'New')] });
  await exchange(app, app.dispatch(getPost(1)), {}, { status: 404 });
  expect(app.state().drafts.drafts).toEqual({ posts: [] });
});
