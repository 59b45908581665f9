import { useRef, type ReactNode } from 'react';

import { useMaps } from '@/core/device';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { convertFirstLetterToUpperCase, ConvertTitleCase } from '@/core/utils';
import { States } from '@/core/vocabulary';
import type { BottomDrawerHandle } from '@/design-system';
import { personOf, remoteNotice, slotInstant, type AppointmentSummaryProps } from '@/features/appointment-summary';
import type { Booked, Booking } from '@/features/booking-core';
import { ExamPreparationDrawer } from '@/features/schedules';

import { isRemote, useBooking, type BookingState } from '../flow';
import { addressOf, choiceIcons, streetAddressOf } from './facts';
import { choiceOf, titleOf } from './titles';

/** When the appointment is: as the back end has confirmed it, or before that as the member has chosen it. */
function dateOf(booking: Booking & { booked?: Booked }): Date | undefined {
  const { schedulingType, scheduleData, booked } = booking;
  const { date = '', hour = '' } = scheduleData.professional ?? {};
  const [day = date, time = hour] = booked?.date?.split(' ') ?? [];
  const instant = slotInstant(isRemote(booking) ? 'TELECONSULTATION' : schedulingType, day, time);
  return Number.isNaN(instant.getTime()) ? undefined : instant;
}

/**
 * The booking in the form of an appointment, for the review and the confirmation. `preparation` is the drawer that the
 * summary's notice opens.
 */
export function useBookingSummary(): { summary: AppointmentSummaryProps; preparation: ReactNode } {
  const { selectedBeneficiary } = useAuth();
  const { openAddressInMap } = useMaps();
  const booking = useBooking((state) => state);
  const drawer = useRef<BottomDrawerHandle>(null);
  const { schedulingType: kind, scheduleData, phone, booked } = booking;
  const { district, selectedProvider: unit, professional, email, exam, specialty, codeSchedule } = scheduleData;
  // The answer for a new exam tells whether there is anything to prepare. For a moved one the drawer asks.
  const hasPreparation = !booked || codeSchedule !== undefined || Boolean(booked.guidelines);
  const { nameBeneficiary, planBeneficiary } = personOf(selectedBeneficiary);
  const address = addressOf(unit);
  const summary: AppointmentSummaryProps = {
    date: dateOf(booking),
    provider: (booked ? ConvertTitleCase : convertFirstLetterToUpperCase)(professional?.nmPrestadorFisico),
    // Only a dentist's appointment that was moved is confirmed with the sub-specialty.
    specialty: booked
      ? ConvertTitleCase(kind === 'ODONTO' && !codeSchedule ? specialty?.dsEspecialidade : choiceOf(booking))
      : titleOf(booking),
    specialtyIcon: choiceIcons[kind],
    isExam: kind === 'EXAM',
    isOdonto: kind === 'ODONTO',
    isTelemedicine: isRemote(booking),
    clinic: ConvertTitleCase(unit?.name),
    address,
    openAddressInMap: address ? () => void openAddressInMap(streetAddressOf(unit)) : undefined,
    observations: booked?.recommendations ?? professional?.observations,
    phones: booked?.phones,
    // Where the member has to go, which may be another place than the one that was searched.
    city: unit?.city || district?.nmCidade,
    neighborhood: booked && unit?.district,
    state: (unit?.city && States[unit.stateCode ?? '']) || ConvertTitleCase(district?.nmUf),
    protocol: booked?.protocol,
    nameBeneficiary,
    planBeneficiary: booked ? { ...planBeneficiary, name: ConvertTitleCase(planBeneficiary.name) } : planBeneficiary,
    phone,
    email,
    ...(kind === 'EXAM'
      ? {
          moreInfo: t('COMMON.EXAM_NEED_FOLLOW_GUIDELINES'),
          warningButton: hasPreparation
            ? { icon: 'appointments-alert', label: t('COMMON.READ_GUIDELINES'), onPress: () => drawer.current?.open() }
            : undefined,
        }
      : noticeOf(booking)),
  };
  const preparation = exam && (
    <ExamPreparationDrawer
      modalRef={drawer}
      exam={{ cdEspecialidade: exam.cdTipoExame, dsEspecialidade: exam.dsTipoExame }}
      known={booked?.guidelines || exam.dsPreparo}
    />
  );
  return { summary, preparation };
}

/** What the member has to bear in mind for this visit. */
function noticeOf(booking: BookingState): Pick<AppointmentSummaryProps, 'moreInfo' | 'warningButton'> {
  const { schedulingType, booked } = booking;
  if (isRemote(booking)) {
    const notice = remoteNotice();
    if (!booked) return notice;
    return {
      moreInfo: t('COMMON.NOTIFICATION_ON_DAY_TELECONSULTATION', { additionalText: '' }),
      warningButton: schedulingType === 'TELECONSULTATION' ? notice.warningButton : undefined,
    };
  }
  if (!booked) return {};
  return {
    moreInfo: t(
      schedulingType === 'ODONTO'
        ? 'MY_SCHEDULE.PRESENT_DOCUMENT_PHOTO_USER_CARD'
        : 'SCHEDULE.PRESENT_DOCUMENT_PHOTO_USER_CARD_RESCHEDULE_OR_CANCEL',
    ),
  };
}
