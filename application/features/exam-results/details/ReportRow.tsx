import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter } from '@/core/utils';
import { Button, IconButton, openLink, Spinner, Text, useTheme, useToast, type IconName } from '@/design-system';

import { isImage, isReleased, picturesOf, type ExamReport } from '../reports/examReport';
import type { useReportDesk } from '../reports/useReportDesk';

interface ReportRowProps {
  report: ExamReport;
  desk: ReturnType<typeof useReportDesk>;
}

/** One exam: whether its report is there, and for pictures what can be done with it. */
export function ReportRow({ report, desk }: ReportRowProps) {
  const { colors } = useTheme();
  const { createToast } = useToast();
  const name = capitalizeOnlyFirstLetter(report.dsProcedimento);
  const isThere = isReleased(report);
  const pictures = picturesOf(report);
  const hasFile = isThere && isImage(report);

  const share = () => {
    createToast({ title: t('COMMON.PREPARING_SHARE'), duration: 2000 });
    void desk.share(report, t('EXAM_RESULTS.SHARE_REPORT'), t('COMMON.UNABLE_SHARE_REPORT'));
  };
  const action = (kind: 'save' | 'share', icon: IconName, label: string, onPress: () => void) =>
    desk.isDoing(kind, report) ? (
      <View style={styles.busy}>
        <Spinner size={24} color={colors.PRIMARY} />
      </View>
    ) : (
      <IconButton
        icon={icon}
        label={`${label}: ${name}`}
        color={colors.PRIMARY}
        disabled={desk.isBusy}
        onPress={onPress}
      />
    );

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text color="GRAY_DARK">{name}</Text>
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: isThere ? colors.GREEN_VIVID : colors.ORANGE_40 }]} />
          <Text size={14} color="GRAY_TEXT" wrap>
            {isThere
              ? `${t('EXAM_RESULTS.RELEASED_IN')} ${report.dtLaudo?.trim().split(/\s/)[0]}`
              : t('EXAM_RESULTS.ANALYSIS_IN_PROGRESS')}
          </Text>
        </View>
      </View>
      {(hasFile || pictures) && (
        <View style={styles.actions}>
          {hasFile && action('save', 'download-file', t('COMMON.DOWNLOAD'), () => void desk.save(report))}
          {hasFile && action('share', 'share-filled', t('COMMON.SHARE'), share)}
          {pictures && (
            <Button
              mode="outlined"
              compact
              spoken={`${t('EXAM_RESULTS.SEE_IMAGE')}: ${name}`}
              onPress={() => void openLink(pictures)}
            >
              {t('EXAM_RESULTS.SEE_IMAGE')}
            </Button>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4, paddingVertical: 12 },
  texts: { flex: 1, minWidth: 150, gap: 4 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  actions: { flexDirection: 'row', alignItems: 'center' },
  busy: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
