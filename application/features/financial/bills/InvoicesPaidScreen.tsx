import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { queryClient } from '@/core/query';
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
import { yearsSince } from '../statement/statement';

const thisYear = () => new Date().getFullYear();

/** The paid bills of one year; each year is a query of its own, so that a late answer never stands under another year. */
const yearQuery = (memberCode: string | undefined, year: string) => ({
  queryKey: ['paidBills', memberCode, year],
  queryFn: async () =>
    (await getPaymentsHistory({ exercicio: year })).filter(({ status }) => status === FinancialInvoiceStatusEnum.PAYED),
  // What the search for the first year has brought is not asked for again.
  staleTime: 60_000,
});

const isYear = (text: string) => /^\d{4}$/.test(text);

/** The years to choose from, those of open bills included, the latest last; and the latest that has a payment. */
async function getYears(memberCode?: string, joinedOn?: string) {
  const [paid, open] = await Promise.all([
    getPaymentsHistoryYear(true).then(
      (years = []) => years.map(({ ano }) => String(ano)).filter(isYear),
      () => yearsSince(joinedOn, thisYear() + 1),
    ),
    getObligationsList().catch(() => []),
  ]);
  const ofOpen = open.map(({ dtVencimento }) => getYearFromDateString(dtVencimento ?? '')).filter(isYear);
  // Who has paid nothing yet begins with this year.
  const latestFirst = paid.length > 0 ? [...new Set(paid)].sort().reverse() : [String(thisYear())];
  const years = [...new Set([...latestFirst, ...ofOpen])].sort();
  for (const year of latestFirst) {
    const bills = await queryClient.fetchQuery(yearQuery(memberCode, year)).catch(() => undefined);
    // If a year could not be loaded it is chosen too. The screen then says so and offers another try.
    if (bills?.length !== 0) return { years, first: year };
  }
  return { years, first: latestFirst[0] };
}

function usePaidBills() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const memberCode = selectedBeneficiary?.cdUsuarioC;
  const [chosen, setChosen] = useState<string>();
  const { data: known, isError: areYearsUnknown } = useQuery({
    queryKey: ['billYears', memberCode],
    queryFn: () => getYears(memberCode, infosBeneficiary?.beneficiary.dtAdesaoC),
  });
  const year = chosen ?? known?.first ?? String(thisYear());
  const { data, isFetching, isError, refetch } = useQuery({
    ...yearQuery(memberCode, year),
    enabled: known !== undefined || areYearsUnknown,
  });
  return {
    years: known?.years ?? [year],
    year,
    chooseYear: setChosen,
    bills: data ?? [],
    isLoading: !data && (isFetching || !isError),
    isError: !data && isError && !isFetching,
    retry: () => void refetch(),
  };
}

export function InvoicesPaidScreen() {
  const { years, year, chooseYear, bills, isLoading, isError, retry } = usePaidBills();
  const [isChoosing, setIsChoosing] = useState(false);
  const take = (next?: string) => {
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
      {isError && <FeedbackRequestError title={t('MY_FINANCIAL.ERROR_LOADING_INVOICES_BREAK_LINE')} onRetry={retry} />}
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
          // Returns to the year that the screen opened with, which isn't always the latest: that may have no payment
          // yet.
          onClear={() => take()}
          onDismiss={() => setIsChoosing(false)}
        />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 16 } });
