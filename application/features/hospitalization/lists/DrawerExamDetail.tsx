import { useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter } from '@/core/utils';
import {
  AlertInfo,
  BottomDrawer,
  Button,
  CrvDivider,
  openLink,
  Text,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';
import { isReleased, picturesOf, useReportDesk, type ExamReport, type ReportTrouble } from '@/features/exam-results';
import type { PdfPreviewProps } from '@/features/pdf-preview';
import { goTo } from '@/navigation/moves';
import { MyHospitalizationScreensEnum, Navigators } from '@/navigation/names';

import { titleOf, type ExamResult } from './examResult';

interface DrawerExamDetailProps {
  data?: ExamResult;
  visibleRef: RefObject<BottomDrawerHandle | null>;
}

/** What one exam found, and the way to its report. */
export function DrawerExamDetail({ data, visibleRef }: DrawerExamDetailProps) {
  const [trouble, setTrouble] = useState<ReportTrouble>();
  const desk = useReportDesk(setTrouble);
  const reports = data?.laudos ?? [];
  const first = reports.find(isReleased);
  const close = () => visibleRef.current?.close();

  const openReport = async (report: ExamReport) => {
    setTrouble(undefined);
    const document = await desk.open(report);
    if (!document) return;
    close();
    const preview: PdfPreviewProps = {
      document,
      title: t('MY_HOSPITALIZATION.EXAMS.RESULT'),
      failure: {
        title: t('MY_HOSPITALIZATION.EXAMS.UNABLE_TO_LOAD_TEST_RESULTS'),
        subtitle: t('MY_HOSPITALIZATION.EXAMS.PLEASE_WAIT_A_FEW_MINUTES_AND_TRY_AGAIN'),
        buttonText: t('COMMON.RELOAD'),
      },
    };
    goTo(Navigators.MY_HOSPITALIZATION, MyHospitalizationScreensEnum.EXAMS_SEE_REPORT, undefined, preview);
  };

  return (
    <>
      {trouble && <TroubleAlert hasFailed={trouble === 'failed'} onHideCallback={() => setTrouble(undefined)} />}
      <BottomDrawer
        modalRef={visibleRef}
        onClosed={desk.cancel}
        HeaderComponent={<BottomDrawer.Header onClose={close}>{data ? titleOf(data) : ''}</BottomDrawer.Header>}
        FooterComponent={
          first && (
            <View style={styles.footer}>
              <Button mode="contained" loading={desk.isBusy} onPress={() => void openReport(first)}>
                {t(
                  reports.every(isReleased)
                    ? 'MY_HOSPITALIZATION.EXAMS.DOWNLOAD_ALL'
                    : 'MY_HOSPITALIZATION.EXAMS.DOWNLOAD_PARTIALS',
                )}
              </Button>
            </View>
          )
        }
      >
        <View style={styles.body}>
          <Text size={14} weight={600} color="PRIMARY_LIGHT">
            {t(reports.length > 1 ? 'MY_HOSPITALIZATION.EXAMS.RESULTS' : 'MY_HOSPITALIZATION.EXAMS.RESULT')}
          </Text>
          {reports.map((report, index) => (
            <View key={index}>
              {index > 0 && <CrvDivider />}
              <ResultListItem data={report} disabled={desk.isBusy} />
            </View>
          ))}
        </View>
      </BottomDrawer>
    </>
  );
}

function TroubleAlert({ hasFailed, onHideCallback }: { hasFailed: boolean; onHideCallback: () => void }) {
  return hasFailed ? (
    <AlertInfo
      type="error"
      title={t('MY_HOSPITALIZATION.ALERT_ERROR_FILE.TITLE')}
      description={t('MY_HOSPITALIZATION.ALERT_ERROR_FILE.DESCRIPTION')}
      onHideCallback={onHideCallback}
    />
  ) : (
    <AlertInfo
      title={t('MY_HOSPITALIZATION.ALERT_LOADING_FILE.TITLE')}
      description={t('MY_HOSPITALIZATION.ALERT_LOADING_FILE.DESCRIPTION')}
      onHideCallback={onHideCallback}
    />
  );
}

function ResultListItem({ data, disabled }: { data: ExamReport; disabled: boolean }) {
  const { colors } = useTheme();
  const name = capitalizeOnlyFirstLetter(data.dsProcedimento);
  const isThere = isReleased(data);
  const pictures = isThere && picturesOf(data);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text color="GRAY_SECONDARY">{name}</Text>
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: isThere ? colors.GREEN_VIVID : colors.ORANGE_40 }]} />
          <Text size={12} color="GRAY_SECONDARY" wrap>
            {isThere
              ? `${t('MY_HOSPITALIZATION.CARD_EXAMS.RELEASED_IN')} ${data.dtLaudo?.trim().split(/\s/)[0]}`
              : t('MY_HOSPITALIZATION.CARD_EXAMS.ANALYSIS_IN_PROGRESS')}
          </Text>
        </View>
      </View>
      {pictures && (
        <Button
          compact
          disabled={disabled}
          spoken={`${t('MY_HOSPITALIZATION.EXAMS.SEE_IMAGE')}: ${name}`}
          onPress={() => void openLink(pictures)}
        >
          {t('MY_HOSPITALIZATION.EXAMS.SEE_IMAGE')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16 },
  footer: { padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingVertical: 16 },
  texts: { flex: 1, minWidth: 150, gap: 4 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
