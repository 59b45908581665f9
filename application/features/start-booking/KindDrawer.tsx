import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import { BottomDrawer, Shortcut, Text, type BottomDrawerHandle, type IconName } from '@/design-system';
import type { BookingKind } from '@/features/booking-core';

interface Card {
  kind: BookingKind;
  title: TextKey;
  icon: IconName;
}

const cards: Card[] = [
  { kind: 'TELECONSULTATION', title: 'SCHEDULE.SCHEDULE_TELECONSULTATION', icon: 'remember-me-filled' },
  { kind: 'HEALTH', title: 'COMMON.SCHEDULE_APPOINTMENT', icon: 'stethoscope' },
  { kind: 'EXAM', title: 'SCHEDULE.SCHEDULE_EXAM', icon: 'needle' },
  { kind: 'ODONTO', title: 'SCHEDULE.SCHEDULE_ODONTO', icon: 'tooth-outline' },
];

/** What members with a plan of this kind can book. */
export const kindsFor = (planType?: string) =>
  cards.filter(({ kind }) => {
    if (planType === PlanTypes.ODONTO && kind !== 'ODONTO') return false;
    return !(planType === PlanTypes.HEALTH && kind === 'ODONTO');
  });

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  onChoose: (kind: BookingKind) => void;
}

/** Asks what the member wants to book. */
export function KindDrawer({ modalRef, onChoose }: Props) {
  const { selectedBeneficiary } = useAuth();
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={() => modalRef.current?.close()}>
          {t('SCHEDULE.SCHEDULE_TYPE')}
        </BottomDrawer.Header>
      }
    >
      <View style={styles.body}>
        <Text size={16} color="GRAY_TEXT">
          {t('SCHEDULE.SELECT_SCHEDULE_TYPE')}
        </Text>
        {kindsFor(selectedBeneficiary?.tipoPlanoC).map(({ kind, title, icon }) => (
          <Shortcut
            key={kind}
            fillContainer
            dontBreakLine
            fontSize={16}
            active={kind === 'TELECONSULTATION'}
            item={{ icon, title: t(title), onPress: () => onChoose(kind) }}
          />
        ))}
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({ body: { gap: 12, padding: 16, paddingTop: 4 } });
