import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Alert, CustomHeader, Layout } from '@/design-system';
import { goBack, returnTo } from '@/navigation/moves';
import { MyProfileV2Screens } from '@/navigation/names';

import { SavedAlert } from '../components/SavedAlert';
import { ContactForm } from './ContactForm';
import { storedContact, type ContactKind } from './contactKinds';
import { contactTitle } from './contactTitle';
import { EmailFormatWarning } from './EmailFormatWarning';
import { useChangeContact } from './useChangeContact';
import { useContacts } from './useContacts';

export const PhoneScreen = () => <ContactScreen type="cellphone" />;
export const EmailScreen = () => <ContactScreen type="email" />;

function ContactScreen({ type }: { type: ContactKind }) {
  const { contacts, hasMalformedEmail } = useContacts();
  const [saved, setSaved] = useState<string>();
  const isChanged = saved !== undefined;
  const { change, isAsking, isRefused } = useChangeContact({
    type,
    onChanged: setSaved,
    onAbandoned: () => returnTo(MyProfileV2Screens.REGISTRATION_DATA_LIST),
  });

  const isEmail = type === 'email';
  const group = isEmail ? 'EMAIL' : 'PHONE';
  const label = isEmail ? 'EMAIL' : 'CELLPHONE';
  return (
    <Layout
      backgroundColor="GRAY_20"
      isBusy={isAsking}
      header={<CustomHeader title={contactTitle(type, `REGISTRATION_DATA.${group}.TITLE`)} leftButtonAction={goBack} />}
    >
      <View style={styles.content}>
        <ContactForm
          type={type}
          stored={saved ?? storedContact(type, contacts)}
          field={{ label: t(`REGISTRATION_DATA_MY_PROFILE.LABELS.CONTACT.${label}`) }}
          isAsking={isAsking}
          handleCancel={goBack}
          handleSave={(contact) => {
            setSaved(undefined);
            change(contact);
          }}
        >
          {isRefused && <Alert role="alert" type="errored" bold removeMarginTop text={t('COMMON.TRY_AGAIN_LATER')} />}
          {isEmail && hasMalformedEmail && <EmailFormatWarning />}
          {isChanged && <SavedAlert text={t(`REGISTRATION_DATA.${group}.SUCCESS_MESSAGE`)} />}
          {isEmail && !isChanged && (
            <Alert removeMarginTop text={t('REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.KEEP_UPDATED')} />
          )}
        </ContactForm>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
