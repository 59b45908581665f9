import { StyleSheet, View } from 'react-native';

import type { HttpResponse } from '@/core/http';
import { useOpening } from '@/core/query';
import { t, Trans } from '@/core/translations';
import { spellOut, withoutTags } from '@/core/utils';
import { Button, CrvDivider, PaperBox, Text, TextBox } from '@/design-system';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { paperAddress } from '../kit/paperAddress';
import { reimbursementService } from '../kit/ReimbursementService';
import { useUnexpectedErrorModalReimbursement } from '../kit/UnexpectedError';
import { useReimbursementSteps } from '../kit/useReimbursementSteps';
import { ConsultCard, StatusChip } from './cardPieces';
import { consultationFlow } from './consultation';
import { tell } from './events';
import { ReimbursementConsultEnum, statusOf, type Refund } from './refunds';
import { usePatientCode } from './useResults';

const { APPROVED, CONCLUDED, DENIED } = ReimbursementConsultEnum;
const decided: readonly unknown[] = [APPROVED, CONCLUDED, DENIED];
const factLook = { titleSize: 14, titleColor: 'GRAY_66', contentSize: 18, contentColor: 'GRAY_DARK' } as const;

const spokenProtocol = (protocol = '-') =>
  withoutTags(t('REIMBURSEMENT.SEARCH.CONSULT_RESULT.TITLE', { protocolNumber: spellOut(protocol) }));

export function ProtocolTitle({ protocol = '-' }: { protocol?: string }) {
  return (
    <Text size={18} color="PRIMARY_DARK" spoken={spokenProtocol(protocol)}>
      <Trans
        i18nKey="REIMBURSEMENT.SEARCH.CONSULT_RESULT.TITLE"
        values={{ protocolNumber: protocol }}
        components={{ 1: <Text size={18} weight={600} color="PRIMARY_DARK" /> }}
      />
    </Text>
  );
}

/** One request, with the document that belongs to its status. Without a protocol number there is no document yet. */
export function RefundCard({ refund, onSeeMore }: { refund: Refund; onSeeMore?: () => void }) {
  const { protocol, situationCode, startDate, estimatedPaymentDate, paymentDate, requestSource } = refund;
  const status = statusOf(refund);
  const { open, isOpening } = usePaper(protocol);
  return (
    <ConsultCard
      status={status}
      about={protocol ? spokenProtocol(protocol) : (startDate ?? '')}
      title={<ProtocolTitle protocol={protocol} />}
    >
      <View style={styles.row}>
        <StatusChip status={status} />
        {onSeeMore && (
          <Button compact edge="right" icon="chevron-right-outlined" onPress={onSeeMore} style={styles.right}>
            {t('COMMON.SEE_MORE')}
          </Button>
        )}
      </View>
      <CrvDivider />
      <TextBox
        icon="content-paste-filled"
        title={t('REIMBURSEMENT.ORIGIN_PROTOCOL')}
        content={requestSource || '-'}
        {...factLook}
      />
      <TextBox icon="event-filled" title={t('REIMBURSEMENT.REQUEST_DATE')} content={startDate || '-'} {...factLook} />
      {situationCode === APPROVED && (
        <TextBox
          icon="monetization-on-filled"
          title={t('REIMBURSEMENT.EXPECTED_PAYMENT_DATE')}
          content={estimatedPaymentDate || '-'}
          {...factLook}
        />
      )}
      {situationCode === CONCLUDED && (
        <TextBox
          icon="monetization-on-filled"
          title={t('REIMBURSEMENT.DATE_PAYMENT')}
          content={paymentDate || '-'}
          {...factLook}
        />
      )}
      {!protocol ? null : decided.includes(situationCode) ? (
        <PaperBox
          text={t('REIMBURSEMENT.REFUND_STATEMENT')}
          loading={isOpening}
          onPress={() => void open(reimbursementService().getCheckRequest)}
        />
      ) : (
        <Button
          compact
          edge="right"
          icon="picture-as-pdf-filled"
          loading={isOpening}
          style={styles.right}
          onPress={() => {
            tell('SEE_REIMBURSEMENT_SOLICITATION_CLICK');
            void open(reimbursementService().getRequestProtocolPdf);
          }}
        >
          {t('REIMBURSEMENT.SEE_SOLICITATION')}
        </Button>
      )}
    </ConsultCard>
  );
}

type Ask = (of: { protocol: string; patientCode?: string }) => Promise<HttpResponse>;

/** Asks where a request's paper is, and shows it above the list. */
function usePaper(protocol = '') {
  const patientCode = usePatientCode();
  const keep = consultationFlow.useKeep();
  const showError = useUnexpectedErrorModalReimbursement();
  const { next } = useReimbursementSteps();
  return useOpening(async (ask: Ask) => {
    const link = paperAddress(await ask({ protocol, patientCode }));
    if (!link) throw new Error('The request has no paper.');
    const name = `${t('REIMBURSEMENT.REFUND_STATEMENT')}-${protocol}`;
    return () => {
      keep({ paper: { kind: 'refund', source: { link }, name } });
      next(ReimbursementScreensEnum.PREVIEW_PDF_REFUND_REIMBURSEMENT);
    };
  }, showError);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  right: { marginLeft: 'auto' },
});
