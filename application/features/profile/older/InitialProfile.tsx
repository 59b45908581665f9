import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCanceledContract, useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { CardListItem, ContractWarning, CrvDivider, CustomHeader, Layout } from '@/design-system';
import { LogoutCardButton, SignOutDialog } from '@/features/sign-out';
import { chooseBeneficiary } from '@/navigation/chooseBeneficiary';
import { goBack, goTo } from '@/navigation/moves';
import { Navigators, Screens } from '@/navigation/names';

import { ProfileHeader } from './ProfileHeader';

/** Where the profile begins for members without the newer one. */
export function InitialProfile() {
  const { isSuspended } = useSuspendedContract();
  const { isCancelled } = useCanceledContract();
  const [isSigningOut, setIsSigningOut] = useState(false);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('MY_PROFILE.MY_PROFILE')} leftButtonAction={goBack} />}
    >
      <View style={styles.content}>
        <ProfileHeader />
        {isSuspended && !isCancelled && <ContractWarning text={t('SUSPENDED_CONTRACT.TITLE')} />}
        <CardListItem
          icon="group-filled"
          text={t('MY_PROFILE.CHANGE_PLAN_BENEFICIARY')}
          onPress={() => chooseBeneficiary(true)}
        />
        <CrvDivider />
        <CardListItem
          icon="person-filled"
          text={t('MY_PROFILE.MY_PROFILE')}
          onPress={() => goTo(Screens.ACCOUNT_OPTIONS)}
        />
        <CrvDivider />
        <CardListItem
          icon="live-help-filled"
          text={t('MY_PROFILE.HELP')}
          onPress={() => goTo(Navigators.HELP_NAVIGATOR)}
        />
        <CrvDivider />
        <LogoutCardButton handleShowLogoutModal={() => setIsSigningOut(true)} />
      </View>
      <SignOutDialog visible={isSigningOut} onDismiss={() => setIsSigningOut(false)} />
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 16 } });
