import { StyleSheet } from 'react-native';

import { t } from '@/core/translations';
import { CustomCard, DialogIcon, Text, useTheme } from '@/design-system';

/** The card at the end of the profile: it opens the question whether to sign out. */
export function LogoutCardButton({ handleShowLogoutModal }: { handleShowLogoutModal: () => void }) {
  const { colors } = useTheme();
  return (
    <CustomCard onPress={handleShowLogoutModal} style={styles.row}>
      <DialogIcon
        type="errored"
        icon="exit-to-app-filled"
        size="small"
        customIconColor={{ bg: colors.WHITE, color: colors.RED_DARK }}
      />
      <Text wrap color="RED_DARK">
        {t('ACCOUNT_OPTIONS.SIGN_OUT')}
      </Text>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
});
