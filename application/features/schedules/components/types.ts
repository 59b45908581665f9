import type { ViewProps } from 'react-native';

import type { ScheduleItem } from '../services/records';

export interface ScheduleCardProps extends ViewProps {
  schedule: ScheduleItem;
  showFooterButton?: boolean;
  /** Opens the appointment's details. Without it the card does not offer them. */
  viewDetailsAction?: () => void;
  onOpenConfirmBottomDrawer?: () => void;
  /** Opens an exam's preparation. */
  openOrientationModal?: (schedule: ScheduleItem) => void;
  /** Called just before the teleconsultation opens. */
  closeBottomDrawer?: () => void;
  hasAdvice?: boolean;
}
