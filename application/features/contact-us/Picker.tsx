import { useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Modal, SelectBox, Text, Title, useTheme } from '@/design-system';
import type { NewMessage } from '@/features/help';

import { faults, subjects } from './rules';

/** What the message is about. */
export function Picker() {
  const { trigger } = useFormContext<NewMessage>();
  const { field, fieldState } = useController<NewMessage, 'subject'>({
    name: 'subject',
    rules: { validate: faults.subject },
  });
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const chosen = subjects.find(({ code }) => code === field.value);
  return (
    <>
      <SelectBox
        name={t('CONTACT_US.MESSAGE_REASON')}
        placeholder={t('CONTACT_US.SELECT_REASON')}
        text={chosen && t(chosen.label)}
        error={fieldState.error}
        onPress={() => {
          Keyboard.dismiss();
          setIsOpen(true);
        }}
      />
      <Modal visible={isOpen} label={t('CONTACT_US.SELECT_REASON')} onDismiss={() => setIsOpen(false)}>
        <View style={styles.list}>
          <Title size={16} color="GRAY_PLACEHOLDER" style={styles.heading}>
            {t('CONTACT_US.SELECT_REASON')}
          </Title>
          {subjects.map(({ code, label }) => (
            <Pressable
              key={code}
              role="button"
              accessibilityState={{ selected: code === field.value }}
              onPress={() => {
                field.onChange(code);
                void trigger('subject');
                setIsOpen(false);
              }}
              style={({ pressed }) => [styles.item, pressed && { backgroundColor: colors.GRAY_10 }]}
            >
              <Text size={16} color="GRAY_DARK" weight={code === field.value ? 600 : 400}>
                {t(label)}
              </Text>
            </Pressable>
          ))}
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  heading: { paddingHorizontal: 16, paddingVertical: 12 },
  item: { justifyContent: 'center', minHeight: 48, paddingHorizontal: 16 },
});
