import { Pressable, StyleSheet, View } from 'react-native';

import { createStyles, Icon, SelectBox, Text, useTheme, type IconName } from '@/design-system';

export interface Tile {
  /** The kind of service, as the back end names it. */
  value: string;
  label: string;
  icon?: IconName;
}

interface ShortcutProps {
  tile: Tile;
  isSelected: boolean;
  onPress: () => void;
}

/** One kind of service. */
export function ServiceTile({ tile: { label, icon }, isSelected, onPress }: ShortcutProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.tile, isSelected && styles.selected]}
    >
      {icon && <Icon name={icon} size={20} color={isSelected ? colors.WHITE : colors.PRIMARY} />}
      <Text wrap weight={600} color={isSelected ? 'WHITE' : 'GRAY_DARK'}>
        {label}
      </Text>
    </Pressable>
  );
}

interface FieldProps {
  title: string;
  placeholder: string;
  value?: string;
  hint?: string;
  isSearch?: boolean;
  disabled?: boolean;
  onPress: () => void;
  onClear?: () => void;
}

/** A field that another step fills. */
export function StepField({ title, value, hint, ...box }: FieldProps) {
  return (
    <View style={fixed.field}>
      <Text weight={600} color="GRAY_DARK">
        {title}
      </Text>
      <SelectBox name={title} text={value} aria-haspopup={undefined} {...box} />
      {hint ? (
        <Text size={12} color="GRAY_TEXT">
          {hint}
        </Text>
      ) : null}
    </View>
  );
}

const fixed = StyleSheet.create({ field: { gap: 8 } });

const useStyles = createStyles((colors) => ({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.GRAY_BORDER,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.PRIMARY, backgroundColor: colors.PRIMARY },
}));
