import { addMonths } from 'date-fns/addMonths';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAuth } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { readDate, writeAmount, writeDate } from '@/core/utils';
import { createStyles, CrvDivider, Text, useTheme, type ThemeColor } from '@/design-system';
import { FinancialInvoiceStatusEnum, type Obligation } from '@/features/home-data';

import { Fact } from '../components/Fact';
import { billMonth } from '../rules/billTexts';

const { OPEN, EXPIRED, IN_NEGOTIATION, PAYED } = FinancialInvoiceStatusEnum;

const looks: Partial<Record<string, [text: TextKey, stripe: ThemeColor, chip: ThemeColor]>> = {
  [OPEN]: ['MY_FINANCIAL.OPENED', 'PRIMARY', 'ICON_BLUE_BG'],
  [EXPIRED]: ['MY_FINANCIAL.OVERDUE', 'ORANGE_LIGHT', 'ICON_ORANGE_BG'],
  [IN_NEGOTIATION]: ['MY_FINANCIAL.CHARGE', 'ORANGE_DARK', 'ICON_DANGER_BG'],
  [PAYED]: ['MY_FINANCIAL.PAID_OUT', 'GREEN_MAIN', 'ICON_GREEN_BG'],
};

/** The time that a bill is for; without it, the month from its due date on. */
function periodOf({ dtCompInicio, dtCompFim, dtVencimento }: Obligation): string {
  if (!dtVencimento) return [dtCompInicio, dtCompFim].filter(Boolean).join(' à ');
  const end = dtCompFim || writeDate(addMonths(readDate(dtVencimento), 1));
  return `${dtCompInicio || dtVencimento} à ${end}`;
}

/** Month, state, dates and amount of a bill; `children` stand below them in the same card. */
export function BillFacts({ bill, children }: { bill: Obligation; children: ReactNode }) {
  const styles = useStyles();
  const { selectedBeneficiary, selectedPlan } = useAuth();
  const { status = '', flTavernio, dtVencimento, vlObrigacao, dtPagamento } = bill;
  const amount = Number(vlObrigacao);
  const period = periodOf(bill);
  const hasFines = status === EXPIRED || status === IN_NEGOTIATION;
  return (
    <>
      <Caption>{t('MY_FINANCIAL.MORE_INFO')}</Caption>
      <InvoiceCardTitle title={billMonth(bill) || t('MY_FINANCIAL.TICKET')} status={status} />
      <Caption>{t('MY_FINANCIAL.PAYMENT_INFORMATION')}</Caption>
      <View style={styles.card}>
        {!flTavernio && (
          <>
            <View style={styles.pair}>
              <Fact title={t('COMMON.CONTACT_NUMBER')}>{selectedBeneficiary?.nuContrato}</Fact>
              <Fact title={t('COMMON.BENEFICIARIES')}>{selectedPlan?.beneficiariesCount}</Fact>
            </View>
            <CrvDivider />
            {period && (
              <>
                <Fact title={t('MY_FINANCIAL.COMPETENCE_MONTHLY')}>{period}</Fact>
                <CrvDivider />
              </>
            )}
          </>
        )}
        <View style={styles.pair}>
          <Fact isLarge title={t('MY_FINANCIAL.MATURITY')}>
            {dtVencimento}
          </Fact>
          <Fact
            isLarge
            title={t('MY_FINANCIAL.INVOICE_VALUE')}
            more={(hasFines || status === PAYED) && `+ ${t('MY_FINANCIAL.INTEREST_OR_FINE')}*`}
          >
            {amount ? writeAmount(Math.round(amount * 100)) : undefined}
          </Fact>
        </View>
        {status === PAYED && (
          <Fact isLarge title={t('MY_FINANCIAL.INVOICE_PAID_ON')}>
            {dtPagamento}
          </Fact>
        )}
        {children}
        {hasFines && (
          <>
            <CrvDivider />
            <Text size={12} color="GRAY_PLACEHOLDER">
              {`*${t('MY_FINANCIAL.INTEREST_FINE')}`}
            </Text>
          </>
        )}
      </View>
    </>
  );
}

const Caption = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} size={16} weight={600} color="GRAY_PLACEHOLDER">
    {children}
  </Text>
);

function InvoiceCardTitle({ title, status }: { title: string; status: string }) {
  const { colors } = useTheme();
  const styles = useStyles();
  const [text, stripe, chip] = looks[status] ?? [undefined, 'GREEN_MAIN' as const, undefined];
  return (
    <View style={[styles.card, styles.title, { borderTopColor: colors[stripe] }]}>
      <Text color="GRAY_SECONDARY">{t('MY_FINANCIAL.INVOICE_FOR_MONTH')}</Text>
      <View style={styles.pair}>
        <Text size={20} weight={600} color="GRAY_DARK" wrap>
          {title}
        </Text>
        {text && chip && (
          <View style={[styles.chip, { backgroundColor: colors[chip] }]}>
            <Text color="GRAY_DARK">{t(text)}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: colors.WHITE },
  title: { gap: 4, borderTopWidth: 4 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'flex-start', gap: 16 },
  chip: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: 16 },
}));
