import { useCallback, useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import {
  Button,
  Checkbox,
  ControlledRadioButtonText,
  CrvDivider,
  Fault,
  HelperText,
  Modal,
  SelectButton,
  Text,
  useLargeLetters,
  WarningAlert,
} from '@/design-system';

import { currentReceipt, useRequestOperations } from '../store';
import { centsOf } from './amounts';
import { useCities, useStates } from './catalogues';
import { required } from '../../kit/required';
import { TitledField } from '../../kit/TitledField';
import { useKeptForm } from '../../kit/useKeptForm';
import { emptyInvoice, fiscalNoteEnum, type InvoiceForm } from './records';

export function useInvoiceSection() {
  const { now, enter } = useRequestOperations();
  const keep = useCallback((invoice: InvoiceForm) => enter({ invoice }), [enter]);
  const form = useKeptForm(currentReceipt(now()).entries.invoice, keep);
  return {
    form,
    /** Another kind of document has other fields, so they are emptied. */
    changeKind: (invoiceType: InvoiceForm['invoiceType']) => {
      form.reset({ ...emptyInvoice, invoiceType });
      enter({ invoice: form.getValues() });
    },
    submit: () => form.trigger(),
  };
}

type Section = ReturnType<typeof useInvoiceSection>;

/** The fiscal document with its amount. */
export function InvoiceSection({ section }: { section: Section }) {
  const { control } = section.form;
  const kind = useWatch({ control, name: 'invoiceType' });
  const { errors } = useFormState({ control });
  const isLarge = useLargeLetters();
  const hasNote = kind === fiscalNoteEnum.YES;
  const [isExplained, setIsExplained] = useState(false);
  const close = () => setIsExplained(false);
  return (
    <View style={styles.fields}>
      <WarningAlert
        type="info"
        noMarginTop
        description={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT.TEXT')}
        button={{
          label: t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT.BUTTON'),
          icon: 'arrow-right-filled',
          onPress: () => setIsExplained(true),
        }}
      />
      <ControlledRadioButtonText
        control={control}
        name="invoiceType"
        label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.TYPE_PROVIDER_FISCAL_NOTE')}
        options={[
          { text: t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.YES'), value: fiscalNoteEnum.YES },
          { text: t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.NO'), value: fiscalNoteEnum.NO },
        ]}
        onChange={(value) => section.changeKind(value as InvoiceForm['invoiceType'])}
      />
      <View>
        <TitledField
          control={control}
          name="invoiceNumber"
          rules={{ required: 'REIMBURSEMENT.VALIDATIONS.COMMON.ALERT_NUM_DOC_FISCAL' }}
          mask="numbers"
          keyboardType="number-pad"
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.NUMBER_FISCAL_DOCUMENT_LABEL')}
          label={t(
            hasNote
              ? 'REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.WRITE_NUMBER'
              : 'REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.WRITE_CODE',
          )}
        />
        {!hasNote && !errors.invoiceNumber && (
          <HelperText alwaysShow>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_NUM_DOC_FISCAL.TEXT')}
          </HelperText>
        )}
      </View>
      <View style={[styles.pair, isLarge && styles.below]}>
        <View style={!isLarge && styles.half}>
          <TitledField
            control={control}
            name="invoiceAmount"
            rules={{
              validate: (value: unknown) =>
                centsOf(String(value)) > 2 || 'REIMBURSEMENT.VALIDATIONS.COMMON.MIN_TWO_CENTS',
            }}
            mask="currency"
            keyboardType="number-pad"
            leftIcon={{ name: 'brl-icon' }}
            disableClear
            title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.FISCAL_DOCUMENT_VALUE_LABEL')}
            label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.FISCAL_DOCUMENT_VALUE')}
          />
        </View>
        {hasNote && (
          <View style={!isLarge && styles.half}>
            <TitledField
              control={control}
              name="invoiceDigit"
              rules={required}
              title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.VERIFIER_CODE_LABEL')}
              label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.WRITE_CODE')}
            />
          </View>
        )}
      </View>
      {hasNote ? (
        <IssueFields section={section} />
      ) : (
        <>
          <CrvDivider />
          <Awareness section={section} />
        </>
      )}
      <Modal
        visible={isExplained}
        title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.TITLE')}
        onDismiss={close}
        footer={
          <Button mode="contained" onPress={close}>
            {t('COMMON.UNDERSTOOD')}
          </Button>
        }
      >
        <View style={styles.explained}>
          <Text size={16}>
            <Trans i18nKey="REIMBURSEMENT.THERAPY.ATTACHMENTS.HEADER_ALERT" components={{ 1: <Text weight={700} /> }} />
          </Text>
          <Text size={16} weight={700}>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.TOP')}
          </Text>
          <Text size={16}>
            <Text weight={700}>{t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.FIRST_BOLD')}</Text>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.FIRST_TEXT')}
          </Text>
          <Text size={16}>
            <Text weight={700}>{t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.SECOND_BOLD')}</Text>
            {t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ALERT_MODAL.SECOND_TEXT')}
          </Text>
        </View>
      </Modal>
    </View>
  );
}

/** What only an electronic fiscal note has. */
function IssueFields({ section: { form } }: { section: Section }) {
  const { control } = form;
  const state = useWatch({ control, name: 'invoiceIssueState' });
  return (
    <>
      <View>
        <SelectButton
          control={control}
          name="invoiceIssueState"
          rules={required}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.STATE_LABEL')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.STATE_SELECT')}
          onChangeProp={() => {
            form.setValue('invoiceIssueCity', null);
            // All that is still missing shows, but for the city of the new state.
            void form.trigger().then(() => form.clearErrors('invoiceIssueCity'));
          }}
          {...useStates()}
        />
        <Fault
          control={control}
          name="invoiceIssueState"
          label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.STATE_LABEL')}
        />
      </View>
      <View>
        <SelectButton
          control={control}
          name="invoiceIssueCity"
          rules={state ? required : undefined}
          disabled={!state}
          title={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.CITY_LABEL')}
          placeholder={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.CITY_SELECT')}
          {...useCities(state?.value)}
        />
        {state && (
          <Fault
            control={control}
            name="invoiceIssueCity"
            label={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.CITY_LABEL')}
          />
        )}
      </View>
    </>
  );
}

function Awareness({ section: { form } }: { section: Section }) {
  const { control } = form;
  const { errors } = useFormState({ control });
  const isAware = useWatch({ control, name: 'acceptAware' });
  form.register('acceptAware', required);
  return (
    <Checkbox
      text={t('REIMBURSEMENT.RECEIPT_REGISTER.FISCAL_DOCUMENT.ACCEPT_AWARE')}
      isChecked={isAware}
      error={errors.acceptAware && t('REIMBURSEMENT.VALIDATIONS.COMMON.FIELD_REQUIRED')}
      onPress={() => {
        form.setValue('acceptAware', !isAware);
        form.clearErrors('acceptAware');
      }}
    />
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  pair: { flexDirection: 'row', gap: 16 },
  below: { flexDirection: 'column' },
  half: { flex: 1 },
  explained: { gap: 16, padding: 16 },
});
