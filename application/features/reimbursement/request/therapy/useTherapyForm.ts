import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { useOneAtATime } from '@/core/query';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';

import { useRequestOperations } from '../store';
import {
  activeOf,
  editFaults,
  emptyEntry,
  emptyTherapy,
  isChanged,
  isComplete,
  type TherapyFormValues,
  type TherapyRecord,
  type TherapySession,
} from './records';
import { useSessionRequests } from './useSessionRequests';

/** A therapy under construction. Its sessions stand at the back end from the moment they are added. */
export function useTherapyForm(therapy?: TherapyRecord) {
  const { keepTherapy, markTherapyDeleted, sendAnewLater } = useRequestOperations();
  const { createToast } = useToast();
  const requests = useSessionRequests();
  const form = useForm<TherapyFormValues>({ defaultValues: therapy?.formData ?? emptyTherapy });
  const { run, isBusy } = useOneAtATime();
  /** The member wanted to go on while a changed session wasn't saved. From then on the page points to it. */
  const [isHeldUp, setIsHeldUp] = useState(false);
  const [faultyTurn, setFaultyTurn] = useState(0);

  const sessionsNow = () => form.getValues('sessions');
  const setSessions = (sessions: TherapySession[]) => form.setValue('sessions', sessions);
  const change = (sequence: number, news: Partial<TherapySession>) =>
    setSessions(sessionsNow().map((one) => (one.sequence === sequence ? { ...one, ...news } : one)));

  /** Makes one change at a time, because the answers number the sessions. */
  const alone = async (work: () => Promise<boolean>) => (await run(work)) ?? false;
  const pointOut = () => {
    setFaultyTurn((turn) => turn + 1);
    return false;
  };
  const isWhole = async () => {
    const isHeld = activeOf(sessionsNow()).some(isChanged);
    setIsHeldUp(isHeld);
    return ((await form.trigger(['specialty', 'typeTherapy', 'sessionFields'])) && !isHeld) || pointOut();
  };
  const add = async () => {
    if (!(await isWhole())) return false;
    const values = form.getValues();
    const { date, amount } = values.sessionFields;
    if (!isComplete(values.sessionFields)) {
      if (!date) form.setError('sessionFields.date', { message: 'COMMON.REQUIRED' });
      form.setError('sessionFields.amount', { message: 'COMMON.REQUIRED' });
      return pointOut();
    }
    const given = await requests.create(values);
    if (!given) return false;
    const specialtyCode = String(values.specialty?.value.specialtyCode);
    setSessions([...sessionsNow(), { ...given, date, amount, specialtyCode }]);
    form.setValue('sessionFields', emptyEntry);
    return true;
  };
  const tell = (title: string) => createToast({ title, duration: 3000 });

  const save = async () => {
    const { sessionFields } = form.getValues();
    if (isComplete(sessionFields) && !(await add())) return false;
    if (!(await isWhole())) return false;
    const values = form.getValues();
    const specialtyCode = String(values.specialty?.value.specialtyCode);
    // Before the protocol is finished, the sessions go out once more with the specialty that they have now.
    if (activeOf(values.sessions).some((one) => one.specialtyCode !== specialtyCode)) sendAnewLater();
    const sessions = values.sessions
      .map((one) => ({ ...one, specialtyCode, editing: undefined }))
      .sort((one, other) => one.date.localeCompare(other.date));
    keepTherapy({ ...values, sessionFields: emptyEntry, sessions }, therapy?.id);
    return true;
  };
  const saveEdit = async (session: TherapySession) => {
    const { editing } = session;
    const index = sessionsNow().findIndex(({ sequence }) => sequence === session.sequence);
    if (!editing) return false;
    const faults = editFaults(session, sessionsNow());
    for (const name of ['date', 'amount'] as const) {
      form.clearErrors(`sessions.${index}.editing.${name}`);
      if (faults[name]) form.setError(`sessions.${index}.editing.${name}`, { message: faults[name] });
    }
    if (faults.date || faults.amount) return false;
    if (await requests.update(form.getValues(), { ...session, ...editing })) {
      change(session.sequence, { ...editing, editing: undefined });
      return true;
    }
    tell(t('REIMBURSEMENT.THERAPY.ADD_THERAPY.EDIT_FAILED'));
    return false;
  };
  return {
    form,
    isNew: !therapy,
    isBusy,
    isHeldUp,
    /** Increases with each press that finds a mistake. */
    faultyTurn,
    add: () => alone(add),
    save: () => alone(save),
    saveEdit: (session: TherapySession) => alone(() => saveEdit(session)),
    edit: ({ sequence, date, amount }: TherapySession) => change(sequence, { editing: { date, amount } }),
    cancelEdit: ({ sequence }: TherapySession) => change(sequence, { editing: undefined }),
    remove: (session: TherapySession) =>
      alone(async () => {
        const isGone = await requests.remove(session);
        if (isGone) change(session.sequence, { deleted: true, editing: undefined });
        else tell(t('REIMBURSEMENT.THERAPY.ADD_THERAPY.DELETE_FAILED'));
        return isGone;
      }),
    /** Begins another session with the same amount. The member only has to choose the day. */
    duplicate: async ({ amount }: TherapySession) => {
      if (isComplete(form.getValues('sessionFields')) && !(await alone(add))) return;
      form.setValue('sessionFields', { date: '', amount });
    },
    /** Gives up the therapy, also if its sessions can't be deleted now. */
    discard: () =>
      run(async () => {
        const sessions = activeOf(sessionsNow());
        if (sessions.length > 0 && !(await requests.removeAll(sessions))) sendAnewLater();
        if (therapy) markTherapyDeleted(therapy.id);
        return true;
      }),
  };
}

export type TherapyFormController = ReturnType<typeof useTherapyForm>;
