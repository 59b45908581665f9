import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

/** The way back for members who have an account. */
export const LoginRedirect = () => (
  <View style={styles.box}>
    <Text size={16} center>
      {t('REGISTER.HAVE_ACCOUNT')}
    </Text>
    <Button mode="outlined" icon="arrow-right-filled" onPress={goBack}>
      {t('COMMON.ACCESS_ACCOUNT')}
    </Button>
  </View>
);

const styles = StyleSheet.create({ box: { gap: 8 } });
