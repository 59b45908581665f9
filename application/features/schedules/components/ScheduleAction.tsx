import { View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, createStyles, Icon, Text, useTheme } from '@/design-system';

import { presenceEvents } from '../rules/presenceEvents';
import { useIsPresenceOpen, useIsRoomOpen } from '../rules/timeWindows';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { useTeleconsultation } from './useTeleconsultation';

interface ScheduleActionProps {
  schedule: ScheduleItem;
  onConfirm?: () => void;
  /** Called just before the teleconsultation opens. */
  onEnter?: () => void;
}

/** What the member can do about an appointment at this moment: enter it, or say that they will be there. */
export function ScheduleAction({ schedule, onConfirm, onEnter }: ScheduleActionProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const isRoomOpen = useIsRoomOpen(schedule);
  const isPresenceOpen = useIsPresenceOpen(schedule);
  const enterTeleconsultation = useTeleconsultation(onEnter);

  if (isRoomOpen) {
    return (
      <Button mode="contained" compact onPress={() => enterTeleconsultation(schedule.urlconsulta)}>
        {t('COMMON.ACCESS_TELECONSULTATION')}
      </Button>
    );
  }
  if (schedule.confirmado && (isPresenceOpen || schedule.tipoConsulta === ScheduleTypesEnum.SURGERY)) {
    return (
      <View style={styles.confirmed}>
        <Icon name="check-circle-filled" size={18} color={colors.GREEN_DARK} />
        <Text weight={600} color="GREEN_DARK" wrap>
          {t('COMMON.CONFIRMED_PRESENCE')}
        </Text>
      </View>
    );
  }
  if (!isPresenceOpen) return null;
  const confirm = () => {
    onConfirm?.();
    void RegisterEvent(presenceEvents.CLICK_CONFIRM_SCHEDULE);
  };
  return (
    <Button mode="outlined" compact onPress={confirm}>
      {t('COMMON.CONFIRM_PRESENCE')}
    </Button>
  );
}

const useStyles = createStyles((colors) => ({
  confirmed: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colors.GREEN_10,
  },
}));
