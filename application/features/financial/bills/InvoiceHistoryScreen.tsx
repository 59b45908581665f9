import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import {
  Button,
  CustomHeader,
  FeedbackRequestError,
  Images,
  Layout,
  ListEmptyState,
  Loading,
  PartlyFailed,
  Picture,
  Section,
  Text,
  type BottomDrawerHandle,
} from '@/design-system';
import type { Obligation } from '@/features/home-data';
import { TrevanseBanner } from '@/features/refer-a-friend';
import { goBack, goTo } from '@/navigation/moves';
import { MyFinancialScreens, Navigators } from '@/navigation/names';

import { AttentionAlert } from '../components/AttentionAlert';
import { ComunicationFinancialDrawer } from '../components/ComunicationFinancialDrawer';
import { FinancialCard } from '../components/FinancialCard';
import { AlertTavernioPortal, QuillarnAlert } from '../components/PortalAlert';
import { InvoiceHistoryTaggingEnum, PendingActionEnum } from '../rules/events';
import { EletronicBillModals } from '../subscription/EletronicBillModals';
import { countOverdue, isLate } from './billRules';
import { DigitalInvoiceNotice } from './DigitalInvoiceNotice';
import { OldestInvoiceAlertModal } from './OldestInvoiceAlertModal';
import { useCopyCode } from './useCopyCode';
import { useOpenBills } from './useOpenBills';

const log = (event: string) => void RegisterEvent(event);
const goToDetails = (bill: Obligation) =>
  goTo(Navigators.MY_FINANCIAL_NAVIGATOR, MyFinancialScreens.INVOICE_DETAILS, undefined, bill);

/** The bills still to be paid. */
export function InvoiceHistoryScreen() {
  const { bills, areBillsMissing, isLoading, isError, retry } = useOpenBills();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <CustomHeader
          title={t('MY_FINANCIAL.INVOICES')}
          leftButtonAction={() => {
            log(InvoiceHistoryTaggingEnum.CLICK_GO_BACK);
            goBack();
          }}
        />
      }
      footer={
        <Button
          mode="outlined"
          onPress={() => {
            log(InvoiceHistoryTaggingEnum.CLICK_SEE_PAID_INVOICES);
            goTo(Navigators.MY_FINANCIAL_NAVIGATOR, MyFinancialScreens.INVOICES_PAID);
          }}
        >
          {t('MY_FINANCIAL.VIEW_PAID_INVOICES')}
        </Button>
      }
    >
      {isLoading && <Loading text={t('COMMON.LOADING')} />}
      {isError && (
        <FeedbackRequestError
          title={t('MY_FINANCIAL.ERROR_LOADING_INVOICES_BREAK_LINE')}
          subtitle={t('COMMON.TRY_AGAIN')}
          onRetry={retry}
        />
      )}
      {!isLoading && !isError && <OpenBills bills={bills} onRetry={areBillsMissing ? retry : undefined} />}
      <EletronicBillModals />
    </Layout>
  );
}

interface OpenBillsProps {
  bills: Obligation[];
  /** Given while some are missing. */
  onRetry?: () => void;
}

function OpenBills({ bills, onRetry }: OpenBillsProps) {
  const { isCancelled } = useCanceledContract();
  const drawer = useRef<BottomDrawerHandle>(null);
  const copyCode = useCopyCode();
  const [asked, setAsked] = useState<{ bill: Obligation; action: PendingActionEnum }>();
  const overdueCount = countOverdue(bills);
  const [oldest] = bills;

  const carryOn = (bill: Obligation, action: PendingActionEnum) => {
    setAsked(undefined);
    if (action === PendingActionEnum.COPY) void copyCode(bill);
    else goToDetails(bill);
  };

  return (
    <View style={styles.body}>
      <DigitalInvoiceNotice />
      <AlertTavernioPortal papers="billDocuments" />
      <Text role="heading" aria-level={2} size={18} bold color="GRAY_PLACEHOLDER">
        {t('MY_FINANCIAL.INVOICES_OPENED')}
      </Text>
      {bills.some(isLate) && (
        <AttentionAlert text={t('MY_FINANCIAL.DELAY_OF_PAYMENTS')} onPress={() => drawer.current?.open()} />
      )}
      {onRetry && <PartlyFailed text={t('MY_FINANCIAL.SOME_INVOICES_MISSING')} onRetry={onRetry} />}
      <QuillarnAlert text="INFO_QUILLARN.BILLS" />
      {bills.map((bill, index) => {
        // While something is overdue, the oldest bill comes first.
        const isStopped = overdueCount > 0 && index > 0;
        const reach = (action: PendingActionEnum) => (isStopped ? setAsked({ bill, action }) : carryOn(bill, action));
        return (
          <FinancialCard
            key={`${bill.cdObrigacao}_${bill.mes}_${index}`}
            item={bill}
            disableDefaultCopy
            handleCopyPasteCallback={() => {
              log(InvoiceHistoryTaggingEnum.CLICK_COPY_PASTE_PAYMENT_CODE);
              reach(PendingActionEnum.COPY);
            }}
            handleSeeDetailsCallback={() => log(InvoiceHistoryTaggingEnum.CLICK_INVOICE_DETAILS)}
            openOldestInvoiceAlertModal={isStopped ? () => reach(PendingActionEnum.DETAILS) : undefined}
          />
        );
      })}
      {bills.length === 0 && (
        <ListEmptyState.Container>
          <ListEmptyState.Title>{t('MY_FINANCIAL.NO_OPEN_INVOICES')}</ListEmptyState.Title>
          <ListEmptyState.Text>{t('MY_FINANCIAL.THENE_ARE_NO_OPEN_INVOICES_AVAILABLE')}</ListEmptyState.Text>
          <Picture image={Images.medicalAppointment} alt="" width={268} height={268} style={styles.picture} />
        </ListEmptyState.Container>
      )}
      {!isCancelled && (
        <Section title={t('COMMON.REFER_AND_EARN')} titleNoHorizontalPadding>
          <TrevanseBanner handleKnowMoreCallback={() => log(InvoiceHistoryTaggingEnum.CLICK_KNOW_MORE_INDICATE)} />
        </Section>
      )}
      {asked && oldest && (
        <OldestInvoiceAlertModal
          {...asked}
          oldest={oldest}
          overdueCount={overdueCount}
          onDismiss={() => setAsked(undefined)}
          onOpenOldest={() => carryOn(oldest, PendingActionEnum.DETAILS)}
          onGoOn={() => carryOn(asked.bill, asked.action)}
        />
      )}
      <ComunicationFinancialDrawer modalizeRef={drawer} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  picture: { alignSelf: 'flex-end', maxWidth: '100%' },
});
