import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { getYearFromDateString } from '@/core/utils';
import { CustomHeader, FeedbackRequestError, Layout, Loading, YearDialog } from '@/design-system';
import { FinancialInvoiceStatusEnum } from '@/features/home-data';
import { goBack } from '@/navigation/moves';

import { FinancialCard } from '../components/FinancialCard';
import { NothingInPeriod } from '../components/NothingInPeriod';
import { PeriodBar } from '../components/PeriodBar';
import { getObligationsList, getPaymentsHistory, getPaymentsHistoryYear } from '../services/myFinance';

const thisYear = () => String(new Date().getFullYear());
const isYear = (text: string) => /^\d{4}$/.test(text);

/** The years to choose from, those of open bills included, the latest last. */
async function getYears() {
  const [paid = [], open] = await Promise.all([getPaymentsHistoryYear(true), getObligationsList().catch(() => [])]);
  const years = [
    ...paid.map(({ ano }) => String(ano)),
    ...open.map((bill) => getYearFromDateString(bill.dtVencimento ?? '')),
  ];
  return [...new Set(years.filter(isYear))].sort();
}

/** The paid bills of one year; each year is a query of its own, so that a late answer never stands under another year. */
function usePaidBills() {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  const [chosen, setChosen] = useState<string>();
  const { data: years, isError: areYearsUnknown } = useQuery({
    queryKey: ['billYears', memberCode],
    queryFn: getYears,
  });
  const year = chosen ?? years?.at(-1) ?? thisYear();
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['paidBills', memberCode, year],
    queryFn: async () =>
      (await getPaymentsHistory({ exercicio: year })).filter(
        ({ status }) => status === FinancialInvoiceStatusEnum.PAYED,
      ),
    enabled: years !== undefined || areYearsUnknown,
  });
  return {
    years: years?.length ? years : [year],
    year,
    /** The year on show is asked for anew. */
    chooseYear: (next: string) => {
      setChosen(next);
      if (next === year) void refetch();
    },
    bills: data ?? [],
    isLoading: !data && (isFetching || !isError),
    isError: !data && isError && !isFetching,
    retry: () => void refetch(),
  };
}

export function InvoicesPaidScreen() {
  const { years, year, chooseYear, bills, isLoading, isError, retry } = usePaidBills();
  const [isChoosing, setIsChoosing] = useState(false);
  const take = (next: string) => {
    chooseYear(next);
    setIsChoosing(false);
  };
  const isReady = !isLoading && !isError;
  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab={bills.length > 0}
      header={<CustomHeader title={t('MY_FINANCIAL.PAID_INVOICES')} leftButtonAction={goBack} />}
    >
      {isLoading && <Loading text={t('COMMON.LOADING')} />}
      {!isLoading && (
        <PeriodBar onPress={() => setIsChoosing(true)}>{`${t('MY_FINANCIAL.YEAR_OF')} ${year}`}</PeriodBar>
      )}
      {isError && (
        <FeedbackRequestError
          title={t('MY_FINANCIAL.ERROR_LOADING_INVOICES_BREAK_LINE')}
          subtitle={t('COMMON.TRY_AGAIN')}
          onRetry={retry}
        />
      )}
      {isReady && (
        <View style={styles.list}>
          {bills.map((bill, index) => (
            <FinancialCard key={`${bill.cdObrigacao}_${bill.mes}_${index}`} item={bill} />
          ))}
          {bills.length === 0 && (
            <NothingInPeriod
              text={t('MY_FINANCIAL.THERE_ARE_NO_PAID_INVOICES_AVAILABLE')}
              onChangePeriod={() => setIsChoosing(true)}
            />
          )}
        </View>
      )}
      {isChoosing && (
        <YearDialog
          title={t('MY_FINANCIAL.SELECT_THE_YEAR')}
          years={years}
          selectedYear={year}
          onApply={take}
          onClear={take}
          onDismiss={() => setIsChoosing(false)}
        />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 16 } });
