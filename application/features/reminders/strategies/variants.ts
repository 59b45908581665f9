import type { IconColors, IconName } from '@/design-system';
import { Navigators, StartScreens } from '@/navigation/names';

import { RemindersConsultTypeEnum, RemindersPlanType } from '../vocabulary';

const kinds = { ...RemindersConsultTypeEnum, ...RemindersPlanType };
type Kind = keyof typeof kinds;

export const REMINDER_CONSTANTS = {
  /** The height of each card if there are several, so that all are equally high. */
  CARD_HEIGHT: 195,
  ICONS: {
    HEALTH: 'stethoscope',
    DENTAL: 'tooth-outline',
    EXAM: 'needle',
    REMOTE: 'remember-me-filled',
    AWAIT_PERIOD: 'pizza-chart',
    PRESCRIPTIONS: 'medication-filled',
    ACCESS_PERMISSION_B2B: 'hospital-corvane-outlined',
    SUSPENDED_CONTRACT: 'medication-filled',
    DIGITAL_BOLETO_SUBSCRIPTION: 'receipt-long-filled',
    CANCELLED_CONTRACT: 'warning',
    WITHOUT_RIGHT: 'app-shortcut-filled',
    WITH_RIGHT_AND_CANCELLED: 'warning',
    WITHOUT_RIGHT_AND_CACELLED: 'warning',
    MY_REFERRALS: 'assignment-outline',
  } satisfies Record<Kind, IconName>,
};

const themes: Partial<Record<Kind, IconColors>> = {
  DENTAL: 'orange',
  EXAM: 'secondary',
  ACCESS_PERMISSION_B2B: 'orange',
};

const routes: Partial<Record<Kind, ReminderRoute>> = {
  AWAIT_PERIOD: { navigator: Navigators.START_NAVIGATOR, screen: StartScreens.AWAIT_PERIOD },
};

interface ReminderRoute {
  navigator: string;
  screen: string;
}

/** How the card of a kind looks, and where it leads. */
export interface ReminderVariant {
  icon: IconName;
  theme: IconColors;
  route?: ReminderRoute;
}

export class ReminderVariantFactory {
  /** Nothing for a type that is no reminder. */
  static create(type: string): ReminderVariant | undefined {
    const kind = (Object.keys(kinds) as Kind[]).find((name) => kinds[name] === type);
    return kind && { icon: REMINDER_CONSTANTS.ICONS[kind], theme: themes[kind] ?? 'primary', route: routes[kind] };
  }
}
