import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { Icon, Text } from '@/design-system';

import { goTo } from '../moves';
import { Navigators } from '../names';
import { HeaderPill } from './HeaderPill';

/** Opens the service token of the member. */
export function TokenButton() {
  return (
    <HeaderPill onPress={() => goTo(Navigators.TOKEN_SCREEN)} style={styles.pill}>
      <Icon name="key-filled" size={16} color="white" />
      <Text size={12} color="WHITE">
        {t('TOKEN.TOKEN')}
      </Text>
    </HeaderPill>
  );
}

const styles = StyleSheet.create({ pill: { minWidth: 44, flexDirection: 'column', justifyContent: 'center' } });
