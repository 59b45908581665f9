import { memo, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { convertFirstLetterToUpperCase, getDayName, getLongDateFormat } from '@/core/utils';
import { CustomCard, Spinner, Text, TouchReach, useTheme, useWholeName } from '@/design-system';
import { formattedHour } from '@/features/appointment-summary';
import type { BookingKind, FreeHours, ScheduleProfessional } from '@/features/booking-core';

interface Props {
  date: string;
  professional: FreeHours;
  kind: BookingKind;
  /** The chosen hour, if it is one of this card. */
  chosen?: string;
  /** The hour that is being checked, if it is one of this card. */
  checked?: string;
  onChoose: (slot: ScheduleProfessional) => void;
}

/** The free hours of a professional on one day. */
export const ProfessionalCard = memo(function ProfessionalCard({
  date,
  professional,
  kind,
  chosen,
  checked,
  onChoose,
}: Props) {
  const { horariosDisponiveis, ...who } = professional;
  const name = convertFirstLetterToUpperCase(who.nmPrestadorFisico);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  return (
    <CustomCard about={`${name}, ${getDayName(date)}, ${getLongDateFormat(date)}`} style={styles.card}>
      <Text size={18} weight={600} color="GRAY_DARK">
        {name}
      </Text>
      <ScrollView
        horizontal
        persistentScrollbar
        style={styles.row}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
        onContentSizeChange={setLength}
        contentContainerStyle={[styles.hours, length > room && styles.scrolling]}
      >
        {horariosDisponiveis.map((hour) => (
          <Hour
            key={hour}
            text={formattedHour(kind, hour)}
            isChosen={hour === chosen}
            isBusy={hour === checked}
            onPress={() => onChoose({ ...who, date, hour })}
          />
        ))}
      </ScrollView>
    </CustomCard>
  );
});

interface HourProps {
  text: string;
  isChosen: boolean;
  isBusy: boolean;
  onPress: () => void;
}

function Hour({ text, isChosen, isBusy, onPress }: HourProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={useWholeName(text)}
      accessibilityState={{ selected: isChosen, busy: isBusy }}
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [
        styles.hour,
        { borderColor: colors.PRIMARY_60, backgroundColor: isChosen ? colors.PRIMARY : colors.WHITE },
        pressed && styles.pressed,
      ]}
    >
      <Text weight={600} color={isChosen ? 'WHITE' : 'PRIMARY'} style={isBusy && styles.covered}>
        {text}
      </Text>
      {isBusy && (
        <View style={styles.wait}>
          <Spinner size={20} color={isChosen ? colors.WHITE : undefined} />
        </View>
      )}
      <TouchReach />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  // The row ends at the edge of the card, so that members see by an hour that is cut off that there are more.
  row: { marginRight: -16 },
  // The row would cut off the room around the hours that also reacts to a touch.
  hours: { gap: 8, paddingVertical: 6, paddingRight: 16 },
  scrolling: { paddingBottom: 12 },
  hour: { paddingVertical: 6, paddingHorizontal: 12, borderWidth: 1, borderRadius: 8 },
  pressed: { opacity: 0.4 },
  covered: { opacity: 0 },
  wait: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
