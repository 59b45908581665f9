import { Linking, Platform, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { canOpenAddress, openAddress } from '@/core/platform/links';
import { settings } from '@/core/settings';
import { t } from '@/core/translations';
import { Button, companyLogo, createStyles, Images, Layout, Picture, Text } from '@/design-system';

async function openStore(): Promise<void> {
  const address = Platform.OS === 'ios' ? settings.URL_APPLE_STORE : settings.URL_GOOGLE_PLAY;
  if (!address) return;
  try {
    if (await canOpenAddress(address)) await openAddress(address);
  } catch {
    await Linking.openSettings();
  }
}

/** Shown until the member has installed the newer version. */
export function OutOfDateScreen() {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Layout emptyStateCentralize>
      <StatusBar barStyle="dark-content" backgroundColor="white" />
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <Picture image={Images.outOfDate.download} alt="" />
        <Picture image={companyLogo.logo} style={styles.logo} />
        <View style={styles.box}>
          <Text center size={16}>
            {t('OUT_OF_DATE.OUTDATED_APPLICATION')}
          </Text>
          <Text center bold size={16}>
            {t('OUT_OF_DATE.UPDATE_YOUR_VERSION')}
          </Text>
          <Button mode="contained" icon="download" style={styles.button} onPress={() => void openStore()}>
            {t('OUT_OF_DATE.DOWNLOAD_NEW_VERSION')}
          </Button>
        </View>
      </View>
    </Layout>
  );
}

const useStyles = createStyles(() => ({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { marginTop: 16 },
  box: { width: '100%', padding: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  button: { width: '100%', minHeight: 45, marginTop: 16 },
}));
