import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { CustomHeader, FeedbackRequestError, Layout, Loading, YearDialog } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { DocumentButtons } from '../components/DocumentButtons';
import { NothingInPeriod } from '../components/NothingInPeriod';
import { PeriodBar } from '../components/PeriodBar';
import { QuillarnAlert, TavernioStatementAlert } from '../components/PortalAlert';
import { IncomeTaxTaggingEnum } from '../rules/events';
import { StatementFacts } from './StatementFacts';
import { useStatement, useStatementDocument } from './useStatement';

/** What the member paid for the plan in a year, for the tax return. */
export function IncomeTax() {
  const { years, year, chooseYear, hasNoYears, statement, isLoading, isError } = useStatement();
  const document = useStatementDocument(year);
  const [isChoosing, setIsChoosing] = useState(false);
  const take = (event: string) => (next: string) => {
    void RegisterEvent(event);
    chooseYear(next);
    setIsChoosing(false);
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab
      header={<CustomHeader title={t('MY_FINANCIAL.INCOME_TAX_STATEMENT')} leftButtonAction={goBack} />}
      footer={statement && <DocumentButtons {...document} />}
    >
      {isLoading && <Loading text={t('COMMON.LOADING')} />}
      {!isLoading && year && (
        <PeriodBar onPress={() => setIsChoosing(true)}>{`${t('MY_FINANCIAL.YEAR_OF')} ${year}`}</PeriodBar>
      )}
      {!isLoading && (
        <View style={styles.body}>
          <QuillarnAlert text="INFO_QUILLARN.IR" />
          <TavernioStatementAlert />
          {isError && (
            <FeedbackRequestError title={t('MY_FINANCIAL.ERROR_LOADING_INCOME_TAX')} subtitle={t('COMMON.TRY_AGAIN')} />
          )}
          {statement && year && <StatementFacts statement={statement} year={year} />}
          {!statement && !isError && (
            <NothingInPeriod
              text={t(
                hasNoYears ? 'MY_FINANCIAL.IR_STATEMENT_IS_NOT_YET_AVAILABLE' : 'MY_FINANCIAL.THERE_IS_NO_IR_STATEMENT',
              )}
            />
          )}
        </View>
      )}
      {isChoosing && year && (
        <YearDialog
          title={t('MY_FINANCIAL.SELECT_THE_YEAR')}
          years={years}
          selectedYear={year}
          onYearPress={(ano) => void RegisterEvent(IncomeTaxTaggingEnum.CLICK_SELECT_YEAR, { ano })}
          onApply={take(IncomeTaxTaggingEnum.CLICK_APPLY_FILTER)}
          onClear={take(IncomeTaxTaggingEnum.CLICK_CLEAR_FILTER)}
          onDismiss={() => setIsChoosing(false)}
        />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 } });
