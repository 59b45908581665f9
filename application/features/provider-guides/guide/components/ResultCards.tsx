import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import {
  Button,
  CustomRowInHeaderInfoVariation,
  DialogIcon,
  Header,
  Layout,
  ListEmptyState,
  Text,
} from '@/design-system';
import { CHAT_FLOW, ChatRoomFlow, useWebView } from '@/features/online-chat';
import { useBackGuard } from '@/navigation/moves';

import type { GuidePlace } from '../records';
import { useGuideChat } from './useGuideChat';

interface PageProps {
  place: GuidePlace;
  title?: string;
  /** Back to the form, for a new search. */
  goBack: () => void;
  children: React.ReactNode;
}

function ResultPage({ place, title, goBack, children }: PageProps) {
  const plan = useAuth().selectedPlan?.nmPlano;
  useBackGuard(goBack);
  return (
    <Layout
      header={
        <Header
          title={title}
          plan={plan}
          location={place}
          customRowType={CustomRowInHeaderInfoVariation.LOCATION}
          withoutChange
          goBack={goBack}
        />
      }
      footer={
        <Button mode="outlined" onPress={goBack}>
          {t('COMMON.NEW_SEARCH')}
        </Button>
      }
    >
      <View style={styles.page}>{children}</View>
    </Layout>
  );
}

type Props = Pick<PageProps, 'place' | 'goBack'>;

/** In the place of the results, when there is none. */
export function NoResultCard(props: Props) {
  const { handleChangeRouteWebView } = useWebView();
  return (
    <ResultPage {...props}>
      <Text role="heading" size={20} weight={600} center color="GRAY_DARK" aria-live="polite">
        {t('COMMON.RESULTS_NOT_FOUND')}
      </Text>
      <Text size={16} center color="GRAY_DARK">
        {t('COMMON.NEW_SEARCH_OR_TALK_ATTENDANTS')}
      </Text>
      <Button
        mode="contained"
        icon="arrow-right-filled"
        onPress={() => void handleChangeRouteWebView(ChatRoomFlow.SAC)}
      >
        {t('COMMON.START_CHAT_ONLINE')}
      </Button>
    </ResultPage>
  );
}

/** In the place of the results, when the search failed. */
export function ErrorCard(props: Props & { title: string }) {
  return (
    <ResultPage {...props}>
      <View style={styles.error}>
        <DialogIcon type="errored" icon="error-outline" />
        <Text role="alert" size={20} weight={600} center color="GRAY_DARK">
          {t('COMMON.ERROR_IN_SEARCH')}
        </Text>
        <Text size={16} center color="GRAY_DARK">
          {t('COMMON.NEW_SEARCH_OR_TRY_AGAIN_LATER')}
        </Text>
      </View>
    </ResultPage>
  );
}

/** In the list, when no unit is left of the answer. */
export function EmptyResultRirudIvir() {
  const openChat = useGuideChat();
  return (
    <ListEmptyState.Container>
      <ListEmptyState.Title>{t('COMMON.RESULTS_NOT_FOUND')}</ListEmptyState.Title>
      <ListEmptyState.Text>{t('SCHEDULE.CONSULT_MEDICAL_GUIDE_PROVIDERS_TEXT_MAX_RADIUS')}</ListEmptyState.Text>
      {/* Both guides count as one here. */}
      <ListEmptyState.ContainedButton onPress={() => openChat(ChatRoomFlow.SAC, CHAT_FLOW.GUIDE_HEALTH)}>
        {t('COMMON.SPEAK_TO_ONLINE_SUPPORT')}
      </ListEmptyState.ContainedButton>
      <ListEmptyState.Image />
    </ListEmptyState.Container>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  error: { alignItems: 'center', gap: 16, paddingTop: 24 },
});
