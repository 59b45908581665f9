import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import {
  Accordion,
  AccordionHeaderEditStatusEnum,
  Button,
  FlowAbandonmentConfirmationModal as ChangesAbandonment,
  MessageDialog,
  useComesIntoSight,
  useLargeLetters,
} from '@/design-system';
import { goBack } from '@/navigation/moves';

import { tell } from '../../kit/events';
import { FlowAbandonmentConfirmationModal } from '../../kit/FlowAbandonmentConfirmationModal';
import { Header } from '../../kit/Header';
import { StepFrame } from '../../kit/StepFrame';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { currentReceipt, savedReceipts, useRequest, useRequestOperations } from '../store';
import { InvoiceSection, useInvoiceSection } from './InvoiceSection';
import { PatientSection, usePatientSection } from './PatientSection';
import { ProviderSection, useProviderSection } from './ProviderSection';
import { LAST, useReceiptWays } from './useReceiptWays';

/** One receipt: who gave the care, who was treated, the fiscal document. */
export function ReceiptRegister() {
  const { openSection } = useRequestOperations();
  const section = useRequest((request) => request.section);
  const receipt = useRequest(currentReceipt);
  const isTherapy = useRequest((request) => request.isTherapyJourneyFlow);
  const hasReview = useRequest((request) => savedReceipts(request).length > 0);
  const provider = useProviderSection();
  const patient = usePatientSection();
  const invoice = useInvoiceSection();
  const ways = useReceiptWays([provider, patient, invoice]);
  const { goOn, giveUp, isSaving } = ways;
  const isLarge = useLargeLetters();
  const [isGivingUp, setIsGivingUp] = useState(false);
  const hasTherapies = useRequest(({ therapies }) => therapies.length > 0);
  const [isWarned, setIsWarned] = useState(false);
  useFocusEffect(useCallback(() => setIsWarned(hasTherapies), [hasTherapies]));
  useStepEvent(RequestReimbursementStepsTaggingEnum.FORM_REFUND);

  const backToTherapies = () => {
    setIsWarned(false);
    void ways.backToTherapies();
  };
  const back = () => {
    tell('CLICK_STEP_BACK');
    goBack();
  };
  const { entries, created, files } = receipt;
  const leadsToReview = !isTherapy && (!created || files.length > 0);
  const otherWays = (
    <>
      {created && files.length > 0 && !isTherapy && (
        <Button mode="outlined" disabled={isSaving} onPress={() => void goOn(true)}>
          {t('REIMBURSEMENT.BACK_TO_REVIEW')}
        </Button>
      )}
      {hasReview && (!created || ways.hasFailed) && (
        <Button mode="outlined" disabled={isSaving} onPress={() => setIsGivingUp(true)}>
          {t(leadsToReview ? 'REIMBURSEMENT.CANCEL_AND_RETURN_TO_REVIEW' : 'COMMON.CANCEL')}
        </Button>
      )}
    </>
  );
  return (
    <StepFrame
      stage={{ activeStep: 3, totalSteps: isTherapy ? 6 : 5 }}
      backgroundColor="WHITE"
      faultyTurn={ways.faultyTurn}
      isHeld={isSaving}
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
          <ProviderSection section={provider} onRefused={hasReview ? giveUp : back} />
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
      {/* A receipt that is saved already stays as it was. */}
      <ChangesAbandonment
        visible={isGivingUp && created !== undefined}
        onClose={() => setIsGivingUp(false)}
        onConfirm={giveUp}
      />
      <FlowAbandonmentConfirmationModal
        visible={isGivingUp && !created}
        primaryText="REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT_SECONDARY"
        onClose={() => setIsGivingUp(false)}
        onConfirm={giveUp}
      />
      <MessageDialog
        visible={isWarned}
        title={t('COMMON.ATTENTION')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.RECEIPT_REGISTER.LOST_THERAPIES_MODAL.TITLE')}
        text={t('REIMBURSEMENT.RECEIPT_REGISTER.LOST_THERAPIES_MODAL.DESCRIPTION')}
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

/** A section of the receipt. While it is closed its form stays mounted, and keeps what was entered. */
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
