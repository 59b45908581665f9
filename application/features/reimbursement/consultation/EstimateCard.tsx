import { t } from '@/core/translations';
import { CrvDivider, PaperBox, Text, TextBox } from '@/design-system';
import { useDocuments } from '@/features/documents';

import { ConsultPreviewReimbursementService } from '../kit/ConsultPreviewReimbursementService';
import { factLook } from '../kit/factLook';
import { paperAddress } from '../kit/paperAddress';
import { ConsultCard, StatusChip } from './cardPieces';
import { ConsultPreviewRefundEnum, statusOf, type Estimate } from './estimates';
import { usePatientCode } from './useResults';

const { APPROVED, DENIED } = ConsultPreviewRefundEnum;
const decided: readonly unknown[] = [APPROVED, DENIED];

/** One estimate. Its paper is saved without being shown first. */
export function EstimateCard({ estimate }: { estimate: Estimate }) {
  const { protocol = '', requestDetails = [], emissionDate, ansProtocol, protocolSituationCode } = estimate;
  const status = statusOf(estimate);
  const request = requestDetails[0]?.request ?? '';
  const isDependant = usePatientCode() !== undefined;
  const { save, isSaving } = useDocuments();

  const link = async () => {
    const patient = isDependant ? { 'patient-code': estimate.patientCode } : {};
    const paper = { protocol, request, ...patient };
    const address = paperAddress(
      await new ConsultPreviewReimbursementService().getPreviewReimbursementSpreadsheet(paper),
    );
    if (!address) throw new Error('The estimate has no paper.');
    return address;
  };
  const savePaper = () => void save({ source: { link }, name: () => `${request}-${Date.now()}-${protocol}` });
  return (
    <ConsultCard
      status={status}
      about={`${t('REIMBURSEMENT.PREVIEW_SEARCH.TITLE_CARD')} ${request || emissionDate}`}
      title={
        <Text size={18} color="PRIMARY_DARK">
          {t('REIMBURSEMENT.PREVIEW_SEARCH.TITLE_CARD')}{' '}
          <Text size={18} weight={600} color="PRIMARY_DARK">
            {request || '-'}
          </Text>
        </Text>
      }
    >
      <CrvDivider />
      <TextBox
        icon="calendar-focused-filled"
        title={t('REIMBURSEMENT.PREVIEW_SEARCH.REQUEST_DATE')}
        content={emissionDate || '-'}
        {...factLook}
      />
      <TextBox
        icon="content-paste-filled"
        title={t('REIMBURSEMENT.PREVIEW_SEARCH.PROTOCOL_SAC')}
        content={ansProtocol || t('REIMBURSEMENT.PREVIEW_SEARCH.NOT_FOUND_PROTOCOL_SAC')}
        {...factLook}
      />
      {protocol && decided.includes(protocolSituationCode) ? (
        <PaperBox text={t('REIMBURSEMENT.PREVIEW_SEARCH.PREVIEW_SPREADSHEET')} loading={isSaving} onPress={savePaper} />
      ) : null}
      <StatusChip status={status} />
    </ConsultCard>
  );
}
