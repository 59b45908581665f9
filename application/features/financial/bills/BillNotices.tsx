import type { ReactNode } from 'react';

import { appBrand, BrandsTypeEnum, FINANCIAL_CONTACTS } from '@/core/brand';
import { t, Trans } from '@/core/translations';
import { Text, useTheme, WarningAlert } from '@/design-system';

type NoticeProps = { title: string; children: ReactNode; color: 'ORANGE_LOW' | 'RED_ERROR_TEXT' };

function Notice({ title, children, color }: NoticeProps) {
  const { colors } = useTheme();
  return (
    <WarningAlert
      type="errored"
      iconName="info-outlined"
      radius={8}
      noMarginTop
      title={title}
      titleColor={colors[color]}
      description={children}
      descriptionColor={colors[color]}
    />
  );
}

/** For a bill without a payment code: people have to help. */
export function BillUnavailable() {
  const key =
    appBrand === BrandsTypeEnum.RIRUDIVIR
      ? 'MY_FINANCIAL.ONLINE_BILLING_UNAVAILABLE_DESCRIPTION_ORVIK'
      : 'MY_FINANCIAL.ONLINE_BILLING_UNAVAILABLE_DESCRIPTION';
  return (
    <Notice title={t('MY_FINANCIAL.ONLINE_BILLING_UNAVAILABLE')} color="ORANGE_LOW">
      <Trans
        i18nKey={key}
        values={{ phone: FINANCIAL_CONTACTS.BILLING_CENTER, sac: FINANCIAL_CONTACTS.MY_FINANCIAL_SAC_24H }}
        components={{ 1: <Text bold color="RED_ERROR_TEXT" /> }}
      />
    </Notice>
  );
}

export function InNegotiation() {
  return (
    <Notice title={t('MY_FINANCIAL.ATTENTION')} color="RED_ERROR_TEXT">
      {`${t('MY_FINANCIAL.CALL_BILLING_CENTER')} ${t('MY_FINANCIAL.BILLING_CENTER')} ${t('MY_FINANCIAL.CALL_BILLING_CENTER_REST')}`}
      <Text bold>{t('MY_FINANCIAL.OPENING_HOURS')}</Text>
    </Notice>
  );
}
