export { useNotices } from '@/features/notices';

// Until the ratings are built nobody has services to rate. Once they are:
// `export { useAssessments } from '@/features/ratings'`.

interface AssessmentsState {
  assessmentsData?: { count?: number };
  isFiveStarsFetching: boolean;
  handleRedirectToReviews: () => void;
}

const noAssessments: AssessmentsState = { isFiveStarsFetching: false, handleRedirectToReviews: () => undefined };

export const useAssessments = () => noAssessments;
