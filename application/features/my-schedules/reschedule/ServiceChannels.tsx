import { useEffect, useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { ALBENIRA_ONLINE_CHAT } from '@/core/brand';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Alert, Button, CustomHeader, Feedback, Layout, type BottomDrawerHandle } from '@/design-system';
import type { BookingKind } from '@/features/booking-core';
import { ChatRoomFlow, PhonesBottomDrawer, PhonesDrawer, useWebView, type ChatRoom } from '@/features/online-chat';
import { goBack } from '@/navigation/moves';

interface ServiceChannelsProps {
  title: string;
  text: string;
  room: ChatRoom;
  phones: (drawer: RefObject<BottomDrawerHandle | null>) => ReactNode;
  /** The analytics events for opening this page and pressing its buttons. */
  events?: { shown: string; chat: string; call: string };
}

/** Tells the member how to change an appointment by chat or by phone, if the app can't do it. */
function ServiceChannels({ title, text, room, phones, events }: ServiceChannelsProps) {
  const drawer = useRef<BottomDrawerHandle>(null);
  const { handleChangeRouteWebView } = useWebView();
  const count = (event?: string) => {
    if (event) void RegisterEvent(event);
  };
  useEffect(() => count(events?.shown), [events?.shown]);
  return (
    <Layout
      header={<CustomHeader title={t('COMMON.WARNING')} rightButtonAction={goBack} />}
      footer={
        <View style={styles.buttons}>
          <Button
            mode="contained"
            onPress={() => {
              count(events?.chat);
              void handleChangeRouteWebView(room);
            }}
          >
            {t('COMMON.SPEAK_TO_ONLINE_SUPPORT')}
          </Button>
          <Button
            mode="outlined"
            onPress={() => {
              count(events?.call);
              drawer.current?.open();
            }}
          >
            {t('COMMON.CALL')}
          </Button>
        </View>
      }
    >
      <Feedback icon="info-filled" iconType="info" title={title} subtitle={text} />
      {phones(drawer)}
    </Layout>
  );
}

/** Tells the member that this appointment is changed by the programme for newborns itself. */
export const ExclusiveSchedule = () => (
  <ServiceChannels
    title={t('MY_SCHEDULE.EXCLUSIVE_SCHEDULE.TITLE')}
    text={t('MY_SCHEDULE.EXCLUSIVE_SCHEDULE.DESCRIPTION')}
    room={ChatRoomFlow.ALBENIRA}
    phones={(drawer) => (
      <PhonesDrawer modalizeRef={drawer} phones={[ALBENIRA_ONLINE_CHAT]} removeMask>
        <Alert text={t('MY_SCHEDULE.EXCLUSIVE_SCHEDULE.ALERT')} />
      </PhonesDrawer>
    )}
  />
);

const examEvents = {
  shown: 'visualizou_modal_canal_atendimento_agendamento_exclusivo',
  chat: 'click_chat_online_canal_atendimento_agendamento_exclusivo',
  call: 'click_ligar_canal_atendimento_agendamento_exclusivo',
};

const rooms: Record<BookingKind, ChatRoom> = {
  HEALTH: ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH,
  TELECONSULTATION: ChatRoomFlow.NO_HAS_SCHEDULE_HEALTH,
  ODONTO: ChatRoomFlow.NO_HAS_SCHEDULE_ODONTO,
  EXAM: ChatRoomFlow.NOT_POSSIBLE_RESCHEDULE_EXAM,
};

/**
 * Tells the member that this appointment can't be changed in the app: its exam isn't offered in the city any more, or
 * nobody knows its specialty.
 */
export const InfoServiceChannels = ({ route }: { route: { params?: { kind?: BookingKind } } }) => (
  <ServiceChannels
    title={t('MY_SCHEDULE.INFO_SERVICE_CHANNELS_MODAL.TITLE')}
    text={t('MY_SCHEDULE.INFO_SERVICE_CHANNELS_MODAL.DESCRIPTION')}
    room={rooms[route.params?.kind ?? 'EXAM']}
    phones={(drawer) => <PhonesBottomDrawer modalizeRef={drawer} />}
    events={examEvents}
  />
);

const styles = StyleSheet.create({ buttons: { gap: 8 } });
