import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Icon, Images, Picture, Spinner, Text, useLargeLetters, useTheme } from '@/design-system';

import { useAccessManualBannerController } from './useAccessManualBannerController';

/** Points to the app's manual; `logged` for members who are signed in. */
export function AccessManualBanner({ logged = false }: { logged?: boolean }) {
  const { colors } = useTheme();
  const hasPicture = !useLargeLetters();
  const { onSignedOffGetManual, onLoggedGetManual, isPending } = useAccessManualBannerController();
  const press = logged ? onLoggedGetManual : onSignedOffGetManual;
  return (
    <View style={[styles.banner, { backgroundColor: colors.PRIMARY_20 }]}>
      <Icon name="help-outline-filled" size={24} color={colors.PRIMARY} />
      <View style={[styles.texts, hasPicture && styles.besidePicture]}>
        <Text wrap weight={600} color="PRIMARY_TEXT">
          {t(logged ? 'COMPONENTS.MANUAL_ALERT.BANNER_TITLE_LOGGED' : 'COMPONENTS.MANUAL_ALERT.BANNER_TITLE')}
        </Text>
        <View style={styles.row}>
          <Text
            color="PRIMARY"
            textDecoration="underline"
            aria-disabled={isPending}
            onPress={isPending ? undefined : press}
            style={styles.link}
          >
            {t('COMPONENTS.MANUAL_ALERT.BANNER_LINK')}
          </Text>
          {isPending && <Spinner size={16} />}
        </View>
      </View>
      {hasPicture && <Picture image={Images.accessManual.logo} alt="" height={56} style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 16, borderRadius: 8, overflow: 'hidden' },
  texts: { flex: 1 },
  // Keeps the texts clear of the picture, which lies in the corner.
  besidePicture: { paddingRight: 64 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  link: { marginTop: -4, marginBottom: -12, paddingVertical: 12 },
  picture: { position: 'absolute', right: 8, bottom: 0 },
});
