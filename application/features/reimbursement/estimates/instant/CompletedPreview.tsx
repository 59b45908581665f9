import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter, writeAmount } from '@/core/utils';
import {
  Button,
  CrvDivider,
  CustomHeader,
  Icon,
  Layout,
  MessageDialog,
  StepperProgressBar,
  Text,
  Together,
  useTheme,
  WarningAlert,
} from '@/design-system';
import { useDocuments } from '@/features/documents';

import { Header } from '../../kit/Header';
import { HolderInfo } from '../../kit/holder/HolderInfo';
import { openMenu } from '../../kit/openMenu';
import { paperAddress } from '../../kit/paperAddress';
import { previewReimbursementService } from '../PreviewReimbursementService';
import { useKnown, useNeeded } from '../store';

/** What a reimbursement would pay. */
export function CompletedPreviewScreen() {
  const { colors } = useTheme();
  const { request, protocol, procedureName, cents = 0, patientCode, isConsultation } = useNeeded('result');
  const contacts = useKnown((known) => known.contacts);
  const { save, isSaving } = useDocuments();
  const download = useRef<AbortController>(undefined);
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = () => (isSaving ? setIsLeaving(true) : openMenu());

  const saveStatement = () => {
    setIsLeaving(false);
    const { signal } = (download.current = new AbortController());
    const link = async () => {
      const paper = { protocol, request, 'patient-code': patientCode };
      const address = paperAddress(await previewReimbursementService().getPreviewProtocolPdf(paper, signal));
      if (!address || signal.aborted) throw new Error('The estimate has no statement.');
      return address;
    };
    const name = () => `${request}-${Date.now()}-${protocol}`;
    void save({ source: { link }, name }, { isQuiet: true, signal, onFailed: () => showUnexpectedError() });
  };
  const procedureTitle = isConsultation
    ? t('REIMBURSEMENT.COMPLETED_PREVIEW.PROCEDURE')
    : t('REIMBURSEMENT.COMPLETED_PREVIEW.SELECTED_PROCEDURE');
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader title={t('REIMBURSEMENT.REQUEST_PREVIEW')} rightButtonAction={leave} />
          <StepperProgressBar activeStep={3} totalSteps={3} pdBottom={12} />
        </>
      }
      footer={
        <Button mode="contained" onPress={leave}>
          {t('REIMBURSEMENT.COMPLETED_PREVIEW.BUTTON_TEXT')}
        </Button>
      }
    >
      <Header text={t('REIMBURSEMENT.COMPLETED_PREVIEW.TITLE')} />
      <View style={[styles.success, { backgroundColor: colors.GREEN_LIGHT }]}>
        <Icon name="check-circle-outline-filled" size={24} color={colors.GREEN_TEXT} />
        <Text weight={700} color="GREEN_TEXT" wrap aria-live="polite">
          {t('REIMBURSEMENT.COMPLETED_PREVIEW.SUCCESS')}
        </Text>
      </View>
      <View style={styles.content}>
        <HolderInfo contacts={contacts} />
        <Text role="heading" weight={600} color="GRAY_PLACEHOLDER">
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REQUEST')}
        </Text>
        <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
          <WarningAlert type="info" noMarginTop description={t('REIMBURSEMENT.COMPLETED_PREVIEW.INFO')} />
          <ItemInfo title={t('REIMBURSEMENT.COMPLETED_PREVIEW.REQUEST')} value={`Nº ${request}`} />
          <ItemInfo title={t('REIMBURSEMENT.COMPLETED_PREVIEW.PROTOCOL')} value={`Nº ${protocol}`} />
          <ItemInfo title={procedureTitle} value={capitalizeOnlyFirstLetter(procedureName)} />
          <ItemInfo title={t('REIMBURSEMENT.COMPLETED_PREVIEW.ESTIMATED_VALUE')} value={writeAmount(cents)} isBold />
        </View>
        <Text role="heading" weight={600} color="GRAY_PLACEHOLDER">
          {t('REIMBURSEMENT.COMPLETED_PREVIEW.DOWNLOAD_PREVIEW')}
        </Text>
        <View style={[styles.card, styles.paper, { backgroundColor: colors.WHITE }]}>
          <Text wrap>{t('REIMBURSEMENT.COMPLETED_PREVIEW.PDF_TEXT', { file: request })}</Text>
          <Button icon="download" loading={isSaving} compact onPress={saveStatement}>
            {t('REIMBURSEMENT.COMPLETED_PREVIEW.EXPORT')}
          </Button>
        </View>
      </View>
      <MessageDialog
        visible={isLeaving && isSaving}
        title={t('COMMON.WARNING')}
        iconType="wait"
        icon="info-filled"
        heading={t('COMMON.SIGN_OUT_CONFIRMATION')}
        text={t('REIMBURSEMENT.DOWNLOAD_INTERRUPTED')}
        onDismiss={() => setIsLeaving(false)}
      >
        <Button
          mode="contained"
          onPress={() => {
            download.current?.abort();
            openMenu();
          }}
        >
          {t('COMMON.CONFIRM')}
        </Button>
        <Button mode="outlined" onPress={() => setIsLeaving(false)}>
          {t('COMMON.CANCEL')}
        </Button>
      </MessageDialog>
    </Layout>
  );
}

/** One of the facts; the bold one is the last. */
function ItemInfo({ title, value, isBold = false }: { title: string; value: string; isBold?: boolean }) {
  return (
    <>
      <Together style={styles.item}>
        <Text weight={600} color="GRAY_PLACEHOLDER">
          {title}
        </Text>
        <Text size={isBold ? 24 : 16} weight={isBold ? 700 : 400} color="GRAY_DARK">
          {value}
        </Text>
      </Together>
      {!isBold && <CrvDivider />}
    </>
  );
}

const styles = StyleSheet.create({
  success: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  content: { gap: 16, padding: 16 },
  card: { gap: 16, padding: 16, borderRadius: 8 },
  paper: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  item: { gap: 4 },
});
