import { useQuery } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { list, object, optional, text, withDefault } from '@/core/fields';
import { badStatusOf } from '@/core/http';
import { BeneficiaryHttpService } from '@/core/services';
import { useAuth } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { formatPersonName, Mask, memberName } from '@/core/utils';
import {
  Button,
  ControlledRadioButton,
  CustomHeader,
  HeaderContainer,
  HeaderContentWrapper,
  HelperText,
  InfoCard,
  Input,
  Layout,
  Loaded,
  Loading,
  QuestionDialog,
  Text,
  type IconName,
} from '@/design-system';

const contactsAnswer = object({
  contato: withDefault(
    object({
      emails: withDefault(list(object({ email: optional(text) })), []),
      telefones: withDefault(list(object({ telefone: optional(text) })), []),
    }),
    { emails: [], telefones: [] },
  ),
});

interface Kind {
  icon: IconName;
  shown: (value: string) => string;
  kept: (value: string) => string;
  isValid: (value: string) => boolean;
  texts: Record<
    'title' | 'heading' | 'choose' | 'other' | 'field' | 'hint' | 'confirm' | 'discard' | 'notSaved',
    TextKey
  >;
}

/** Their rules are their own: any number with an area code and nine digits, no signs but these in an address. */
const kinds: Record<'phone' | 'email', Kind> = {
  phone: {
    icon: 'smartphone-filled',
    shown: (value) => Mask.phone(value),
    kept: (value) => Mask.unMaskPhone(Mask.phone(value)),
    isValid: (value) => value.length === 11,
    texts: {
      title: 'PHONE_CONFIRM.CUSTOM_HEADER',
      heading: 'PHONE_CONFIRM.HEADER_TITLE',
      choose: 'PHONE_CONFIRM.SELECT_CONFIRM_PHONE',
      other: 'PHONE_CONFIRM.INFORM_ANOTHER_NUMBER',
      field: 'PHONE_CONFIRM.PHONE_TO_CONTACT',
      hint: 'PHONE_CONFIRM.ENTER_PHONE_DDD',
      confirm: 'PHONE_CONFIRM.CONFIRM_PHONE',
      discard: 'PHONE_CONFIRM.WANT_DISCARD_CHANGES',
      notSaved: 'PHONE_CONFIRM.CHANGES_NOT_SAVED',
    },
  },
  email: {
    icon: 'mail-filled',
    shown: (value) => value,
    // Phones put a blank behind an address that they suggest.
    kept: (value) => Mask.email(value),
    isValid: (value) => /^[A-Za-z0-9_.-]+@(?:[A-Za-z0-9-]+\.)+[A-Za-z0-9]{2,}$/.test(value),
    texts: {
      title: 'EMAIL_CONFIRM.CUSTOM_HEADER',
      heading: 'EMAIL_CONFIRM.HEADER_TITLE',
      choose: 'EMAIL_CONFIRM.SELECT_CONFIRM_EMAIL',
      other: 'EMAIL_CONFIRM.INFORM_ANOTHER_EMAIL',
      field: 'EMAIL_CONFIRM.EMAIL_TO_CONTACT',
      hint: 'EMAIL_CONFIRM.ADD_VALID_EMAIL',
      confirm: 'EMAIL_CONFIRM.SELECT_EMAIL',
      discard: 'EMAIL_CONFIRM.WANT_DISCARD_CHANGES',
      notSaved: 'EMAIL_CONFIRM.EMAIL_CHANGES_NOT_SAVED',
    },
  },
};

/** All that the member has registered; one that cannot be used is left out. */
function useRegistered(type: keyof typeof kinds) {
  const { selectedBeneficiary } = useAuth();
  return useQuery({
    queryKey: ['registeredContacts', selectedBeneficiary?.cdUsuarioC],
    queryFn: async () => {
      const { statusCode, body } = await new BeneficiaryHttpService().getContacts();
      if (badStatusOf({ statusCode })) throw new Error(`The contacts were answered with ${statusCode}.`);
      return contactsAnswer.read(body || {}, 'contacts').contato;
    },
    select: ({ emails, telefones }) => {
      const found = type === 'email' ? emails.map(({ email }) => email) : telefones.map(({ telefone }) => telefone);
      return [...new Set(found)].filter((value): value is string => value !== undefined && kinds[type].isValid(value));
    },
    gcTime: 0,
  });
}

