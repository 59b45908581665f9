import { Pressable, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Images, Picture, Spinner, Text } from '@/design-system';

import { useReferral } from './useReferral';

/** The same invitation on one row. */
export function TrevanseCard() {
  const styles = useStyles();
  const { open, isOpening } = useReferral('RegistrationDataList');
  return (
    <Pressable
      role="button"
      aria-busy={isOpening}
      onPress={open}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Picture image={Images.benefits.trevanseCoverShort} alt="" height={56} />
      <View style={styles.texts}>
        <Text weight={600} color="GRAY_DARK">
          {t('COMMON.REFER_AND_EARN')}
        </Text>
        <Text size={12} color="GRAY_TEXT">
          {t('COMPONENTS.TREVANSE_BANNER.REFER_AND_EARN')}
        </Text>
      </View>
      {isOpening ? (
        <Spinner size={20} />
      ) : (
        <Text weight={600} color="PRIMARY">
          {t('COMMON.SEE')}
        </Text>
      )}
    </Pressable>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.7 },
}));
