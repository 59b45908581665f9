import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import {
  Accordion,
  AccordionHeaderEditStatusEnum,
  Button,
  MessageDialog,
  useComesIntoSight,
  useLargeLetters,
  useToast,
} from '@/design-system';
import { areStored } from '@/features/attachments';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { tell } from '../../kit/events';
import { FlowAbandonmentConfirmationModal } from '../../kit/FlowAbandonmentConfirmationModal';
import { Header } from '../../kit/Header';
import { StepFrame } from '../../kit/StepFrame';
import { useUnexpectedErrorModalReimbursement } from '../../kit/UnexpectedError';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { currentReceipt, savedReceipts, useRequest, useRequestOperations } from '../store';
import { useMoves } from '../../kit/useMoves';
import { InvoiceSection, useInvoiceSection } from './InvoiceSection';
import { PatientSection, usePatientSection } from './PatientSection';
import { ProviderSection, useProviderSection } from './ProviderSection';
import { findLostReceipt, saveReceipt } from './saveReceipt';
import { UnsureDialog, type UnsureAbout } from './UnsureDialog';

const LAST = 2;

/** One receipt: who gave the care, who was treated, the fiscal document. */
export function ReceiptRegister() {
  const { now, openSection, keepSaved, markLost, dropReceipt, openReceipt } = useRequestOperations();
  const { next, startWith } = useMoves();
  const showError = useUnexpectedErrorModalReimbursement();
  const { createToast } = useToast();
  const section = useRequest((request) => request.section);
  const receipt = useRequest(currentReceipt);
  const isTherapy = useRequest((request) => request.isTherapyJourneyFlow);
  const hasReview = useRequest((request) => savedReceipts(request).length > 0);
  const provider = useProviderSection();
  const patient = usePatientSection();
  const invoice = useInvoiceSection();
  const isBusy = useRef(false);
  const [isSaving, setIsSaving] = useState(false);
  const isLarge = useLargeLetters();
  const [faultyTurn, setFaultyTurn] = useState(0);
  const [isGivingUp, setIsGivingUp] = useState(false);
  const [unsure, setUnsure] = useState<UnsureAbout>();
  const hasTherapies = useRequest(({ therapies }) => therapies.length > 0);
  const [isWarned, setIsWarned] = useState(false);
  useFocusEffect(useCallback(() => setIsWarned(hasTherapies), [hasTherapies]));
  useStepEvent(RequestReimbursementStepsTaggingEnum.FORM_REFUND);

  /** Whether the back end holds the receipt as it was entered. */
  const send = async (isBlind = false) => {
    const request = now();
    const { entries } = currentReceipt(request);
    const outcome = await saveReceipt(request, isBlind);
    if (typeof outcome !== 'string') {
      keepSaved(outcome, entries);
      return 'saved';
    }
    tell('ERROR_PROCEED_REQUEST');
    if (outcome === 'lost') markLost(entries);
    return outcome;
  };
  const save = async (isReturning: boolean, isBlind: boolean) => {
    const outcome = await send(isBlind);
    if (outcome === 'lost' && hasReview && !receipt.created) return setUnsure('SAVING');
    if (outcome !== 'saved') return showError();
    openSection(LAST + 1);
    if (now().isTherapyJourneyFlow) next(ReimbursementScreensEnum.THERAPY_FORM);
    else next(isReturning ? ReimbursementScreensEnum.CONFERENCE : ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER);
  };
  /** Locked from the press to its end: two presses would skip a section or save twice. */
  const alone = async (work: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await work();
    } finally {
      isBusy.current = false;
      setIsSaving(false);
    }
  };
  /** A receipt is saved whole: what was changed in a section and left there counts too. */
  const findFault = async (open: number, isWhole: boolean) => {
    const sections = [provider, patient, invoice];
    const places = new Set([open, ...(isWhole ? sections.keys() : [])]);
    for (const place of places) {
      if (!(await sections[place]?.submit())) return place;
    }
    return undefined;
  };
  const goOn = (isReturning = false, isBlind = false) =>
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
      return save(isReturning, isBlind);
    });
  /** Leaves a receipt as it was sent, at the back end too. This screen still holds forms that were changed since. */
  const leaveAsSent = async () => {
    const { CONFERENCE, RECEIPT_REGISTER, SEND_DOCUMENTS_REGISTER } = ReimbursementScreensEnum;
    openReceipt(now().position, LAST + 1);
    setIsSaving(true);
    if (!receipt.isLost || (await send()) === 'saved') {
      return startWith(areStored(receipt.files) ? CONFERENCE : SEND_DOCUMENTS_REGISTER);
    }
    showError();
    return startWith(RECEIPT_REGISTER);
  };
  const giveUp = (isBlind = false) =>
    alone(async () => {
      setIsSaving(true);
      const found = receipt.isLost && !isBlind ? await findLostReceipt(now()) : null;
      if (found === undefined) return setUnsure('GIVING_UP');
      if (found) {
        // Nothing takes it out of the protocol again.
        createToast({ title: t('REIMBURSEMENT.UNSURE_RECEIPT.FOUND'), duration: 5000 });
        return leaveAsSent();
      }
      dropReceipt();
      return startWith(ReimbursementScreensEnum.CONFERENCE);
    });
  const backToTherapies = () => {
    setIsWarned(false);
    next(ReimbursementScreensEnum.THERAPY_PROCEDURES);
  };
  const back = () => {
    tell('CLICK_STEP_BACK');
    goBack();
  };
  const { entries, created, files } = receipt;
  const otherWays = (
    <>
      {created && areStored(files) && !isTherapy && (
        <Button mode="outlined" disabled={isSaving} onPress={() => void goOn(true)}>
          {t('REIMBURSEMENT.BACK_TO_REVIEW')}
        </Button>
      )}
      {hasReview && !created && (
        <Button mode="outlined" disabled={isSaving} onPress={() => setIsGivingUp(true)}>
          {t('REIMBURSEMENT.CANCEL_AND_RETURN_TO_REVIEW')}
        </Button>
      )}
    </>
  );
  return (
    <StepFrame
      stage={{ activeStep: 3, totalSteps: isTherapy ? 6 : 5 }}
      backgroundColor="WHITE"
      faultyTurn={faultyTurn}
      isBusy={isSaving}
      onBack={hasReview ? undefined : back}
      footer={
        <View style={styles.footer}>
          <Button mode="contained" loading={isSaving} onPress={() => void goOn()}>
            {t(section >= LAST && !isTherapy ? 'REIMBURSEMENT.CONTINUE_TO_ATTACHMENTS' : 'COMMON.CONTINUE')}
          </Button>
          {!isLarge && otherWays}
        </View>
      }
    >
      <Header text={t('REIMBURSEMENT.RECEIPT_REGISTER.HEADER_TOP')} />
      <View style={styles.sections}>
        <Part
          title="REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.ACCORDION_HEADER"
          isOpen={section === 0}
          onEdit={entries.providerRecord && (() => openSection(0))}
        >
          <ProviderSection
            section={provider}
            onRefused={() => void (created ? alone(leaveAsSent) : hasReview ? giveUp() : back())}
          />
        </Part>
        <Part
          title="REIMBURSEMENT.RECEIPT_REGISTER.PATIENT_DATA.ACCORDION_HEADER"
          isOpen={section === 1}
          onEdit={entries.patient.beneficiary && section > 1 ? () => openSection(1) : undefined}
        >
          <PatientSection section={patient} />
        </Part>
        <Part
          title="REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ACCORDION_HEADER"
          isOpen={section === LAST}
          onEdit={section > LAST ? () => openSection(LAST) : undefined}
        >
          <InvoiceSection section={invoice} />
        </Part>
        {isLarge && <View style={[styles.footer, styles.others]}>{otherWays}</View>}
      </View>
      <FlowAbandonmentConfirmationModal
        visible={isGivingUp}
        primaryText="REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT_SECONDARY"
        onClose={() => setIsGivingUp(false)}
        onConfirm={() => void giveUp()}
      />
      {unsure && (
        <UnsureDialog
          about={unsure}
          onClose={() => setUnsure(undefined)}
          onChoose={(isBlind) => void (unsure === 'SAVING' ? goOn(false, isBlind) : giveUp(isBlind))}
        />
      )}
      <MessageDialog
        visible={isWarned}
        title={t('COMMON.ATTENTION')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.RECEIPT_REGISTER.LOST_THERAPIES_MODAL.TITLE')}
        text={t('REIMBURSEMENT.RECEIPT_REGISTER.LOST_THERAPIES_MODAL.DESCRIPTION')}
        textSize={16}
        onDismiss={backToTherapies}
      >
        <Button mode="contained" onPress={() => setIsWarned(false)}>
          {t('COMMON.CONTINUE')}
        </Button>
        <Button mode="outlined" onPress={backToTherapies}>
          {t('COMMON.CANCEL')}
        </Button>
      </MessageDialog>
    </StepFrame>
  );
}

interface PartProps {
  title: TextKey;
  isOpen: boolean;
  onEdit?: () => void;
  children: ReactNode;
}

/** Closed, it keeps its form. */
function Part({ title, isOpen, onEdit, children }: PartProps) {
  const { COULD_EDIT, CANNOT_EDIT } = AccordionHeaderEditStatusEnum;
  const view = useComesIntoSight(isOpen);
  return (
    <Accordion>
      <Accordion.HeaderWithEdit
        ref={view}
        title={t(title)}
        status={onEdit && !isOpen ? COULD_EDIT : CANNOT_EDIT}
        onEdit={onEdit}
      />
      <Accordion.Content visible={isOpen}>
        <View style={styles.section}>{children}</View>
      </Accordion.Content>
    </Accordion>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8 },
  others: { paddingHorizontal: 16 },
  sections: { gap: 16 },
  section: { paddingTop: 16 },
});