export interface ContactChoiceProps {
  type: keyof typeof kinds;
  /** The one in use. */
  current?: string;
  intro: ReactNode;
  onChosen: (value: string) => void;
  onClose: () => void;
}

const OTHER = 'other';

/** Lets the member be reached by another phone or e-mail, for this once. */
export function ContactChoice({ type, current = '', intro, onChosen, onClose }: ContactChoiceProps) {
  const { icon, shown, kept, isValid, texts } = kinds[type];
  const { selectedBeneficiary } = useAuth();
  const query = useRegistered(type);
  // Until the member chooses, the one in use counts: it may come a moment later.
  const [picked, setPicked] = useState<string>();
  const [entered, setEntered] = useState<string>();
  const choice = picked ?? current;
  const typed = entered ?? current;
  // Half a number is no fault while the member types.
  const [isTyping, setIsTyping] = useState(false);
  const [dialog, setDialog] = useState<'confirm' | 'discard'>();

  const registered = query.data ?? [];
  const isOther = !registered.includes(choice);
  const value = isOther ? typed : choice;
  const isWrong = !isTyping && typed !== '' && !isValid(typed);
  const hide = () => setDialog(undefined);

  return (
    <Layout
      header={
        <CustomHeader
          title={t(texts.title)}
          rightButtonAction={() => (value === current ? onClose() : setDialog('discard'))}
        />
      }
      band={
        <HeaderContainer>
          <HeaderContentWrapper>
            <Text size={20} bold weight={600} color="WHITE">
              {t(texts.heading)}
            </Text>
          </HeaderContentWrapper>
        </HeaderContainer>
      }
      footer={
        query.data ? (
          <Button
            mode="contained"
            icon="arrow-right-filled"
            disabled={!isValid(value)}
            hideKeyboardWhenPressed
            onPress={() => (value === current ? onClose() : setDialog('confirm'))}
          >
            {t(texts.confirm)}
          </Button>
        ) : null
      }
    >
      <Loaded query={query} loading={<Loading text={t('COMMON.LOADING')} />}>
        {() => (
          <View style={styles.body}>
            <Text size={16} lineHeight={24}>
              {intro}
            </Text>
            {registered.length > 0 && (
              <View role="radiogroup" aria-label={t(texts.choose)}>
                <ControlledRadioButton.Label label={t(texts.choose)} />
                {[...registered, OTHER].map((one) => (
                  <ControlledRadioButton.RadioButtonComponent
                    key={one}
                    value={one}
                    status={one === (isOther ? OTHER : choice) ? 'checked' : 'unchecked'}
                    component={<Text size={16}>{one === OTHER ? t(texts.other) : shown(one)}</Text>}
                    onPress={() => {
                      setPicked(one);
                      setEntered('');
                    }}
                  />
                ))}
              </View>
            )}
            {isOther && (
              <View style={styles.field}>
                <Input
                  label={t(texts.field)}
                  value={shown(typed)}
                  onChangeText={(next) => setEntered(kept(next))}
                  keyboardType={type === 'phone' ? 'number-pad' : 'email-address'}
                  autoCapitalize="none"
                  autoCorrect={false}
                  error={isWrong}
                  onFocus={() => setIsTyping(true)}
                  onBlur={() => setIsTyping(false)}
                />
                <HelperText alwaysShow error={isWrong} field={t(texts.field)}>
                  {t(texts.hint)}
                </HelperText>
              </View>
            )}
          </View>
        )}
      </Loaded>
      <QuestionDialog
        visible={dialog === 'confirm'}
        title={t('COMMON.CONFIRM_INFORMATION')}
        iconType="default"
        icon={icon}
        heading={t('COMMON.IS_INFORMATION_CORRECT')}
        text={memberName(selectedBeneficiary, formatPersonName)}
        details={<InfoCard icon={icon} text={shown(value)} mgTop={8} />}
        onDismiss={hide}
        cancelLabel={t('COMMON.ALTER')}
        onConfirm={() => onChosen(value)}
      />
      <QuestionDialog
        visible={dialog === 'discard'}
        title={t('COMMON.DISCARD_CHANGES')}
        iconType="info-filled"
        heading={t(texts.discard)}
        text={t(texts.notSaved)}
        onDismiss={hide}
        cancelMode="text"
        onConfirm={onClose}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ body: { padding: 16, gap: 16 }, field: { gap: 4 } });
