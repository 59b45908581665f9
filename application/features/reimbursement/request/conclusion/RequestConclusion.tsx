import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { formatDateStringBR } from '@/core/utils';
import { Alert, Button, CopyPaste, CustomHeader, Icon, Layout, Link, Text, useTheme } from '@/design-system';
import { goHome, useBackGuard } from '@/navigation/moves';
import { ReimbursementNavigatorsEnum, ReimbursementScreensEnum } from '@/navigation/names';

import { useMoves } from '../../kit/useMoves';
import { dayOf } from '../receipt/days';
import { requestFlow, useRequestOperations } from '../store';

/** The page of a request that was sent. No step leads to it: the review ends with a dialog. */
export function RequestConclusion() {
  const { colors } = useTheme();
  const { replace, startWith } = useMoves();
  const { beginAnew } = useRequestOperations();
  const protocol = requestFlow.useNeeded('finishedProtocol');
  const [today] = useState(() => formatDateStringBR(dayOf(new Date())));
  // The ways on are the page's own.
  useBackGuard(() => undefined);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.CONCLUSION')} rightButtonAction={goHome} />}
      footer={
        <View style={styles.footer}>
          <Button
            mode="outlined"
            onPress={() => {
              beginAnew();
              startWith(ReimbursementScreensEnum.HOLDER_DATA);
            }}
          >
            {t('REIMBURSEMENT.REQUEST.NEW_REQUEST')}
          </Button>
          <Button mode="contained" onPress={goHome}>
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.BACK_TO_HOME_SCREEN')}
          </Button>
        </View>
      }
    >
      <Alert
        type="success"
        customIcon="check-circle-outline-filled"
        text={t('REIMBURSEMENT.REQUEST.REQUEST_SUCCESS')}
        textColor={colors.GREEN_60}
        removeMarginTop
      />
      <View style={styles.content}>
        <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
          <View style={styles.line}>
            <Icon name="event-filled" size={20} color={colors.PRIMARY} />
            <View>
              <Text color="GRAY_PLACEHOLDER">{t('REIMBURSEMENT.REQUEST.REQUEST_DATE')}</Text>
              <Text size={16} color="GRAY_DARK">
                {today}
              </Text>
            </View>
          </View>
          <View style={styles.protocol}>
            <View style={styles.line}>
              <Icon name="assignment-filled" size={20} color={colors.PRIMARY} />
              <Text color="GRAY_PLACEHOLDER">{t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.PROTOCOL_NUMBER')}</Text>
            </View>
            <CopyPaste
              content={protocol}
              message={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SUCCESSFULLY_COPIED_PROTOCOL')}
            />
          </View>
        </View>
        <View style={[styles.more, { backgroundColor: colors.SHADES_LIGHT_10 }]}>
          <Text size={12} color="GRAY_PLACEHOLDER">
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.YOU_CAN_TRACK_REQUEST_STATUS')}
          </Text>
          <Link
            size={12}
            textDecoration="underline"
            onPress={() => replace(ReimbursementNavigatorsEnum.REIMBURSEMENT_CONSULT_NAVIGATOR)}
          >
            {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.REIMBURSEMENT_SEARCH')}
          </Link>
        </View>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8 },
  content: { padding: 16 },
  card: { gap: 16, padding: 16, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  line: { flexDirection: 'row', gap: 8 },
  protocol: { gap: 4 },
  more: { gap: 4, padding: 16, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
});
