/*
 * Shows the member's notifications as a column of cards, or a loading sign until the hook has its
 * answer. The hook supplies both the list and the actions, and the screen passes those actions
 * down to each card. Cards, error message and empty message share one column, so cards that are
 * already known stay visible beside a failure.
 */
import { View } from 'react-native';

import { t } from '@/core/translations';
import {
  createStyles,
  CustomHeader,
  FeedbackRequestError,
  Images,
  Layout,
  Loading,
  Picture,
  Text,
} from '@/design-system';
import { EletronicBillModals } from '@/features/financial';
import { goBack } from '@/navigation/moves';

import { NotificationCard } from './components/NotificationCard';
import { useInternNotifications } from './useInternNotifications';

/** What the member is told of, each with the way to act on it. */
export function NotificationsScreen() {
  // `hasFailed` and an empty list are judged together: after a failure the retry message appears
  // instead of the empty card, because nobody can say yet that there is no news.
  const { notificationsList, markAsRead, openInvoiceOffer, isLoading, hasFailed, retry } = useInternNotifications();
  const styles = useStyles();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('NOTIFICATIONS.NOTIFICATIONS')} leftButtonAction={goBack} />}
    >
      {isLoading ? (
        <Loading />
      ) : (
        <View style={styles.list}>
          {notificationsList.map((notification) => (
            <NotificationCard
              key={notification.id}
              notification={notification}
              readNotification={(id) => void markAsRead(id)}
              openInvoiceOffer={openInvoiceOffer}
            />
          ))}
          {hasFailed && <FeedbackRequestError noMarginTop onRetry={retry} />}
          {!hasFailed && notificationsList.length === 0 && <EmptyNotificationsCard />}
          <EletronicBillModals />
        </View>
      )}
    </Layout>
  );
}

/**
 * Stands in for the cards only when loading has ended without a failure and the list has no
 * entries.
 */
function EmptyNotificationsCard() {
  return (
    <View style={useStyles().empty}>
      <Text role="heading" size={20} bold color="GRAY_DARK" center>
        {t('NOTIFICATIONS.NO_NOTIFICATION')}
      </Text>
      <Text size={16} lineHeight={24} color="GRAY_TEXT" center>
        {t('NOTIFICATIONS.YOU_CAN_VIEW_YOUR_NOTIFICATIONS_HERE')}
      </Text>
      <Picture image={Images.notifications.generalResearch} alt="" />
    </View>
  );
}

/**
 * Declared below the components that use it, which works because they call it only while
 * rendering, after the module has been evaluated.
 */
const useStyles = createStyles((colors) => ({
  list: { padding: 16, gap: 12 },
  empty: { alignItems: 'center', gap: 8, padding: 24, borderRadius: 8, backgroundColor: colors.WHITE },
}));
