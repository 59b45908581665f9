import { useMemo } from 'react';
import type { StoreApi } from 'zustand/vanilla';

import { createFlow } from '@/design-system';
import type { Attachment } from '@/features/attachments';

import type { CreatedProtocol } from '../kit/createdProtocol';
import { newReceipt, type Code, type Entries, type Holder, type Receipt } from './receipt/records';
import { activeOf, type TherapyFormValues, type TherapyRecord } from './therapy/records';

export interface Service {
  modality: string;
  modalityCode: Code;
}

/** The request that the member is putting together: one protocol with one or more receipts. */
export interface RequestState extends Holder {
  service?: Service;
  /** Whether the member enters each therapy that the receipt pays for. */
  isTherapyJourneyFlow: boolean;
  /** The therapies of the receipt, including those that were deleted. */
  therapies: TherapyRecord[];
  /** The number of the next session. All therapies count together. */
  nextSession: number;
  receipts: Receipt[];
  /** A receipt whose saving got no answer, so the protocol may contain one that nobody knows. */
  unanswered?: Receipt;
  /** The index of the receipt that the steps show. */
  position: number;
  /**
   * The open section of the receipt's form: 0 for the provider, 1 for the patient, 2 for the fiscal document, 3 once
   * all are saved.
   */
  section: number;
  /** The protocol has been sent, and may be finished although no good answer came. */
  mayBeFinished: boolean;
  /** The number of the protocol, once it has been sent. */
  finishedProtocol?: string;
  /** The steps that have already been reported to analytics. */
  viewed: readonly number[];
}

export const newRequest = (): RequestState => ({
  isTherapyJourneyFlow: false,
  therapies: [],
  nextSession: 1,
  receipts: [newReceipt()],
  position: 0,
  section: 0,
  mayBeFinished: false,
  viewed: [],
});

export const requestFlow = createFlow<RequestState>();
/** Reads a part of the request. The step is drawn again when that part changes. */
export const useRequest = requestFlow.useKnown;

const isTherapy = (service?: Service) => service?.modality === 'TERAPIAS';

export const currentReceipt = ({ receipts, position }: RequestState): Receipt => receipts[position] ?? newReceipt();
export const savedReceipts = ({ receipts }: RequestState) => receipts.filter(({ created }) => created);
export const activeTherapies = ({ therapies }: RequestState) => activeOf(therapies);
export const holderOf = ({ contacts, bank }: RequestState): Holder => ({ contacts, bank });
/** The codes of the protocol. All receipts share it, so any saved one knows them. */
export const protocolOf = (request: RequestState) => savedReceipts(request)[0]?.created;

/** All changes to a request. Each of them works on the latest state. */
export function operationsOn({ getState, setState }: StoreApi<RequestState>) {
  const change = (news: (receipt: Receipt) => Partial<Receipt>) =>
    setState(({ receipts, position }) => ({
      receipts: receipts.map((receipt, index) => (index === position ? { ...receipt, ...news(receipt) } : receipt)),
    }));
  const sendAnewLater = () => change(() => ({ holder: undefined }));
  return {
    now: getState,
    setHolder: (holder: Holder) => setState(holder),
    /** Chooses a service. If it is another one than before, the receipts begin anew. */
    chooseService: (service: Service, hasTherapies: boolean) => {
      const isSame = String(getState().service?.modalityCode) === String(service.modalityCode);
      const { viewed, contacts, bank } = getState();
      const isTherapyJourneyFlow = hasTherapies && isTherapy(service);
      setState(isSame ? { service } : { ...newRequest(), viewed, contacts, bank, service, isTherapyJourneyFlow });
    },
    /**
     * The toggle for therapies may be answered after the service was chosen. Once a receipt is saved, the steps don't
     * change any more.
     */
    followSwitch: (hasTherapies: boolean) => {
      if (savedReceipts(getState()).length > 0) return;
      setState(({ service }) => ({ isTherapyJourneyFlow: hasTherapies && isTherapy(service) }));
    },
    /** Keeps what the member enters, also in forms that are only half filled. */
    enter: (news: Partial<Entries>) => change(({ entries }) => ({ entries: { ...entries, ...news } })),
    openSection: (section: number) => setState({ section }),
    /**
     * The receipt was saved with these entries. The back end deletes a receipt's therapies whenever it is saved, so
     * they have to be sent again.
     */
    keepSaved: (created: CreatedProtocol, saved: Entries) => {
      change(({ firstPatient = saved.patient.beneficiary?.value.code }) => ({
        created,
        saved,
        holder: holderOf(getState()),
        firstPatient,
      }));
      setState({ therapies: [], nextSession: 1 });
    },
    /**
     * Remembers with which contacts and bank account a receipt was sent. Without `holder`, not everything has arrived
     * yet.
     */
    keepHolder: (sent: Receipt, holder?: Holder) =>
      setState(({ receipts }) => ({
        receipts: receipts.map((one) => (one.created === sent.created ? { ...one, holder } : one)),
      })),
    /**
     * Nobody knows what the back end holds of the saved receipt: before the protocol is finished it gets all that the
     * app shows.
     */
    sendAnewLater,
    /**
     * No answer came to a receipt. If it is a new one, the back end has it as it was sent, or not at all. If it was
     * changed, the back end has the old or the new state.
     */
    markLost: (sent: Entries) => {
      const receipt = currentReceipt(getState());
      if (receipt.created) sendAnewLater();
      else setState({ unanswered: { ...receipt, entries: sent, saved: sent } });
    },
    changeFiles: (how: (files: Attachment[]) => Attachment[]) => change(({ files }) => ({ files: how(files) })),
    /** Adds a receipt to the protocol. */
    addReceipt: () =>
      setState((request) => {
        const receipts = savedReceipts(request);
        return { receipts: [...receipts, newReceipt()], position: receipts.length, section: 0 };
      }),
    /** Gives up the receipt that was not saved. The one before it is the current one again. */
    dropReceipt: () =>
      setState((request) => {
        const receipts = savedReceipts(request);
        return { receipts, position: receipts.length - 1, section: 3 };
      }),
    /** The protocol contains the receipt that got no answer. It can't be taken out any more. */
    keepUnanswered: (created: CreatedProtocol) =>
      setState(({ receipts, unanswered = newReceipt() }) => ({
        receipts: [...receipts, { ...unanswered, created }],
        position: receipts.length,
        section: 3,
        unanswered: undefined,
      })),
    /** Opens a saved receipt with the entries that the back end has. */
    openReceipt: (position: number, section: number) => {
      setState({ position, section });
      change(({ saved, entries }) => ({ entries: saved ?? entries }));
    },
    takeSessionNumber: (sequence: number) => setState({ nextSession: sequence + 1 }),
    /** Keeps a therapy. Without an id it is a new one. */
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
    markSent: () => setState({ mayBeFinished: true }),
    markFinished: (finishedProtocol: string) => setState({ finishedProtocol }),
    /** Begins a new protocol, because one that was sent takes no more receipts. */
    beginAnew: () => setState({ ...newRequest(), viewed: getState().viewed, finishedProtocol: undefined }),
    markViewed: (step: number) => setState(({ viewed }) => ({ viewed: [...viewed, step] })),
  };
}

export function useRequestOperations() {
  const store = requestFlow.useFlowStore();
  return useMemo(() => operationsOn(store), [store]);
}
