import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { judgeRecord } from '@/core/services';
import { t } from '@/core/translations';
import { Mask } from '@/core/utils';
import { Button, CustomHeader, Layout, Text, WrongContactInfoModalWarning } from '@/design-system';
import { CardLocation } from '@/features/location';
import { ChosenPersonCard } from '@/features/plans';
import { ContactInfo } from '@/features/start-booking';
import { goBack } from '@/navigation/moves';
import { holdPlace } from '@/navigation/place';
import { SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

import { createDraft } from './draft';
import { stepOf } from './RequestStep';
import { usePlaceChoice } from './SelectLocationData';
import { hasPreferenceStep, useRequest } from './store';
import { useRequestWays } from './useRequestWays';

/** For whom a request is, where, and how to reach them, all on one page. */
export const ConfirmData = stepOf(function ReviewStep({ request }) {
  const { contacts, place } = request;
  const { change } = useRequest();
  const { next } = useRequestWays();
  const choosePlace = usePlaceChoice();
  // Dialogs lie above all screens.
  const isFocused = useIsFocused();
  const [isRead, setIsRead] = useState(false);
  const [isSending, setIsSending] = useState(false);

  const { email, phone } = judgeRecord({ email: contacts.email, telefone: contacts.phone });
  const wrong = phone === 'good' ? 'EMAIL' : email === 'good' ? 'PHONE' : 'BOTH';

  const confirm = async () => {
    const isHere = holdPlace();
    setIsSending(true);
    try {
      const nuControle = await createDraft(request);
      change(() => ({ draft: { nuControle }, files: [] }));
      next(hasPreferenceStep() ? Screens.PROVIDER_OR_LOCATION_PREFERENCE : Screens.ATTACH_MEDICAL_SOLICITATION);
    } catch (error) {
      SendError(error);
      if (isHere()) showUnexpectedError();
    }
    setIsSending(false);
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      isBusy={isSending}
      header={
        <CustomHeader
          title={t('AUTHORIZATION_AND_SOLICITATIONS.REQUEST_AUTHORIZATION')}
          leftButtonAction={goBack}
          footer={
            <Text size={18} color="WHITE">
              {t('AUTHORIZATION_AND_SOLICITATIONS.CONFIRM_BELLOW_DATA')}
            </Text>
          }
        />
      }
      footer={
        <Button
          mode="contained"
          icon="arrow-right"
          disabled={!place}
          loading={isSending}
          onPress={() => void confirm()}
        >
          {t('COMMON.CONFIRM_SELECTION')}
        </Button>
      }
    >
      <View style={styles.content}>
        <ChosenPersonCard onChange={() => next(Screens.SELECT_PLAN_BENEFICIARY_SOLICITATION_AUTHORIZATION)} />
        <CardLocation
          locationData={{ cityParam: place?.city.name, stateParam: place?.state.name }}
          handleLocationAction={choosePlace}
        />
        <ContactInfo phone={Mask.phone(contacts.phone)} email={contacts.email} />
      </View>
      <WrongContactInfoModalWarning
        visible={isFocused && !isRead && (email !== 'good' || phone !== 'good')}
        wrongField={wrong}
        onDismiss={() => setIsRead(true)}
      />
    </Layout>
  );
});

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
