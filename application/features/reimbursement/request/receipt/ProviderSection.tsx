import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, ControlledRadioButtonText, CrvDivider, MessageDialog, WarningAlert } from '@/design-system';

import { currentReceipt, savedReceipts, useRequest, useRequestOperations } from '../store';
import { useConsultationCode } from './catalogues';
import { ProviderSearchFields } from './ProviderSearchFields';
import { useProviderSearch } from './useProviderSearch';
import { providerRecordOf } from './wire';

export function useProviderSection() {
  const { now, enter } = useRequestOperations();
  const isCompany = useRequest((request) => currentReceipt(request).entries.isCompany);
  const professional = useProviderSearch('professional');
  // Another clinic has other professionals.
  const provider = useProviderSearch(isCompany ? 'company' : 'individual', professional.forget);
  return {
    isCompany,
    provider,
    professional,
    setIsCompany: (is: boolean) => {
      provider.reset();
      professional.reset();
      enter({ isCompany: is, providerRecord: undefined });
    },
    submit: async () => {
      const { entries } = currentReceipt(now());
      // What was confirmed before needs no further search.
      if (JSON.stringify(providerRecordOf(entries)) === JSON.stringify(entries.providerRecord)) return true;
      if (!(await provider.submit()) || (isCompany && !(await professional.submit()))) return false;
      enter({ providerRecord: providerRecordOf(currentReceipt(now()).entries) });
      return true;
    },
  };
}

interface Props {
  section: ReturnType<typeof useProviderSection>;
  /** Another kind of service, or for a further receipt back to the review. */
  onRefused: () => void;
}

/** Who gave the care: a person, or a company and who attended there. */
export function ProviderSection({ section, onRefused }: Props) {
  const { isCompany, provider, professional, setIsCompany } = section;
  const isConsultation = useConsultationCode() !== undefined;
  const hasReview = useRequest((request) => savedReceipts(request).length > 0);
  const { control } = useForm({ defaultValues: { type: isCompany ? '1' : '0' } });
  const refused = provider.refusal ? provider : professional;
  const isOwn = refused.refusal === 'document';
  return (
    <View style={styles.fields}>
      <WarningAlert
        type="info"
        noMarginTop
        description={t(isConsultation ? 'REIMBURSEMENT.ALERT_TYPE_CONSULTATION' : 'REIMBURSEMENT.ALERT_OTHER_SERVICES')}
      />
      <ControlledRadioButtonText
        control={control}
        name="type"
        label={t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.PROVIDER_TYPE')}
        options={[
          { text: t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.INDIVIDUAL'), value: '0' },
          { text: t('REIMBURSEMENT.RECEIPT_REGISTER.PROVIDER_DATA.LEGAL_ENTITY'), value: '1' },
        ]}
        onChange={(value) => setIsCompany(value === '1')}
      />
      <ProviderSearchFields search={provider} />
      {isCompany && (provider.status === 'found' || provider.status === 'none') && (
        <>
          <CrvDivider />
          <ProviderSearchFields search={professional} />
        </>
      )}
      <MessageDialog
        visible={refused.refusal !== undefined}
        title={t('COMMON.ATTENTION')}
        iconType="info-filled"
        heading={t(
          isOwn
            ? 'REIMBURSEMENT.REQUEST.PROVIDER_MODAL.DOCUMENT.TITLE'
            : 'REIMBURSEMENT.REQUEST.PROVIDER_MODAL.SERVICE.TITLE',
        )}
        text={t(
          isOwn
            ? 'REIMBURSEMENT.REQUEST.PROVIDER_MODAL.DOCUMENT.SUBTITLE'
            : 'REIMBURSEMENT.REQUEST.PROVIDER_MODAL.SERVICE.SUBTITLE',
        )}
        onDismiss={refused.closeRefusal}
      >
        {isOwn ? (
          <Button mode="contained" onPress={refused.closeRefusal}>
            {t('COMMON.UNDERSTOOD')}
          </Button>
        ) : (
          <>
            <Button mode="outlined" onPress={refused.closeRefusal}>
              {t('COMMON.CLOSE')}
            </Button>
            <Button
              mode="contained"
              onPress={() => {
                refused.closeRefusal();
                onRefused();
              }}
            >
              {t(hasReview ? 'REIMBURSEMENT.BACK_TO_REVIEW' : 'REIMBURSEMENT.REQUEST.PROVIDER_MODAL.SERVICE.BACKBTN')}
            </Button>
          </>
        )}
      </MessageDialog>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
