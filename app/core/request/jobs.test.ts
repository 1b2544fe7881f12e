import { device } from '@/device/testing';
import { longPoll } from '../actions/jobs';
import { logOut } from '../actions/session';
import { POST_NOW } from '../actionTypes';
import { exchange, launchSignedIn, pass, switchWorkspace, tokens } from '../testing';
import { failed, firstError, isUncertain, jobRequest, succeeded } from '.';

const POLL = 'GET /api/v1/job_status/j1';

const publish = jobRequest<{ post: { id: number } }[]>(POST_NOW, {
  url: '/api/v1/posts/3/publish_now',
  method: 'post',
});

const results = () =>
  device.crashReports.flatMap(report =>
    report.kind === 'breadcrumb' && /^(POST_NOW|POLLING)_/.test(report.message) ? report.message : [],
  );

async function duringJob() {
  const app = await launchSignedIn();
  const result = app.dispatch(publish);
  await (await app.service.next()).answer({ job_id: 'j1' });
  return { ...app, result };
}

test('a job is polled at once and 3000 ms after each answer, and only its end is a result', async () => {
  const { service, result } = await duringJob();
  const first = await service.next();
  expect(first.line).toBe(POLL);
  await pass(5000);
  await first.answer({ status: 'working' });
  await pass(2999);
  expect([await service.untaken(), results()]).toEqual([[], []]);
  await pass(1);
  await (await service.next()).answer({ status: 'complete', payload: [{ post: { id: 3 } }] });

  const outcome = await result;
  if (!succeeded(outcome)) throw new Error('expected a success');
  expect(outcome.payload.payload?.[0]?.post.id).toBe(3);
  expect(outcome.payload.config.sourceAction).toBe(publish);
  expect(results()).toEqual(['POST_NOW_SUCCESS']);
});

test.each(['failed', 'complete'])('a job that is %s with errors is the failure of its request', async status => {
  const app = await duringJob();
  expect(firstError(await exchange(app, app.result, { status, data: { errors: ['No'] } }))).toBe('No');
  expect(results()).toEqual(['POST_NOW_FAIL']);
});

test('a job that the service no longer knows may have done its work', async () => {
  const app = await duringJob();
  expect(isUncertain(await exchange(app, app.result, { errors: ['Not found'] }, { status: 404 }))).toBe(true);
});

test('polls go on through lost answers, a service in trouble, an expired token and a workspace switch', async () => {
  const app = await duringJob();
  await (await app.service.next()).lose();
  await switchWorkspace(app, 2);
  for (const status of [502, 429, 408]) {
    await pass(3000);
    await (await app.service.next()).answer('Not now', { status });
  }
  await pass(3000);
  await (await app.service.next()).answer({}, { status: 401 });
  await (await app.service.next()).answer({}, { headers: tokens(2) });

  const last = await app.service.next();
  expect(last).toMatchObject({ line: POLL, headers: { 'Kavori-Workspace-Id': '1' } });
  await last.answer({ status: 'complete' });
  expect(succeeded(await app.result)).toBe(true);
});

test('only five minutes without any answer end the wait', async () => {
  const { service, result } = await duringJob();
  async function losePolls(count: number) {
    for (let lost = 0; lost < count; lost++) {
      await (await service.next()).lose();
      await pass(3000);
    }
  }
  await losePolls(100);
  await (await service.next()).answer({ status: 'working' });
  await pass(3000);
  await losePolls(101);
  expect(isUncertain(await result)).toBe(true);
  expect(await service.untaken()).toEqual([]);
});

test('over a silent connection too, they are no more than five', async () => {
  const { service, result } = await duringJob();
  await pass(5 * 63_000);
  expect(isUncertain(await result)).toBe(true);
  expect(await service.untaken()).toHaveLength(5);
});

test('a job whose name is lost with the body of its answer may have begun', async () => {
  const app = await launchSignedIn();
  expect(isUncertain(await exchange(app, app.dispatch(publish), ''))).toBe(true);
});

test('a sign-out stops the polls', async () => {
  const { dispatch, service, result } = await duringJob();
  await (await service.next()).answer({ status: 'working' });
  dispatch(logOut());
  await pass(10_000);
  expect(await result).toBeUndefined();
  expect([await service.untaken(), results()]).toEqual([[], []]);
});

test('a bare job id gives a result like any request, also after a workspace switch, and dispatches none', async () => {
  const app = await launchSignedIn();
  const stored = app.dispatch(longPoll<{ id: number }>('j1'));
  const poll = await app.service.next();
  await switchWorkspace(app, 2);
  await poll.answer({ status: 'complete', data: { id: 9 } });
  const result = await stored;
  expect(succeeded(result) && result.payload.data.id).toBe(9);

  expect(failed(await exchange(app, app.dispatch(longPoll('j2')), { status: 'failed' }))).toBe(true);
  expect(results()).toEqual([]);
});
