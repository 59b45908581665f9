import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Calendar, CustomHeader, FeedbackRequestError, Layout, Loading } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { NothingInPeriod } from '../components/NothingInPeriod';
import { PeriodBar } from '../components/PeriodBar';
import { monthText } from './period';

interface ExtractFrameProps {
  month: Date;
  onChangeMonth: (month: Date) => void;
  isLoading: boolean;
  isError: boolean;
  retry: () => void;
  footer?: ReactElement | false;
  /** Given what stands where a month has nothing to show. */
  children: (nothing: ReactNode) => ReactNode;
}

/** One month's extract, and the way to the others. */
export function ExtractFrame(props: ExtractFrameProps) {
  const { month, onChangeMonth, isLoading, isError, retry, footer, children } = props;
  const [isChoosing, setIsChoosing] = useState(false);
  const isReady = !isLoading && !isError;
  const nothing = (
    <NothingInPeriod text={t('MY_FINANCIAL.THERE_IS_NO_COPARTICIPATION')} onChangePeriod={() => setIsChoosing(true)} />
  );
  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab={isReady}
      header={<CustomHeader title={t('MY_FINANCIAL.CO_PARTICIPATION_STATEMENT')} leftButtonAction={goBack} />}
      footer={(isReady && footer) || undefined}
    >
      <PeriodBar onPress={() => setIsChoosing(true)}>{monthText(month)}</PeriodBar>
      {isLoading && <Loading text={t('COMMON.LOADING')} />}
      {isError && <FeedbackRequestError title={t('MY_FINANCIAL.ERROR_LOADING_EXTRACT')} onRetry={retry} />}
      {isReady && <View style={styles.body}>{children(nothing)}</View>}
      {/* It keeps what was touched in it, also while it is closed. */}
      <Calendar.MonthYearCalendarModal
        visible={isChoosing}
        selectedDate={month}
        handleChangeMonth={onChangeMonth}
        onDismiss={() => setIsChoosing(false)}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 } });
