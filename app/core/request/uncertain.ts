import { AppStrings, translate } from '@/i18n';
import type { Outcome } from './types';

/** A gateway that has given up on the service knows no more than a broken connection. */
export const isUnanswered = ({ ok, answer }: { ok: boolean; answer?: { status: number | string } }) =>
  !ok && (!answer || answer.status === 502 || answer.status === 504);

const UNCERTAIN = 'uncertain';

/** No answer came, but the call may have gone through. Its text says so. */
export const uncertain = (): Outcome => ({
  ok: false,
  answer: { status: UNCERTAIN, data: { errors: [translate(AppStrings.APP_MAY_HAVE_GONE_THROUGH)] } },
});

export const isUncertain = (result: { payload?: unknown } | undefined) =>
  (result?.payload as { status?: unknown } | undefined)?.status === UNCERTAIN;
