import { useState } from 'react';

import { useOneAtATime } from '@/core/query';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { tell } from '../../kit/events';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { fileAgain } from '../review/fileAgain';
import { currentReceipt, useRequest, useRequestOperations } from '../store';
import { saveReceipt } from './saveReceipt';

/** The index of the last section. A section number above it means that all sections are closed. */
export const LAST = 2;

/**
 * The ways on from a receipt: to the next section, to the files, back, or out of it. `submit` of a section shows what is
 * missing in it, and returns whether it is complete.
 */
export function useReceiptWays(sections: readonly { submit: () => Promise<boolean> }[]) {
  const operations = useRequestOperations();
  const { now, openSection, keepSaved, markLost, dropReceipt, openReceipt } = operations;
  const { next, startWith } = useReimbursementSteps();
  const showError = useUnexpectedErrorModalReimbursement();
  const section = useRequest((request) => request.section);
  const receipt = useRequest(currentReceipt);
  const { run } = useOneAtATime();
  const [isSaving, setIsSaving] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [faultyTurn, setFaultyTurn] = useState(0);

  /** Saves the receipt as the member has entered it, and leads on. */
  const save = async (isReturning: boolean): Promise<void> => {
    const { entries } = currentReceipt(now());
    const outcome = await saveReceipt(now());
    setHasFailed(typeof outcome === 'string');
    if (typeof outcome === 'string') {
      tell('ERROR_PROCEED_REQUEST');
      if (outcome === 'lost') markLost(entries);
      return showError();
    }
    keepSaved(outcome, entries);
    openSection(LAST + 1);
    if (now().isTherapyJourneyFlow) next(ReimbursementScreensEnum.THERAPY_FORM);
    else next(isReturning ? ReimbursementScreensEnum.CONFERENCE : ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER);
  };
  /** Runs one piece of work at a time: a second press would skip a section or save twice. */
  const alone = async (work: () => Promise<unknown>) => {
    await run(() => work().finally(() => setIsSaving(false)));
  };
  /**
   * Returns the first section in which something is missing. A receipt is saved as a whole, so with `isWhole` the
   * closed sections are checked too.
   */
  const findFault = async (open: number, isWhole: boolean) => {
    const places = new Set([open, ...(isWhole ? sections.keys() : [])]);
    for (const place of places) {
      if (!(await sections[place]?.submit())) return place;
    }
    return undefined;
  };
  const goOn = (isReturning = false) =>
    alone(async () => {
      const open = Math.min(section, LAST);
      if (open === LAST) tell('CLICK_BUTTON_PROCEED_TO_ATTACHMENTS');
      const isWhole = isReturning || open === LAST;
      const faulty = await findFault(open, isWhole);
      if (faulty !== undefined) {
        if (faulty !== open) openSection(faulty);
        return setFaultyTurn((turn) => turn + 1);
      }
      if (!isWhole) return openSection(open + 1);
      setIsSaving(true);
      return save(isReturning);
    });
  /**
   * Saving a receipt deletes its therapies at the back end. If no answer came to the last save, nobody knows whether
   * that has happened, so they are sent again: now, or else before the protocol is.
   */
  const backToTherapies = () =>
    alone(async () => {
      setIsSaving(true);
      await fileAgain(operations);
      next(ReimbursementScreensEnum.THERAPY_PROCEDURES);
    });
  /**
   * Gives up a receipt that isn't saved, or what was changed in one that is. The forms on this screen still contain it,
   * so another screen takes its place.
   */
  const giveUp = () => {
    if (now().isTherapyJourneyFlow) return void backToTherapies();
    if (receipt.created) openReceipt(now().position, LAST + 1);
    else dropReceipt();
    const { CONFERENCE, SEND_DOCUMENTS_REGISTER } = ReimbursementScreensEnum;
    return startWith(currentReceipt(now()).files.length > 0 ? CONFERENCE : SEND_DOCUMENTS_REGISTER);
  };
  return {
    isSaving,
    /** The receipt could not be saved. */
    hasFailed,
    /** Increases with each press that finds a mistake. */
    faultyTurn,
    goOn,
    giveUp,
    backToTherapies,
  };
}
