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

/** The last section; behind it all are closed. */
export const LAST = 2;

/** The ways on from a receipt, and what each leaves at the back end. A section tells with `submit` whether it is complete. */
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

  /** Whether the back end holds the receipt as it was entered. */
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
  /** Locked from the press to its end: two presses would skip a section or save twice. */
  const alone = async (work: () => Promise<unknown>) => {
    await run(() => work().finally(() => setIsSaving(false)));
  };
  /** A receipt is saved whole: what was changed in a section and left there counts too. */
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
  /** Leaves a receipt as it was sent, at the back end too. This screen still holds forms that were changed since. */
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
      // What nobody can tell now is asked once more before the protocol is sent.
      const found = receipt.isLost ? await findLostReceipt(now()) : null;
      if (found) {
        // Nothing takes it out of the protocol again.
        createToast({ title: t('REIMBURSEMENT.RECEIPT_STAYS'), duration: 5000 });
        return leaveAsSent();
      }
      dropReceipt(found === undefined);
      return startWith(ReimbursementScreensEnum.CONFERENCE);
    });
  /** A save that nobody confirmed may have dropped them at the back end. */
  const backToTherapies = (): Promise<void> =>
    alone(async () => {
      setIsSaving(true);
      if (await fileAgain(operations)) showError(backToTherapies);
      else next(ReimbursementScreensEnum.THERAPY_PROCEDURES);
    });
  return {
    isSaving,
    /** One more with each press that finds something wrong. */
    faultyTurn,
    goOn,
    giveUp,
    backToTherapies,
    leaveAsSent: () => alone(leaveAsSent),
  };
}
