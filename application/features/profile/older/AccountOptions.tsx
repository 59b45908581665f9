import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { cancellationDateOf, useAuth, useIsWithoutRights } from '@/core/session';
import { t } from '@/core/translations';
import {
  Accordion,
  Alert,
  CanceledWarning,
  CardListItem,
  CrvDivider,
  CustomHeader,
  Layout,
  ListOptions,
  SightProvider,
  useSight,
  useTheme,
  type IconName,
  type OptionRow,
} from '@/design-system';
import { RegistrationBankData, useBankAccount } from '@/features/bank-account';
import { PlanCard } from '@/features/plans';
import { RateAppModal } from '@/features/ratings';
import { LogoutCardButton, SignOutDialog } from '@/features/sign-out';
import { goBack, goHome, goTo } from '@/navigation/moves';
import { Navigators, RatingAppScreens } from '@/navigation/names';

import { useCompanyAccess } from '../company-access/useCompanyAccess';
import { useRights } from '../data/useRights';
import { useBiometrics } from '../login/useBiometrics';
import { usePasswordChange } from '../login/usePasswordChange';
import { AddressSection } from './AddressSection';
import { changeBeneficiary } from './changeBeneficiary';
import { ContactSection } from './ContactSection';
import { ProfileHeader } from './ProfileHeader';

/** The older profile: all of the member's data and settings on one page. */
export function AccountOptions() {
  const { selectedBeneficiary: member, selectedPlan: plan } = useAuth();
  const { isWithoutRight } = useIsWithoutRights();
  const { isLoggedUser } = useRights();
  const password = usePasswordChange();
  const [isSigningOut, setIsSigningOut] = useState(false);
  const [isRating, setIsRating] = useState(false);
  const cancelledOn = cancellationDateOf(member);
  const sight = useSight();
  return (
    <Layout
      externalScrollRef={sight.scroll}
      backgroundColor="GRAY_20"
      header={
        <CustomHeader title={t('ACCOUNT_OPTIONS.MY_PROFILE')} leftButtonAction={goBack} rightButtonAction={goHome} />
      }
    >
      <View ref={sight.start} style={styles.content}>
        {member && plan && (
          <>
            <ProfileHeader />
            {isWithoutRight && <Alert removeMarginTop text={t('ACCOUNT_OPTIONS.NO_RIGHT_ALERT')} />}
            <PlanCard
              plan={{ ...plan, nmPlano: member.nmPlano ?? '', tipoPlanoC: member.tipoPlanoC ?? '' }}
              beneficiary={member}
              onPressChangePlan={changeBeneficiary}
              customInfo={cancelledOn ? <CanceledWarning cancellationDate={cancelledOn} /> : undefined}
              changingPlan
              hidePlanInfo
              showContractWithHidePlan
              variant="secondary"
            />
          </>
        )}
        {/* Another beneficiary finds no open form of the one before. */}
        <SightProvider value={sight}>
          <Data key={member?.cdUsuarioC} />
        </SightProvider>
        <CrvDivider />
        <Switches />
        {isLoggedUser && (
          <CardListItem
            icon="closed-padlock"
            text={t('ACCOUNT_OPTIONS.CHANGE_PASSWORD')}
            loading={password.isStarting}
            onPress={password.start}
          />
        )}
        <CardListItem
          icon="help-filled"
          text={t('COMMON.DO_YOU_NEED_HELP')}
          onPress={() => goTo(Navigators.HELP_NAVIGATOR)}
        />
        <CardListItem
          icon="smartphone-success"
          text={t('COMMON.RATE_APP')}
          onPress={() => goTo(Navigators.RATING_APP_NAVIGATOR, RatingAppScreens.RATING_APP)}
        />
        <CrvDivider />
        <LogoutCardButton handleShowLogoutModal={() => setIsSigningOut(true)} />
      </View>
      {password.dialog}
      <SignOutDialog visible={isSigningOut} onDismiss={() => setIsSigningOut(false)} />
      <RateAppModal visible={isRating} onDismiss={() => setIsRating(false)} />
    </Layout>
  );
}

function Data() {
  const { showAddress, hasRefund } = useRights();
  const { account } = useBankAccount({ enabled: hasRefund });
  const [open, setOpen] = useState<'bank' | 'address'>();
  const toggle = (name: 'bank' | 'address') => () => setOpen(open === name ? undefined : name);
  // Members without an account find this section open, and it stays open when they register one.
  if (account === null && open === undefined) setOpen('bank');
  return (
    <>
      <ContactSection type="cellphone" />
      <ContactSection type="email" />
      {hasRefund && (
        <RegistrationDataAccordion
          icon="account-balance-wallet-filled"
          title={account ? t('REGISTRATION_DATA_MY_PROFILE.BANK_INFOS.TITLE') : undefined}
          open={!account || open === 'bank'}
          onPress={toggle('bank')}
        >
          <RegistrationBankData hideTitle={Boolean(account)} showExpandWarning />
        </RegistrationDataAccordion>
      )}
      {showAddress && (
        <RegistrationDataAccordion
          icon="perm-contact-callendar-filled"
          title={t('REGISTRATION_DATA_MY_PROFILE.ADDRESS_INFOS.TITLE')}
          open={open === 'address'}
          onPress={toggle('address')}
        >
          <AddressSection />
        </RegistrationDataAccordion>
      )}
    </>
  );
}

interface RegistrationDataAccordionProps {
  icon: IconName;
  /** Without a title the content stands by itself. */
  title?: string;
  open: boolean;
  onPress: () => void;
  children: ReactNode;
}

function RegistrationDataAccordion({ icon, title, open, onPress, children }: RegistrationDataAccordionProps) {
  const { colors } = useTheme();
  return (
    <Accordion style={[styles.section, { backgroundColor: colors.WHITE }]}>
      {title && <Accordion.HeaderWithIcon icon={icon} title={title} visible={open} toggleVisible={onPress} />}
      <Accordion.Content noPadding visible={open}>
        {children}
      </Accordion.Content>
    </Accordion>
  );
}

function Switches() {
  const biometrics = useBiometrics();
  const companyAccess = useCompanyAccess();
  const options: OptionRow[] = [
    {
      icon: 'finger-print',
      title: t('ACCOUNT_OPTIONS.FINGERPRINT_PERMISSION'),
      disabled: !biometrics.isAvailable,
      isSwitch: true,
      switchValue: biometrics.isOn,
      onSwitchChange: biometrics.change,
    },
    {
      icon: 'laptop-chromebook-filled',
      title: companyAccess.description,
      disabled: !companyAccess.isAvailable,
      ...companyAccess.control,
    },
  ];
  return (
    <>
      {options.some(({ disabled }) => !disabled) && <ListOptions options={options} />}
      {biometrics.dialogs}
      {companyAccess.dialogs}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  section: { borderRadius: 8, overflow: 'hidden' },
});
