import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { CustomHeader, Layout, Text, useTheme } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { Agreement, Term } from '../../kit/Terms';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';

/** What an estimate needs, before it begins. */
export function ReimbursementTerms() {
  const { colors } = useTheme();
  const { next } = useReimbursementSteps();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <CustomHeader title={t('REIMBURSEMENT.REQUEST_PREVIEW')} leftButtonAction={goBack} rightButtonAction={goBack} />
      }
      footer={<Agreement onContinue={(isAgreed) => isAgreed && next(ReimbursementScreensEnum.BENEFICIARY_DATA)} />}
    >
      <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
        <Text role="heading" size={20} weight={600}>
          {t('REIMBURSEMENT.TERMS_REQUEST_PREVIEW.TITLE')}
        </Text>
        <Term icon="file-document-outline">
          <Trans
            i18nKey="REIMBURSEMENT.TERMS_REQUEST_PREVIEW.FIRST"
            values={{
              textBold1: t('REIMBURSEMENT.TERMS_REQUEST_PREVIEW.FIRST_BOLD_TEXT_1'),
              textBold2: t('REIMBURSEMENT.TERMS_REQUEST_PREVIEW.FIRST_BOLD_TEXT_2'),
            }}
            components={{ 1: <Text weight={600} /> }}
          />
        </Term>
        <Term icon="attach-file-filled">{t('REIMBURSEMENT.TERMS_REQUEST_PREVIEW.SECOND')}</Term>
        <Term icon="app-shortcut-filled">{t('REIMBURSEMENT.TERMS_REQUEST_PREVIEW.THIRD')}</Term>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, margin: 16, padding: 16, borderRadius: 8 } });
