import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Button, CustomHeader, Layout, Text, useTheme } from '@/design-system';
import { ChatRoomFlow, useWebView } from '@/features/online-chat';
import { goBack } from '@/navigation/moves';

/** Stands in a service's place when the member's company has closed it. */
export function OperationalCostBlockedAccessScreen() {
  const { colors } = useTheme();
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  return (
    <Layout
      header={
        <CustomHeader
          title={t('SCHEDULE.AUTHORIZATION_REQUIRED')}
          rightButtonAction={goBack}
          style={{ backgroundColor: colors.COMPANY_COLOR }}
        />
      }
    >
      <View style={styles.content}>
        <Text size={20} bold weight={600} color="GRAY_DARK">
          {t('SCHEDULE.AUTHORIZATION_REQUIRED_TO_SCHEDULE')}
        </Text>
        <Text size={16} lineHeight={24} color="GRAY_TEXT">
          {t('COMMON.LOOK_RESOURCES_HUMAN')}
        </Text>
        <Button
          mode="contained"
          loading={loadingUrl === loadingStatesEnum.PENDING}
          onPress={() => void handleChangeRouteWebView(ChatRoomFlow.OPERATIONAL_COST_HEALTH)}
          style={styles.button}
        >
          {t('SCHEDULE.CHAT_ATTENDANT')}
        </Button>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingTop: 24 },
  button: { marginTop: 12 },
});
