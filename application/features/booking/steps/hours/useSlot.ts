import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { RegisterEvent, SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';
import { readDate, within } from '@/core/utils';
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
/** So many days earlier a teleconsultation is worth an offer. */
const SOONER = 5;
/** The offer is a courtesy: nobody waits long for it. */
const PATIENCE = 5_000;

/** What happens between a pressed hour and the review. */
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

  /** Sessions held from afar have rules about their days. */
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

  /** The hour pressed last counts; what ends after the member has left, or for somebody else, counts no more. */
  async function run(slot: ScheduleProfessional, action: (isStillWanted: () => boolean) => Promise<void>) {
    latest.current = slot;
    setChecked(slot);
    const isSamePerson = person.hold();
    const isLatest = () => latest.current === slot;
    try {
      await action(() => isLatest() && isSamePerson() && isFocused());
    } catch (error) {
      // An answer that stops the choice has been told already, by the dialog that belongs to it.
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
    /** The hour whose checks run. */
    checked,
    isLookingForSooner,
    choose: (slot: ScheduleProfessional) =>
      void run(slot, async (isStillWanted) => {
        if (now().flow.rules.isCountedInFull('hours')) void RegisterEvent(ScheduleTaggingEnum.CLICK_SELECTED_TIME);
        const isSooner = await within(PATIENCE, isSoonerRemotely(slot)).catch(SendError);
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
