import '../../texts';

import { useState } from 'react';
import { FormProvider, useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Alert,
  Button,
  CustomCard,
  CustomHeader,
  InSight,
  Layout,
  SightProvider,
  Text,
  useFaultFinder,
  useSight,
} from '@/design-system';

import type { FavoriteAddress } from '../../favorites/FavoriteAddressesService';
import { AddressFields } from '../../form/AddressFields';
import { useZipCodeLookup } from '../../form/useZipCodeLookup';
import { ZipCodeField } from '../../form/ZipCodeField';
import type { FavoriteValues } from './addressOfForm';
import { NameCard, optionOf } from './NameCard';
import { useNewAddressController } from './useNewAddressController';

interface Props {
  route: { params?: { address?: FavoriteAddress; mode?: string } };
}

/** Adds a favourite address, or changes the one it is given. */
export function NewAddressScreen({ route: { params } }: Props) {
  const address = params?.mode === 'edit' ? params.address : undefined;
  const { form, ...controller } = useNewAddressController(address);
  return (
    <FormProvider {...form}>
      <AddressForm {...controller} name={address?.nmLocal} />
    </FormProvider>
  );
}

type FormProps = Omit<ReturnType<typeof useNewAddressController>, 'form'> & { name?: string };

function AddressForm({ name, onSubmit, loading, submitError, goBack }: FormProps) {
  const lookup = useZipCodeLookup();
  const [option, setOption] = useState(() => optionOf(name));
  const sight = useSight();
  useFaultFinder(sight, useFormContext<FavoriteValues>().formState.submitCount);
  return (
    <Layout
      backgroundColor="GRAY_20"
      isBusy={loading}
      externalScrollRef={sight.scroll}
      header={<CustomHeader title={t('NEW_ADDRESS.TITLE')} leftButtonAction={goBack} />}
      footer={
        <Button mode="contained" loading={loading} disabled={lookup.isSearching} onPress={onSubmit}>
          {t('NEW_ADDRESS.SAVE_ADDRESS')}
        </Button>
      }
    >
      <View ref={sight.start} style={styles.cards}>
        <SightProvider value={sight}>
          <CustomCard style={styles.card}>
            <Text role="heading" size={18} weight={600}>
              {t('NEW_ADDRESS.FORM.ADDRESS')}
            </Text>
            {submitError && (
              <InSight>
                <Alert role="alert" type="errored" bold removeMarginTop text={submitError} />
              </InSight>
            )}
            <ZipCodeField lookup={lookup} />
            {lookup.isOpen && <AddressFields locked={lookup.locked} />}
          </CustomCard>
          {lookup.isOpen && <NameCard selected={option} onSelect={setOption} />}
        </SightProvider>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16, padding: 16 },
  card: { gap: 16 },
});
