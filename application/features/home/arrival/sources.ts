export { useNotices } from '@/features/notices';
export { useAssessments } from '@/features/ratings';
