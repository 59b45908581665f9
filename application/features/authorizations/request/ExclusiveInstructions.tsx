import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { Alert, Button, CardListItem, CustomHeader, Layout, Text } from '@/design-system';
import { confirmBooking } from '@/features/start-booking';
import { goBack } from '@/navigation/moves';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { Instructions, seeNetwork } from './Instructions';

function bookExam(): void {
  void RegisterEvent(events.CLICK_SHORTCUT_EXAM_SCHEDULE);
  confirmBooking('EXAM');
}

/** How authorizations work, with two ways to what members often look for instead. */
export function ExclusiveInstructions() {
  const { isSuspended } = useSuspendedContract();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <CustomHeader title={t('AUTHORIZATION_AND_SOLICITATIONS.PROCEDURE_AUTHORIZATION')} leftButtonAction={goBack} />
      }
      footer={
        <Button mode="contained" onPress={goBack}>
          {t('COMMON.UNDERSTOOD')}
        </Button>
      }
    >
      <View style={styles.content}>
        <Alert type="info" removeMarginTop text={t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.INFO')} />
        <Instructions />
        <View style={styles.shortcuts}>
          <Text role="heading" bold weight={600} color="GRAY_PLACEHOLDER">
            {t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.SHORTCUTS')}
          </Text>
          <CardListItem
            icon="pin-drop-filled"
            text={t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.MEDICAL_GUIDE')}
            onPress={() => seeNetwork(events.CLICK_SHORTCUT_NETWORK_ATTENDANCE)}
          />
          {!isSuspended && (
            <CardListItem
              icon="needle"
              text={t('AUTHORIZATION_AND_SOLICITATIONS.INSTRUCTIONS.SCHEDULE_EXAM')}
              onPress={bookExam}
            />
          )}
        </View>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 }, shortcuts: { gap: 8 } });
