import { StyleSheet, View } from 'react-native';

import { useMaps } from '@/core/device';
import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { About, IconButton, Link, Text, useTheme } from '@/design-system';

import type { SolicitationProvider } from '../service/records';

interface Props {
  provider: SolicitationProvider;
}

export function ProviderMap({ provider: { nmPrestador, nmEndereco } }: Props) {
  const { openAddressInMap } = useMaps();
  return (
    <About value={`${capitalizeFirstLetters(nmPrestador)}, ${capitalizeFirstLetters(nmEndereco)}`}>
      <Link size={14} color="PRIMARY" textDecoration="underline" onPress={() => void openAddressInMap(nmEndereco)}>
        {t('COMMON.SEE_MAP')}
      </Link>
    </About>
  );
}

/** Who it is, and where. */
export function ProviderText({ provider: { nmPrestador, nmEndereco, nmCidade, cdUF } }: Props) {
  return (
    <View style={styles.lines}>
      <Text bold weight={600} color="GRAY_DARK">
        {capitalizeFirstLetters(nmPrestador)}
      </Text>
      <Text color="GRAY_TEXT">{`${capitalizeFirstLetters(nmEndereco)} - ${capitalizeFirstLetters(nmCidade)}/${cdUF}`}</Text>
    </View>
  );
}

interface CardProps extends Props {
  onRemove: () => void;
}

/** A provider whom the member has chosen. */
export function ProviderSelectedCard({ provider, onRemove }: CardProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { borderColor: colors.GRAY_DIVIDER, backgroundColor: colors.WHITE }]}>
      <View style={styles.text}>
        <ProviderText provider={provider} />
        <ProviderMap provider={provider} />
      </View>
      <IconButton
        borderless
        icon="close-filled"
        label={`${t('COMMON.DELETE')} ${capitalizeFirstLetters(provider.nmPrestador)}`}
        color={colors.PRIMARY}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { flexShrink: 1, gap: 4 },
  text: { flex: 1, gap: 4 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, borderWidth: 1, borderRadius: 8 },
});
