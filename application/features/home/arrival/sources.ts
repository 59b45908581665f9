import type { HttpResponse } from '@/core/http';

// Two features may call members away as they come home. Until they are built, nobody has notices to read or services
// to rate. Once they are: `export { useNotices } from '@/features/notices'` and `export { useAssessments } from
// '@/features/ratings'`.

interface NoticesState {
  /** None for members who are not asked to read any. */
  data?: HttpResponse<unknown[]>;
  /** True from the first drawing until it is known whether there are notices, the toggle's answer included. */
  isFetching: boolean;
}

interface AssessmentsState {
  assessmentsData?: { count?: number };
  isFiveStarsFetching: boolean;
  handleRedirectToReviews: () => void;
}

const noNotices: NoticesState = { isFetching: false };
const noAssessments: AssessmentsState = { isFiveStarsFetching: false, handleRedirectToReviews: () => undefined };

export const useNotices = () => noNotices;
export const useAssessments = () => noAssessments;
