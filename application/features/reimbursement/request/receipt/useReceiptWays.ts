import { useState } from 'react';

import { useOneAtATime } from '@/core/query';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';
import { areStored } from '@/features/attachments';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { tell } from '../../kit/events';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { fileAgain } from '../review/fileAgain';
import { currentReceipt, useRequest, useRequestOperations } from '../store';
import { findLostReceipt, saveReceipt } from './saveReceipt';

/** The index of the last section. A section number above it means that all sections are closed. */
export const LAST = 2;

/**
 * The ways on from a receipt: to the next section, to the files, back, or out of it. Each leaves the back end with a
 * state that the member knows. `submit` of a section shows what is missing in it, and returns whether it is complete.
 */
export function useReceiptWays(sections: readonly { submit: () => Promise<boolean> }[]) {
  const operations = useRequestOperations();
  const { now, openSection, keepSaved, markLost, dropReceipt, openReceipt } = operations;
  const { next, startWith } = useReimbursementSteps();
  const showError = useUnexpectedErrorModalReimbursement();
  const { createToast } = useToast();
  const section = useRequest((request) => request.section);
  const receipt = useRequest(currentReceipt);
  const { run } = useOneAtATime();
  const [isSaving, setIsSaving] = useState(false);
  const [faultyTurn, setFaultyTurn] = useState(0);

  /** Sends the receipt as the member has entered it, and remembers what became of it. */
  const send = async () => {
    const request = now();
    const { entries } = currentReceipt(request);
    const outcome = await saveReceipt(request);
    if (typeof outcome !== 'string') {
      keepSaved(outcome, entries);
      return 'saved';
    }
    tell('ERROR_PROCEED_REQUEST');
    if (outcome === 'lost') markLost(entries);
    return outcome;
  };
  const save = async (isReturning: boolean): Promise<void> => {
    if ((await send()) !== 'saved') return showError(() => goOn(isReturning));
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
   * Drops what the member has changed since the receipt was sent. The forms on this screen still contain it, so another
   * screen takes its place.
   */
  const leaveAsSent = async () => {
    const { CONFERENCE, RECEIPT_REGISTER, SEND_DOCUMENTS_REGISTER } = ReimbursementScreensEnum;
    openReceipt(now().position, LAST + 1);
    setIsSaving(true);
    const isThere = receipt.created ? !(await fileAgain(operations)) : (await send()) === 'saved';
    if (isThere) {
      return startWith(areStored(receipt.files) ? CONFERENCE : SEND_DOCUMENTS_REGISTER);
    }
    showError();
    return startWith(RECEIPT_REGISTER);
  };
  const giveUp = () =>
    alone(async () => {
      setIsSaving(true);
      // Undefined if nobody can tell now. Then it is looked for once more before the protocol is sent.
      const found = receipt.isLost ? await findLostReceipt(now()) : null;
      if (found) {
        // The protocol contains the receipt already, and no request can take it out.
        createToast({ title: t('REIMBURSEMENT.RECEIPT_STAYS'), duration: 5000 });
        return leaveAsSent();
      }
      dropReceipt(found === undefined);
      return startWith(ReimbursementScreensEnum.CONFERENCE);
    });
  /**
   * Saving a receipt deletes its therapies at the back end. If no answer came to the last save, nobody knows whether
   * that has happened, so they are sent again first.
   */
  const backToTherapies = (): Promise<void> =>
    alone(async () => {
      setIsSaving(true);
      if (await fileAgain(operations)) showError(backToTherapies);
      else next(ReimbursementScreensEnum.THERAPY_PROCEDURES);
    });
  return {
    isSaving,
    /** Increases with each press that finds a mistake. */
    faultyTurn,
    goOn,
    giveUp,
    backToTherapies,
    leaveAsSent: () => alone(leaveAsSent),
  };
}
