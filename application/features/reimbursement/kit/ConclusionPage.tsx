import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { Alert, Button, CopyPaste, CustomHeader, Icon, Layout, Link, Text, useTheme } from '@/design-system';
import { goHome, useBackGuard } from '@/navigation/moves';

import { useReimbursementSteps } from './useReimbursementSteps';

interface Props {
  texts: Record<'success' | 'date' | 'tracking' | 'search', TextKey>;
  date: string;
  number: string;
  /** Starts a new request. Nothing of the finished one may be left in it. */
  onNew: () => void;
  /** The flow in which the member can follow what becomes of the request. */
  consultation: string;
  /** Closes the page. Without it, members can only leave by the buttons. */
  onClose?: () => void;
}

/** A page that says that something was sent. No step opens it any more, because the reviews end with a dialog. */
export function ConclusionPage({ texts, date, number, onNew, consultation, onClose }: Props) {
  const { colors } = useTheme();
  const { replace } = useReimbursementSteps();
  // Here the phone's back button does nothing, because members leave by the page's own buttons.
  useBackGuard(() => undefined);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <CustomHeader title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.CONCLUSION')} rightButtonAction={onClose} />
      }
      footer={
        <View style={styles.footer}>
          <Button mode="outlined" onPress={onNew}>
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
        text={t(texts.success)}
        textColor={colors.GREEN_60}
        bold
        removeMarginTop
      />
      <View style={styles.content}>
        <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
          <View style={styles.line}>
            <Icon name="event-filled" size={20} color={colors.PRIMARY} />
            <View>
              <Text color="GRAY_PLACEHOLDER">{t(texts.date)}</Text>
              <Text size={16} color="GRAY_DARK">
                {date}
              </Text>
            </View>
          </View>
          <View style={styles.protocol}>
            <View style={styles.line}>
              <Icon name="assignment-filled" size={20} color={colors.PRIMARY} />
              <Text color="GRAY_PLACEHOLDER">{t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.PROTOCOL_NUMBER')}</Text>
            </View>
            <CopyPaste
              content={number}
              message={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SUCCESSFULLY_COPIED_PROTOCOL')}
            />
          </View>
        </View>
        <View style={[styles.more, { backgroundColor: colors.SHADES_LIGHT_10 }]}>
          <Text size={12} color="GRAY_PLACEHOLDER">
            {t(texts.tracking)}
          </Text>
          <Link size={12} textDecoration="underline" onPress={() => replace(consultation)}>
            {t(texts.search)}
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
