import { StyleSheet, View } from 'react-native';

import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { AccessManualBanner } from '@/features/access-manual';

/** The way to the member's manual, which this brand has. */
export function AccessManual() {
  if (appBrand !== BrandsTypeEnum.RIRUDIVIR) return null;
  return (
    <View style={styles.place}>
      <AccessManualBanner logged />
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingTop: 4, paddingHorizontal: 16 } });
