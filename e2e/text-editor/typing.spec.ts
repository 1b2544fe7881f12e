import { expect, test } from '../support';
import { homeLoaded } from '../support/home';
import { banner } from '../support/locators';
import { stopTime } from '../support/time';
import { accounts, colours, compose, select, selection, storedText, suggestions } from './editor';

const search = 'GET /api/v1/mentions/:network';

test('a mention is searched after a pause, survives edits around it and comes back with undo', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  const editor = await compose(page, accounts.twitter);
  await stopTime(page);
  await page.keyboard.type('Hi @');
  await expect(suggestions(page)).toBeHidden();
  await page.keyboard.type('j');
  await page.clock.runFor(900);
  await page.keyboard.type('a');
  await page.clock.runFor(1000);
  await page.clock.resume();
  await suggestions(page).getByRole('button', { name: 'Jane Doe' }).click();
  expect(service.requests(search).map(({ query }) => query)).toEqual([{ q: 'ja' }]);

  await page.keyboard.type('and all');
  await expect(editor).toHaveValue('Hi @jane and all');
  await expect(suggestions(page)).toBeHidden();
  await select(editor, 2);
  await page.keyboard.type(' there,', { delay: 60 });
  expect(await selection(editor)).toEqual([9, 9]);
  expect(await colours(page)).toEqual(['mention @jane']);

  await select(editor, 15);
  await page.keyboard.press('Backspace');
  expect(await colours(page)).toEqual([]);
  await page.keyboard.press('ControlOrMeta+z');
  expect(await colours(page)).toEqual(['mention @jane']);
  await page.keyboard.press('ControlOrMeta+z');
  await expect(editor).toHaveValue('Hi @jane and all');
  expect(await storedText(page, service)).toBe('Hi @mention[@jane](jane) and all');
});

test('says why there is nobody to mention', async ({ page, service, signIn }) => {
  await signIn();
  const editor = await compose(page);
  await page.keyboard.type('@j');
  await expect(suggestions(page)).toContainText('select a social account first');

  await page.getByRole('checkbox', { name: accounts.facebook }).click();
  await editor.fill('@zzz');
  await expect(suggestions(page).getByRole('link', { name: 'Click to learn more' })).toBeVisible();
  service.next(search, { status: 500, errors: ['Facebook is away'] });
  await editor.fill('@Jane D');
  await expect(banner(page, 'Facebook is away')).toBeVisible();
  await expect(suggestions(page)).toBeHidden();

  await page.getByRole('checkbox', { name: accounts.twitter }).click();
  await editor.fill('@jan');
  await expect(suggestions(page)).toContainText('click to customize the post first');
});

test('the colours and the counter follow each key, and nothing outside the editor is drawn for it', async ({
  page,
  signIn,
}) => {
  await page.addInitScript(watchRenders);
  await page.clock.install();
  await signIn();
  await homeLoaded(page);
  const editor = await compose(page, accounts.facebook);
  await page.evaluate(ignoreLatePictures);
  await stopTime(page);
  await page.evaluate(() => (window.rendered = []));

  await page.keyboard.type('#go www.a.org {{pro');
  expect(await colours(page)).toEqual(['hashtag #go', 'link www.a.org']);
  const drawn = await page.evaluate(() => window.rendered);
  expect(new Set(drawn)).toEqual(new Set(['editor']));

  await suggestions(page).getByRole('button', { name: 'promo' }).click();
  await expect(editor).toHaveValue('#go www.a.org {{promo}} ');
  expect((await colours(page)).at(-1)).toBe('shortcode {{promo}}');
  await expect(page.getByLabel('24 of 10000 characters')).toHaveText('24');

  await editor.fill('a'.repeat(9999));
  await page.keyboard.type('b');
  expect(await colours(page)).toEqual([]);
  await page.keyboard.type('cd');
  expect(await colours(page)).toEqual(['excess cd']);
});

test('on the common page a shortcode loses only its colour, and the networks keep it', async ({ page, signIn }) => {
  await signIn();
  const editor = await compose(page, accounts.facebook, accounts.twitter);
  await page.keyboard.type('{{supp');
  await suggestions(page).getByRole('button', { name: 'support' }).click();
  await expect.poll(() => colours(page)).toEqual([]);
  expect(await selection(editor)).toEqual([12, 12]);
  await page.keyboard.type('now');
  await page.getByRole('checkbox', { name: 'Customize' }).click();
  await expect.poll(() => colours(page)).toContain('shortcode {{support}}');
});

