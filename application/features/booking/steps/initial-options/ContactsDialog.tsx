import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, InfoCard, MessageDialog } from '@/design-system';
import { ScheduleTaggingEnum } from '@/features/booking-core';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

interface Props {
  visible: boolean;
  name: string;
  phone: string;
  email: string;
  onClose: () => void;
  onConfirm: () => void;
}

/** Shows the member's contacts before the booking, so that they can check them. */
export function ContactsDialog({ visible, name, phone, email, onClose, onConfirm }: Props) {
  const leave = () => {
    onClose();
    goTo(Screens.ACCOUNT_OPTIONS);
    void RegisterEvent(ScheduleTaggingEnum.GO_TO_PROFILE);
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.CONFIRM_INFORMATIONS')}
      iconType="info"
      icon="person-filled"
      text={t('COMMON.ARE_INFORMATIONS_CORRECT')}
      onDismiss={onClose}
      details={
        <View style={styles.contacts}>
          <InfoCard icon="account-circle-filled" text={name} />
          <InfoCard icon="smartphone-filled" text={phone} />
          <InfoCard icon="mail-filled" text={email} />
        </View>
      }
    >
      <Button mode="contained" onPress={onConfirm}>
        {t('COMMON.CONFIRM_AND_CONTINUE')}
      </Button>
      <Button mode="outlined" onPress={leave}>
        {t('COMMON.GO_TO_PROFILE')}
      </Button>
    </MessageDialog>
  );
}

const styles = StyleSheet.create({ contacts: { gap: 8, paddingTop: 16 } });
