import { useFocusEffect } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Controller, useForm, useWatch } from 'react-hook-form';

import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';
import { t, Trans, type TextKey } from '@/core/translations';
import { capitalizeFirstLetters, ConvertTitleCase, Mask } from '@/core/utils';
import {
  Button,
  Checkbox,
  CrvDivider,
  CustomHeader,
  HelperText,
  Layout,
  SelectButton,
  SightProvider,
  Text,
  useFaultFinder,
  useSight,
  useTheme,
} from '@/design-system';
import { joinQueue, type QueueOutcome } from '@/features/booking-core';
import { PlanBeneficiaryCard } from '@/features/plans';
import { ContactInfo } from '@/features/start-booking';

import { useBooking, useBookingOperations } from '../../flow';
import { PeriodCheckbox } from './PeriodCheckbox';
import { DiscardRequestModal, OutcomeDialog } from './RequestDialogs';
import {
  AvailabilityEnum,
  availabilityOptions,
  emptyRequest,
  modalityOptions,
  periods,
  requestScheduleSchema,
  wishOf,
  type PeriodName,
  type RequestScheduleFormValues,
} from './requestForm';

const titles: Record<PeriodName, TextKey> = {
  morning: 'REQUEST_SCHEDULE.MORNING_PERIOD',
  afternoon: 'REQUEST_SCHEDULE.AFTERNOON_PERIOD',
  night: 'REQUEST_SCHEDULE.NIGHT_PERIOD',
};

/** Loads the contacts again when the member comes back, because they may have corrected them in their profile. */
function useFreshContacts() {
  const { selectedBeneficiary } = useAuth();
  const { data, isFetching, refetch } = useQuery(contactsQuery(selectedBeneficiary?.cdUsuarioC));
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  return { isFetching, isUnreadable: judgeContacts(data).phone === 'unreadable', refetch };
}

/** The form by which members who find no appointment ask to be called. */
export function RequestStep() {
  const { colors } = useTheme();
  const { phone, scheduleData } = useBooking((booking) => booking);
  const { now } = useBookingOperations();
  const { specialty, district, email } = scheduleData;
  const contacts = useFreshContacts();
  // If the contacts have never been loaded, nobody could call the member.
  const isUnreachable = contacts.isUnreadable && !phone && !email;
  const [acceptsWhatsapp, setAcceptsWhatsapp] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const [outcome, setOutcome] = useState<QueueOutcome>();
  const { control, handleSubmit, formState, trigger } = useForm<RequestScheduleFormValues>({
    defaultValues: emptyRequest(),
    resolver: requestScheduleSchema,
  });
  const hasRestrictions = useWatch({ control, name: 'availability.value' }) === AvailabilityEnum.HAVE_RESTRICTIONS;
  const { errors, isSubmitting } = formState;
  const [faultyTurn, setFaultyTurn] = useState(0);
  const sight = useSight();
  useFaultFinder(sight, faultyTurn);
  const send = handleSubmit(
    async (values) => {
      if (!isUnreachable) return setOutcome(await joinQueue(now(), wishOf(values, acceptsWhatsapp)));
      void contacts.refetch();
      return setOutcome({ type: 'failed' });
    },
    () => setFaultyTurn(faultyTurn + 1),
  );
  const leave = () => setIsLeaving(true);

  return (
    <Layout
      backgroundColor="GRAY_20"
      externalScrollRef={sight.scroll}
      isHeld={isSubmitting}
      header={<CustomHeader title={t('REQUEST_SCHEDULE.TITLE')} leftButtonAction={leave} rightButtonAction={leave} />}
      footer={
        <Button
          mode="contained"
          loading={isSubmitting}
          disabled={isUnreachable && contacts.isFetching}
          onPress={() => void send()}
        >
          {t('REQUEST_SCHEDULE.CONFIRM_REQUEST')}
        </Button>
      }
    >
      <View ref={sight.start} style={styles.page}>
        <SightProvider value={sight}>
          <Text size={14} color="GRAY_SECONDARY">
            <Trans
              i18nKey="REQUEST_SCHEDULE.FILL_THE_DATA"
              values={{
                specialty: ConvertTitleCase(specialty?.dsEspecialidade),
                city: capitalizeFirstLetters(district?.nmCidade),
                state: capitalizeFirstLetters(district?.nmUf),
              }}
              components={{ 1: <Text size={14} bold color="GRAY_SECONDARY" /> }}
            />
          </Text>
          <ContactInfo
            email={isUnreachable ? t('COMMON.ERROR_LOADING') : email}
            phone={isUnreachable ? t('COMMON.ERROR_LOADING') : phone && Mask.phone(phone)}
            isLoading={contacts.isFetching}
          >
            <View style={[styles.updates, { backgroundColor: colors.WHITE }]}>
              <CrvDivider />
              <Checkbox
                text={t('REQUEST_SCHEDULE.I_AGREE_WHATSAPP_UPDATES')}
                isChecked={acceptsWhatsapp}
                onPress={() => setAcceptsWhatsapp(!acceptsWhatsapp)}
              />
            </View>
          </ContactInfo>
          <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
            <SelectButton
              control={control}
              name="modality"
              title={t('REQUEST_SCHEDULE.CONSULT_MODALITY')}
              placeholder={t('REQUEST_SCHEDULE.SELECT_CONSULT_MODALITY')}
              listData={modalityOptions()}
              noSearch
              normalText
              keepTextFormat
              iconDefaultListItem="person-filled"
            />
            <SelectButton
              control={control}
              name="availability"
              title={t('REQUEST_SCHEDULE.CONSULT_AVAILABILITY')}
              placeholder={t('REQUEST_SCHEDULE.SELECT_CONSULT_AVAILABILITY')}
              listData={availabilityOptions()}
              noSearch
              normalText
              keepTextFormat
              iconDefaultListItem="person-filled"
            />
            {hasRestrictions && (
              <>
                <Text weight={600} bold>
                  {t('REQUEST_SCHEDULE.SELECT_PERIOD_AND_DAY')}
                </Text>
                <HelperText error={errors.availability !== undefined} paddingLeft={0}>
                  {errors.availability?.message}
                </HelperText>
                {periods.map((name, index) => (
                  <View key={name} style={styles.period}>
                    {index > 0 && <CrvDivider />}
                    <Controller
                      control={control}
                      name={name}
                      render={({ field, fieldState }) => (
                        <PeriodCheckbox
                          title={t(titles[name])}
                          period={field.value}
                          onChange={(period) => {
                            field.onChange(period);
                            // The error above the periods goes away as soon as the member has chosen one of them.
                            if (errors.availability) void trigger('availability');
                          }}
                          error={fieldState.error?.message}
                        />
                      )}
                    />
                  </View>
                ))}
              </>
            )}
          </View>
          <View style={styles.person}>
            <PlanBeneficiaryCard userCardFlag />
          </View>
        </SightProvider>
      </View>
      <DiscardRequestModal visible={isLeaving} onClose={() => setIsLeaving(false)} />
      <OutcomeDialog outcome={outcome} onClose={() => setOutcome(undefined)} />
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  updates: { paddingHorizontal: 16, paddingBottom: 8 },
  card: { padding: 16, gap: 16, borderRadius: 8 },
  period: { gap: 8 },
  person: { borderRadius: 8, overflow: 'hidden' },
});
