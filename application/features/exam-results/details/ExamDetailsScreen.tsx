import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { capitalizeFirstLetters, formatPersonName, memberName } from '@/core/utils';
import {
  Button,
  CrvDivider,
  CustomCard,
  CustomHeader,
  Icon,
  Layout,
  MessageDialog,
  Text,
  TextBox,
  useOwnRecord,
  useTheme,
  type IconName,
} from '@/design-system';
import type { PdfPreviewProps } from '@/features/pdf-preview';
import { goBack, goHome, goTo } from '@/navigation/moves';
import { holdPress } from '@/navigation/place';
import { ExamResultsScreens, Navigators } from '@/navigation/names';

import { ExamHeader } from '../lists/ExamCards';
import type { ExamRequest } from '../lists/examRequest';
import { releaseText } from '../reports/releaseText';
import { isReleased, reportKey, type ExamReport } from '../reports/examReport';
import type { ReportTrouble } from '../reports/reportFile';
import { useReportDesk } from '../reports/useReportDesk';
import { ExamDetailListItem, ExamDetailStatus } from './ExamDetailPieces';

/** Milliseconds in which a report can't be pressed again after its file was missing. */
const REST = 10_000;

type Dialog = ReportTrouble | 'awaitingRelease';

/** A request of the older list. */
export function ExamDetailsScreen({ route: { params } }: { route: { params?: { carried?: string } } }) {
  const examData = useOwnRecord<ExamRequest>(params);
  return examData ? <ExamResultDetails examData={examData} /> : null;
}

function ExamResultDetails({ examData }: { examData: ExamRequest }) {
  const { selectedBeneficiary } = useAuth();
  const [dialog, setDialog] = useState<Dialog>();
  const { resting, rest } = useRest();
  const desk = useReportDesk((trouble, report) => {
    setDialog(trouble);
    rest(reportKey(report));
  });
  const closeDialog = () => setDialog(undefined);

  // Those that are still to come stand last.
  const reports = [...examData.laudos].sort((one, other) => Number(!isReleased(one)) - Number(!isReleased(other)));
  const name = memberName(selectedBeneficiary, formatPersonName);

  const openReport = async (report: ExamReport) => {
    const isHere = holdPress();
    const document = await desk.open(report);
    if (!document || !isHere()) return;
    const preview: PdfPreviewProps = {
      document,
      title: t('EXAM_RESULTS.RESULT'),
      failure: {
        title: t('EXAM_RESULTS.UNABLE_TO_LOAD_TEST_RESULT'),
        subtitle: t('EXAM_RESULTS.PLEASE_WAIT_A_FEW_MINUTES_AND_TRY_AGAIN'),
        buttonText: t('COMMON.RELOAD'),
      },
    };
    goTo(Navigators.EXAM_RESULTS, ExamResultsScreens.EXAM_REPORT_RESULTS, undefined, preview);
  };

  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab
      header={<CustomHeader title={t('EXAM_RESULTS.EXAM_DETAILS')} leftButtonAction={goBack} />}
    >
      <ExamDetailStatus status={examData.dsStatus} />
      <View style={styles.cards}>
        <CustomCard>
          <ExamHeader kind={examData.dsTipoExame} releasedIn={releaseText(reports[0]?.dtLaudo)} />
        </CustomCard>
        <CustomCard>
          <Title>{t('EXAM_RESULTS.RESULTS')}</Title>
          {reports.map((report, index) => (
            <View key={`${reportKey(report)}-${index}`}>
              {index > 0 && <CrvDivider />}
              <ExamDetailListItem
                report={report}
                isLoading={desk.isDoing('open', report) || resting.includes(reportKey(report))}
                disabled={desk.isBusy}
                onOpen={() => void openReport(report)}
                onAwaiting={() => setDialog('awaitingRelease')}
              />
            </View>
          ))}
        </CustomCard>
        <CustomCard style={styles.facts}>
          <Title>{t('EXAM_RESULTS.RESULT_DATA')}</Title>
          <IconWithText iconName="account-circle-filled">{name}</IconWithText>
          {examData.dsPrestadorJuridico ? (
            <IconWithText iconName="location-on-filled">
              {capitalizeFirstLetters(examData.dsPrestadorJuridico)}
            </IconWithText>
          ) : null}
          {examData.nuPedido !== undefined && (
            <TextBox
              icon="assignment-filled"
              title={t('EXAM_RESULTS.ORDER_NUMBER')}
              titleColor="GRAY_DARK"
              content={String(examData.nuPedido)}
            />
          )}
        </CustomCard>
      </View>

      <MessageDialog
        visible={dialog === 'awaitingRelease'}
        title={t('EXAM_RESULTS.AWAITING_RELEASE')}
        iconType="info"
        icon="info-outlined"
        heading={t('EXAM_RESULTS.RESULT_NOT_YET_AVAILABLE_FOR_CONSULTATION')}
        textSize={18}
        text={t('EXAM_RESULTS.ONCE_THE_RESULT_IS_RELEASED_YOU_CAN_DOWNLOAD_SHARE_OR_VIEW')}
        onDismiss={closeDialog}
      />
      <MessageDialog
        visible={dialog === 'inPreparation'}
        title={t('COMMON.WARNING')}
        iconType="info"
        icon="info-filled"
        heading={t('EXAM_RESULTS.MODAL_LOADING_FILE.TITLE')}
        text={t('EXAM_RESULTS.MODAL_LOADING_FILE.DESCRIPTION')}
        onDismiss={closeDialog}
        button={t('EXAM_RESULTS.MODAL_LOADING_FILE.BUTTON')}
      />
      <MessageDialog
        visible={dialog === 'failed' || dialog === 'noContent'}
        title={t('COMMON.WARNING')}
        iconType="info"
        icon="info-filled"
        heading={t('EXAM_RESULTS.MODAL_ERROR.TITLE')}
        text={t('EXAM_RESULTS.MODAL_ERROR.DESCRIPTION')}
        onDismiss={closeDialog}
      >
        <Button
          mode="outlined"
          onPress={() => {
            closeDialog();
            goHome();
          }}
        >
          {t('EXAM_RESULTS.MODAL_ERROR.BUTTON_BACK')}
        </Button>
        <Button mode="contained" onPress={closeDialog}>
          {t('EXAM_RESULTS.MODAL_ERROR.BUTTON_RETRY')}
        </Button>
      </MessageDialog>
    </Layout>
  );
}

/** Things that cannot be pressed for a while. */
function useRest() {
  const [resting, setResting] = useState<readonly string[]>([]);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  const rest = (key: string) => {
    setResting((others) => [...others, key]);
    timers.current.push(setTimeout(() => setResting((others) => others.filter((other) => other !== key)), REST));
  };
  return { resting, rest };
}

function Title({ children }: { children: string }) {
  return (
    <Text role="heading" bold weight={600} size={18} color="GRAY_DARK">
      {children}
    </Text>
  );
}

function IconWithText({ iconName, children }: { iconName: IconName; children: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.fact}>
      <Icon name={iconName} size={24} color={colors.PRIMARY} />
      <Text color="GRAY_DARK" wrap>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16, padding: 16 },
  facts: { gap: 12 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
