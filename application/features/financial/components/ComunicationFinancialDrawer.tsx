import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import {
  BottomDrawer,
  Button,
  IconButton,
  Text,
  ThemedIcon,
  Title,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';

/** What late payments may lead to. */
export function ComunicationFinancialDrawer({ modalizeRef }: { modalizeRef: RefObject<BottomDrawerHandle | null> }) {
  const { colors } = useTheme();
  const close = () => modalizeRef.current?.close();
  return (
    <BottomDrawer
      modalRef={modalizeRef}
      closeOnOverlayTap={false}
      HeaderComponent={
        <View style={styles.head}>
          <IconButton
            borderless
            icon="close-filled"
            color={colors.GRAY_SECONDARY}
            label={t('COMMON.CLOSE')}
            onPress={close}
          />
        </View>
      }
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="contained" onPress={close}>
            {t('COMMON.UNDERSTOOD')}
          </Button>
        </View>
      }
    >
      <Body />
    </BottomDrawer>
  );
}

function Body() {
  return (
    <View style={styles.body}>
      <ThemedIcon name="warning-outlined" themeStyle="orange" size={32} iconSize={24} />
      <Title size={20} bold center color="GRAY_DARK">
        {t('MY_FINANCIAL.COMMUNICATION_FINANCIAL_DRAWER.TITLE')}
      </Title>
      <Text size={16} lineHeight={24} center color="GRAY_TEXT">
        {t('MY_FINANCIAL.COMMUNICATION_FINANCIAL_DRAWER.ONE_PARAGRAPH')}
      </Text>
      <Text size={16} lineHeight={24} center color="GRAY_TEXT">
        {t('MY_FINANCIAL.COMMUNICATION_FINANCIAL_DRAWER.TWO_PARAGRAPH')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-end', paddingTop: 24, paddingHorizontal: 16 },
  body: { alignItems: 'center', gap: 16, padding: 16 },
  footer: { padding: 16 },
});