test('an input method composes across the pauses in which the store hears of it', async ({ page, context, signIn }) => {
  await page.clock.install();
  await signIn();
  const editor = await compose(page, accounts.twitter);
  await page.keyboard.type('a #b');
  await select(editor, 1);
  const keyboard = await context.newCDPSession(page);
  for (const text of ['に', 'にほ', 'にほん']) {
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
    await page.clock.runFor(200);
  }
  await keyboard.send('Input.insertText', { text: '日本' });
  await expect(editor).toHaveValue('a日本 #b');
  await expect(page.getByLabel('8 of 280 characters')).toBeVisible();
  expect(await colours(page)).toEqual(['hashtag #b']);
});

test('the coloured letters lie on those of the field, whatever is edited and however wide it is', async ({
  page,
  signIn,
}) => {
  await signIn();
  const editor = await compose(page);
  await editor.fill(`One\ttab 👩‍👩‍👧 #a\n\nשלום עולם ${'long'.repeat(20)}   \n${'Words and #tags. '.repeat(12)}\n`);
  await page.keyboard.type('\nend');
  await select(editor, 2, 19);
  await page.keyboard.press('Backspace');
  await page.keyboard.type('\nx\n');

  const misfits = await editor.evaluate((area: HTMLTextAreaElement) => {
    const mirror = area.nextElementSibling as HTMLElement;
    const letters = [...mirror.children].map(block => block.textContent?.replace('\u200b', '')).join('\n');
    // The field takes its height from the mirror: collapsed, it tells its own.
    area.style.height = '0';
    const widths = Array.from({ length: 100 }, (_, step) => 200 + step).filter(width => {
      area.parentElement!.style.width = `${width}px`;
      return area.scrollHeight !== mirror.offsetHeight;
    });
    return { widths, hasOtherLetters: letters !== area.value };
  });
  expect(misfits).toEqual({ widths: [], hasOtherLetters: false });
});

test('a picture that was copied along with a text is not taken', async ({ page, service, signIn }) => {
  await signIn();
  const editor = await compose(page, accounts.facebook);
  const isTaken = (text: string) =>
    editor.evaluate(async (area, copied) => {
      const clipboardData = new DataTransfer();
      const picture = await (await fetch('/verified.png')).blob();
      clipboardData.items.add(new File([picture], 'copy.png', { type: 'image/png' }));
      if (copied) clipboardData.setData('text/plain', copied);
      return !area.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
    }, text);

  expect(await isTaken('A table')).toBe(false);
  expect(await isTaken('')).toBe(true);
  await expect.poll(() => service.requests().some(({ route }) => route.includes('/upload'))).toBe(true);
});

declare global {
  interface Window {
    rendered: ('editor' | 'outside')[];
  }
}

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  flags: number;
  stateNode: unknown;
}

/** Runs in the page. On a busy machine an account's picture comes in between two keys, and is then drawn. */
function ignoreLatePictures() {
  for (const type of ['load', 'error']) document.addEventListener(type, event => event.stopPropagation(), true);
}

/** Runs in the page. Through React's hook for its developer tools, notes the topmost components of each commit. */
function watchRenders() {
  const PERFORMED_WORK = 1;
  const elementOf = (fiber: Fiber | null): Element | null =>
    fiber && (fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber.child));
  const visit = (fiber: Fiber) => {
    if (fiber.flags & PERFORMED_WORK) {
      const element = elementOf(fiber);
      const isEditor = element?.querySelector('textarea') && !element.querySelector('[role=checkbox]');
      window.rendered.push(isEditor || element?.querySelector('[aria-label=Suggestions]') ? 'editor' : 'outside');
    } else if (fiber.child !== fiber.alternate?.child) {
      for (let child = fiber.child; child; child = child.sibling) visit(child);
    }
  };
  window.rendered = [];
  const onCommitFiberRoot = (_id: number, root: { current: Fiber }) => visit(root.current);
  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  });
}
