import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StackActions } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FINANCIAL_CONTACTS } from '@/core/brand';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import {
  Button,
  CopyPaste,
  CustomHeader,
  Layout,
  Loading,
  MessageDialog,
  Text,
  useOwnRecord,
  useTheme,
  WarningAlert,
} from '@/design-system';
import { FinancialInvoiceStatusEnum, type Obligation } from '@/features/home-data';
import { carry } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';
import { MyFinancialScreens } from '@/navigation/names';

import { DocumentButtons } from '../components/DocumentButtons';
import { useNegotiationChat } from '../components/useNegotiationChat';
import { useRegional } from '../components/useRegional';
import { InvoiceDetailsTaggingEnum, PendingActionEnum } from '../rules/events';
import { BillFacts } from './BillFacts';
import { countOverdue, offersOf, olderBill } from './billRules';
import { BillUnavailable, InNegotiation } from './BillNotices';
import { OldestInvoiceAlertModal } from './OldestInvoiceAlertModal';
import { useBillDocument } from './useBillDocument';
import { useCopyCode } from './useCopyCode';
import { useOpenBills } from './useOpenBills';

const { EXPIRED, IN_NEGOTIATION } = FinancialInvoiceStatusEnum;
const log = (event: string) => void RegisterEvent(event);

type Props = NativeStackScreenProps<Record<string, { carried?: string } | undefined>>;

/** One bill: what it is for, and the ways to pay it. */
export function InvoiceDetailsScreen({ route: { params }, navigation }: Props) {
  const bill = useOwnRecord<Obligation>(params);
  if (!bill) return null;
  /** Going back then leads past the bill that was shown. */
  const openInstead = (other: Obligation) =>
    navigation.dispatch(StackActions.replace(MyFinancialScreens.INVOICE_DETAILS, { carried: carry(other) }));
  return <InvoiceDetails bill={bill} openInstead={openInstead} />;
}

function InvoiceDetails({ bill, openInstead }: { bill: Obligation; openInstead: (other: Obligation) => void }) {
  const { bills } = useOpenBills();
  const { status, linhaDigitavel } = bill;
  const { isOn: canDownloadRegional } = useRegional('billDocuments');
  const { isUnavailable, hasPaymentCode, hasDocument } = offersOf(bill, canDownloadRegional);
  const { saveBill, shareBill, isLoading, isSaving, isSharing, isMissing, closeMissing } = useBillDocument(bill);
  const copyCode = useCopyCode();
  const older = olderBill(bill, bills);
  const [asked, setAsked] = useState<PendingActionEnum>();

  const isCounted = useRef(false);
  useEffect(() => {
    if (status !== IN_NEGOTIATION || isCounted.current) return;
    isCounted.current = true;
    log(InvoiceDetailsTaggingEnum.VIEW_INVOICE_WARNING_SCREEN);
  }, [status]);

  const run = (action: PendingActionEnum) => {
    setAsked(undefined);
    if (action === PendingActionEnum.COPY) return void copyCode(bill);
    if (action === PendingActionEnum.SHARE) return shareBill();
    log(InvoiceDetailsTaggingEnum.CLICK_DOWNLOAD_PDF);
    saveBill();
  };
  const request = (action: PendingActionEnum) => (older ? setAsked(action) : run(action));

  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab
      header={<CustomHeader title={t('MY_FINANCIAL.INVOICE_DETAILS')} leftButtonAction={goBack} />}
      footer={
        hasDocument && !isLoading ? (
          <DocumentButtons
            onSave={() => request(PendingActionEnum.DOWNLOAD)}
            onShare={() => request(PendingActionEnum.SHARE)}
            isSaving={isSaving}
            isSharing={isSharing}
          />
        ) : undefined
      }
    >
      {isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : (
        <View style={styles.body}>
          <BillFacts bill={bill}>
            {isUnavailable && <BillUnavailable />}
            {status === IN_NEGOTIATION && <InNegotiation />}
            {hasPaymentCode && (
              <Labelled label={t('MY_FINANCIAL.PAYMENT_CODE')}>
                <CopyPaste
                  content={linhaDigitavel?.cdBarra}
                  disableDefaultCopy
                  onPressCopy={() => {
                    log(InvoiceDetailsTaggingEnum.CLICK_COPY_PASTE_CODE);
                    request(PendingActionEnum.COPY);
                  }}
                />
              </Labelled>
            )}
            {status === EXPIRED && <MayTakeDays />}
            {status === IN_NEGOTIATION && <Negotiation />}
          </BillFacts>
        </View>
      )}
      {asked && older && (
        <OldestInvoiceAlertModal
          oldest={older}
          bill={bill}
          action={asked}
          overdueCount={countOverdue(bills)}
          onDismiss={() => setAsked(undefined)}
          onOpenOldest={() => openInstead(older)}
          onGoOn={() => run(asked)}
        />
      )}
      {isMissing && <NotFoundAtPartner onClose={closeMissing} />}
    </Layout>
  );
}

function Labelled({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View>
      <Text size={12} color="GRAY_DARK">
        {label}
      </Text>
      {children}
    </View>
  );
}

function MayTakeDays() {
  const { colors } = useTheme();
  return (
    <WarningAlert
      type="warning"
      noMarginTop
      title={t('MY_FINANCIAL.ATTENTION')}
      titleColor={colors.ORANGE_LOW}
      description={t('MY_FINANCIAL.PAYMENT_MAY_TAKE_UP_TO_3_DAY')}
      descriptionColor={colors.ORANGE_LOW}
    />
  );
}

function Negotiation() {
  const { openChat, isOpening } = useNegotiationChat(true);
  return (
    <>
      <CopyPaste content={FINANCIAL_CONTACTS.BILLING_CENTER} message={t('COMMON.PHONE_COPIED_SUCCESSFULLY')} />
      <Button
        mode="outlined"
        loading={isOpening}
        onPress={() => {
          log(InvoiceDetailsTaggingEnum.CLICK_START_CHAT_ONLINE);
          openChat();
        }}
      >
        {t('COMMON.START_CHAT_ONLINE')}
      </Button>
    </>
  );
}

/** A bill that its contract brought along, and that the partner's list doesn't hold. */
function NotFoundAtPartner({ onClose }: { onClose: () => void }) {
  return (
    <MessageDialog
      title={t('MY_FINANCIAL.MODAL_ERROR_RECOVER.TITLE')}
      onDismiss={onClose}
      dismissable={false}
      iconType="info-filled"
      heading={t('MY_FINANCIAL.MODAL_ERROR_RECOVER.SUBTITLE')}
      text={t('MY_FINANCIAL.MODAL_ERROR_RECOVER.DESCRIPTION')}
      color="GRAY_DARK"
      button={t('COMMON.CLOSE')}
    />
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 } });
