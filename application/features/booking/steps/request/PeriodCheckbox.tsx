import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/translations';
import { DAY_NAMES } from '@/core/utils';
import { Checkbox, HelperText, Text, TouchReach, useTheme } from '@/design-system';
import type { Weekday } from '@/features/booking-core';

import { weekDays, type Period } from './requestForm';

interface ToggleProps {
  isSelected: boolean;
  onPress: () => void;
  children: ReactNode;
  label?: string;
  style?: StyleProp<ViewStyle>;
}

function ToggleButton({ isSelected, onPress, children, label, style }: ToggleProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.toggle,
        { borderColor: colors.TOGGLE_BUTTON_BORDER, backgroundColor: colors.WHITE },
        isSelected && { borderColor: colors.PRIMARY, backgroundColor: colors.PRIMARY },
        pressed && styles.pressed,
        style,
      ]}
    >
      <TouchReach />
      <Text weight={700} bold center color={isSelected ? 'WHITE' : 'PRIMARY'}>
        {children}
      </Text>
    </Pressable>
  );
}

// `DAY_NAMES` begins with Sunday, and `weekDays` with Monday.
const nameOf = (day: Weekday) => DAY_NAMES[(weekDays.indexOf(day) + 1) % 7] ?? '';

interface Props {
  title: string;
  period: Period;
  onChange: (period: Period) => void;
  error?: string;
}

/** Lets the member choose a part of the day, and the days on which it suits them. */
export function PeriodCheckbox({ title, period, onChange, error }: Props) {
  const { checked, weekDays: chosen } = period;
  const hasAll = chosen.length === weekDays.length;
  const toggle = (day: Weekday) =>
    onChange({ checked, weekDays: chosen.includes(day) ? chosen.filter((one) => one !== day) : [...chosen, day] });
  return (
    <View style={styles.period}>
      <Checkbox text={title} isChecked={checked} onPress={() => onChange({ ...period, checked: !checked })} />
      {checked && (
        <>
          <View style={styles.days}>
            {weekDays.map((day) => (
              <ToggleButton
                key={day}
                isSelected={chosen.includes(day)}
                onPress={() => toggle(day)}
                label={`${title}, ${nameOf(day)}`}
                style={styles.day}
              >
                {nameOf(day).charAt(0)}
              </ToggleButton>
            ))}
          </View>
          <ToggleButton isSelected={hasAll} onPress={() => onChange({ checked, weekDays: hasAll ? [] : weekDays })}>
            {t('REQUEST_SCHEDULE.PERIOD_CHECKBOX.SELECT_ALL_WEEK_DAYS')}
          </ToggleButton>
          <HelperText error={error !== undefined} paddingLeft={0}>
            {error}
          </HelperText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  period: { gap: 8 },
  days: { flexDirection: 'row', gap: 8 },
  day: { flex: 1, paddingHorizontal: 0 },
  toggle: { minHeight: 36, borderWidth: 1, borderRadius: 4, justifyContent: 'center', paddingHorizontal: 8 },
  pressed: { opacity: 0.7 },
});
