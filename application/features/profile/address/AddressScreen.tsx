import { View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Layout, SightProvider, useSight } from '@/design-system';
import { AddressForm } from '@/features/addresses';
import { goBack, useWayBack } from '@/navigation/moves';

import { useSaveAddress } from './saveAddress';

export function AddressScreen() {
  const leave = useWayBack();
  const save = useSaveAddress(leave);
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
