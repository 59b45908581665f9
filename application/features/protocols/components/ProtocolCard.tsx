import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CrvDivider, CustomCard, formatDateWithDayWeek, Icon, Text, TextBox, useTheme } from '@/design-system';

import type { ConsultedProtocol } from '../ConsultingProtocolsService';
import { ProtocolHeading } from './ProtocolHeading';

interface ProtocolCardProps {
  protocol: ConsultedProtocol;
  onPress: (protocol: ConsultedProtocol) => void;
}

/** A protocol of the list; the whole card opens its details. */
export const ProtocolCard = memo(function ProtocolCard({ protocol, onPress }: ProtocolCardProps) {
  const { colors } = useTheme();
  return (
    <CustomCard onPress={() => onPress(protocol)} style={styles.card}>
      <ProtocolHeading
        protocolNumber={protocol.registro}
        protocolType={protocol.tipoProtocolo}
        status={protocol.statusDescricao}
      />
      <CrvDivider />
      <TextBox
        icon="event-filled"
        title={t('CONSULTING_PROTOCOLS.SOLICITATION_DATE')}
        content={formatDateWithDayWeek(protocol.dtAtendimento)}
      />
      <View style={styles.more}>
        <Text size={16} weight={600} color="PRIMARY">
          {t('COMMON.SEE_MORE')}
        </Text>
        <Icon name="chevron-right-outlined" size={24} color={colors.PRIMARY} />
      </View>
    </CustomCard>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
});
