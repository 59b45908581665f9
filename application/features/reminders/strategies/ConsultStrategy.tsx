import { t } from '@/core/translations';
import { Text } from '@/design-system';

import { formatDaysText } from '../rules/wording';
import { RemindersConsultTypeEnum, type Reminder } from '../vocabulary';
import { ReminderCard } from './ReminderCard';
import type { ReminderStrategy, RemindersCardProps, RenderHelpers } from './ReminderStrategy';
import type { ReminderVariant } from './variants';

const { EXAM, REMOTE } = RemindersConsultTypeEnum;

/** The next or the missed appointment of a kind. */
export class ConsultStrategy implements ReminderStrategy {
  canHandle(type: string) {
    return Object.values<string>(RemindersConsultTypeEnum).includes(type);
  }

  render(reminder: Reminder, variant: ReminderVariant, props: RemindersCardProps, { name, onClick }: RenderHelpers) {
    return (
      <ReminderCard variant={variant} onPress={onClick} {...props}>
        {reminder.noShow ? (
          <Text bold>{this.getNoShowText(reminder.type)}</Text>
        ) : (
          <>
            <Text bold>{name}</Text>
            {this.renderTimeText(reminder)}
          </>
        )}
      </ReminderCard>
    );
  }

  private renderTimeText({ type, days = 0, hour }: Reminder) {
    if (days === 0) {
      return (
        <>
          {`${this.getTodayText(type)} `}
          <Text bold>{`${t('START.ITS_TODAY_AT')} ${hour}.`}</Text>
        </>
      );
    }
    return (
      <>
        {`${t('START.LACK')}${days > 1 ? 'm ' : ' '}`}
        <Text bold>{formatDaysText(days)}</Text>
        {` ${this.getAppointmentText(type)}`}
      </>
    );
  }

  private getAppointmentText(type: string) {
    if (type === EXAM) return t('START.FOR_YOUR_NEXT_EXAM');
    return t(type === REMOTE ? 'START.FOR_YOUR_NEXT_TELECONSULTATION' : 'START.FOR_YOUR_NEXT_APPOINTMENT');
  }

  private getTodayText(type: string) {
    return t(type === EXAM ? 'START.YOUR_NEXT_EXAM' : 'START.YOUR_NEXT_APPOINTMENT');
  }

  private getNoShowText(type: string) {
    if (type === EXAM) return t('START.NOT_ATTEND_LAST_EXAM');
    return t(type === REMOTE ? 'START.NOT_ATTEND_LAST_TELECONSULTATION' : 'START.NOT_ATTEND_LAST_APPOINTMENT');
  }
}
