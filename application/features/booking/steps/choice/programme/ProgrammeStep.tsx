import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ALBENIRA_CHAT_ROOM, ALBENIRA_ONLINE_CHAT } from '@/core/brand';
import { RegisterEvent } from '@/core/reporting';
import { t, Trans, type TextKey } from '@/core/translations';
import {
  Alert,
  Button,
  CrvDivider,
  Images,
  PageLoading,
  Picture,
  Text,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';
import { SchedulePregnancyTaggingEnum as Events } from '@/features/booking-core';
import { ChatRoomFlow, PhonesDrawer } from '@/features/online-chat';

import { ChatButton } from '../../../components/ChatButton';
import { StepFrame } from '../../../components/StepFrame';
import { useBookingOperations } from '../../../flow';
import { ChoiceHalts } from '../ChoiceHalts';
import type { ProgrammeState } from '../checks';
import { useChoose } from '../useChoose';
import { useClinicalInstead } from './useClinicalInstead';

const log = (event: keyof typeof Events) => void RegisterEvent(Events[event]);

const cards: Record<Exclude<ProgrammeState, 'not_registered'>, [title: TextKey, text: TextKey]> = {
  already_registered: [
    'SCHEDULE.PREGNANCY.SCREEN.ALREADY_REGISTERED_CARD.TITLE',
    'SCHEDULE.PREGNANCY.SCREEN.ALREADY_REGISTERED_CARD.DESCRIPTION',
  ],
  new_registration: [
    'SCHEDULE.PREGNANCY.SCREEN.REGISTERED_CARD.TITLE',
    'SCHEDULE.PREGNANCY.SCREEN.REGISTERED_CARD.DESCRIPTION',
  ],
  in_capitation: [
    'SCHEDULE.PREGNANCY.SCREEN.IN_CAPITATION_CARD.TITLE',
    'SCHEDULE.PREGNANCY.SCREEN.IN_CAPITATION_CARD.DESCRIPTION',
  ],
};

/**
 * Tells members how they stand with the programme of their city for pregnancy and newborns, and how to get an
 * appointment there.
 */
export function ProgrammeStep() {
  const { type, programType } = (useRoute().params ?? {}) as { type?: ProgrammeState; programType?: string };
  const { now } = useBookingOperations();
  const choosing = useChoose();
  const bookClinical = useClinicalInstead(choosing.choose);
  const phones = useRef<BottomDrawerHandle>(null);
  const call = () => phones.current?.open();
  const goOn = () => {
    log('CLICK_CONTINUE_SCHEDULE_HEALTH_PREGNANCY_SUBSCRIBE_SUCCESS');
    const { tapped } = now();
    if (tapped) choosing.choose(tapped, { isAfterProgramme: true });
  };

  return (
    <StepFrame title={t('COMMON.SCHEDULE_APPOINTMENT')} hasSummary>
      {choosing.isChecking ? (
        <PageLoading />
      ) : (
        <View style={styles.cards}>
          {type && type !== 'not_registered' ? (
            <Registered type={type} isMorventa={programType === 'MORVENTA'} onContinue={goOn} onCall={call} />
          ) : (
            <>
              <Exclusive
                onSchedule={() => {
                  log('CLICK_SCHEDULE_CLINIC_GINECO_EXCLUSIVE_SCHEDULE');
                  bookClinical();
                }}
                onCall={call}
              />
              <Subscribe
                onSubscribe={() => {
                  log('CLICK_SUBSCRIBE_ALBENIRA_CARD');
                  choosing.drawers.programme.current?.open();
                }}
              />
            </>
          )}
        </View>
      )}
      <PhonesDrawer modalizeRef={phones} phones={[ALBENIRA_ONLINE_CHAT]} removeMask>
        <Alert type="info" removeMarginTop text={t('SCHEDULE.PREGNANCY.SCREEN.INFO_ALERT')} />
      </PhonesDrawer>
      <ChoiceHalts choosing={choosing} programme={programType} />
    </StepFrame>
  );
}

interface CardProps {
  onCall: () => void;
}

/** Some brands have no chat or no phone number for their programme. */
function ChatWithProgramme({ onPress }: { onPress?: () => void }) {
  if (!ALBENIRA_CHAT_ROOM) return null;
  return <ChatButton mode="contained" room={ChatRoomFlow.ALBENIRA} onPress={onPress} />;
}

function CallProgramme({ onCall }: CardProps) {
  if (!ALBENIRA_ONLINE_CHAT) return null;
  return (
    <Button mode="outlined" icon="phone-filled" onPress={onCall}>
      {t('COMMON.CALL')}
    </Button>
  );
}

interface RegisteredProps extends CardProps {
  type: keyof typeof cards;
  isMorventa: boolean;
  onContinue: () => void;
}

function Registered({ type, isMorventa, onContinue, onCall }: RegisteredProps) {
  const { colors } = useTheme();
  useEffect(() => {
    log(isMorventa ? 'SHOW_HEALTH_PREGNANCY_SUBSCRIBE_SUCCESS' : 'SHOW_ALBENIRA_SUBSCRIBE_SUCCESS');
  }, [isMorventa]);
  const [title, text] =
    isMorventa && type === 'new_registration'
      ? ([
          'SCHEDULE.PREGNANCY.SCREEN.REGISTERED_CARD.ALTERNATIVE_TITLE',
          'SCHEDULE.PREGNANCY.SCREEN.REGISTERED_CARD.ALTERNATIVE_DESCRIPTION',
        ] as const)
      : cards[type];
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <Picture image={Images.schedule.pregnancyCard} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text role="heading" size={20} bold>
          {t(title)}
        </Text>
        <Text size={16}>
          <Trans
            i18nKey={text}
            values={{ whatsappNumber: ALBENIRA_ONLINE_CHAT }}
            components={{ 1: <Text size={16} weight={700} /> }}
          />
        </Text>
        {isMorventa ? (
          <Button mode="contained" onPress={onContinue}>
            {t('SCHEDULE.PREGNANCY.SCREEN.REGISTERED_CARD.ALTERNATIVE_BUTTON_TEXT')}
          </Button>
        ) : (
          <>
            <ChatWithProgramme onPress={() => log('CLICK_PREGNANCY_SPEAK_ONLINE_CHAT')} />
            <CallProgramme
              onCall={() => {
                log('CLICK_PREGNANCY_CALL_PHONE');
                onCall();
              }}
            />
          </>
        )}
      </View>
    </View>
  );
}

