import { Image, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CustomHeader, Images, Layout, SafeBottomAreaView, Text } from '@/design-system';
import { goBack, replaceWith } from '@/navigation/moves';

import { FirstAccessScreensEnum } from './FirstAccessScreensEnum';

export function FirstAccessBannerScreen() {
  return (
    <Layout
      disableScrollView
      backgroundColor="WHITE"
      header={<CustomHeader title={t('COMMON.CREATE_NEW_PASSWORD')} rightButtonAction={goBack} />}
    >
      <Image aria-hidden source={Images.healthBanner.source} resizeMode="cover" style={styles.picture} />
      <SafeBottomAreaView>
        <View style={styles.texts}>
          <Text role="heading" size={24} weight={600} center>
            {t('CHANGE_PASSWORD_BANNER.WELCOME_NEW_APP')}
          </Text>
          <Text size={16} center color="PRIMARY_TEXT">
            {t('CHANGE_PASSWORD_BANNER.TO_ACCESS_NEW_APPLICATION')}
          </Text>
          <Button
            mode="contained"
            icon="arrow-right-filled"
            onPress={() => replaceWith(FirstAccessScreensEnum.SET_NEW_DATA_AND_PASSWORD)}
          >
            {t('CHANGE_PASSWORD_BANNER.VERIFY_DATA_AND_CREATE_NEW_PASSWORD')}
          </Button>
        </View>
      </SafeBottomAreaView>
    </Layout>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, width: '100%', minHeight: 0 },
  texts: { gap: 16, padding: 16 },
});
