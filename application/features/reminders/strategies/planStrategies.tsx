import type { ReactNode } from 'react';

import { t, Trans } from '@/core/translations';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';
import { Text } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators, Screens } from '@/navigation/names';

import { RemindersPlanType, type Reminder } from '../vocabulary';
import { ReminderCard } from './ReminderCard';
import type { ReminderStrategy, RemindersCardProps, RenderHelpers } from './ReminderStrategy';
import type { ReminderVariant } from './variants';

/** Most kinds have a strategy of their own. */
abstract class PlanStrategy implements ReminderStrategy {
  protected abstract readonly type: RemindersPlanType;

  canHandle(type: string) {
    return type === this.type;
  }

  abstract render(...all: Parameters<ReminderStrategy['render']>): ReturnType<ReminderStrategy['render']>;
}

export class SuspendedContractStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.SUSPENDED_CONTRACT;

  render(_: Reminder, __: ReminderVariant, props: RemindersCardProps, helpers: RenderHelpers) {
    return (
      <ReminderCard
        variant={{ icon: 'warning-outlined', theme: 'orange' }}
        button={{ label: t('COMMON.REGULARIZE_NOW'), onPress: helpers.handleOpenRegularizeNowLink }}
        {...props}
      >
        {t('SUSPENDED_CONTRACT.YOUR_PLAN_HAS_BEEN_SUSPENDED', { name: helpers.name })}
      </ReminderCard>
    );
  }
}

const cancellation = ({ contractCancelledDate: date }: RemindersCardProps, { name }: RenderHelpers): ReactNode => (
  <Trans i18nKey="START.CONTRACT_CANCELLED" values={{ name, date }} components={{ 1: <Text bold /> }} shouldUnescape />
);
const whatRemains = ({ onCustomOnClick }: RemindersCardProps) => ({
  label: t('START.KNOW_MORE'),
  onPress: onCustomOnClick,
});

export class CancelledContractStrategy extends PlanStrategy {
  protected readonly type: RemindersPlanType = RemindersPlanType.CANCELLED_CONTRACT;

  render(_: Reminder, variant: ReminderVariant, props: RemindersCardProps, helpers: RenderHelpers) {
    return (
      <ReminderCard variant={variant} button={whatRemains(props)} {...props}>
        {cancellation(props, helpers)}
      </ReminderCard>
    );
  }
}

export class WithRightAndCancelledStrategy extends CancelledContractStrategy {
  protected override readonly type = RemindersPlanType.WITH_RIGHT_AND_CANCELLED;
}

export class WithoutRightAndCacelledStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.WITHOUT_RIGHT_AND_CACELLED;

  render(_: Reminder, variant: ReminderVariant, props: RemindersCardProps, { name }: RenderHelpers) {
    return (
      <ReminderCard variant={variant} button={whatRemains(props)} {...props}>
        {t('START.CONTRACT_CANCELLED_IN', { name })}
        <Text bold>{props.contractCancelledDate}</Text>
        {`.\n${t('START.FINANCIAL_MANAGER_FEATURES')}`}
      </ReminderCard>
    );
  }
}

export class WithoutRightStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.WITHOUT_RIGHT;

  render(_: Reminder, variant: ReminderVariant, props: RemindersCardProps, { name }: RenderHelpers) {
    return (
      <ReminderCard variant={variant} isHighOnIos {...props}>
        {t('START.NO_RIGHT', { name })}
      </ReminderCard>
    );
  }
}

export class DigitalBoletoStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.DIGITAL_BOLETO_SUBSCRIPTION;

  render(_: Reminder, variant: ReminderVariant, props: RemindersCardProps) {
    return (
      <ReminderCard
        variant={variant}
        button={{ label: t('DIGITAL_BOLETO_SUBSCRIPTION.BUTTON.TEXT'), onPress: props.onCustomOnClick }}
        {...props}
      >
        {t('DIGITAL_BOLETO_SUBSCRIPTION.DESCRIPTION')}
        <Text weight={600}>{t('DIGITAL_BOLETO_SUBSCRIPTION.DESCRIPTION_BOLD')}</Text>
      </ReminderCard>
    );
  }
}

export class AwaitPeriodStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.AWAIT_PERIOD;

  render(_: Reminder, variant: ReminderVariant, props: RemindersCardProps, { name, user }: RenderHelpers) {
    const {
      dtCarenciaC: health,
      dtCarenciaOdontoC: dental,
      dtAdesaoC: accession,
    } = user.infosBeneficiary?.beneficiary ?? {};
    const openGracePeriods = () =>
      variant.route && goTo(variant.route.navigator, variant.route.screen, { health, dental, accession });
    return (
      <ReminderCard variant={variant} button={{ label: t('START.KNOW_MORE'), onPress: openGracePeriods }} {...props}>
        {t('START.IN_GRACE_PERIOD', { name })}
      </ReminderCard>
    );
  }
}

export class AccessPermissionStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.ACCESS_PERMISSION_B2B;

  render(_: Reminder, variant: ReminderVariant, props: RemindersCardProps, { name, user }: RenderHelpers) {
    const isHolder = user.selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
    const verify = () => goTo(Screens.ACCESS_PERMISSION);
    return (
      <ReminderCard variant={variant} button={{ label: t('START.VERIFY'), onPress: verify }} {...props}>
        {t(isHolder ? 'START.ACCESS_PERMISSION_BY_RH_HOLDER' : 'START.ACCESS_PERMISSION_BY_RH_DEPENDENT', { name })}
      </ReminderCard>
    );
  }
}

export class PrescriptionsStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.PRESCRIPTIONS;

  render(reminder: Reminder, variant: ReminderVariant, props: RemindersCardProps, { onClick }: RenderHelpers) {
    return (
      <ReminderCard variant={variant} onPress={onClick} {...props}>
        {reminder.name}
      </ReminderCard>
    );
  }
}

export class MyReferralsStrategy extends PlanStrategy {
  protected readonly type = RemindersPlanType.MY_REFERRALS;

  render(_: Reminder, variant: ReminderVariant, props: RemindersCardProps) {
    const openReferrals = () => goTo(Navigators.MY_REFERRALS);
    return (
      <ReminderCard
        variant={variant}
        button={{ label: t('MY_REFERRALS.HOME_WARNING.BUTTON'), onPress: openReferrals, mode: 'text' }}
        {...props}
      >
        {t('MY_REFERRALS.HOME_WARNING.TEXT')}
      </ReminderCard>
    );
  }
}
