import { useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { sharedNow } from '@/core/http';
import { useOneAtATime } from '@/core/query';
import { writeDate } from '@/core/utils';
import { holdPlace } from '@/navigation/place';
import { Navigators, ReimbursementScreens } from '@/navigation/names';

import { modalityName, type Modality } from '../modalities';
import { previewReimbursementService } from '../PreviewReimbursementService';
import { advance, start, type Analysis, type Progress } from './stages';

interface Order {
  /** The card of the one who is to be treated. */
  card: string;
  procedureCode: string;
  modality: Modality;
  contacts: { email: string; phoneNumber: string };
}

function send(progress: Progress, { card, procedureCode, modality, contacts }: Order) {
  const service = previewReimbursementService();
  switch (progress.stage) {
    case 'price':
      return service.calculateReimbursementEstimate({
        userCode: card,
        partnerCompany: card.slice(0, 5),
        procedureCode,
        typeService: 'P',
        procedureServiceQuantity: 1,
      });
    case 'request':
      return service.createPreviewRequest({
        description: '',
        ...contacts,
        modality: modalityName[modality].toUpperCase(),
        modalityCode: modality,
        patientCode: card,
      });
    case 'procedure': {
      const { protocol, protocolCode, request, requestCode } = progress.created;
      return service.includesProcedurePreview({
        procedureCode,
        serviceDate: writeDate(new Date(sharedNow())),
        procedureInformationValue: String(progress.price),
        procedureAmount: String(progress.price),
        protocolDetail: {
          protocol: String(protocol),
          protocolCode: String(protocolCode),
          request: String(request),
          requestCode: String(requestCode),
        },
        sequentialProcedure: '1',
        type: 'P',
        quantity: '1',
        statisticsGroup: '',
        startTime: '',
        endTime: '',
        procedurePrincipal: '',
        access: '',
        specialty: { code: '', specialPercentage: '' },
      });
    }
    case 'completion':
      return service.completionPreviewRequest(progress.created);
    case 'analysis':
      return service.automaticAnalysis({
        protocolCode: Number(progress.created.protocolCode),
        requestCode: Number(progress.created.requestCode),
      });
  }
}

/** Works an estimate out at once, stage by stage. After a failure the next press goes on where the last one ended. */
export function useStages() {
  const { run, isBusy } = useOneAtATime();
  const kept = useRef<{ progress: Progress; order: string }>({ progress: start, order: '' });
  const [needsAttention, setNeedsAttention] = useState(false);

  const runStages = async (order: Order): Promise<Analysis | undefined> => {
    const isHere = holdPlace();
    const name = JSON.stringify(order);
    // Somebody else's estimate, or one of another procedure, is a new one.
    if (kept.current.order !== name) kept.current = { progress: start, order: name };
    for (;;) {
      const answer = await send(kept.current.progress, order);
      if (!isHere()) return undefined;
      const { progress, ...outcome } = advance(kept.current.progress, answer);
      kept.current = { progress, order: name };
      if (outcome.show === 'result') return outcome.analysis;
      if (outcome.show === 'attention') setNeedsAttention(true);
      if (outcome.show === 'error') {
        showUnexpectedError({
          navigator: Navigators.REIMBURSEMENT_NAVIGATOR,
          screen: ReimbursementScreens.SERVICES_SELECTION,
        });
      }
      if (outcome.show) return undefined;
    }
  };

  return {
    /** Gives the analysis, or shows why there is none. */
    run: (order: Order) => run(() => runStages(order)),
    isBusy,
    /** It can't be worked out at once. */
    needsAttention,
    closeAttention: () => setNeedsAttention(false),
  };
}
