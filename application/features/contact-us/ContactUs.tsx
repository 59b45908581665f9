import { keepPreviousData, useMutation, useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState, type RefObject } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Keyboard, View, type ScrollView } from 'react-native';

import { useHeld } from '@/core/query';
import { SendError } from '@/core/reporting';
import { contactsQuery } from '@/core/services';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import {
  Button,
  CustomHeader,
  Layout,
  Loading,
  OneMember,
  SightProvider,
  useFaultFinder,
  useSight,
  useTheme,
} from '@/design-system';
import { HelpService, type NewMessage } from '@/features/help';
import { goBack } from '@/navigation/moves';

import { Form } from './Form';
import { FormResponse } from './FormResponse';
import { outcomeOf, type Outcome } from './outcome';
import { asShown, contactsOnFile, emptyMessage } from './rules';

/** Where the member writes to the customer service. What one has written is never sent as another's. */
export const ContactUs = () => (
  <OneMember>
    <Message />
  </OneMember>
);

function Message() {
  const { selectedBeneficiary } = useAuth();
  const { data, isPending } = useQuery({
    ...contactsQuery(selectedBeneficiary?.cdUsuarioC),
    refetchOnMount: 'always',
    // A new card number loads the contacts again. Without the former ones the form would close meanwhile, and what is
    // being written would be lost.
    placeholderData: keepPreviousData,
  });
  if (useHeld(isPending)) {
    return (
      <Layout backgroundColor="WHITE" header={<Header />}>
        <Loading text={t('COMMON.LOADING')} />
      </Layout>
    );
  }
  return <MessageForm initial={{ ...emptyMessage, ...contactsOnFile(data?.body?.contato) }} />;
}

function Header() {
  const { colors } = useTheme();
  return (
    <CustomHeader
      title={t('HELP.SEND_MESSAGE')}
      leftButtonAction={goBack}
      style={{ backgroundColor: colors.COMPANY_COLOR }}
    />
  );
}

function MessageForm({ initial }: { initial: NewMessage }) {
  // The contacts on file may come anew while the member writes.
  const form = useForm({
    values: initial,
    resetOptions: { keepDirtyValues: true },
    mode: 'onTouched',
    // The first fault may be that of the reason, which is no field to type into.
    shouldFocusError: false,
  });
  const sight = useSight();
  const message = useMessageInSight(sight.scroll);
  const [faultyTurn, setFaultyTurn] = useState(0);
  useFaultFinder(sight, faultyTurn);
  const sending = useMutation({
    mutationFn: async (values: NewMessage): Promise<Outcome> =>
      outcomeOf(await new HelpService().SendMessage(asShown(values))),
    onSuccess: ({ type }) => {
      if (type === 'success') form.reset(emptyMessage, { keepDirtyValues: false });
    },
    onError: SendError,
  });
  const send = form.handleSubmit(
    (values) => {
      Keyboard.dismiss();
      sending.mutate(values);
    },
    () => setFaultyTurn(faultyTurn + 1),
  );
  return (
    <>
      <Layout
        backgroundColor="WHITE"
        isBusy={sending.isPending}
        header={<Header />}
        externalScrollRef={sight.scroll}
        footer={
          <Button mode="contained" disabled={sending.isPending} onPress={() => void send()}>
            {t('CONTACT_US.SEND_MESSAGE')}
          </Button>
        }
      >
        <View ref={sight.start} />
        <SightProvider value={sight}>
          <FormProvider {...form}>
            <Form {...message} />
          </FormProvider>
        </SightProvider>
      </Layout>
      <FormResponse
        isSending={sending.isPending}
        outcome={sending.isError ? { type: 'error' } : sending.data}
        onStay={sending.reset}
      />
    </>
  );
}

/** Keeps the message above the keyboard, whose coming only iOS tells. */
function useMessageInSight(scrollRef: RefObject<ScrollView | null>) {
  const top = useRef(0);
  const hasFocus = useRef(false);
  useEffect(() => {
    const notice = Keyboard.addListener('keyboardWillShow', () => {
      if (hasFocus.current) scrollRef.current?.scrollTo({ y: top.current - 100, animated: true });
    });
    return () => notice.remove();
  }, [scrollRef]);
  return {
    onMessageLayout: ({ nativeEvent }: { nativeEvent: { layout: { y: number } } }) => {
      top.current = nativeEvent.layout.y;
    },
    onMessageFocus: (isFocused: boolean) => {
      hasFocus.current = isFocused;
    },
  };
}
