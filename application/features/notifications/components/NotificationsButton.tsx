/*
 * Draws the header bell and opens the notifications screen when pressed. It counts the entries
 * from the same hook the screen uses, and that number drives the ring, the badge and the spoken
 * label together.
 */
import { Pressable, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, DialogIcon, Text, useTheme } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import { useInternNotifications } from '../useInternNotifications';

/** The bell of the header, with the number of what the member has not read. */
export function NotificationsButton() {
  const { colors } = useTheme();
  const styles = useStyles();
  const { notificationsList } = useInternNotifications();
  // Warnings count whatever their read state: one warning, one unread and one read piece of news
  // give 2.
  const count = notificationsList.filter(({ isRead, unreadable }) => !isRead || unreadable).length;
  return (
    <Pressable
      role="button"
      aria-label={count ? t('NOTIFICATIONS.UNREAD', { count }) : t('NOTIFICATIONS.NOTIFICATIONS')}
      onPress={() => goTo(Navigators.NOTIFICATIONS_SCREEN)}
      style={({ pressed }) => [styles.ring, count > 0 && styles.marked, pressed && styles.pressed]}
    >
      <DialogIcon
        size="small"
        icon="notifications-filled"
        customIconColor={{ color: colors.WHITE, bg: colors.WHITE_20 }}
      />
      {count > 0 && (
        <View style={styles.badge}>
          <Text size={9} lineHeight={14} weight={600} color="WHITE" center maxFontSizeMultiplier={1}>
            {count}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The ring's border is there even when transparent, so the bell does not shift when it turns red.
 * The badge has a fixed size, which is why its digits do not grow with the system's letters.
 */
const useStyles = createStyles((colors) => ({
  ring: { borderWidth: 2, borderColor: 'transparent', borderRadius: 22 },
  marked: { borderColor: colors.RED_MID },
  pressed: { opacity: 0.75 },
  badge: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: colors.RED_MID,
  },
}));
