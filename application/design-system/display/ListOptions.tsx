/*
 * Draws a white card of option rows, leaving out the disabled ones. For each row, the statuses
 * table picks the badge over the icon, while statusLine separately decides which text stands under
 * the title and in what colour. A row ends in a chevron or spinner inside the pressed area, or in
 * a switch next to it. Nothing is kept here: loading and the switch's value come in as props, so
 * the caller has to pass them changed.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import Icon, { type IconName } from '../foundation/Icon';
import { Spinner } from '../foundation/Spinner';
import { Text } from '../foundation/Text';
import { useLargeLetters } from '../foundation/useLargeLetters';
import { useTheme, type ThemeColor } from '../theme';
import { SwitchButton } from './SwitchButton';
import { ThemedIcon } from './ThemedIcon';

/**
 * The satisfies clause checks each entry yet keeps the keys literal, so notificationType below is
 * derived from them: a new key here becomes a permitted type at once.
 */
const statuses = {
  success: { glyph: 'check-circle-filled', badge: 'GREEN_MID', line: 'GRAY_LIGHT' },
  warning: { glyph: 'warning', badge: 'ORANGE_40', line: 'ORANGE_40' },
  error: { glyph: 'error-fill', badge: 'RED_MID', line: 'RED_MID' },
} satisfies Record<string, { glyph: IconName; badge: ThemeColor; line: ThemeColor }>;

export interface OptionRow {
  /**
   * Also the React key of the row and the label of its switch, so titles must differ within one
   * list.
   */
  title: string;
  icon: IconName;
  onPress?: () => void;
  /** What the press opens is awaited. */
  loading?: boolean;
  description?: string;
  /** Leaves the row out. */
  disabled?: boolean;
  /**
   * Null and undefined differ: null still shows the description, undefined shows no text. Neither
   * draws a badge.
   */
  notificationType?: keyof typeof statuses | null;
  /**
   * Read for warning and error only, where it takes the place of the description.
   */
  notificationErrorMessage?: string;
  hasNotification?: boolean;
  isSwitch?: boolean;
  switchValue?: boolean;
  /**
   * Gets the wanted value; the switch stays where it is until switchValue comes back changed.
   */
  onSwitchChange?: (on: boolean) => void;
}

/**
 * A row with type error and description "A" shows its notificationErrorMessage in RED_MID, not
 * "A"; the same row with isSwitch shows "A" in GRAY_LIGHT, though its badge stays red.
 */
function statusLine(option: OptionRow): { text?: string; color: ThemeColor } {
  const { isSwitch, notificationType, description, notificationErrorMessage } = option;
  if (isSwitch || notificationType === null || notificationType === 'success') {
    return { text: description, color: statuses.success.line };
  }
  // Only warning, error and undefined get this far.
  return notificationType
    ? { text: notificationErrorMessage, color: statuses[notificationType].line }
    : { color: 'GRAY_LIGHT' };
}

function Option(option: OptionRow) {
  const { colors } = useTheme();
  const isTight = useLargeLetters();
  const {
    title,
    icon,
    onPress,
    loading = false,
    notificationType,
    hasNotification,
    isSwitch,
    switchValue = false,
    onSwitchChange,
  } = option;
  const badge = notificationType && statuses[notificationType];
  const status = statusLine(option);
  const content = (
    <>
      <View>
        <ThemedIcon name={icon} size={16} iconSize={20} />
        {badge && (
          <View style={styles.badge}>
            <Icon name={badge.glyph} size={16} color={colors[badge.badge]} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text size={16} lineHeight={22.88} weight={600} color="BLACK_TEXT">
          {title}
        </Text>
        {status.text ? (
          <Text size={14} lineHeight={20.02} weight={400} color={status.color}>
            {status.text}
          </Text>
        ) : null}
      </View>
    </>
  );
  // The switch stands beside what can be pressed, not in it: each is a control of its own.
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.row, styles.wide, isTight && styles.tight, pressed && { opacity: 0.75 }]}
      >
        {content}
        {!isSwitch && (
          <View style={styles.end}>
            {hasNotification && <Icon name="error-fill" size={16} color={colors.RED_MID} />}
            {loading ? (
              <Spinner size={16} />
            ) : (
              <Icon name="chevron-right-outlined" size={16} color={colors.PRIMARY_800} />
            )}
          </View>
        )}
      </Pressable>
      {isSwitch && (
        <SwitchButton label={title} theme="primary" value={switchValue} onValueChange={(on) => onSwitchChange?.(on)} />
      )}
    </View>
  );
}

/** The white card with options of the profile. */
export function ListOptions({ options }: { options: OptionRow[] }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      {options.map((option) => (option.disabled ? null : <Option key={option.title} {...option} />))}
    </View>
  );
}

/**
 * The texts and the pressed area take the free width, so long words wrap instead of pushing the
 * chevron or switch out.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, padding: 16, gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  tight: { gap: 8 },
  wide: { flex: 1, minHeight: 44 },
  badge: { position: 'absolute', top: 0, right: -4, width: 16, height: 16, borderRadius: 8 },
  texts: { flex: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
