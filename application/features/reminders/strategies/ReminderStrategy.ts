import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { AuthContext } from '@/core/session';

import type { Reminder, ReminderType } from '../vocabulary';
import type { ReminderVariant } from './variants';

export interface ScheduleDetailRequest {
  scheduleCode?: number | string;
  type: ReminderType;
}

export interface RemindersCardProps {
  data: Reminder;
  /** Opens the appointment that a reminder is about. */
  onGoToScheduleDetail?: (request: ScheduleDetailRequest) => void;
  /** "dd/MM/yyyy" */
  contractCancelledDate?: string;
  /** What the card's button does; there is none without it. */
  onCustomOnClick?: () => void;
  moreThanOneReminder: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface RenderHelpers {
  user: AuthContext;
  /** What the selected beneficiary is called. */
  name: string;
  /** Called when the card itself is pressed. */
  onClick: () => void;
  handleOpenRegularizeNowLink: () => void;
}

/** Draws the cards of one or several kinds. */
export interface ReminderStrategy {
  canHandle(type: string): boolean;
  render(reminder: Reminder, variant: ReminderVariant, props: RemindersCardProps, helpers: RenderHelpers): ReactElement;
}
