import { View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Layout, SightProvider, useSight, useToast } from '@/design-system';
import { AddressForm } from '@/features/addresses';
import { goBack, useWayBack } from '@/navigation/moves';

import { useSaveAddress } from './saveAddress';

export function AddressScreen() {
  const leave = useWayBack();
  const { createToast } = useToast();
  const save = useSaveAddress(() => {
    leave();
    // The list shows it too, unless the contacts don't load.
    createToast({ title: t('REGISTRATION_DATA_MY_PROFILE.WARNINGS.ADDRESS.SUCCESS.CONTENT') });
  });
  const sight = useSight();
  return (
    <Layout
      externalScrollRef={sight.scroll}
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('REGISTRATION_DATA.ADDRESS.TITLE')} leftButtonAction={goBack} />}
    >
      <View ref={sight.start} style={{ padding: 16 }}>
        <SightProvider value={sight}>
          <AddressForm handleCancel={goBack} {...save} />
        </SightProvider>
      </View>
    </Layout>
  );
}
