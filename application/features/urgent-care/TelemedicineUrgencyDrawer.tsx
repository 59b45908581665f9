import type { RefObject } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { BottomDrawer, Button, createStyles, Text, type BottomDrawerHandle } from '@/design-system';
import { openScheduleDetails, type ScheduleItem } from '@/features/schedules';

import { CardSchedule, CardScheduleSkeleton } from './CardSchedule';
import { openDigitalUrgentCare } from './openDigitalUrgentCare';

export interface TelemedicineUrgencyDrawerProps {
  modalizeRef: RefObject<BottomDrawerHandle | null>;
  /** Today's teleconsultations. */
  data: readonly ScheduleItem[];
}

/** Reminds members who ask for urgent care of the teleconsultations that they have today. */
export function TelemedicineUrgencyDrawer({ modalizeRef, data }: TelemedicineUrgencyDrawerProps) {
  const styles = useStyles();
  const isOne = data.length === 1;
  const close = () => modalizeRef.current?.close();
  const openUrgentCare = () => {
    close();
    void openDigitalUrgentCare();
  };
  return (
    <BottomDrawer
      modalRef={modalizeRef}
      closeOnOverlayTap={false}
      isAboveScreens
      HeaderComponent={
        <BottomDrawer.Header onClose={close}>
          {t(isOne ? 'TELEMEDICINE_URGENCY_DAWER.SINGULAR.TITLE' : 'TELEMEDICINE_URGENCY_DAWER.PLURAL.TITLE')}
        </BottomDrawer.Header>
      }
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="contained" onPress={openUrgentCare}>
            {t('TELEMEDICINE_URGENCY_DAWER.BUTTON.TEXT')}
          </Button>
          <Button mode="outlined" onPress={close}>
            {t('COMMON.GO_BACK')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        <Text size={16} lineHeight={24} color="GRAY_TEXT">
          {t(
            isOne ? 'TELEMEDICINE_URGENCY_DAWER.SINGULAR.DESCRIPTION' : 'TELEMEDICINE_URGENCY_DAWER.PLURAL.DESCRIPTION',
          )}
        </Text>
        {data.length === 0 && <CardScheduleSkeleton />}
        {data.map((schedule, index) => (
          <CardSchedule
            key={`${index}-${schedule.appointmentIdPublic}`}
            data={schedule}
            viewDetailsAction={() => {
              close();
              openScheduleDetails(schedule);
            }}
          />
        ))}
      </View>
    </BottomDrawer>
  );
}

const useStyles = createStyles((colors) => ({
  body: { padding: 16, gap: 16 },
  footer: {
    gap: 8,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_DIVIDER,
    backgroundColor: colors.WHITE,
  },
}));
