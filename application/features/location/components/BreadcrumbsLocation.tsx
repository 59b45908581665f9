/*
 * Shows the path of steps up to the current one: earlier steps as links, the current one as plain
 * text. It keeps no state; the screen gives `currentStep` and does the moving when `onPress` hands
 * it a step's key.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { HeaderContainer, Text, useTheme } from '@/design-system';

/**
 * The order matters, since `currentStep` counts along it from 1. With 2, `slice(0, 2)` keeps
 * 'estado' and 'cidade'; index 1 is the current step and 'estado' becomes a link followed by a
 * bar.
 */
const steps = [
  { key: 'estado', label: 'SCHEDULE.UF' },
  { key: 'cidade', label: 'SCHEDULE.CITY' },
  { key: 'bairro', label: 'LOCATIONS.NEIGHBORHOOD' },
] as const;
/**
 * Taken from the list, so a step added there joins the type by itself; `currentStep` must be
 * widened by hand.
 */
export type LocationStep = (typeof steps)[number]['key'];

interface Props {
  /** 1 the state, 2 the city, 3 the neighbourhood. */
  currentStep: 1 | 2 | 3;
  /** Goes back to a step already taken. */
  onPress?: (step: LocationStep) => void;
}

/** The steps by which a provider guide comes to a place. */
export function BreadcrumbsLocation({ currentStep, onPress }: Props) {
  const { colors } = useTheme();
  return (
    <HeaderContainer style={styles.band}>
      {steps.slice(0, currentStep).map(({ key, label }, index) =>
        index === currentStep - 1 ? (
          <View key={key} style={styles.step}>
            <Text size={16} color="WHITE" aria-current="step">
              {t(label)}
            </Text>
          </View>
        ) : (
          <Fragment key={key}>
            <Pressable role="link" disabled={!onPress} onPress={() => onPress?.(key)} style={styles.step}>
              <Text size={16} weight={600} color="WHITE" textDecoration="underline">
                {t(label)}
              </Text>
            </Pressable>
            <View aria-hidden style={[styles.bar, { backgroundColor: colors.WHITE }]} />
          </Fragment>
        ),
      )}
    </HeaderContainer>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingBottom: 4,
    // under the header's title
    paddingLeft: 64,
    paddingRight: 16,
    columnGap: 12,
  },
  step: { minHeight: 44, justifyContent: 'center' },
  bar: { width: 1, height: 14, transform: [{ rotate: '16deg' }] },
});
