import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Text } from '../foundation/Text';
import { useTheme } from '../theme';
import { useProfileWay } from './ContactModals';
import { Link } from './Link';

interface ProfileInvitationProps {
  /** What can be changed there. */
  text: string;
  /** Called before the link leads away. */
  goToProfileCallback?: () => void;
}

/** The lower part of a card with data that are changed in the profile only. */
export function ProfileInvitation({ text, goToProfileCallback }: ProfileInvitationProps) {
  const { colors } = useTheme();
  const goToProfile = useProfileWay();
  return (
    <View style={[styles.box, { backgroundColor: colors.SHADES_LIGHT_10 }]}>
      <Text size={12} color="GRAY_PLACEHOLDER">
        {text}
      </Text>
      <Link
        size={12}
        textDecoration="underline"
        onPress={() => {
          goToProfileCallback?.();
          goToProfile();
        }}
      >
        {t('COMMON.GO_TO_PROFILE')}
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, rowGap: 12, padding: 16 },
});
