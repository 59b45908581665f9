import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { capitalizeOnlyFirstLetter, spellOut, withoutTags } from '@/core/utils';
import { Chip, Text, useTheme } from '@/design-system';

const ProtocolStatusEnum = { COMPLETED: 'Concluída' } as const;

export function ProtocolNumber({ protocol }: { protocol: string }) {
  const spoken = withoutTags(t('CONSULTING_PROTOCOLS.PROTOCOL_NUMBER', { protocol: spellOut(protocol) }));
  return (
    <Text size={16} color="GRAY_DARK" spoken={spoken}>
      <Trans i18nKey="CONSULTING_PROTOCOLS.PROTOCOL_NUMBER" values={{ protocol }} components={{ 1: <Text bold /> }} />
    </Text>
  );
}

interface ProtocolHeadingProps {
  protocolNumber: string;
  protocolType: string;
  status?: string;
}

/** Which request it is and how it stands. */
export function ProtocolHeading({ protocolNumber, protocolType, status }: ProtocolHeadingProps) {
  const { colors } = useTheme();
  const isCompleted = status === ProtocolStatusEnum.COMPLETED;
  return (
    <View style={styles.heading}>
      <ProtocolNumber protocol={protocolNumber} />
      <Text color="GRAY_TEXT">{protocolType === 'SAC' ? protocolType : capitalizeOnlyFirstLetter(protocolType)}</Text>
      {status ? (
        <Chip
          size="small"
          conatinerStyles={[styles.chip, !isCompleted && { backgroundColor: colors.CHIP_PRIMARY_LIGHT_SHADES }]}
        >
          {capitalizeOnlyFirstLetter(status)}
        </Chip>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4 },
  chip: { alignSelf: 'flex-start', marginTop: 4 },
});
