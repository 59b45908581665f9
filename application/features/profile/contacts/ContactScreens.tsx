import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { failureOf } from '@/core/http';
import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { Alert, CustomHeader, FeedbackRequestError, Layout } from '@/design-system';
import { goBack, returnTo } from '@/navigation/moves';
import { MyProfileV2Screens } from '@/navigation/names';

import { FormSkeleton } from '../components/FormSkeleton';
import { ContactForm } from './ContactForm';
import { contactKinds, type ContactKind } from './contactKinds';
import { EmailFormatWarning } from './EmailFormatWarning';
import { useChangeContact } from './useChangeContact';

export const PhoneScreen = () => <ContactScreen type="cellphone" />;
export const EmailScreen = () => <ContactScreen type="email" />;

function ContactScreen({ type }: { type: ContactKind }) {
  const { selectedBeneficiary } = useAuth();
  const { data, isFetching, refetch } = useQuery(contactsQuery(selectedBeneficiary?.cdUsuarioC));
  const [isChanged, setIsChanged] = useState(false);
  const { change, isAsking, hasFailed } = useChangeContact({
    type,
    onChanged: () => setIsChanged(true),
    onAbandoned: () => returnTo(MyProfileV2Screens.REGISTRATION_DATA_LIST),
  });

  const group = type === 'email' ? 'EMAIL' : 'PHONE';
  const hasNoAnswer = !data || (failureOf(data) !== undefined && isFetching);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t(`REGISTRATION_DATA.${group}.TITLE`)} leftButtonAction={goBack} />}
    >
      <View style={styles.content}>
        {hasNoAnswer ? (
          <FormSkeleton />
        ) : failureOf(data) ? (
          <FeedbackRequestError onRetry={() => void refetch()} />
        ) : (
          <ContactForm
            type={type}
            stored={contactKinds[type].stored(data.body?.contato)}
            field={{
              label: t(
                type === 'email'
                  ? 'REGISTRATION_DATA_MY_PROFILE.LABELS.CONTACT.EMAIL'
                  : 'REGISTRATION_DATA_MY_PROFILE.LABELS.CONTACT.CELLPHONE',
              ),
            }}
            isAsking={isAsking}
            handleCancel={goBack}
            handleSave={(contact) => {
              setIsChanged(false);
              change(contact);
            }}
          >
            {hasFailed && <Alert role="alert" type="errored" bold removeMarginTop text={t('COMMON.TRY_AGAIN_LATER')} />}
            {type === 'email' && judgeContacts(data).email === 'malformed' && <EmailFormatWarning />}
            {isChanged ? (
              <Alert
                role="alert"
                type="success"
                customIcon="check-circle-outline-filled"
                bold
                removeMarginTop
                text={t(`REGISTRATION_DATA.${group}.SUCCESS_MESSAGE`)}
              />
            ) : (
              type === 'email' && (
                <Alert removeMarginTop text={t('REGISTRATION_DATA_MY_PROFILE.CONTACT_INFOS.KEEP_UPDATED')} />
              )
            )}
          </ContactForm>
        )}
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 } });
