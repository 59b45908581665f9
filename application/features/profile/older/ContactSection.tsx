import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent, ServicesTaggingEnum } from '@/core/reporting';
import { t } from '@/core/translations';
import {
  Alert,
  Button,
  CustomCard,
  Feedback,
  HelperText,
  Icon,
  Skeleton,
  Text,
  useTheme,
  type IconName,
} from '@/design-system';

import { SavedAlert } from '../components/SavedAlert';
import { ContactForm } from '../contacts/ContactForm';
import { contactKinds, storedContact, type ContactKind } from '../contacts/contactKinds';
import { EmailFormatWarning } from '../contacts/EmailFormatWarning';
import { useChangeContact } from '../contacts/useChangeContact';
import { useContacts } from '../contacts/useContacts';

const kinds = {
  cellphone: {
    title: 'REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.PHONES',
    none: 'REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.WITHOUT_PHONE',
    icons: ['phone-add-filled', 'phone-android-filled'],
    label: 'PROFILE_CHANGE_DATA.CELLPHONE_LABEL',
    placeholder: 'PROFILE_CHANGE_DATA.CELLPHONE_PLACEHOLDER',
    leftWithoutCode: 'PROFILE_CHANGE_DATA.HAVE_TO_VALIDATE_CELLPHONE',
    event: ServicesTaggingEnum.PROFILE_CHANGE_CELL_PHONE,
  },
  email: {
    title: 'REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.EMAIL',
    none: 'REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.WITHOUT_EMAIL',
    icons: ['outgoing-mail-filled', 'mail-filled'],
    label: 'PROFILE_CHANGE_DATA.EMAIL_LABEL',
    placeholder: 'PROFILE_CHANGE_DATA.EMAIL_PLACEHOLDER',
    leftWithoutCode: 'PROFILE_CHANGE_DATA.HAVE_TO_VALIDATE_EMAIL',
    event: ServicesTaggingEnum.PROFILE_CHANGE_EMAIL,
  },
} as const satisfies Record<ContactKind, { icons: readonly [none: IconName, some: IconName]; [text: string]: unknown }>;

type State = 'shown' | 'edited' | 'left without a code' | 'changed';

/** The phone or the e-mail as a card, which becomes a form in place. */
export function ContactSection({ type }: { type: ContactKind }) {
  const [state, setState] = useState<State>('shown');
  const { change, isAsking, isRefused, forgetRefusal } = useChangeContact({
    type,
    onChanged: () => setState('changed'),
    onAbandoned: () => setState('left without a code'),
  });
  const toggle = (next: State) => () => {
    // While a code is being asked for, the request goes on, and the screen for the code opens afterwards.
    if (!isAsking) forgetRefusal();
    setState(next);
    void RegisterEvent(kinds[type].event);
  };

  if (state === 'shown' || state === 'changed') {
    return <ContactCard type={type} isChanged={state === 'changed'} handleChangeToForm={toggle('edited')} />;
  }
  const isLeft = state === 'left without a code';
  return (
    <CustomCard style={styles.card}>
      <Title type={type} />
      <ContactForm
        type={type}
        isStrict
        field={{
          label: t(kinds[type].label),
          placeholder: t(kinds[type].placeholder),
          ...(isLeft && { error: true, onFocus: type === 'cellphone' ? () => setState('edited') : undefined }),
        }}
        hint={<HelperText error={isLeft}>{t(kinds[type].leftWithoutCode)}</HelperText>}
        isAsking={isAsking}
        handleCancel={toggle('shown')}
        handleSave={change}
      >
        {isRefused && (
          <Alert role="alert" type="errored" removeMarginTop text={t('PROFILE_CHANGE_DATA.SUBMIT_FORM_ERROR')} />
        )}
        {type === 'email' && (
          <Alert removeMarginTop text={t('REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.KEEP_UPDATED')} />
        )}
      </ContactForm>
    </CustomCard>
  );
}

function Title({ type }: { type: ContactKind }) {
  return (
    <Text size={14} bold weight={600} color="GRAY_PLACEHOLDER">
      {t(kinds[type].title)}
    </Text>
  );
}

interface ContactCardProps {
  type: ContactKind;
  isChanged: boolean;
  handleChangeToForm: () => void;
}

function ContactCard({ type, isChanged, handleChangeToForm }: ContactCardProps) {
  const { colors } = useTheme();
  const { contacts, isLoading, hasFailed, hasMalformedEmail, retry } = useContacts();
  const contact = storedContact(type, contacts);
  const [noneIcon, icon] = kinds[type].icons;
  return (
    <CustomCard about={t(kinds[type].title)} style={styles.card}>
      <Title type={type} />
      {type === 'email' && hasMalformedEmail && <EmailFormatWarning />}
      {isChanged && <SavedAlert text={t('REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.INFO_CHANGED')} />}
      {hasFailed ? (
        <Feedback
          iconType="info-filled"
          noMarginTop
          title={t('REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.ERROR_TITLE')}
          subtitle={t('REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.ERROR_SUBTITLE')}
        >
          <Button mode="outlined" icon="reload" onPress={retry} style={styles.retry}>
            {t('REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.TRY_AGAIN')}
          </Button>
        </Feedback>
      ) : (
        <>
          <View style={styles.row}>
            {isLoading ? (
              <Skeleton width={200} height={20} rounded infinite />
            ) : (
              <>
                <Icon name={contact ? icon : noneIcon} size={20} color={colors.PRIMARY} />
                <Text size={16} color={contact ? 'GRAY_DARK' : 'GRAY_PLACEHOLDER'} style={styles.value}>
                  {contact ? contactKinds[type].shown(contact) : t(kinds[type].none)}
                </Text>
              </>
            )}
          </View>
          <Button edge="right" style={styles.edit} onPress={handleChangeToForm}>
            {t(contact ? 'COMMON.ALTER' : 'REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.REGISTER')}
          </Button>
        </>
      )}
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1 },
  edit: { alignSelf: 'flex-end' },
  retry: { marginTop: 16 },
});
