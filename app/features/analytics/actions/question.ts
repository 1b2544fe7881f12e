import type { Id, IsoDate } from '@/foundation/records';
import type { SortDirection } from '../filters/sorting';

/** Whose figures are asked for, and of which days. */
export interface Question {
  /** Without one, the whole workspace. */
  accountId?: Id;
  startDate?: IsoDate;
  endDate?: IsoDate;
  /** Empty for all members. */
  memberId?: Id;
}

export interface ListQuestion extends Question {
  page: number;
  query?: string;
  postType?: string;
  sortBy?: string;
  sortType?: SortDirection['key'];
}

export const periodParams = ({ startDate, endDate }: Question) => ({ from: startDate, to: endDate });

export const questionParams = (question: Question) => ({ ...periodParams(question), member_id: question.memberId });

export const listParams = (question: ListQuestion) => ({
  page: question.page,
  ...questionParams(question),
  sort_by: question.sortBy,
  sort_type: question.sortType,
  query: question.query,
  postType: question.postType,
});
