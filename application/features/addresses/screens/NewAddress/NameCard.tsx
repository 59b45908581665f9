import { useFormContext } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { ControlledInput, CustomCard, Fault, Icon, Text, TouchReach, useTheme, type IconName } from '@/design-system';

import { nameAddressOptions, valuesNameAddress } from '../../placeNames';
import type { FavoriteValues } from './addressOfForm';

const { other } = valuesNameAddress;

/** The option under which a place's name stands. */
export function optionOf(name = '') {
  if (!name) return undefined;
  return nameAddressOptions.some((option) => option.name === name) ? name : other;
}

interface Props {
  selected?: string;
  onSelect: (option: string) => void;
}

/** The name by which the member knows the place: a usual one or their own. */
export function NameCard({ selected, onSelect }: Props) {
  const { control, setValue, clearErrors } = useFormContext<FavoriteValues>();

  const choose = (name: string) => {
    onSelect(name);
    setValue('addressName', name === other ? '' : name);
    clearErrors('addressName');
  };
  return (
    <CustomCard style={styles.card}>
      <Text role="heading" size={18} weight={600}>
        {t('NEW_ADDRESS.FORM.FAVORITE')}
      </Text>
      <View role="radiogroup" aria-label={t('NEW_ADDRESS.FORM.FAVORITE')} style={styles.options}>
        {nameAddressOptions.map(({ name, icon }) => (
          <NameAddressButton
            key={name}
            name={name}
            iconName={icon}
            hasSelected={name === selected}
            handlePress={() => choose(name)}
          />
        ))}
      </View>
      {selected === other && (
        <ControlledInput control={control} name="addressName" label={t('NEW_ADDRESS.FORM.NAME_LOCATION')} />
      )}
      <Fault control={control} name="addressName" />
    </CustomCard>
  );
}

interface ButtonProps {
  name: string;
  iconName: IconName;
  hasSelected: boolean;
  handlePress: () => void;
}

function NameAddressButton({ name, iconName, hasSelected, handlePress }: ButtonProps) {
  const { colors } = useTheme();
  const color = hasSelected ? colors.WHITE : colors.PRIMARY;
  return (
    <Pressable
      role="radio"
      aria-checked={hasSelected}
      onPress={handlePress}
      style={({ pressed }) => [
        styles.option,
        { backgroundColor: hasSelected ? colors.PRIMARY : colors.GRAY_10 },
        pressed && styles.pressed,
      ]}
    >
      <Icon name={iconName} size={16} color={color} />
      <Text customColor={color}>{name}</Text>
      <TouchReach />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 16,
    borderRadius: 18,
  },
  pressed: { opacity: 0.7 },
});
