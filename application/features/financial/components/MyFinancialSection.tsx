import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { TypePlanContract } from '@/core/vocabulary';
import {
  Images,
  Section,
  Skeleton,
  useHeldHeight,
  useTheme,
  WarningAlert,
  type BottomDrawerHandle,
} from '@/design-system';
import { useUrgentBill } from '@/features/home-data';

import { goToMyInvoices } from '../rules/ways';
import { AttentionAlert } from './AttentionAlert';
import { ComunicationFinancialDrawer } from './ComunicationFinancialDrawer';
import { EmptyStateCard } from './EmptyStateCard';
import { FinancialCard } from './FinancialCard';

const LATE_DAYS = 5;

/** The home's word on bills, for members who pay them themselves. */
export function MyFinancialSection() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const paysBills =
    selectedBeneficiary?.tipoContratacao?.includes(TypePlanContract.INDIVIDUAL) || infosBeneficiary?.sideBar.flPad;
  return paysBills ? <MostUrgentBill /> : null;
}

function MostUrgentBill() {
  const { colors } = useTheme();
  const drawer = useRef<BottomDrawerHandle>(null);
  const { bill, isLoading, hasFailed, retryRegional } = useUrgentBill();
  const { height, onLayout } = useHeldHeight('bills', 72);
  const isFocused = useIsFocused();
  const comeHome = useEffectEvent(retryRegional);
  useEffect(() => {
    if (isFocused) comeHome();
  }, [isFocused]);

  const content = () => {
    if (isLoading) return <Skeleton rounded infinite radius={8} width="100%" height={height} />;
    if (hasFailed) {
      return (
        <WarningAlert
          type="errored"
          noMarginTop
          title={t('COMMON.ERROR_LOADING')}
          titleColor={colors.RED_ERROR_TEXT}
          description={t('MY_FINANCIAL.HOME_ERROR_LOADING_INVOICES')}
          descriptionColor={colors.RED_ERROR_TEXT}
        />
      );
    }
    if (!bill) {
      return (
        <EmptyStateCard
          title={t('START.NO_OPEN_INVOICES')}
          description={t('START.THERE_ARE_NO_OPEN_INVOICES_AVAILABLE')}
          img={Images.medicalAppointment}
        />
      );
    }
    const isLate = (bill.linhaDigitavel?.qtDiasAtraso ?? 0) >= LATE_DAYS;
    return (
      <>
        {isLate && <AttentionAlert text={t('MY_FINANCIAL.DELAY_OF_PAYMENTS')} onPress={() => drawer.current?.open()} />}
        <FinancialCard item={bill} numberOfLinesCopyPaymentCode={1} isHome />
      </>
    );
  };

  const hasWay = bill?.cdObrigacao && !isLoading && !hasFailed;
  return (
    <Section
      title={t('MY_FINANCIAL.FINANCIAL')}
      action={hasWay ? { title: t('START.VIEW_PENDING_ISSUES'), onAction: goToMyInvoices } : undefined}
      internalPadding
    >
      <View onLayout={onLayout} style={styles.body}>
        {content()}
      </View>
      <ComunicationFinancialDrawer modalizeRef={drawer} />
    </Section>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
