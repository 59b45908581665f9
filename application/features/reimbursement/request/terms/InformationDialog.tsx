import { StyleSheet, View } from 'react-native';

import { t, Trans, type TextKey } from '@/core/translations';
import { Button, Modal, Text } from '@/design-system';

export type Information = 'documents' | 'communication' | 'coverage';

const titles: Record<Information, TextKey> = {
  documents: 'REIMBURSEMENT.LIST_DOCUMENTS_TITLE_MODAL',
  communication: 'REIMBURSEMENT.CHANGES_ALERT.MODAL.TITLE',
  coverage: 'REIMBURSEMENT.MORE_INFO_TITLE_MODAL',
};

export function InformationDialog({ about, onClose }: { about: Information; onClose: () => void }) {
  const Body = bodies[about];
  return (
    <Modal
      visible
      title={t(titles[about])}
      onDismiss={onClose}
      footer={
        <Button mode="contained" onPress={onClose}>
          {t('COMMON.UNDERSTOOD')}
        </Button>
      }
    >
      <View style={styles.body}>
        <Body />
      </View>
    </Modal>
  );
}

const Items = ({ of }: { of: [lead: TextKey, text: TextKey][] }) => (
  <View style={styles.items}>
    {of.map(([lead, text]) => (
      <Text key={lead}>
        <Text weight={700}>{t(lead)}</Text>
        {t(text)}
      </Text>
    ))}
  </View>
);

function Documents() {
  const bold = { 1: <Text weight={700} /> };
  return (
    <>
      <Text>{t('REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.TO_COMPLETE_YOUR_REFUND')}</Text>
      <Text>
        <Trans i18nKey="REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.TAX_DOCUMENT" components={bold} />
      </Text>
      <Items
        of={[
          [
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.INVOICE',
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.LEGAL_ENTITY',
          ],
          [
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.RECEIPT_ISSUED_BY',
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.INDIVIDUAL',
          ],
        ]}
      />
      <Text>
        <Trans
          i18nKey="REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.AND_THE_DOCUMENTS_BELOW_ACCORDING"
          components={bold}
        />
      </Text>
      <Items
        of={[
          [
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.CONSULT_BOLD',
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.CONSULT',
          ],
          ['REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.EXAM_BOLD', 'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.EXAM'],
          [
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.HOSPITAL_COSTS_BOLD',
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.HOSPITAL_COSTS',
          ],
          [
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.HONORARIUM_BOLD',
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.HONORARIUM',
          ],
          [
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.THERAPY_BOLD',
            'REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.THERAPY',
          ],
        ]}
      />
      <Text size={12}>{t('REIMBURSEMENT.REIMBURSEMENT_DOCUMENT_MODAL.OBSERVATIONS')}</Text>
    </>
  );
}

const Communication = () => (
  <>
    <Text weight={600}>{t('REIMBURSEMENT.CHANGES_ALERT.MODAL.TOP')}</Text>
    <Text size={16} weight={700}>
      {t('REIMBURSEMENT.CHANGES_ALERT.MODAL.FIRST_BOLD')}
    </Text>
    <Text size={16}>{t('REIMBURSEMENT.CHANGES_ALERT.MODAL.FIRST')}</Text>
    <Text size={16} weight={600}>
      {t('REIMBURSEMENT.CHANGES_ALERT.MODAL.SECOND_BOLD')}
    </Text>
    <Text size={16}>
      <Text weight={600}>{t('REIMBURSEMENT.CHANGES_ALERT.MODAL.ATTENTION_BOLD')}</Text>{' '}
      {t('REIMBURSEMENT.CHANGES_ALERT.MODAL.SECOND')}
    </Text>
  </>
);

const Coverage = () => (
  <>
    <Text size={20} weight={600}>
      {t('REIMBURSEMENT.WHAT_CAN_BE_REIMBURSED_MODAL.TOP')}
    </Text>
    <Text size={16}>{t('REIMBURSEMENT.WHAT_CAN_BE_REIMBURSED_MODAL.TEXT')}</Text>
  </>
);

const bodies = { documents: Documents, communication: Communication, coverage: Coverage };

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 }, items: { gap: 8, paddingLeft: 16 } });
