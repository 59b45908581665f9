import { Images } from '@/design-system';

import type { EmptyStay } from '../components/StayStates';

export const noExams: EmptyStay = {
  title: 'MY_HOSPITALIZATION.EXAMS.EMPTY_STATE_TITLE',
  description: 'MY_HOSPITALIZATION.EXAMS.EMPTY_STATE_DESCRIPTION',
  picture: Images.emptyStateMyHospitalization.noExam,
};
