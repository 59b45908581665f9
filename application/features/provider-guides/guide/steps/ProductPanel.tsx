import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { createStyles, CrvDivider, Icon, Text, Together, useTheme } from '@/design-system';

/** What the member's product is called elsewhere. Opened, it lies over the form; back on the step it is closed. */
export function ProductPanel() {
  const styles = useStyles();
  const { colors } = useTheme();
  const { nuRegistroPlano, tipoContratacao } = useAuth().selectedBeneficiary ?? {};
  const [isOpen, setIsOpen] = useState(false);
  useFocusEffect(useCallback(() => setIsOpen(false), []));
  return (
    <View style={styles.panel}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <Text wrap weight={600} color="GRAY_DARK">
          {t('COMPONENTS.DROP_DOWN.PRODUCT_INFO')}
        </Text>
        <Icon name={isOpen ? 'expand-less-filled' : 'expand-more-filled'} size={24} color={colors.PRIMARY} />
      </Pressable>
      {isOpen && (
        <View style={styles.content}>
          <View style={styles.row}>
            <Fact title={t('COMPONENTS.DROP_DOWN.ANS_NUMBER')} value={nuRegistroPlano} />
            <Fact title={t('COMPONENTS.DROP_DOWN.PLAN_SITUATION')} value={t('COMPONENTS.DROP_DOWN.ACTIVE')} />
          </View>
          <CrvDivider />
          <Fact title={t('COMPONENTS.DROP_DOWN.CLASSIFICATION')} value={tipoContratacao} />
        </View>
      )}
    </View>
  );
}

function Fact({ title, value }: { title: string; value?: string }) {
  return (
    <Together>
      <Text size={12} color="GRAY_TEXT">
        {title}
      </Text>
      <Text size={16} color="GRAY_DARK">
        {value || '-'}
      </Text>
    </Together>
  );
}

const useStyles = createStyles((colors) => ({
  panel: { zIndex: 1, backgroundColor: colors.WHITE, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  content: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    gap: 12,
    padding: 16,
    paddingTop: 4,
    backgroundColor: colors.WHITE,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    boxShadow: '0 8px 12px rgba(0, 0, 0, 0.15)',
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 12 },
}));
