import { View } from 'react-native';

import { createStyles, Text } from '@/design-system';

import type { UnitDetails } from '../records';

/** What the operator has to say about a unit, such as who takes its place. */
export function ChangeAlertCard({ notice }: { notice: NonNullable<UnitDetails['informativo']> }) {
  const styles = useStyles();
  return (
    <View role="note" style={styles.card}>
      <Text bold color="ORANGE_DARK">
        {notice.titulo}
      </Text>
      <Text color="GRAY_DARK">{notice.descricao}</Text>
      {notice.prestadoresSubstitutos?.map(({ nome }, at) => (
        <Text key={at} weight={600} color="GRAY_DARK">
          {nome.toLocaleUpperCase('pt-BR')}
        </Text>
      ))}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    gap: 8,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colors.ORANGE_LIGHT,
  },
}));
