import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent, ServicesTaggingEnum } from '@/core/reporting';
import type { AddressRecord } from '@/core/services';
import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { convertFirstLetterToUpperCase as titled, Mask } from '@/core/utils';
import { Alert, Button, CrvDivider, FeedbackRequestError, Loading, Text, TextBox } from '@/design-system';
import { AddressForm } from '@/features/addresses';

import { SavedAlert } from '../components/SavedAlert';
import { useSaveAddress } from '../address/saveAddress';
import { useContacts } from '../contacts/useContacts';

/** The address, which becomes a form in place. */
export function AddressSection() {
  const { contacts, isLoading, hasFailed, retry } = useContacts();
  const { isCancelled } = useCanceledContract();
  const [state, setState] = useState<'shown' | 'edited' | 'saved'>('shown');
  const save = useSaveAddress(() => setState('saved'));

  if (state === 'edited') {
    return (
      <View style={styles.content}>
        <AddressForm handleCancel={() => setState('shown')} {...save} />
      </View>
    );
  }
  const address = contacts?.endereco;
  return (
    <View style={styles.content}>
      <Alert
        removeMarginTop
        text={t(
          isCancelled
            ? 'REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.CANCELED_ALERT'
            : 'REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.ALERT',
        )}
      />
      {state === 'saved' && <SavedAlert text={t('REGISTRATION_DATA_MY_PROFILE.WARNINGS.ADDRESS.SUCCESS.CONTENT')} />}
      {isLoading ? (
        <Loading itemListMode text={t('COMMON.LOADING')} />
      ) : hasFailed ? (
        <FeedbackRequestError noMarginTop onRetry={retry} />
      ) : address ? (
        <Facts address={address} />
      ) : (
        <Text color="GRAY_PLACEHOLDER">{t('REGISTRATION_DATA_MY_PROFILE.ADDRESS_INFOS.NONE')}</Text>
      )}
      {!isLoading && (
        <Button
          edge="right"
          style={styles.edit}
          onPress={() => {
            setState('edited');
            void RegisterEvent(ServicesTaggingEnum.PROFILE_CHANGE_ADDRESS);
          }}
        >
          {t(address || hasFailed ? 'COMMON.ALTER' : 'COMMON.REGISTER_INFO')}
        </Button>
      )}
    </View>
  );
}

function Facts({ address }: { address: AddressRecord }) {
  const street = [address.nmTipoLogradouro, address.nmRua].filter(Boolean).map(titled).join(' ');
  const rows: (readonly [
    label: 'CEP' | 'STREET' | 'NUMBER' | 'COMPLEMENT' | 'NEIGHBORHOOD' | 'CITY' | 'UF',
    string,
  ])[][] = [
    [['CEP', Mask.cep(address.nuCep)]],
    [
      ['STREET', street],
      ['NUMBER', address.nuEndereco || t('REGISTRATION_DATA_MY_PROFILE.ADDRESS_INFOS.DONT_HAVE_NUMBER')],
    ],
    [
      ...(address.dsComplemento ? [['COMPLEMENT', titled(address.dsComplemento)] as const] : []),
      ['NEIGHBORHOOD', titled(address.nmBairro)],
    ],
    [
      ['CITY', titled(address.nmCidade)],
      ['UF', address.nmUf ?? ''],
    ],
  ];
  return rows.map((row, index) => (
    <View key={row[0]?.[0]} style={styles.facts}>
      {index > 0 && <CrvDivider />}
      <View style={styles.row}>
        {row.map(([label, content]) => (
          <TextBox
            key={label}
            isHalf
            title={t(`REGISTRATION_DATA_MY_PROFILE.ADDRESS_INFOS.${label}`)}
            titleSize={14}
            content={content}
            contentSize={16}
          />
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  facts: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  edit: { alignSelf: 'flex-end' },
});
