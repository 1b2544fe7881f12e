import { newPostSetCustomizations, newPostSetFollowUpComments } from '@/features/composer-state';
import { selectAll } from '../accounts/selection';
import { livePreviewPayload, previewPost } from './previewMessage';
import { account, composerWith, status } from '../testing';

test('the preview joins the renderings with the versions, and changes nothing of the post', async () => {
  const app = await composerWith(account(1, 'mastodon'), account(2, 'mastodon', { location: { name: 'Oslo' } }));
  app.dispatch(selectAll());
  const link = { url: 'https://example.com', default_image: 2, account_posted: 2 };
  const comment = { text: 'More', delay: { duration: 0, unit: 'Minute' }, language: 'en' };
  app.dispatch(newPostSetCustomizations({ default: status, mastodon: { type: 'link', link, title: 'Spoiler' } }));
  app.dispatch(newPostSetFollowUpComments({ 1: [{ ...comment, media: [] }] }));

  const { newPost } = app.state();
  const renderings = { 1: { link: { customized: true }, url: 'kept', location: 'dropped' } };
  const message = livePreviewPayload(newPost, previewPost(newPost), renderings, {
    isDarkMode: true,
    codeLang: 'it_IT',
  });
  expect(JSON.parse(JSON.stringify(message))).toEqual({
    providers: ['default', 'mastodon'],
    bulk: [
      {
        id: expect.stringMatching(/^post_\d+$/),
        networks: { default: status, mastodon: expect.objectContaining({ link: { ...link, default_image: 0 } }) },
        accounts: [{ id: 1, comments: [comment] }, { id: 2 }],
      },
    ],
    selectedAccounts: [
      expect.objectContaining({ customized_link: true }),
      expect.not.objectContaining({ customized_link: true }),
    ],
    hasContent: true,
    previews: {
      1: { link: { customized: true }, url: 'kept', type: 'link', title: 'Spoiler' },
      2: { type: 'link', title: 'Spoiler', location: { name: 'Oslo' }, account_posted: 2 },
    },
    isDarkMode: true,
    postSocialNetwork: 'mastodon',
    codeLang: 'it_IT',
  });
});
