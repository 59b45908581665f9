import { StatusBar, View } from 'react-native';

import { openAddress } from '@/core/platform/links';
import { t } from '@/core/translations';
import { createStyles, CustomHeader, Images, Layout, Picture, Text, Title, useTheme } from '@/design-system';

/** Shown in place of the whole app while the operator has closed it. */
export function MaintenanceScreen() {
  const styles = useStyles();
  const { colors } = useTheme();
  const openPortal = () => void openAddress(t('MAINTENANCE.LINK')).catch(() => undefined);
  return (
    <Layout header={<CustomHeader showLogoImage logoSmall={false} />} emptyStateCentralize backgroundColor="GRAY_10">
      <StatusBar barStyle="light-content" backgroundColor={colors.PRIMARY} />
      <View style={styles.page}>
        <View style={styles.card}>
          <Title bold size={20}>
            {t('MAINTENANCE.TITLE')}
          </Title>
          <Text size={16}>{t('MAINTENANCE.DESCRIPTION')}</Text>
          <View style={styles.note}>
            <Text bold size={12}>
              {t('MAINTENANCE.SUBDESCRIPTION')}
            </Text>
            <View>
              <Text size={12}>{t('MAINTENANCE.ACCESS_PORTAL')}</Text>
              <Text size={12} color="PRIMARY" textDecoration="underline" style={styles.link} onPress={openPortal}>
                {t('MAINTENANCE.LINK')}
              </Text>
            </View>
          </View>
          <Picture image={Images.generalLost} alt="" width={255} height={255} style={styles.image} />
        </View>
      </View>
    </Layout>
  );
}

const useStyles = createStyles((colors) => ({
  page: { flexGrow: 1, justifyContent: 'center', paddingVertical: 32, paddingHorizontal: 16 },
  card: { gap: 16, padding: 24, borderRadius: 8, backgroundColor: colors.WHITE },
  note: { gap: 8 },
  // The area that can be pressed is at least 44 points high.
  link: { paddingVertical: 14, marginVertical: -14 },
  image: { alignSelf: 'center', margin: 10 },
}));
