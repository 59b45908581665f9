import { View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Layout } from '@/design-system';
import { AddressForm } from '@/features/addresses';
import { goBack, leaveForm, useWayBack } from '@/navigation/moves';

import { useSaveAddress } from './saveAddress';

export function AddressScreen() {
  const save = useSaveAddress(useWayBack());
  return (
    <Layout
      backgroundColor="GRAY_20"
      isBusy={save.loading}
      header={<CustomHeader title={t('REGISTRATION_DATA.ADDRESS.TITLE')} leftButtonAction={leaveForm} />}
    >
      <View style={{ padding: 16 }}>
        <AddressForm handleCancel={goBack} {...save} />
      </View>
    </Layout>
  );
}
