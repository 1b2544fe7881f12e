import { expect, test } from '../support';
import { expectRoute, openRoute, openRoutes } from '../support/bridge';
import { button, tab } from '../support/locators';
import { stopTime, tapTwice } from '../support/time';
import { openDrawer } from '../support/workspaces';

// Faults that only show while screens and sheets move. All other tests run with reduced motion.
test.use({ contextOptions: { reducedMotion: 'no-preference' }, viewport: { width: 360, height: 740 } });

test.describe('the second half of a double tap', () => {
  const account = 'northlight.travel, Instagram';

  test.beforeEach(async ({ page, signIn }) => {
    await page.clock.install();
    await signIn();
    await openDrawer(page);
  });

  test('closes no sheet, whether that has just opened or lies beneath an alert', async ({ page }) => {
    await tapTwice(button(page, account), 200);
    await button(page, 'Delete').tap();
    await tapTwice(button(page, 'Cancel'), 100);
    await button(page, 'Delete').tap();
    await expect(page.getByRole('alertdialog')).toBeVisible();
  });

  test('answers no question that the first half has asked', async ({ page }) => {
    await button(page, account).tap();
    await button(page, 'Delete').tap({ trial: true });
    await stopTime(page);
    await button(page, 'Delete').tap();
    const question = page.getByRole('alertdialog');
    await question.getByRole('button', { name: 'Delete' }).tap({ force: true });
    await page.clock.runFor(1000);
    await expect(question).toBeVisible();
  });

  test('reaches neither what lies beneath a sheet nor the screen beneath', async ({ page }) => {
    await button(page, account).tap();
    await tapTwice(button(page, 'Account Settings'), 100);
    await expectRoute(page, 'AccountSettingsScreen');
    expect(await openRoutes(page)).toEqual(['WorkspaceDrawer', 'SocialAccountSettingsNavigation']);

    await button(page, 'Sync').tap();
    await tapTwice(button(page, 'Cancel'), 100);
    await expect(button(page, 'Cancel')).toHaveCount(0);
    await expectRoute(page, 'AccountSettingsScreen');
  });

  test('presses nothing behind a screen that closes', async ({ page }) => {
    await tab(page, 'Members').tap();
    await button(page, '+ Add Member').tap();
    await tapTwice(button(page, 'Cancel'), 200);
    await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  });
});

test('a list that appears with its screen fills the width', async ({ page, signIn }) => {
  await signIn();
  await expectRoute(page, 'HomeScreen');
  await openRoute(page, 'AccountsNavigation');
  await button(page, 'Facebook').hover();
  await openRoute(page, 'AccountsScreen');

  const rightEdge = async (name: string) => {
    await button(page, name).hover();
    const { x, width } = (await button(page, name).boundingBox())!;
    return x + width;
  };
  expect(await rightEdge('northlight.travel')).toBeCloseTo(await rightEdge('Add new account'), 0);
});
