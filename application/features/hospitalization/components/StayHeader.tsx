import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { CustomHeader, Text, useTheme } from '@/design-system';
import { goBack, returnTo } from '@/navigation/moves';
import { MyHospitalizationScreensEnum } from '@/navigation/names';

export const returnToStay = () => returnTo(MyHospitalizationScreensEnum.HOME);

interface StayHeaderProps {
  title: TextKey;
  onBack?: () => void;
  /** Stands below in a band of its own, such as a search field. */
  children?: ReactNode;
}

/** Above every screen of the stay but its home: the title, and the way to that home. */
export function StayHeader({ title, onBack = goBack, children }: StayHeaderProps) {
  const { colors } = useTheme();
  return (
    <View style={{ backgroundColor: colors.COMPANY_COLOR }}>
      <CustomHeader title={t(title)} leftButtonAction={onBack} />
      <View style={styles.breadcrumb}>
        <Pressable role="link" hitSlop={12} onPress={returnToStay}>
          <Text size={14} color="WHITE" textDecoration="underline">
            {t('MY_HOSPITALIZATION.TITLE')}
          </Text>
        </Pressable>
        <Text size={14} color="WHITE" aria-hidden>
          /
        </Text>
        <Text size={14} color="WHITE" wrap>
          {t(title)}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  breadcrumb: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
});
