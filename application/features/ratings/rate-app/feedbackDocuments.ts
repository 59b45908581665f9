import { appBrand } from '@/core/brand';
import { deviceInfo } from '@/core/platform/deviceInfo';

/** What the collection "reviews" holds: one document for each opening of the screen. */
export const notStartedFeedbackDocument = (about: {
  userId: string | number;
  planName: string;
  specialty: string;
  timestamp: Date;
}) => ({ status: 'Not started', ...about, ...deviceInfo(), appBrand });

const answered = (status: string) => (reviewScore: number, reviewCommentText: string) => ({
  status,
  reviewScore,
  reviewCommentText,
});
export const partialFeedbackDocument = answered('Partial');
export const completeFeedbackDocument = answered('Completed');
