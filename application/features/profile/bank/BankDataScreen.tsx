import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, FeedbackRequestError, Layout, SightProvider, useSight } from '@/design-system';
import {
  BankFeedbackAlert,
  BankForm,
  ExpandWarning,
  useBankAccount,
  useSaveBankAccount,
} from '@/features/bank-account';
import { goBack } from '@/navigation/moves';

import { FormSkeleton } from '../components/FormSkeleton';

export function BankDataScreen() {
  const { account, isLoading, hasFailed, retry } = useBankAccount();
  const { save, isSaving, outcome } = useSaveBankAccount();
  const sight = useSight();
  return (
    <Layout
      externalScrollRef={sight.scroll}
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('REIMBURSEMENT.BANK_INFOS.TITLE')} leftButtonAction={goBack} />}
    >
      <View ref={sight.start} style={styles.content}>
        {isLoading ? (
          <FormSkeleton />
        ) : hasFailed ? (
          <FeedbackRequestError onRetry={retry} />
        ) : (
          <SightProvider value={sight}>
            <BankFeedbackAlert outcome={outcome} />
            <ExpandWarning removeTitle />
            <BankForm
              // After a good save the form begins anew with what is on file.
              key={JSON.stringify(account)}
              bankInfo={account ?? undefined}
              bankFormIsLoading={isSaving}
              handleCancelEditForm={goBack}
              handleFormSubmit={save}
            />
          </SightProvider>
        )}
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
