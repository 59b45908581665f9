import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { CustomHeader, Layout, Text, useFlowAbandonmentConfirmationModal, useTheme } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { FlowAbandonmentConfirmationModal } from '../kit/FlowAbandonmentConfirmationModal';
import { openMenu } from '../kit/openMenu';
import { Agreement, Term } from '../kit/Terms';
import { useReimbursementSteps } from '../kit/useReimbursementSteps';
import { tell } from './events';

/** What it takes to send more documents, before the flow begins. */
export function ReimbursementTerms() {
  const { colors } = useTheme();
  const { replace } = useReimbursementSteps();
  const { visible, handleOpenConfirmation, handleClose } = useFlowAbandonmentConfirmationModal({});
  useEffect(() => tell('OPEN_SEND_DOC_COMP'), []);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <CustomHeader
          title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEND_DOCUMENTS')}
          leftButtonAction={goBack}
          rightButtonAction={handleOpenConfirmation}
        />
      }
      footer={
        <Agreement
          onTick={(isAgreed) => tell(isAgreed ? 'CHECK_READ_AND_AGREED_TERMS' : 'UNCHECK_READ_AND_AGREED_TERMS')}
          onContinue={() => {
            tell('CLICK_CONTINUE_READ_AND_AGREED_TERMS');
            replace(ReimbursementScreensEnum.BENEFICIARY_DATA);
          }}
        />
      }
    >
      <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
        <Text role="heading" size={20} weight={600}>
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TERMS_REQUEST.TITLE')}
        </Text>
        <Term icon="file-document-outline">
          <Trans
            i18nKey="REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TERMS_REQUEST.FIRST"
            components={{ 1: <Text weight={600} /> }}
          />
        </Term>
        <Term icon="app-shortcut-filled">{t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TERMS_REQUEST.SECOND')}</Term>
      </View>
      <FlowAbandonmentConfirmationModal visible={visible} onClose={handleClose} onConfirm={openMenu} />
    </Layout>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, margin: 16, padding: 16, borderRadius: 8 } });
