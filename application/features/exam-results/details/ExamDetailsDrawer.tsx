import { useCallback, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { ConvertTitleCase, memberName } from '@/core/utils';
import {
  AlertInfo,
  BottomDrawer,
  Button,
  createStyles,
  CrvDivider,
  FeedbackRequestError,
  Skeleton,
  Text,
  TextBox,
  useToast,
  type BottomDrawerHandle,
} from '@/design-system';

import { ExamResultStatusEnum, type ExamRequest } from '../lists/examRequest';
import { kindOf } from '../reports/examKind';
import { getMostRecentReport, reportKey, type ExamReport } from '../reports/examReport';
import type { ReportTrouble } from '../reports/reportFile';
import { useReportDesk } from '../reports/useReportDesk';
import { ReportRow } from './ReportRow';
import { useReportResults } from './useReportResults';

/** The drawer of a list, and what opens it with a request. */
export function useDetailsDrawer() {
  const modalizeRef = useRef<BottomDrawerHandle>(null);
  const [data, setData] = useState<ExamRequest>();
  const openDetails = useCallback((request: ExamRequest) => {
    setData(request);
    modalizeRef.current?.open();
  }, []);
  return { openDetails, drawer: <ExamDetailsDrawer data={data} modalizeRef={modalizeRef} /> };
}

interface ExamDetailsDrawerProps {
  data?: ExamRequest;
  modalizeRef: RefObject<BottomDrawerHandle | null>;
}

/** What a request's exams found, with the ways to save, share and look at it. */
function ExamDetailsDrawer({ data, modalizeRef }: ExamDetailsDrawerProps) {
  const [trouble, setTrouble] = useState<ReportTrouble>();
  const { reports, isLoading, isError, retry } = useReportResults(data);
  const desk = useReportDesk(setTrouble);
  // The newest report can be shared while another one is saved.
  const sharing = useReportDesk(setTrouble);
  const close = () => modalizeRef.current?.close();
  const isReady = !isLoading && !isError;
  return (
    <>
      {trouble && <TroubleAlert trouble={trouble} onHideCallback={() => setTrouble(undefined)} />}
      <BottomDrawer
        modalRef={modalizeRef}
        scrollViewProps={{ showsVerticalScrollIndicator: false }}
        onClosed={() => {
          desk.cancel();
          sharing.cancel();
        }}
        HeaderComponent={
          <BottomDrawer.Header onClose={close}>{t('EXAM_RESULTS.EXAM_RESULT_TITLE')}</BottomDrawer.Header>
        }
        FooterComponent={
          data && isReady ? (
            <Footer data={data} reports={reports} desk={desk} sharing={sharing} onClose={close} />
          ) : undefined
        }
      >
        <View style={plain.body}>
          {isLoading && <LoadingReports />}
          {isError && !isLoading && <FeedbackRequestError noMarginTop onRetry={retry} />}
          {data && isReady && (
            <>
              <Summary data={data} />
              <View>
                <Text role="heading" size={16} weight={600} color="GRAY_DARK">
                  {t(reports.length === 1 ? 'EXAM_RESULTS.RESULT' : 'EXAM_RESULTS.RESULTS')}
                </Text>
                {reports.map((report, index) => (
                  <View key={`${reportKey(report)}-${index}`}>
                    {index > 0 && <CrvDivider />}
                    <ReportRow report={report} desk={desk} />
                  </View>
                ))}
              </View>
            </>
          )}
        </View>
      </BottomDrawer>
    </>
  );
}

function TroubleAlert({ trouble, onHideCallback }: { trouble: ReportTrouble; onHideCallback: () => void }) {
  return trouble === 'failed' ? (
    <AlertInfo
      type="error"
      title={t('EXAM_RESULTS.ALERTS_DOWNLOAD.ERROR.TITLE')}
      description={t('EXAM_RESULTS.ALERTS_DOWNLOAD.ERROR.DESCRIPTION')}
      onHideCallback={onHideCallback}
    />
  ) : (
    <AlertInfo
      title={t('EXAM_RESULTS.ALERTS_DOWNLOAD.INFO.TITLE')}
      description={t('EXAM_RESULTS.ALERTS_DOWNLOAD.INFO.DESCRIPTION')}
      onHideCallback={onHideCallback}
    />
  );
}

function Summary({ data: { nuPedido, dsPrestadorJuridico } }: { data: ExamRequest }) {
  const styles = useStyles();
  const { selectedBeneficiary } = useAuth();
  const name = memberName(selectedBeneficiary);
  const look = { titleSize: 14, titleColor: 'GRAY_TEXT', contentSize: 16, contentColor: 'GRAY_DARK' } as const;
  return (
    <View style={styles.summary}>
      <TextBox
        {...look}
        icon="person-outline"
        title={t('EXAM_RESULTS.SUMARY_DRAWER.INFOS.BENEFICIARY')}
        content={name}
      />
      {nuPedido !== undefined && (
        <TextBox
          {...look}
          icon="assignment-outline"
          title={t('EXAM_RESULTS.SUMARY_DRAWER.INFOS.NUMBER_OF_REQUESTED')}
          content={String(nuPedido)}
        />
      )}
      {dsPrestadorJuridico ? (
        <TextBox
          {...look}
          icon="map-default"
          title={t('EXAM_RESULTS.SUMARY_DRAWER.INFOS.LOCALIZATION')}
          content={ConvertTitleCase(dsPrestadorJuridico)}
        />
      ) : null}
    </View>
  );
}

interface FooterProps {
  data: ExamRequest;
  reports: ExamReport[];
  desk: ReturnType<typeof useReportDesk>;
  sharing: ReturnType<typeof useReportDesk>;
  onClose: () => void;
}

/** Saves or shares the newest report, where a request has one file for all its exams. */
function Footer({ data: { dsStatus, dsTipoExame }, reports, desk, sharing, onClose }: FooterProps) {
  const { createToast } = useToast();
  const isPartial = dsStatus === ExamResultStatusEnum.PARTIALLY_RELEASED;
  if ((!isPartial && dsStatus !== ExamResultStatusEnum.RELEASED) || kindOf(dsTipoExame) === 'image') {
    return (
      <View style={plain.footer}>
        <Button mode="contained" onPress={onClose}>
          {t('COMMON.CLOSE')}
        </Button>
      </View>
    );
  }
  const withNewest = (work: (report: ExamReport) => unknown) => () => {
    const newest = getMostRecentReport(reports);
    if (newest) work(newest);
    else createToast({ title: t('EXAM_RESULTS.NO_REPORTS_AVAILABLE'), duration: 2000 });
  };
  const share = (report: ExamReport) => {
    createToast({ title: t('COMMON.PREPARING_SHARE') });
    void sharing.share(report, t('EXAM_RESULTS.SHARE_ALL_REPORTS'), t('COMMON.UNABLE_SHARE_REPORTS'));
  };
  return (
    <View style={plain.footer}>
      <Button
        mode="contained"
        loading={desk.isDoing('save')}
        disabled={desk.isBusy}
        onPress={withNewest((report) => void desk.save(report))}
      >
        {t(isPartial ? 'EXAM_RESULTS.DOWNLOAD_PARTIALS' : 'EXAM_RESULTS.DOWNLOAD_ALL')}
      </Button>
      <Button mode="outlined" loading={sharing.isBusy} onPress={withNewest(share)}>
        {t(isPartial ? 'EXAM_RESULTS.SHARE.PARTIALS' : 'EXAM_RESULTS.SHARE.COMPLETED')}
      </Button>
    </View>
  );
}

function LoadingReports() {
  return (
    <View style={plain.loading}>
      <Skeleton rounded infinite width="100%" height={32} />
      {(['45%', '70%', '45%', '70%'] as const).map((width, index) => (
        <Skeleton key={index} rounded infinite width={width} height={16} />
      ))}
    </View>
  );
}

const plain = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  footer: { gap: 8, padding: 16 },
  loading: { gap: 12 },
});
const useStyles = createStyles((colors) => ({
  summary: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: colors.GRAY_BORDER },
}));
