/*
 * Draws one notification with its icon, its wording and up to two buttons: one marks it as read,
 * the other leads to where the member can act. The notification brings its state, while the look
 * for its type decides icon, text keys and destination. Nothing is stored here; presses go to the
 * callbacks or to navigation, and the card changes once its props do.
 */
import { View } from 'react-native';

import { t } from '@/core/translations';
import { About, Button, createStyles, DialogIcon, Text, useLargeLetters, useTheme } from '@/design-system';
import { goTo } from '@/navigation/moves';

import type { NotificationItem } from '../rules/listNotifications';
import { NOTIFICATIONS_CONFIGS } from '../rules/notificationLooks';

interface NotificationCardProps {
  notification: NotificationItem;
  /**
   * Called with the notification's id, and possibly again for one already read, so it has to
   * tolerate repeats.
   */
  readNotification: (id: string) => void;
  /** Offers the digital invoice. */
  openInvoiceOffer?: () => void;
}

export function NotificationCard({ notification, readNotification, openInvoiceOffer }: NotificationCardProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  // With large letters the icon stands above the text instead of beside it, and the unread dot
  // moves to the corner.
  const isLarge = useLargeLetters();
  const { id, type, isRead, unreadable } = notification;
  // The look table is a record over the whole type union, so a new type without a look fails to
  // compile.
  const { texts, icon, isWarning, navigateTo } = NOTIFICATIONS_CONFIGS[type];
  // The open button calls this for warnings too. They are skipped here because they count until
  // their reason is gone, so storing their id would change nothing.
  const read = () => {
    if (!unreadable) readNotification(id);
  };
  // A destination wins over the offer. The digital invoice has no destination and opens its dialog
  // instead; if that callback is absent too, the button is left out.
  const open = navigateTo ? () => goTo(navigateTo.navigator, navigateTo.screen) : openInvoiceOffer;
  // News that was read loses this button but keeps the other one, so the member can still go
  // there.
  const canMark = !isRead && !isWarning;
  const title = t(`NOTIFICATIONS.${texts}.TITLE`);
  return (
    <About value={title}>
      <View style={[styles.card, isRead && styles.read]}>
        <View style={!isLarge && styles.row}>
          <DialogIcon
            size="small"
            type="default"
            icon={icon}
            customIconColor={isWarning ? { color: colors.SECONDARY, bg: colors.SECONDARY_50 } : undefined}
          />
          <View style={[styles.texts, !isLarge && styles.beside]}>
            {isWarning && (
              <View style={styles.tag}>
                <Text size={12} color="WHITE">
                  {t('NOTIFICATIONS.ACTION_NECESSARY')}
                </Text>
              </View>
            )}
            <Text role="heading" size={16} bold color="GRAY_DARK">
              {title}
            </Text>
            <Text size={16} lineHeight={22} color="GRAY_TEXT">
              {t(`NOTIFICATIONS.${texts}.TEXT`)}
            </Text>
          </View>
          {!isRead && (
            <View
              accessible
              role="img"
              aria-label={t('NOTIFICATIONS.NOT_READ')}
              style={[styles.dot, isLarge && styles.corner]}
            />
          )}
        </View>
        {(canMark || open) && (
          <View style={styles.actions}>
            {canMark && (
              <Button compact onPress={read} labelStyle={styles.markLabel}>
                {t('NOTIFICATIONS.MARK_AS_READ')}
              </Button>
            )}
            {open && (
              <Button
                compact
                mode="outlined"
                onPress={() => {
                  // Acting on news also marks it as read, so the member need not press both
                  // buttons.
                  read();
                  open();
                }}
                style={styles.open}
                contentStyle={isLarge && styles.tight}
              >
                {t(`NOTIFICATIONS.${texts}.BUTTON_TITLE`)}
              </Button>
            )}
          </View>
        )}
      </View>
    </About>
  );
}

/**
 * `beside` lets the text take the width left by icon and dot, and is applied only in the row
 * layout.
 */
const useStyles = createStyles((colors) => ({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.WHITE },
  read: { backgroundColor: colors.WHITE_50 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { gap: 4 },
  beside: { flex: 1 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.SECONDARY,
  },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 6, backgroundColor: colors.RED_MID },
  corner: { position: 'absolute', top: 0, right: 0 },
  // No gap between the columns: the text button has room at its sides already, and both buttons have to fit in one
  // line.
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 8 },
  markLabel: { fontSize: 14 },
  // With large letters this button moves to a second line, where a long word may need the whole width.
  open: { maxWidth: '100%', borderColor: colors.PRIMARY },
  tight: { paddingHorizontal: 10 },
}));
