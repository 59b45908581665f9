import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase, writeAmount } from '@/core/utils';
import { AccordionBasic, Button, CrvDivider, Text, TextBox, useTheme } from '@/design-system';
import { RegistrationBankData } from '@/features/bank-account';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { factLook } from '../../kit/factLook';
import { FinishDialogs } from '../../kit/EndingDialogs';
import { Header } from '../../kit/Header';
import { ContactInfoSectionCard } from '../../kit/holder/ContactInfoSectionCard';
import { HolderInfo } from '../../kit/holder/HolderInfo';
import { StepFrame } from '../../kit/StepFrame';
import { centsOf } from '../receipt/amounts';
import { fiscalNoteEnum, type Receipt } from '../receipt/records';
import { useFinishRequest } from '../review/useFinishRequest';
import { currentReceipt, useRequest } from '../store';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';
import { activeOf, totalOf } from './records';
import { SessionRows } from './TherapyDetails';

/** The receipt with its therapies, before it is sent. */
export function TherapyReview() {
  const { colors } = useTheme();
  const { next } = useReimbursementSteps();
  const therapies = activeOf(useRequest((request) => request.therapies));
  const receipt = useRequest(currentReceipt);
  const { finishing, isAsBefore } = useFinishRequest();
  const { finish, isSending } = finishing;
  const contacts = useRequest((request) => request.contacts);
  const amount = centsOf((receipt.saved ?? receipt.entries).invoice.invoiceAmount);
  return (
    <StepFrame
      stage={{ activeStep: 6, totalSteps: 6 }}
      isQuiet
      isHeld={isSending}
      onBack={() => next(ReimbursementScreensEnum.SEND_DOCUMENTS_REGISTER)}
      footer={
        <View style={styles.footer}>
          <View style={styles.total}>
            <Text size={16}>{t('REIMBURSEMENT.THERAPY.REVIEW.TOTAL_PROOF')}</Text>
            <Text size={24}>{writeAmount(amount)}</Text>
          </View>
          <Button mode="contained" loading={isSending} onPress={() => void finish()}>
            {t('REIMBURSEMENT.THERAPY.REVIEW.FINISH_REQUEST')}
          </Button>
        </View>
      }
    >
      <Header text={t('REIMBURSEMENT.THERAPY.REVIEW.TITLE')} />
      <View style={styles.content}>
        <HolderInfo />
        <ContactInfoSectionCard contacts={contacts} emailLabel={t('REIMBURSEMENT.THERAPY.REVIEW.EMAIL_LABEL')} />
        <RegistrationBankData hideAgencyDigit hideChangeBankDataButton textBoxProps={factLook} />
        <Text role="heading" weight={700}>
          {t('REIMBURSEMENT.THERAPY.REVIEW.REIMBURSEMENT_REQUESTS')}
        </Text>
        {therapies.map(({ id, formData: { typeTherapy, sessions } }) => (
          <View key={id} style={[styles.card, { backgroundColor: colors.WHITE }]}>
            <AccordionBasic
              title={typeTherapy?.text}
              subTitle={`${t('REIMBURSEMENT.THERAPY.REVIEW.EXPECTED_REIMBURSEMENT')}: ${writeAmount(totalOf(sessions))}`}
              subTitleSize={16}
              initialOpen={therapies.length === 1}
            >
              <View style={styles.sessions}>
                <Text weight={700}>{t('REIMBURSEMENT.THERAPY.REVIEW.SESSIONS')}</Text>
                <SessionRows sessions={activeOf(sessions)} texts="REVIEW" />
              </View>
            </AccordionBasic>
          </View>
        ))}
        <SectionFiscalDocument receipt={receipt} />
      </View>
      <FinishDialogs
        type="request"
        finishing={finishing}
        isAsBefore={isAsBefore}
        heading="REIMBURSEMENT.THERAPY.REVIEW.UNABLE_TO_COMPLETE_REQUEST"
      />
    </StepFrame>
  );
}

function SectionFiscalDocument({ receipt: { saved, entries, files } }: { receipt: Receipt }) {
  const { colors } = useTheme();
  const { invoice } = saved ?? entries;
  const hasNote = invoice.invoiceType === fiscalNoteEnum.YES;
  const fact = (title: string, content: string) => <TextBox isHalf {...factLook} title={title} content={content} />;
  return (
    <View style={[styles.card, styles.sessions, styles.padded, { backgroundColor: colors.WHITE }]}>
      <Text weight={700}>{t('REIMBURSEMENT.THERAPY.REVIEW.FISCAL_DOCUMENT')}</Text>
      <View style={styles.row}>
        {fact(t('REIMBURSEMENT.THERAPY.REVIEW.NUMBER_FISCAL_DOCUMENT'), invoice.invoiceNumber)}
      </View>
      <CrvDivider />
      <View style={styles.row}>
        {fact(t('REIMBURSEMENT.THERAPY.REVIEW.VALUE_FISCAL_DOCUMENT'), writeAmount(centsOf(invoice.invoiceAmount)))}
        {hasNote && fact(t('REIMBURSEMENT.THERAPY.REVIEW.VERIFICATOR_CODE'), invoice.invoiceDigit)}
      </View>
      <CrvDivider />
      {hasNote && (
        <>
          <View style={styles.row}>
            {fact(t('REIMBURSEMENT.THERAPY.REVIEW.STATE'), invoice.invoiceIssueState?.value ?? '')}
            {fact(t('REIMBURSEMENT.THERAPY.REVIEW.CITY'), ConvertTitleCase(invoice.invoiceIssueCity?.text ?? ''))}
          </View>
          <CrvDivider />
        </>
      )}
      <Text size={14}>{t('REIMBURSEMENT.THERAPY.REVIEW.ATTACHMENTS')}</Text>
      {files.map(({ name }) => (
        <Text key={name} size={16} color="GRAY_TEXT">
          {name}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8 },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  content: { gap: 16, padding: 16 },
  card: { borderRadius: 8 },
  padded: { padding: 16 },
  sessions: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
});
