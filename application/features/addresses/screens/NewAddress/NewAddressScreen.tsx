import '../../texts';

import { useState } from 'react';
import { FormProvider, type FieldErrors } from 'react-hook-form';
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

  /** Brings into view what is wrong: the name stands at the end, everything else above it. */
  const showFault = ({ addressName: _, ...others }: FieldErrors<FavoriteValues>) => {
    if (Object.keys(others).length > 0) sight.scroll.current?.scrollTo({ y: 0, animated: true });
    else sight.scroll.current?.scrollToEnd({ animated: true });
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      isBusy={loading}
      externalScrollRef={sight.scroll}
      header={<CustomHeader title={t('NEW_ADDRESS.TITLE')} leftButtonAction={goBack} />}
      footer={
        <Button mode="contained" loading={loading} disabled={lookup.isSearching} onPress={() => onSubmit(showFault)}>
          {t('NEW_ADDRESS.SAVE_ADDRESS')}
        </Button>
      }
    >
      <View ref={sight.start} style={styles.cards}>
        <CustomCard style={styles.card}>
          <Text role="heading" size={18} weight={600}>
            {t('NEW_ADDRESS.FORM.ADDRESS')}
          </Text>
          {submitError && (
            <SightProvider value={sight}>
              <InSight>
                <Alert role="alert" type="errored" bold removeMarginTop text={submitError} />
              </InSight>
            </SightProvider>
          )}
          <ZipCodeField lookup={lookup} />
          {lookup.isOpen && <AddressFields locked={lookup.locked} />}
        </CustomCard>
        {lookup.isOpen && <NameCard selected={option} onSelect={setOption} />}
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16, padding: 16 },
  card: { gap: 16 },
});
