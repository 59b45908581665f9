import { useMemo } from 'react';
import type { StoreApi } from 'zustand/vanilla';

import { createFlow } from '@/design-system';
import type { Attachment } from '@/features/attachments';

import type { CreatedProtocol } from '../kit/createdProtocol';
import { newReceipt, type Code, type Entries, type Holder, type Receipt } from './receipt/records';
import { activeOf, isSession, type SessionKey, type TherapyFormValues, type TherapyRecord } from './therapy/records';

export interface Service {
  modality: string;
  modalityCode: Code;
}

/** The request under construction: one protocol with a receipt or several. */
export interface RequestState extends Holder {
  service?: Service;
  /** Whether the receipt is told therapy by therapy. */
  isTherapyJourneyFlow: boolean;
  /** Those of the receipt, deleted ones among them. */
  therapies: TherapyRecord[];
  /** The number of the next session, whichever therapy it belongs to. */
  nextSession: number;
  /** Sessions of which nobody knows what the back end holds: an answer was lost. */
  unsure: readonly SessionKey[];
  receipts: Receipt[];
  /** A receipt that was given up while nobody could tell whether the protocol holds it. */
  givenUp?: Receipt;
  /** The receipt that the steps are about. */
  position: number;
  /** The open section of its register: provider, patient, fiscal document; 3 once all are saved. */
  section: number;
  /** The number of the protocol once it was sent. */
  finishedProtocol?: string;
  /** Steps that were reported before. */
  viewed: readonly number[];
}

export const newRequest = (): RequestState => ({
  isTherapyJourneyFlow: false,
  therapies: [],
  nextSession: 1,
  unsure: [],
  receipts: [newReceipt()],
  position: 0,
  section: 0,
  viewed: [],
});

const untouched = JSON.stringify(newReceipt().entries);
const isBegun = ({ entries, created, files }: Receipt) =>
  created !== undefined || files.length > 0 || JSON.stringify(entries) !== untouched;

export const requestFlow = createFlow<RequestState>(
  ({ receipts, finishedProtocol }) => !finishedProtocol && receipts.some(isBegun),
);
/** A part of the request; the step is drawn anew when it changes. */
export const useRequest = requestFlow.useKnown;

const isTherapy = (service?: Service) => service?.modality === 'TERAPIAS';

export const currentReceipt = ({ receipts, position }: RequestState): Receipt => receipts[position] ?? newReceipt();
export const savedReceipts = ({ receipts }: RequestState) => receipts.filter(({ created }) => created);
export const activeTherapies = ({ therapies }: RequestState) => activeOf(therapies);
export const holderOf = ({ contacts, bank }: RequestState): Holder => ({ contacts, bank });
/** Any receipt knows the protocol that all of them share. */
export const protocolOf = (request: RequestState) => savedReceipts(request)[0]?.created;

