/*
 * Offers the parts of a unit's card as one object, so that each list nests only those it needs.
 * Container wraps the whole in About with a text from the caller; Content holds the details above
 * a dividing line, and Footer sets its children at opposite ends of a row. No part keeps state:
 * texts and press handlers come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { About } from '../foundation/About';
import { Button, type ButtonProps } from '../foundation/Button';
import Icon from '../foundation/Icon';
import { Text } from '../foundation/Text';
import { useTheme } from '../theme';

interface Inside {
  children?: ReactNode;
}

function Container({ about, children }: Inside & { about: string }) {
  const { colors } = useTheme();
  return (
    <About value={about}>
      <View style={[styles.card, { backgroundColor: colors.WHITE }]}>{children}</View>
    </About>
  );
}

/**
 * The bottom border belongs to this part, so a card without a Footer still ends in the line.
 */
function Content({ children }: Inside) {
  const { colors } = useTheme();
  return <View style={[styles.content, { borderBottomColor: colors.DIVIDER }]}>{children}</View>;
}

/**
 * The tag aligns itself to the start, so its green background is as wide as its text and not as
 * the card.
 */
function ReferralNetwork({ children }: Inside) {
  const { colors } = useTheme();
  return (
    <View style={[styles.tag, { backgroundColor: colors.GREEN_BACKGROUND }]}>
      <Text size={13} color="GREEN_DARK">
        {children}
      </Text>
    </View>
  );
}

function UnitTitle({ children }: Inside) {
  return (
    <Text size={16} weight={600}>
      {children}
    </Text>
  );
}

interface AddressProps extends Inside {
  mapText?: string;
  onSeeMapPress?: () => void;
}

/**
 * The default for mapText is worked out at each render that lacks one, not once at load, so it
 * follows the translations of that moment. The link is a Text inside a Text: it runs on in the
 * address's last line and wraps with it, where a separate button would stand as a block.
 */
function UnitAddress({ children, mapText = t('COMMON.SEE_MAP').toLowerCase(), onSeeMapPress }: AddressProps) {
  return (
    <Text color="GRAY_TEXT">
      {children}
      {' - '}
      <Text weight={600} color="PRIMARY" textDecoration="underline" onPress={() => onSeeMapPress?.()}>
        {mapText}
      </Text>
    </Text>
  );
}

/**
 * Prints the distance as it comes, so the caller must add the unit and round it.
 */
function DistanceFromMe({ distance }: { distance: string; isOdonto?: boolean }) {
  const { colors } = useTheme();
  return (
    <View style={styles.distance}>
      <Icon name="location-on-filled" size={16} color={colors.PRIMARY} />
      <Text size={14} color="GRAY_SECONDARY">
        {distance}
      </Text>
    </View>
  );
}

function Footer({ children }: Inside) {
  return <View style={styles.footer}>{children}</View>;
}

/**
 * Takes the width that the Footer has left and pushes its buttons to the right.
 */
function Actions({ children }: Inside) {
  return <View style={styles.actions}>{children}</View>;
}

/**
 * Props are spread last: a style, labelStyle or contentStyle from the caller replaces the small
 * look given here instead of being merged with it.
 */
function ActionButton(props: ButtonProps) {
  return (
    <Button labelStyle={styles.actionLabel} contentStyle={styles.actionContent} style={styles.action} {...props} />
  );
}

/** The card of a clinic, practice or laboratory; each list puts together the pieces that it needs. */
export const SelectUnitCard = {
  Container,
  Content,
  ReferralNetwork,
  UnitTitle,
  UnitAddress,
  DistanceFromMe,
  Footer,
  Actions,
  ActionButton,
};

const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  content: { padding: 16, gap: 8, borderBottomWidth: 1 },
  tag: { alignSelf: 'flex-start', borderRadius: 16, paddingVertical: 4, paddingHorizontal: 10 },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  action: { minHeight: 27 },
  actionContent: { minHeight: 27, paddingVertical: 0 },
  actionLabel: { fontSize: 12, margin: 0 },
});
