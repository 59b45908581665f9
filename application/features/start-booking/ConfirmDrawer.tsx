import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { Mask, memberName } from '@/core/utils';
import {
  BottomDrawer,
  Button,
  CrvDivider,
  PlanChip,
  ProfileRequiredModal,
  Text,
  Together,
  TouchReach,
  useLargeLetters,
  useProfileWay,
  useTheme,
  WrongContactInfoModalWarning,
  type BottomDrawerHandle,
  type WrongFieldEnum,
} from '@/design-system';

import type { ConfirmRequest, Notice } from './confirmRequest';
import { ContactRow } from './ContactRow';

type Verdicts = ReturnType<typeof judgeContacts>;

/** What stops the member, if anything. Contacts that are empty or can't be read don't. */
function faultOf({ email, phone }: Verdicts): 'missing' | WrongFieldEnum | undefined {
  if (email === 'missing' || phone === 'missing') return 'missing';
  if (email === 'malformed' && phone === 'malformed') return 'BOTH';
  if (phone === 'malformed') return 'PHONE';
  return email === 'malformed' ? 'EMAIL' : undefined;
}

interface Props {
  request: ConfirmRequest;
  onClosed: (notice?: Notice) => void;
}

/** For whom something begins, and how to reach them: asked anew at each opening. */
export function ConfirmDrawer({ request, onClosed }: Props) {
  const { texts, onConfirm, onUpdate, onChangePerson, onPress } = request;
  const { colors } = useTheme();
  const isLarge = useLargeLetters();
  const { selectedBeneficiary, selectedPlan } = useAuth();
  const { data, isFetching } = useQuery({
    ...contactsQuery(selectedBeneficiary?.cdUsuarioC),
    refetchOnMount: 'always',
  });
  const goToProfile = useProfileWay();
  const [fault, setFault] = useState<ReturnType<typeof faultOf>>();
  const [isGoingOn, setIsGoingOn] = useState(false);
  const drawer = useRef<BottomDrawerHandle>(null);
  const notice = useRef<Notice>(undefined);
  // From the first press on, until there is something to correct: the drawer can still be pressed while it closes.
  const isAnswered = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isAnswered.current = false;
    isOpen.current = true;
    drawer.current?.open();
    return () => {
      isOpen.current = false;
    };
  }, [request]);

  const close = () => {
    onPress?.('close');
    drawer.current?.close();
  };
  const verdicts = judgeContacts(data);
  const contacts = data?.body?.contato;

  /** Whether it went on. */
  const goOn = async () => {
    const found = faultOf(verdicts);
    setFault(found);
    if (found) return false;
    notice.current = (await onConfirm(contacts, () => isOpen.current)) ?? undefined;
    close();
    return true;
  };
  const confirm = async () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    onPress?.('confirm');
    setIsGoingOn(true);
    try {
      isAnswered.current = await goOn();
    } catch (error) {
      isAnswered.current = false;
      SendError(error);
      if (isOpen.current) showUnexpectedError();
    }
    setIsGoingOn(false);
  };
  const leaveBy = (press: 'update' | 'person', go?: () => unknown) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    onPress?.(press);
    close();
    void go?.();
  };

  return (
    <BottomDrawer
      modalRef={drawer}
      onClose={() => {
        isOpen.current = false;
      }}
      onClosed={() => onClosed(notice.current)}
      HeaderComponent={<BottomDrawer.Header onClose={close}>{texts.title}</BottomDrawer.Header>}
      FooterComponent={
        <View style={styles.buttons}>
          <CrvDivider />
          <Button
            mode="contained"
            disabled={isFetching || isGoingOn}
            loading={isGoingOn}
            onPress={() => void confirm()}
          >
            {texts.confirm}
          </Button>
          <Button mode="outlined" onPress={leaveBy('update', onUpdate ?? goToProfile)}>
            {texts.update}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        <Text size={16} lineHeight={24} color="GRAY_TEXT">
          {texts.description}
        </Text>
        <View style={[styles.person, { borderColor: colors.GRAY_BORDER }, isLarge && styles.column]}>
          <Together style={[styles.lines, !isLarge && styles.names]}>
            <Text bold weight={600} color="GRAY_DARK" numberOfLines={isLarge ? undefined : 1}>
              {memberName(selectedBeneficiary)}
            </Text>
            <Text color="GRAY_TEXT" numberOfLines={isLarge ? undefined : 1}>
              {selectedPlan?.nmPlano}
            </Text>
            <PlanChip planType={selectedPlan?.tipoPlanoC} size="small" />
          </Together>
          {onChangePerson && (
            <Pressable
              role="button"
              aria-label={t('COMMON.CHANGE_PLAN_BENEFICIARY')}
              onPress={leaveBy('person', onChangePerson)}
            >
              <TouchReach />
              <Text size={16} weight={600} color="PRIMARY">
                {t('COMMON.ALTER')}
              </Text>
            </Pressable>
          )}
        </View>
        <ContactRow
          type="phone"
          value={Mask.phone(contacts?.telefone ?? '')}
          verdict={verdicts.phone}
          isLoading={isFetching}
        />
        <ContactRow type="email" value={Mask.email(contacts?.email)} verdict={verdicts.email} isLoading={isFetching} />
      </View>
      <ProfileRequiredModal visible={fault === 'missing'} onClose={close} />
      <WrongContactInfoModalWarning
        visible={fault !== undefined && fault !== 'missing'}
        wrongField={fault === 'missing' ? undefined : fault}
        onDismiss={close}
      />
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16, paddingTop: 4 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, borderWidth: 1, borderRadius: 8 },
  lines: { gap: 4 },
  column: { flexDirection: 'column', alignItems: 'flex-start' },
  names: { flex: 1 },
  buttons: { gap: 16, padding: 16, paddingTop: 8 },
});
