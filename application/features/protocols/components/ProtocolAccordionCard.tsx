import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  Chip,
  CrvDivider,
  CustomCard,
  formatDateWithDayWeek,
  Icon,
  PressedWhole,
  Text,
  TextBox,
  useTheme,
} from '@/design-system';

import type { ConsultedProtocol } from '../ConsultingProtocolsService';
import { ProtocolFacts } from './ProtocolFacts';
import { ProtocolNumber } from './ProtocolHeading';

/** A protocol of the list that opens in place, for as long as the protocols have no trail. */
export const ProtocolAccordionCard = memo(function ProtocolAccordionCard({
  protocol,
}: {
  protocol: ConsultedProtocol;
}) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { tipoProtocolo, statusDescricao, dtAtendimento } = protocol;
  return (
    <CustomCard style={styles.card}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.card}>
        <View style={styles.heading}>
          <ProtocolNumber protocol={protocol.registro} />
          <Text color="GRAY_TEXT">{tipoProtocolo}</Text>
        </View>
        <PressedWhole value={true}>
          <TextBox
            icon="event-filled"
            title={t('CONSULTING_PROTOCOLS.SOLICITATION_DATE')}
            content={formatDateWithDayWeek(dtAtendimento)}
          />
        </PressedWhole>
        <View style={styles.row}>
          {statusDescricao ? (
            <Chip size="small" conatinerStyles={{ backgroundColor: colors.PRIMARY_30 }}>
              {statusDescricao}
            </Chip>
          ) : null}
          <View style={styles.more}>
            <Text size={16} weight={600} color="PRIMARY">
              {t('COMMON.DETAILS')}
            </Text>
            <Icon name={isOpen ? 'expand-up' : 'expand-down'} size={24} color={colors.PRIMARY} />
          </View>
        </View>
      </Pressable>
      {isOpen && (
        <>
          <CrvDivider />
          <ProtocolFacts
            protocol={protocol}
            closingDate={formatDateWithDayWeek(protocol.dtEncerramento)}
            hasMotivation={tipoProtocolo === 'SAC' || tipoProtocolo === 'OUVIDORIA'}
          />
        </>
      )}
    </CustomCard>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12 },
  heading: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
