import type { ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { t, translate } from '@/core/translations';
import { Alert, ControlledTextField, HelperText, MessageField, Text } from '@/design-system';
import type { NewMessage } from '@/features/help';

import { TeamContact } from './FormResponse';
import { Picker } from './Picker';
import { faults, MAX_CHARACTERS, MIN_CHARACTERS } from './rules';

interface FormProps {
  onMessageLayout: ViewProps['onLayout'];
  onMessageFocus: (isFocused: boolean) => void;
}

export function Form({ onMessageLayout, onMessageFocus }: FormProps) {
  const { control, formState, setFocus } = useFormContext<NewMessage>();
  const faultOf = (name: keyof NewMessage) => translate(formState.errors[name]?.message ?? '');

  return (
    <View style={styles.form}>
      <Group title={t('CONTACT_US.MESSAGE_REASON')} fault={faultOf('subject')}>
        <Picker />
      </Group>
      <Group title={t('CONTACT_US.CONTACT_EMAIL')} fault={faultOf('email')}>
        <ControlledTextField
          control={control}
          name="email"
          rules={{ validate: faults.email }}
          label={t('COMMON.EMAIL_PLACEHOLDER')}
          mask="email"
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          maxLength={256}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('phone')}
          error={!!faultOf('email')}
        />
      </Group>
      <Group title={t('CONTACT_US.CONTACT_PHONE_OPTIONAL')} fault={faultOf('phone')}>
        <ControlledTextField
          control={control}
          name="phone"
          rules={{ validate: faults.phone }}
          label={t('COMMON.ENTER_CELL_PHONE')}
          mask="phone"
          keyboardType="phone-pad"
          autoComplete="tel-national"
          error={!!faultOf('phone')}
        />
      </Group>
      <View onLayout={onMessageLayout}>
        <MessageField
          control={control}
          name="message"
          rules={{ validate: faults.message }}
          title={t('CONTACT_US.MESSAGE')}
          label={t('CONTACT_US.MESSAGE_PLACEHOLDER')}
          longest={MAX_CHARACTERS}
          lines={5}
          hint={t('COMMON.MIN_AND_MAX', { min: MIN_CHARACTERS, max: MAX_CHARACTERS })}
          errorText={faultOf('message')}
          onFocus={() => onMessageFocus(true)}
          // The message isn't judged here: members only read that it is too short once they send it.
          onBlur={() => onMessageFocus(false)}
        />
      </View>
      <Alert text={<TeamContact />} removeMarginTop />
    </View>
  );
}

function Group({ title, fault, children }: { title: string; fault: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Text size={16} weight={600} color="GRAY_TEXT">
        {title}
      </Text>
      {children}
      <HelperText error={!!fault} field={title}>
        {fault}
      </HelperText>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, padding: 16, paddingTop: 24 },
  group: { gap: 8 },
});
