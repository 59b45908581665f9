import type { ReactNode } from 'react';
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

const addressOf = ({ nmEndereco, nmCidade, cdUF }: SolicitationProvider) =>
  `${capitalizeFirstLetters(nmEndereco)} - ${capitalizeFirstLetters(nmCidade)}/${cdUF}`;

/** Who it is, and where. */
export function ProviderText({ provider }: Props) {
  return (
    <View style={styles.lines}>
      <Text bold weight={600} color="GRAY_DARK">
        {capitalizeFirstLetters(provider.nmPrestador)}
      </Text>
      <Text color="GRAY_TEXT">{addressOf(provider)}</Text>
    </View>
  );
}

interface CardProps extends Props {
  onRemove: () => void;
}

/** A provider whom the member has chosen. */
function ChosenCard({ provider, onRemove, children }: CardProps & { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { borderColor: colors.GRAY_DIVIDER, backgroundColor: colors.WHITE }]}>
      <View style={styles.text}>{children}</View>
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

export const ProviderSelectedCard = (props: CardProps) => (
  <ChosenCard {...props}>
    <ProviderText provider={props.provider} />
    <ProviderMap provider={props.provider} />
  </ChosenCard>
);

/** The same in brief, above the list of all. */
export const ProviderCard = (props: CardProps) => (
  <ChosenCard {...props}>
    <Text color="GRAY_TEXT">
      <Text bold weight={600} color="GRAY_DARK">
        {capitalizeFirstLetters(props.provider.nmPrestador)}
      </Text>
      {` - ${addressOf(props.provider)}`}
    </Text>
  </ChosenCard>
);

const styles = StyleSheet.create({
  lines: { flexShrink: 1, gap: 4 },
  text: { flex: 1, gap: 4 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, borderWidth: 1, borderRadius: 8 },
});
