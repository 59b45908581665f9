import type { ReactNode } from 'react';
import { View } from 'react-native';

import { appBrand, BrandsTypeEnum, FINANCIAL_CONTACTS } from '@/core/brand';
import { t, type TextKey } from '@/core/translations';
import {
  About,
  Button,
  Chip,
  CopyPaste,
  createStyles,
  CrvDivider,
  Text,
  useTheme,
  type ChipTheme,
  type ThemeColor,
} from '@/design-system';
import { FinancialInvoiceStatusEnum, type Obligation } from '@/features/home-data';
import { goTo } from '@/navigation/moves';
import { MyFinancialScreens, Navigators } from '@/navigation/names';

import { billAmount, billMonth } from '../rules/billTexts';
import { useNegotiationChat } from './useNegotiationChat';

const { OPEN, EXPIRED, IN_NEGOTIATION, PAYED } = FinancialInvoiceStatusEnum;

const looks: Partial<Record<string, { text: TextKey; chip: ChipTheme; stripe: ThemeColor }>> = {
  [EXPIRED]: { text: 'MY_FINANCIAL.OVERDUE', chip: 'warning', stripe: 'ORANGE_LIGHT' },
  [IN_NEGOTIATION]: { text: 'MY_FINANCIAL.CHARGE', chip: 'error', stripe: 'RED_MID' },
  [OPEN]: { text: 'MY_FINANCIAL.OPENED', chip: 'info', stripe: 'PRIMARY' },
  [PAYED]: { text: 'MY_FINANCIAL.PAID_OUT', chip: 'success', stripe: 'GREEN_MAIN' },
};

export interface FinancialCardProps {
  item?: Obligation;
  /** Handed on to the details as their parameter `home`. */
  isHome?: boolean;
  numberOfLinesCopyPaymentCode?: number;
  handleSeeDetailsCallback?: () => void;
  handleCopyPasteCallback?: () => void;
  /** The callback alone decides about the copy. */
  disableDefaultCopy?: boolean;
  /** Given while an older bill is overdue: comes before the details. */
  openOldestInvoiceAlertModal?: () => void;
}

/** One bill, with the way to pay it. */
export function FinancialCard({ item, ...props }: FinancialCardProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  if (!item) return null;
  const { status = '', dtVencimento, dtPagamento } = item;
  const look = looks[status];
  const amount = billAmount(item);
  const isAsBilled = status === OPEN || status === PAYED;
  const month = billMonth(item) || t('MY_FINANCIAL.TICKET');
  return (
    <About value={[month, dtVencimento].filter(Boolean).join(', ')}>
      <View style={[styles.card, { borderTopColor: look ? colors[look.stripe] : colors.GRAY_BORDER }]}>
        <View style={styles.head}>
          <Text role="heading" size={20} weight={600} color="GRAY_DARK" wrap>
            {month}
          </Text>
          {look && (
            <Chip chipTheme={look.chip} size="small">
              {t(look.text)}
            </Chip>
          )}
        </View>
        <CrvDivider spacing={16} />
        {dtVencimento && <Fact name={t('MY_FINANCIAL.MATURITY')}>{dtVencimento}</Fact>}
        {dtPagamento && <Fact name={t('MY_FINANCIAL.PAID_IN')}>{dtPagamento}</Fact>}
        {amount && (
          <Text size={16} lineHeight={32} color="GRAY_DARK">
            {'R$ '}
            <Text size={24} bold>
              {amount}
            </Text>
            {!isAsBilled && <Text size={14}>{` + ${t('MY_FINANCIAL.INTEREST_AND_FINES')}*`}</Text>}
          </Text>
        )}
        {!dtVencimento && !amount && <Text color="GRAY_PLACEHOLDER">{t('MY_FINANCIAL.NOT_MADE_OUT')}</Text>}
        <WayToPay item={item} {...props} />
        <Details item={item} {...props} />
      </View>
    </About>
  );
}

