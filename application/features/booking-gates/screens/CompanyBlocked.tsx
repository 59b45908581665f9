import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { loadingStatesEnum, type SchedulingType } from '@/core/vocabulary';
import { Button, CustomHeader, Layout, Text, useTheme } from '@/design-system';
import { ChatRoomFlow, useWebView } from '@/features/online-chat';
import { goBack } from '@/navigation/moves';

/** Stands in a service's place when the member's company has closed it. */
export function CompanyBlocked({ kind }: { kind?: SchedulingType }) {
  const { colors } = useTheme();
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const room = kind === 'EXAM' ? ChatRoomFlow.OPERATIONAL_COST_EXAM : ChatRoomFlow.OPERATIONAL_COST_HEALTH;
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
          onPress={() => void handleChangeRouteWebView(room)}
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
