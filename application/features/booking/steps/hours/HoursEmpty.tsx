import { t, type TextKey } from '@/core/translations';
import { Button, ListEmptyState } from '@/design-system';
import type { BookingKind } from '@/features/booking-core';
import { ChatRoomFlow, type ChatRoom } from '@/features/online-chat';
import { openGuide } from '@/features/procedure-search';
import { Navigators } from '@/navigation/names';

import { useChat } from '../../components/useChat';
import { useBooking } from '../../flow';

const rooms: Record<BookingKind, ChatRoom> = {
  HEALTH: ChatRoomFlow.NO_RESULT_SPECIALTY_HEALTH,
  TELECONSULTATION: ChatRoomFlow.NO_RESULT_SPECIALTY_HEALTH,
  ODONTO: ChatRoomFlow.NO_RESULT_SPECIALTY_ODONTO,
  EXAM: ChatRoomFlow.NO_HAS_SCHEDULE_EXAM,
};

interface Props {
  /** Removes the filter, if there is one. */
  onClear?: () => void;
  /** Opens the calendar, if other days may have free hours. */
  onOtherDay?: () => void;
}

/** Tells the member that there are no free hours. */
export function HoursEmpty({ onClear, onOtherDay }: Props) {
  const { schedulingType: kind, flow } = useBooking((booking) => booking);
  const { openChat, isOpening } = useChat();
  const isDental = kind === 'ODONTO';
  const guide = isDental ? Navigators.DENTAL_GUIDE_NAVIGATOR : Navigators.MEDICAL_GUIDE_NAVIGATOR;
  const hasGuide = !onClear && !onOtherDay && flow.rules.offersGuide;
  const text = (): TextKey => {
    if (onOtherDay) return 'SCHEDULE.OTHER_DAYS_DESCRIPTION';
    if (onClear) return 'SCHEDULE.SCHEDULE_NOT_FOUND_DESCRIPTION';
    if (kind === 'EXAM') return 'SCHEDULE.EXAM_EMPTY_STATE';
    return hasGuide
      ? 'SCHEDULE.CONSULT_MEDICAL_GUIDE_EMPTY_STATE_MESSAGE'
      : 'SCHEDULE.CONSULT_MEDICAL_GUIDE_PROVIDERS_TEXT_MAX_RADIUS';
  };
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>
        {t(onClear || onOtherDay ? 'SCHEDULE.SCHEDULE_NOT_FOUND' : 'COMMON.RESULTS_NOT_FOUND')}
      </ListEmptyState.Title>
      <ListEmptyState.Text>{t(text())}</ListEmptyState.Text>
      <ListEmptyState.Actions>
        {onOtherDay && (
          <ListEmptyState.ContainedButton onPress={onOtherDay}>
            {t('SCHEDULE.SELECT_NEW_DATE')}
          </ListEmptyState.ContainedButton>
        )}
        {onClear && (
          <Button mode={onOtherDay ? 'outlined' : 'contained'} onPress={onClear}>
            {t('SCHEDULE.CLEAR_FILTERS')}
          </Button>
        )}
        {hasGuide && (
          <ListEmptyState.ContainedButton onPress={() => openGuide(guide)}>
            {t(isDental ? 'COMMON.CONSULT_ODONTO_GUIDE' : 'COMMON.CONSULT_MEDICAL_GUIDE')}
          </ListEmptyState.ContainedButton>
        )}
        <ListEmptyState.OutlinedButton loading={isOpening} onPress={() => openChat(rooms[kind])}>
          {t('COMMON.START_CHAT_ONLINE')}
        </ListEmptyState.OutlinedButton>
      </ListEmptyState.Actions>
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}