function Exclusive({ onSchedule, onCall }: CardProps & { onSchedule: () => void }) {
  const { colors } = useTheme();
  useEffect(() => log('SHOW_EXCLUSIVE_SCHEDULE'), []);
  return (
    <View style={[styles.card, styles.texts, { backgroundColor: colors.WHITE }]}>
      <Text role="heading" size={20} bold>
        {t('SCHEDULE.PREGNANCY.SCREEN.EXCLUSIVE_SCHEDULE.TITLE')}
      </Text>
      <Text size={16}>{t('SCHEDULE.PREGNANCY.SCREEN.EXCLUSIVE_SCHEDULE.DESCRIPTION')}</Text>
      <ChatWithProgramme />
      <CallProgramme onCall={onCall} />
      <CrvDivider />
      <Button mode="outlined" onPress={onSchedule}>
        {t('SCHEDULE.PREGNANCY.SCREEN.EXCLUSIVE_SCHEDULE.BUTTON_AGENDAR')}
      </Button>
      <Picture image={Images.viriZuvozudazUdoveRaduz} alt="" style={styles.centred} />
    </View>
  );
}

function Subscribe({ onSubscribe }: { onSubscribe: () => void }) {
  const { colors } = useTheme();
  useEffect(() => log('SHOW_ALBENIRA_CARD'), []);
  return (
    <View style={[styles.card, { backgroundColor: colors.WHITE }]}>
      <Picture image={Images.schedule.pregnancyCard} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text role="heading" size={16} bold>
          {t('SCHEDULE.PREGNANCY.SCREEN.SUBSCRIBE_CARD.TITLE')}
        </Text>
        <Text>{t('SCHEDULE.PREGNANCY.SCREEN.SUBSCRIBE_CARD.DESCRIPTION')}</Text>
        <Button compact edge="right" icon="arrow-right-filled" onPress={onSubscribe} style={styles.end}>
          {t('SCHEDULE.PREGNANCY.SCREEN.SUBSCRIBE_CARD.PRIMARY_BUTTON_TEXT')}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { padding: 16, gap: 16 },
  card: { borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: 220 },
  texts: { padding: 16, gap: 12 },
  centred: { alignSelf: 'center' },
  end: { alignSelf: 'flex-end' },
});
