import { t } from '@/core/translations';
import { InfoCard, type IconName } from '@/design-system';

interface IconWithTextProps {
  iconName: IconName;
  text: string;
  numberPlan?: string;
  numberANS?: string;
}

/** Whom or which plan the token belongs to. */
export function IconWithText({ iconName, text, numberPlan, numberANS }: IconWithTextProps) {
  const lines = [
    numberPlan && `${t('COMMON.USER_CARD_CODE')}: ${numberPlan}`,
    numberANS && `${t('COMMON.PLAN_RECORD_ANS')}: ${numberANS}`,
  ];
  return <InfoCard icon={iconName} text={text} secondText={lines.filter(Boolean).join('\n')} />;
}