/** All that may happen to a request. Each operation works on the newest record. */
export function operationsOn({ getState, setState }: StoreApi<RequestState>) {
  const change = (news: (receipt: Receipt) => Partial<Receipt>) =>
    setState(({ receipts, position }) => ({
      receipts: receipts.map((receipt, index) => (index === position ? { ...receipt, ...news(receipt) } : receipt)),
    }));
  return {
    now: getState,
    setHolder: (holder: Holder) => setState(holder),
    /** Another service begins the receipts anew. */
    chooseService: (service: Service, hasTherapies: boolean) => {
      const isSame = String(getState().service?.modalityCode) === String(service.modalityCode);
      const { viewed, contacts, bank } = getState();
      const isTherapyJourneyFlow = hasTherapies && isTherapy(service);
      setState(isSame ? { service } : { ...newRequest(), viewed, contacts, bank, service, isTherapyJourneyFlow });
    },
    /** The switch may answer after the service was chosen. The first save settles which steps follow. */
    followSwitch: (hasTherapies: boolean) => {
      if (savedReceipts(getState()).length > 0) return;
      setState(({ service }) => ({ isTherapyJourneyFlow: hasTherapies && isTherapy(service) }));
    },
    /** Half-filled forms stay here too. */
    enter: (news: Partial<Entries>) => change(({ entries }) => ({ entries: { ...entries, ...news } })),
    openSection: (section: number) => setState({ section }),
    /** What was sent is what the back end holds. It drops a receipt's therapies whenever it is saved. */
    keepSaved: (created: CreatedProtocol, saved: Entries) => {
      // Before another one is added, the one that was given up is found or known not to be there.
      if (!currentReceipt(getState()).created) setState({ givenUp: undefined });
      change(({ firstPatient = saved.patient.beneficiary?.value.code }) => ({
        created,
        saved,
        holder: holderOf(getState()),
        firstPatient,
        isLost: false,
      }));
      setState({ therapies: [], nextSession: 1, unsure: [] });
    },
    /** What a saved receipt was sent with; nothing until all of it has arrived. */
    keepHolder: (sent: Receipt, holder?: Holder) =>
      setState(({ receipts }) => ({
        receipts: receipts.map((one) => (one.created === sent.created ? { ...one, holder } : one)),
      })),
    /** A new receipt that nobody confirmed is there, if at all, as it was sent; a changed one in either state. */
    markLost: (sent: Entries) =>
      change(({ created }) => (created ? { holder: undefined } : { isLost: true, saved: sent })),
    changeFiles: (how: (files: Attachment[]) => Attachment[]) => change(({ files }) => ({ files: how(files) })),
    /** A further receipt of the same protocol. */
    addReceipt: () =>
      setState((request) => {
        const receipts = savedReceipts(request);
        return { receipts: [...receipts, newReceipt()], position: receipts.length, section: 0 };
      }),
    /** Gives up the one that was not saved: the one before it is the current one again, codes and all. */
    dropReceipt: (mayBeThere = false) =>
      setState((request) => {
        const receipts = savedReceipts(request);
        const givenUp = request.givenUp ?? (mayBeThere ? currentReceipt(request) : undefined);
        return { receipts, position: receipts.length - 1, section: 3, givenUp };
      }),
    /** What became of the one that was given up: with codes the protocol holds it, and nothing takes it out again. */
    settleGivenUp: (created: CreatedProtocol | null) =>
      setState(({ receipts, givenUp, ...request }) =>
        created && givenUp
          ? {
              receipts: [
                ...receipts,
                { ...givenUp, entries: givenUp.saved ?? givenUp.entries, created, isLost: false },
              ],
              position: receipts.length,
              section: 3,
              givenUp: undefined,
            }
          : { ...request, givenUp: undefined },
      ),
    /** Opens a saved receipt as the back end holds it. */
    openReceipt: (position: number, section: number) => {
      setState({ position, section });
      change(({ saved, entries }) => ({ entries: saved ?? entries }));
    },
    takeSessionNumber: (sequence: number) => setState({ nextSession: sequence + 1 }),
    markUnsure: (sessions: readonly SessionKey[], isUnsure: boolean) =>
      setState(({ unsure }) => {
        const others = unsure.filter((one) => !sessions.some(isSession(one)));
        return { unsure: isUnsure ? [...others, ...sessions] : others };
      }),
    /** Without an id it is a new one. */
    keepTherapy: (formData: TherapyFormValues, id?: string) =>
      setState(({ therapies }) => ({
        therapies: id
          ? therapies.map((one) => (one.id === id ? { ...one, formData } : one))
          : [...therapies, { id: String(therapies.length + 1), formData }],
      })),
    markTherapyDeleted: (id: string) =>
      setState(({ therapies }) => ({
        therapies: therapies.map((one) => (one.id === id ? { ...one, deleted: true } : one)),
      })),
    markFinished: (finishedProtocol: string) => setState({ finishedProtocol }),
    /** A protocol that was sent takes no further receipt. */
    beginAnew: () => setState({ ...newRequest(), viewed: getState().viewed, finishedProtocol: undefined }),
    markViewed: (step: number) => setState(({ viewed }) => ({ viewed: [...viewed, step] })),
  };
}

export function useRequestOperations() {
  const store = requestFlow.useFlowStore();
  return useMemo(() => operationsOn(store), [store]);
}
