import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Layout, SightProvider, useSight } from '@/design-system';
import {
  BankFeedbackAlert,
  BankForm,
  ExpandWarning,
  useBankAccount,
  useSaveBankAccount,
} from '@/features/bank-account';
import { goBack } from '@/navigation/moves';

import { FormOnFile } from '../components/FormOnFile';

export function BankDataScreen() {
  const { account, isLoading } = useBankAccount();
  const { save, isSaving, outcome } = useSaveBankAccount();
  const [saves, setSaves] = useState(0);
  const sight = useSight();
  return (
    <Layout
      externalScrollRef={sight.scroll}
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('REIMBURSEMENT.BANK_INFOS.TITLE')} leftButtonAction={goBack} />}
    >
      <View ref={sight.start} style={styles.content}>
        <SightProvider value={sight}>
          <FormOnFile isLoading={isLoading}>
            <BankFeedbackAlert outcome={outcome} />
            <ExpandWarning removeTitle />
            <BankForm
              // After a good save the form begins anew with what is on file.
              key={saves}
              bankInfo={account ?? undefined}
              bankFormIsLoading={isSaving}
              handleCancelEditForm={goBack}
              handleFormSubmit={(typed) => save(typed, () => setSaves(saves + 1))}
            />
          </FormOnFile>
        </SightProvider>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
