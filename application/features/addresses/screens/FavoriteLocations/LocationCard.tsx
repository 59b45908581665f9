import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ConvertAddress } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';
import { CustomCard, Icon, IconButton, Text, useTheme, type BottomDrawerHandle } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { MyProfileV2Screens, Navigators } from '@/navigation/names';

import { isProfileAddress, isSameAddress } from '../../favorites/addressesList';
import { FavoriteAddressesService, type FavoriteAddress } from '../../favorites/FavoriteAddressesService';
import { forgetLastSelectedAddress, readLastSelectedAddress } from '../../favorites/lastSelectedAddress';
import { reloadFavoriteAddresses, reloadLastSelectedAddress } from '../../favorites/queries';
import { useFavoriteChange } from '../../favorites/useFavoriteChange';
import { getIconByName } from '../../placeNames';
import { DeleteConfirmModal, EditDefaultAddressModal } from './ConfirmModals';
import { OptionsDrawer } from './OptionsDrawer';

interface Props {
  data: FavoriteAddress;
  /** Whether this address was chosen last. */
  isRecent?: boolean;
  onPress: (address: FavoriteAddress) => void;
  onEdit: (address: FavoriteAddress) => void;
}

const openProfile = () =>
  goTo(Navigators.MY_PROFILE_V2_NAVIGATOR, MyProfileV2Screens.REGISTRATION_DATA, {
    screen: MyProfileV2Screens.ADDRESS,
    pop: true,
  });

const useDeleteAddress = (address: FavoriteAddress) =>
  useFavoriteChange({
    send: () => new FavoriteAddressesService().deleteFavoriteAddress(address.cdBeneficiarioEnderecoFavorito),
    good: [HttpStatusCode.noContent, HttpStatusCode.ok],
    isMade: (favorites) => !favorites.some((one) => isSameAddress(one, address)),
    async keep() {
      if (isSameAddress(await readLastSelectedAddress(), address)) {
        await forgetLastSelectedAddress();
        void reloadLastSelectedAddress();
      }
      void reloadFavoriteAddresses();
    },
    done: 'FAVORITE_LOCATIONS.SUCCESS_DELETE_ADDRESS',
    failed: 'FAVORITE_LOCATIONS.ERROR_DELETE_ADDRESS',
  });

/** One address: a press chooses it, the button at its end changes it. */
export function LocationCard({ data, isRecent, onPress, onEdit }: Props) {
  const { colors } = useTheme();
  const drawer = useRef<BottomDrawerHandle>(null);
  const [dialog, setDialog] = useState<'delete' | 'profile'>();
  const { mutate: deleteAddress, isPending } = useDeleteAddress(data);
  const close = () => setDialog(undefined);

  const isProfile = isProfileAddress(data);
  const strip = isRecent
    ? t('FAVORITE_LOCATIONS.SELECTED_RECENTLY')
    : isProfile && t('FAVORITE_LOCATIONS.ADDRESS_REGISTERED_IN_PROFILE');
  const line = ConvertAddress({
    street: data.nmLogradouro,
    number: data.nuEndereco,
    neighborhood: data.nmBairro,
    city: data.nmCidade,
    uf: data.nmUf,
    cep: data.nuCep,
  });

  return (
    <CustomCard style={styles.card}>
      <View style={styles.row}>
        <Pressable
          role="button"
          onPress={() => onPress(data)}
          style={({ pressed }) => [styles.address, pressed && styles.pressed]}
        >
          <Icon name={getIconByName(data.nmLocal)} size={24} color={colors.PRIMARY} />
          <View style={styles.texts}>
            <Text size={16} weight={600} color="GRAY_DARK">
              {data.nmLocal}
            </Text>
            <Text color="GRAY_TEXT">{line}</Text>
          </View>
        </Pressable>
        <IconButton
          icon="more-horiz-filled"
          label={t('FAVORITE_LOCATIONS.OPTIONS', { name: data.nmLocal })}
          color={colors.PRIMARY}
          onPress={() => drawer.current?.open()}
          style={styles.more}
        />
      </View>
      {strip ? (
        <View style={[styles.strip, { backgroundColor: colors.PRIMARY_20 }]}>
          <Text size={12} color="PRIMARY">
            {strip}
          </Text>
        </View>
      ) : null}

      <OptionsDrawer
        modalizeRef={drawer}
        name={data.nmLocal}
        onEditPress={() => (isProfile ? setDialog('profile') : onEdit(data))}
        onDeletePress={isProfile ? undefined : () => setDialog('delete')}
      />
      <DeleteConfirmModal
        visible={dialog === 'delete'}
        isLoading={isPending}
        onClose={close}
        onConfirm={() => deleteAddress(undefined, { onSuccess: close })}
      />
      <EditDefaultAddressModal
        visible={dialog === 'profile'}
        onClose={close}
        onConfirm={() => {
          close();
          openProfile();
        }}
      />
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingRight: 0 },
  pressed: { opacity: 0.2 },
  texts: { flex: 1, gap: 4 },
  more: { marginHorizontal: 4, transform: [{ rotate: '90deg' }] },
  strip: { paddingVertical: 8, paddingHorizontal: 16 },
});
