import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';

import Icon from '../../foundation/Icon';
import { Text } from '../../foundation/Text';
import { Together } from '../../foundation/Together';
import { Row } from '../../overlay/Row';
import { useTheme } from '../../theme';
import { Link } from '../Link';

export type CurrentLocationProps = { label?: string; address?: string; onPress?: () => void };

/** Where the search looks, with the way to another place. */
export function CurrentLocation({ label, address, onPress }: CurrentLocationProps) {
  const { colors } = useTheme();
  return (
    <Row contentPosition="space-between" alignPosition="flex-end" gap={8}>
      <Row fillSpace gap={8} style={styles.place}>
        <Icon name="location-on-filled" size={24} color={colors.PRIMARY} />
        <Together style={styles.place}>
          <Text size={12} color="GRAY_PLACEHOLDER">
            {label || t('COMMON.YOUR_CURRENT_LOCATION')}
          </Text>
          <Text size={14} weight={600} bold>
            {address}
          </Text>
        </Together>
      </Row>
      <Link size={14} textDecoration="underline" onPress={onPress}>
        {t('COMMON.ALTER')}
      </Link>
    </Row>
  );
}

const styles = StyleSheet.create({ place: { flexShrink: 1 } });
