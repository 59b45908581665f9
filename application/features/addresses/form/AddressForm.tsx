import '../texts';

import { yupResolver } from '@hookform/resolvers/yup';
import { useContext } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Alert,
  Button,
  FlowAbandonmentConfirmationModal,
  InSight,
  SendingArea,
  SightProvider,
  useFaultFinder,
  useFlowAbandonmentConfirmationModal,
} from '@/design-system';

import { AddressFields } from './AddressFields';
import { addressFormSchema, emptyAddress, type AddressValues } from './addressFormSchema';
import { useZipCodeLookup } from './useZipCodeLookup';
import { ZipCodeField } from './ZipCodeField';

export interface AddressFormProps {
  handleCancel: () => void;
  /** The form stays: whoever saves the address closes it after a good answer. */
  handleFormSubmit: (values: AddressValues) => void;
  loading: boolean;
  /** Why the last save failed. */
  submitError?: string;
}

/** A new address: first its postal code, then what belongs to it. */
export function AddressForm(props: AddressFormProps) {
  const form = useForm({ defaultValues: emptyAddress, resolver: yupResolver(addressFormSchema) });
  useFaultFinder(useContext(SightProvider), form.formState.submitCount);
  return (
    <FormProvider {...form}>
      <SendingArea isSending={props.loading}>
        <Steps
          {...props}
          isDirty={form.formState.isDirty}
          save={() => void form.handleSubmit(props.handleFormSubmit)()}
        />
      </SendingArea>
    </FormProvider>
  );
}

function Steps({
  handleCancel,
  loading,
  submitError,
  isDirty,
  save,
}: AddressFormProps & { isDirty: boolean; save: () => void }) {
  const lookup = useZipCodeLookup();
  const { visible, handleOpenConfirmation, handleClose } = useFlowAbandonmentConfirmationModal();
  return (
    <View style={styles.form}>
      {submitError && (
        <InSight>
          <Alert role="alert" type="errored" bold removeMarginTop text={submitError} />
        </InSight>
      )}
      <Alert removeMarginTop text={t('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.ALERT')} />
      <ZipCodeField lookup={lookup} />
      {lookup.isOpen && <AddressFields locked={lookup.locked} />}
      <View style={styles.buttons}>
        <Button mode="outlined" disabled={loading} onPress={isDirty ? handleOpenConfirmation : handleCancel}>
          {t('REGISTRATION_DATA_MY_PROFILE.BUTTONS.CANCEL')}
        </Button>
        {lookup.isOpen && (
          <Button mode="contained" loading={loading} onPress={save}>
            {t('REGISTRATION_DATA_MY_PROFILE.BUTTONS.SAVE')}
          </Button>
        )}
      </View>
      <FlowAbandonmentConfirmationModal visible={visible} onClose={handleClose} onConfirm={handleCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12 },
});
