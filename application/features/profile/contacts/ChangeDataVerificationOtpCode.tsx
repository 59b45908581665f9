import { useRoute } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { badStatusOf } from '@/core/http';
import { runningTime } from '@/core/platform/foreground';
import { readAnew } from '@/core/query';
import { SendError } from '@/core/reporting';
import { contactsChanged, contactsQuery } from '@/core/services';
import { person, session } from '@/core/session';
import { t } from '@/core/translations';
import { spokenTime } from '@/core/utils';
import {
  Alert,
  Button,
  CELL_COUNT,
  CodeInput,
  CustomHeader,
  formatWait,
  Images,
  InSight,
  Labelled,
  Layout,
  Loading,
  OneMember,
  Picture,
  SightProvider,
  Text,
  useSecondsUntil,
  useSight,
  VerificationCodeStates,
} from '@/design-system';
import { carried } from '@/navigation/carried';
import { goBack, useWayBack } from '@/navigation/moves';

import { contactKinds, storedContact } from './contactKinds';
import { contactTitle } from './contactTitle';
import type { ContactToConfirm } from './useChangeContact';

/** A code can be asked for again after two minutes. */
const WAIT = 120_000;

type Outcome = 'changed' | 'refused' | 'unknown';

/** `isRepeated`: nobody knows what became of the same code before. */
async function confirm({ type, data }: ContactToConfirm, token: string, isRepeated: boolean): Promise<Outcome> {
  const isSamePerson = person.hold();
  const memberCode = session().selectedBeneficiary?.cdUsuarioC;
  const answer = await contactKinds[type].save(data, token);
  const isRefused = answer.statusCode === 422;
  let isChanged = answer.statusCode === 200;
  // The code is spent if a request arrived: the contact on file tells.
  if ((badStatusOf(answer) === 'noAnswer' || (isRefused && isRepeated)) && isSamePerson()) {
    const contacts = await readAnew(contactsQuery(memberCode)).catch(SendError);
    isChanged = contactKinds[type].sent(storedContact(type, contacts?.body?.contato)) === data;
  }
  if (!isChanged) return isRefused ? 'refused' : 'unknown';
  void contactsChanged(memberCode, { [contactKinds[type].name]: data });
  return 'changed';
}

/** Takes the code that went to a new phone or e-mail. Its last digit sends it. */
export function ChangeDataVerificationOtpCode() {
  const contact = carried<ContactToConfirm>(useRoute().params);
  useEffect(() => {
    if (!contact) goBack();
  }, [contact]);
  if (!contact) return null;
  return (
    <OneMember>
      <CodeEntry {...contact} />
    </OneMember>
  );
}

function CodeEntry(contact: ContactToConfirm) {
  const { type, data } = contact;
  const [token, setToken] = useState('');
  const [codeStatus, setCodeStatus] = useState<VerificationCodeStates>(VerificationCodeStates.PENDING);
  const [nextCodeAt, setNextCodeAt] = useState(() => runningTime() + WAIT);
  const seconds = useSecondsUntil(nextCodeAt);

  const close = useWayBack();

  const [unsureOf, setUnsureOf] = useState<string>();
  const confirmation = useMutation({ mutationFn: (code: string) => confirm(contact, code, code === unsureOf) });
  const handleConfirmOTP = (code: string) => {
    setCodeStatus(VerificationCodeStates.PENDING);
    confirmation.mutate(code, {
      onSuccess: (outcome) => {
        if (outcome === 'unknown') setUnsureOf(code);
        if (outcome === 'refused') setCodeStatus(VerificationCodeStates.INCORRECT);
        if (outcome !== 'changed') return;
        close();
        contact.onChanged(data);
      },
    });
  };
  const resending = useMutation({
    mutationFn: async () => {
      const answer = await contactKinds[type].askForCodeAgain(data);
      if (badStatusOf(answer)) throw new Error(`No other code was sent: ${answer.statusCode}`);
    },
  });
  const handleResendCode = () => resending.mutate(undefined, { onSuccess: () => setNextCodeAt(runningTime() + WAIT) });

  const isEmail = type === 'email';
  const isWaiting = seconds > 0;
  const wait = `${t('PROFILE_CHANGE_DATA.RESEND_IN')} ${formatWait(seconds)}`;
  const sight = useSight();
  const isUnknown = confirmation.data === 'unknown' || confirmation.isError;
  return (
    <Layout
      externalScrollRef={sight.scroll}
      backgroundColor="WHITE"
      isHeld={confirmation.isPending}
      header={
        <CustomHeader
          title={contactTitle(
            type,
            isEmail ? 'PROFILE_CHANGE_DATA.CHANGE_EMAIL' : 'PROFILE_CHANGE_DATA.CHANGE_CELLPHONE',
          )}
          leftButtonAction={() => {
            goBack();
            contact.onAbandoned();
          }}
        />
      }
      footer={
        confirmation.isPending ? undefined : (
          <Button
            mode={isWaiting ? 'contained' : 'outlined'}
            disabled={isWaiting}
            loading={resending.isPending}
            spoken={isWaiting ? spokenTime(wait) : undefined}
            onPress={handleResendCode}
          >
            {isWaiting ? wait : t('PROFILE_CHANGE_DATA.RESEND')}
          </Button>
        )
      }
    >
      {confirmation.isPending ? (
        <Loading text={t('PROFILE_CHANGE_DATA.LOADING')} />
      ) : (
        <View ref={sight.start} style={styles.content}>
          <View style={styles.picture}>
            <Picture alt="" image={Images.changeDataVerificationOtp} />
          </View>
          <View>
            <Text size={16} color="GRAY_DARK">
              {t(isEmail ? 'PROFILE_CHANGE_DATA.SUBTITLE_EMAIL' : 'PROFILE_CHANGE_DATA.SUBTITLE_CELLPHONE')}
            </Text>
            <Text size={16} bold weight={600} color="GRAY_DARK">
              {contactKinds[type].shown(data)}
            </Text>
          </View>
          <Labelled label={t('PROFILE_CHANGE_DATA.SECURITY_CODE')}>
            <CodeInput
              cellCount={CELL_COUNT}
              inputValue={token}
              codeStatus={codeStatus}
              setInputValue={(code) => {
                setToken(code);
                confirmation.reset();
                if (code.length === CELL_COUNT) handleConfirmOTP(code);
              }}
            />
          </Labelled>
          <SightProvider value={sight}>
            {codeStatus !== VerificationCodeStates.PENDING && (
              <InSight>
                <Alert role="alert" type="errored" removeMarginTop text={t('PROFILE_CHANGE_DATA.OTP_INCORRECT')} />
              </InSight>
            )}
            {resending.isError && (
              <InSight>
                <Alert role="alert" type="errored" removeMarginTop text={t('RESEND_VERIFICATION_CODE.TRY_AGAIN')} />
              </InSight>
            )}
            {isUnknown && (
              <InSight>
                <Alert
                  role="alert"
                  type="errored"
                  removeMarginTop
                  text={t('PROFILE_CHANGE_DATA.OTP_FAILED')}
                  button={{ label: t('COMMON.RETRY'), onPress: () => handleConfirmOTP(token) }}
                />
              </InSight>
            )}
          </SightProvider>
        </View>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16 },
  picture: { alignItems: 'center' },
});
