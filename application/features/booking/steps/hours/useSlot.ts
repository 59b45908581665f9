import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { RegisterEvent, SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';
import { aside, readDate } from '@/core/utils';
import {
  BookingRequestError,
  digitalUnit,
  isPsychotherapyError,
  newRulesPsychotherapy,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  type ScheduleProfessional,
} from '@/features/booking-core';

import { useBookingOperations, useSource, useSteps } from '../../flow';

const A_DAY = 86_400_000;
/** A teleconsultation is offered if it would be this many days sooner. */
const SOONER = 5;

/** Runs the checks after the member has pressed an hour, and then opens the review. */
export function useSlot() {
  const { isFocused } = useNavigation();
  const { next } = useSteps();
  const { now, chooseUnit, chooseSlot, goRemote } = useBookingOperations();
  const source = useSource();
  const latest = useRef<ScheduleProfessional>(undefined);
  const [checked, setChecked] = useState<ScheduleProfessional>();
  const [isLookingForSooner, setIsLookingForSooner] = useState(false);
  const [offered, setOffered] = useState<ScheduleProfessional>();
  const [refusal, setRefusal] = useState<number>();

  async function isSoonerRemotely({ date }: ScheduleProfessional): Promise<boolean> {
    const { flow, schedulingType, scheduleData } = now();
    const isVisit = schedulingType === 'HEALTH' && !scheduleData.selectedProvider?.telemedicine;
    if (!flow.rules.offersRemote || !isVisit || scheduleData.specialty?.telemedicina === 'N') return false;
    setIsLookingForSooner(true);
    if (!(await isFeatureEnabled(FeatureNameEnum.SHOW_TELECONSULTATION_OPTION_MODAL))) return false;
    const [first] = await source.getDays(now(), { unit: digitalUnit });
    return first !== undefined && readDate(date).getTime() - readDate(first).getTime() >= SOONER * A_DAY;
  }

  /** Returns the reason if a teleconsultation that is one of several sessions can't be on this day. */
  async function findRefusal({ date }: ScheduleProfessional): Promise<number | undefined> {
    const { flow, scheduleData } = now();
    const { specialty, schedule, selectedProvider, district } = scheduleData;
    const runsInSessions = specialty?.flExecutaSessao || schedule?.flExecutaSessao;
    if (!runsInSessions || !selectedProvider?.telemedicine || (schedule && !flow.rules.checksRescheduledSessions)) {
      return undefined;
    }
    const code = await source.getDateRefusal?.(now(), date);
    if (!isPsychotherapyError(code)) return undefined;
    if (newRulesPsychotherapy(code)) {
      void RegisterEvent(ScheduleTaggingEnum.NECESSARY_MEDICAL_REFERRAL, {
        [about.SELECTED_SPECIALTY]: specialty?.dsEspecialidade,
        [about.CITY_SCHEDULE]: district?.nmCidade,
        [about.STATE_SCHEDULE]: district?.nmUf,
      });
    }
    return code;
  }

  /**
   * Runs `action` for the hour that the member has pressed last. `isStillWanted` returns false after they have pressed
   * another hour, left the step or chosen another person.
   */
  async function run(slot: ScheduleProfessional, action: (isStillWanted: () => boolean) => Promise<void>) {
    latest.current = slot;
    setChecked(slot);
    const isSamePerson = person.hold();
    const isLatest = () => latest.current === slot;
    try {
      await action(() => isLatest() && isSamePerson() && isFocused());
    } catch (error) {
      // For these errors a dialog is already open.
      if (!(error instanceof BookingRequestError)) SendError(error);
    }
    if (isLatest()) setChecked(undefined);
  }

  async function take(slot: ScheduleProfessional, isStillWanted: () => boolean) {
    const code = await findRefusal(slot);
    if (!isStillWanted()) return;
    if (code !== undefined) return setRefusal(code);
    if (source.locateUnit) {
      const unit = await source.locateUnit(now(), slot);
      if (!unit || !isStillWanted()) return;
      chooseUnit(unit);
    }
    chooseSlot(slot);
    next('review');
  }

  return {
    /** The hour that is being checked. */
    checked,
    isLookingForSooner,
    choose: (slot: ScheduleProfessional) =>
      void run(slot, async (isStillWanted) => {
        if (now().flow.rules.isCountedInFull('hours')) void RegisterEvent(ScheduleTaggingEnum.CLICK_SELECTED_TIME);
        const isSooner = await aside(isSoonerRemotely(slot), 5000);
        setIsLookingForSooner(false);
        if (!isStillWanted()) return;
        if (isSooner) setOffered(slot);
        else await take(slot, isStillWanted);
      }),
    offered,
    keepVisit: () => {
      setOffered(undefined);
      if (offered) void run(offered, (isStillWanted) => take(offered, isStillWanted));
    },
    goRemote: () => {
      setOffered(undefined);
      goRemote();
    },
    refusal,
    closeRefusal: () => setRefusal(undefined),
  };
}
