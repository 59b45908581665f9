import Constants from 'expo-constants';
import { Pressable, StyleSheet, View } from 'react-native';

import { Images } from '@/assets/images';
import { settings } from '@/core/settings';
import { t } from '@/core/translations';
import { ansSeal } from '@companies/RirudIvir/images';

import CrvDivider from './CrvDivider';
import { openLink } from './openLink';
import { Picture } from './Picture';
import { Text } from './Text';
import './texts';
import { TouchReach } from './TouchReach';

/** What a health plan must show: the regulator, the operator's registration; then the app's version. */
export default function FooterLabels() {
  const { ansLogo } = Images.seals;
  return (
    <View>
      <View style={styles.labels}>
        <Pressable role="link" aria-label={ansLogo.description} onPress={() => void openLink(settings.URL_REGULATOR)}>
          <TouchReach />
          <Picture image={ansLogo} alt="" />
        </Pressable>
        <Picture image={ansSeal.seal} />
      </View>
      <View style={styles.divider}>
        <CrvDivider />
      </View>
      <Text center size={12} color="GRAY_TEXT" style={styles.version}>
        {t('LAYOUT.VERSION', { version: Constants.expoConfig?.version })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  labels: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 64,
    paddingBottom: 16,
    marginHorizontal: 16,
  },
  divider: { marginHorizontal: 16 },
  version: { marginTop: 16 },
});