function Fact({ name, children }: { name: string; children: ReactNode }) {
  return (
    <Text color="GRAY_PLACEHOLDER" lineHeight={20}>
      {`${name}: `}
      <Text bold>{children}</Text>
    </Text>
  );
}

function WayToPay({
  item: { status, linhaDigitavel, flMigracao },
  numberOfLinesCopyPaymentCode,
  handleCopyPasteCallback,
  disableDefaultCopy,
}: FinancialCardProps & { item: Obligation }) {
  const styles = useStyles();
  if (status === PAYED) return null;
  if (status !== OPEN && status !== EXPIRED) return <Negotiation />;
  if (!linhaDigitavel?.cdBarra || flMigracao) return null;
  return (
    <View style={styles.action}>
      <Text size={12} color="GRAY_DARK">
        {t('MY_FINANCIAL.PAYMENT_CODE')}
      </Text>
      <CopyPaste
        content={linhaDigitavel.cdBarra}
        message={t('COMMON.PAYMENT_CODE_COPIED_SUCCESSFULLY')}
        numberOfLines={numberOfLinesCopyPaymentCode}
        onPressCopy={handleCopyPasteCallback}
        disableDefaultCopy={disableDefaultCopy}
      />
    </View>
  );
}

/** For a bill in negotiation: the way to the people of the billing centre, who settle it. */
function Negotiation() {
  const styles = useStyles();
  const { openChat, isOpening } = useNegotiationChat();
  const message = t('COMMON.PHONE_COPIED_SUCCESSFULLY');
  return (
    <View style={[styles.action, styles.negotiation]}>
      <Text lineHeight={20} color="GRAY_DARK">
        {t('MY_FINANCIAL.CALL_BILLING_CENTER_OR_CHAT')}
      </Text>
      {appBrand === BrandsTypeEnum.RIRUDIVIR ? (
        <>
          <View>
            <Text size={12}>{t('COMMON.CAPITAL')}</Text>
            <CopyPaste content={FINANCIAL_CONTACTS.BILLING_CENTER} message={message} />
          </View>
          <View>
            <Text size={12}>{t('COMMON.OTHER_REGION')}</Text>
            <CopyPaste content={FINANCIAL_CONTACTS.MY_FINANCIAL_SAC_24H} message={message} />
          </View>
        </>
      ) : (
        <CopyPaste content={FINANCIAL_CONTACTS.BILLING_CENTER} message={message} />
      )}
      <Button mode="outlined" loading={isOpening} onPress={openChat}>
        {t('COMMON.TALK_ONLINE_CUSTOMER_SERVICE')}
      </Button>
    </View>
  );
}

function Details({
  item,
  isHome = false,
  handleSeeDetailsCallback,
  openOldestInvoiceAlertModal,
}: FinancialCardProps & { item: Obligation }) {
  const styles = useStyles();
  const handleNavigateToDetails = () => {
    handleSeeDetailsCallback?.();
    if (openOldestInvoiceAlertModal) openOldestInvoiceAlertModal();
    else goTo(Navigators.MY_FINANCIAL_NAVIGATOR, MyFinancialScreens.INVOICE_DETAILS, { home: isHome }, item);
  };
  return (
    <Button
      compact
      edge="right"
      onPress={handleNavigateToDetails}
      style={[styles.details, item.status !== PAYED && styles.apart]}
    >
      {t('COMMON.SEE_DETAILS')}
    </Button>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    padding: 16,
    borderWidth: 1,
    borderTopWidth: 4,
    borderRadius: 8,
    borderColor: colors.GRAY_BORDER,
    backgroundColor: colors.WHITE,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap', gap: 12 },
  action: { marginTop: 16 },
  negotiation: { gap: 12 },
  details: { alignSelf: 'flex-end', marginBottom: -8 },
  apart: { marginTop: 16 },
}));
