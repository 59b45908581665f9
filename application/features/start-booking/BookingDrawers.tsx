import './texts';

import { useEffect, useRef, useState } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import type { BottomDrawerHandle } from '@/design-system';
import type { BookingKind } from '@/features/booking-core';
import { holdPlace, navigationRef } from '@/navigation/place';

import { ConfirmDrawer } from './ConfirmDrawer';
import type { ConfirmRequest, Notice } from './confirmRequest';
import { KindDrawer } from './KindDrawer';
import { confirmBooking, drawers } from './startBooking';
import { openBooking, openStep, type GoOn } from './ways';

const events = {
  confirm: 'click_confirmar_e_continuar',
  update: 'click_alterar_dados_pessoais',
  person: 'click_alterar_plano_drawer',
};

/** Only consultations count presses; a closed drawer counts for every kind. */
const logPress =
  (kind: BookingKind): ConfirmRequest['onPress'] =>
  (press) => {
    if (press === 'close') void RegisterEvent('click_fechar_confirmacao_dados');
    else if (kind === 'HEALTH') void RegisterEvent(events[press]);
  };

const bookingRequest = (kind: BookingKind, goOn?: GoOn): ConfirmRequest => ({
  texts: {
    title: t('CONFIRM_DATA_SCHEDULE_DRAWER.TITLE'),
    description: t('CONFIRM_DATA_SCHEDULE_DRAWER.DESCRIPTION'),
    confirm: t('CONFIRM_DATA_SCHEDULE_DRAWER.CONFIRM_BUTTON'),
    update: t('CONFIRM_DATA_SCHEDULE_DRAWER.UPDATE_BUTTON'),
  },
  onConfirm: (_, isOpen) => openBooking(kind, goOn, isOpen),
  onChangePerson: () => openStep(kind, 'person'),
  onPress: logPress(kind),
});

/** What stands between the wish to book and the booking's first step. */
export function BookingDrawers({ onReady }: { onReady?: () => void }) {
  const kinds = useRef<BottomDrawerHandle>(null);
  const [opened, setOpened] = useState<{ request: ConfirmRequest; number: number }>();
  const [notice, setNotice] = useState<Notice>();

  const asked = useRef(0);
  const start = useRef(onReady);
  const isHere = useRef<() => boolean>(() => true);
  useEffect(() => {
    const ask = (request: ConfirmRequest) => {
      // The caller may just have closed its own screen: the place counts from when the drawer shows.
      isHere.current = () => true;
      setOpened({ request, number: (asked.current += 1) });
    };
    drawers.askKind = () => {
      isHere.current = holdPlace();
      kinds.current?.open();
    };
    drawers.confirm = ask;
    drawers.confirmBooking = (...booking) => ask(bookingRequest(...booking));
    start.current?.();
    // Drawers above all screens would cover what a link or a notification opens meanwhile.
    return navigationRef.addListener('state', () => {
      if (isHere.current()) return;
      kinds.current?.close();
      setOpened(undefined);
    });
  }, []);
  useEffect(() => {
    if (opened) isHere.current = holdPlace();
  }, [opened]);

  // A drawer may still be closing while the next one opens.
  const end = (ended: typeof opened) => (told?: Notice) => {
    setOpened((current) => (current === ended ? undefined : current));
    setNotice(() => told);
  };
  return (
    <>
      <KindDrawer
        modalRef={kinds}
        onChoose={(kind) => {
          kinds.current?.close();
          confirmBooking(kind);
        }}
      />
      {opened && <ConfirmDrawer key={opened.number} request={opened.request} onClosed={end(opened)} />}
      {notice?.(() => setNotice(undefined))}
    </>
  );
}
