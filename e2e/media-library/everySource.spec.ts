import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { optionsOf, photo, tileOption } from '../composer-media/support';
import { front, openOption } from '../composer-options/support';
import { addPost, openPost } from '../post-details/support';
import { expect, test } from '../support';
import { accounts, openComposer } from '../support/composer';
import { button, field, tab } from '../support/locators';
import { skipPictures, tile } from './support';

interface Place {
  /** The name of the control that opens the picker. */
  control: string;
  isComment: boolean;
  open: (page: Page, service: Service) => Promise<void>;
}

const places: Record<string, Place> = {
  'a post': { control: 'Media', isComment: false, open: page => openComposer(page) },
  'a follow-up comment': {
    control: 'Add media',
    isComment: true,
    async open(page) {
      await openComposer(page, accounts.facebook);
      await openOption(page, 'Follow-Up Comments');
      await front(page, '+ Add follow-up comment').click();
    },
  },
  'a comment': {
    control: 'Attach media',
    isComment: true,
    async open(page, service) {
      await openPost(page, addPost(service, { state: 'published', account_type: 'twitter' }));
      await tab(page, 'Comments').click();
    },
  },
};

for (const [name, { control, isComment, open }] of Object.entries(places)) {
  test.describe(name, () => {
    test.beforeEach(async ({ page, service, signIn }) => {
      await skipPictures(page);
      await signIn();
      await open(page, service);
    });

    /** Takes one item from a source, and removes it again. */
    async function take(page: Page, source: string, choose: () => Promise<void>) {
      await front(page, control).click();
      await button(page, source).click();
      await choose();
      await tileOption(page, 1, 'Remove');
      await expect(optionsOf(page, 1)).toHaveCount(0);
    }

    test('takes a file from the camera, the gallery and the files', async ({ page }) => {
      for (const source of ['Camera', 'Gallery', 'Files']) {
        const chooser = page.waitForEvent('filechooser');
        await take(page, source, async () => (await chooser).setFiles(photo(`${source}.png`)));
      }
    });

    test('takes an item from each of the five sheets', async ({ page, service }) => {
      const sheet = (source: string) => page.getByRole('dialog', { name: source });
      const use = () => button(page, 'Use Media').click();

      await take(page, 'Media Library', async () => {
        await tile(sheet('Media Library'), 'Lofoten 1.png').click();
        if (!isComment) await use();
      });
      await take(page, 'Giphy', () => page.getByRole('button', { name: /GIF 1$/ }).click());
      await take(page, 'Upload from URL', async () => {
        await field(page, 'Upload from external URL').fill('https://example.com/harbour.png');
        await use();
      });
      for (const source of ['Kavori AI', 'Unsplash']) {
        await take(page, source, async () => {
          await sheet(source).getByRole('checkbox').first().click();
          await use();
        });
      }

      const notForTheLibrary = { body: { type: 'single', inLibrary: false, directUpload: false } };
      expect(service.requests('POST /api/v1/media/from-url')).toMatchObject(Array(3).fill(notForTheLibrary));
      expect(service.requests('POST /api/v1/media/from-library')).toHaveLength(isComment ? 1 : 0);
    });
  });
}
