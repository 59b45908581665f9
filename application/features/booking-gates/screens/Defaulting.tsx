import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum, type SchedulingType } from '@/core/vocabulary';
import { Button, CustomHeader, Images, Layout, Picture, Text, useTheme } from '@/design-system';
import { ChatRoomFlow, getSelectedChatFlow, logOpenChatEvent, useWebView } from '@/features/online-chat';
import { goBack, goHome } from '@/navigation/moves';

import { bookingTitle } from '../titles';

/** The member's company or administrator has to act first. */
export function Defaulting({ kind }: { kind: SchedulingType }) {
  const { colors } = useTheme();
  const { infosBeneficiary } = useAuth();
  const { loadingUrl, handleChangeRouteWebView } = useWebView();
  const room =
    kind === 'EXAM'
      ? ChatRoomFlow.DEFAULTING_USER_OR_DEFICIENCY_EXAM
      : ChatRoomFlow.DEFAULTING_USER_OR_DEFICIENCY_HEALTH;
  const chat = () => {
    void handleChangeRouteWebView(room);
    void logOpenChatEvent({ chatRoom: room, chatFlow: getSelectedChatFlow(kind) });
  };
  return (
    <Layout backgroundColor="GRAY_20" header={<CustomHeader title={bookingTitle(kind)} leftButtonAction={goBack} />}>
      <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
        <Text role="heading" size={20} weight={600} bold center color="GRAY_DARK">
          {t('SCHEDULE.THIS_FUNCTION_UNAVAILABLE')}
        </Text>
        <Text size={16} lineHeight={24} center color="GRAY_TEXT">
          {t(
            infosBeneficiary?.sideBar.flAdministradora
              ? 'SCHEDULE.CHECK_ADMINISTRATOR_FOR_MORE_INFORMATION'
              : 'COMMON.LOOK_RESOURCES_HUMAN_SCHEDULE',
          )}
        </Text>
        <Button mode="contained" onPress={goHome}>
          {t('COMMON.GO_BACK_TO_INITIAL')}
        </Button>
        <Button mode="outlined" loading={loadingUrl === loadingStatesEnum.PENDING} onPress={chat}>
          {t('COMMON.START_CHAT_ONLINE')}
        </Button>
        <Picture image={Images.schedule.medicalConsultation} style={styles.picture} />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, margin: 16, padding: 16, borderRadius: 8 },
  picture: { alignSelf: 'center' },
});
