import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import {
  BottomDrawer,
  Button,
  DialogIcon,
  Images,
  Picture,
  StepperProgressBar,
  Text,
  Title,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';
import { answerProgram, SchedulePregnancyTaggingEnum } from '@/features/booking-core';

import { useBookingOperations, useStep, useSteps } from '../../../flow';
import type { Choosing } from '../useChoose';
import { useClinicalInstead } from './useClinicalInstead';

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  /** One of `ProgramTypeEnum`. */
  programme?: string;
  choose: Choosing['choose'];
}

/**
 * Asks the member whether they are pregnant, and then whether they want to take part in the programme of their city.
 */
export function ProgrammeDrawer({ modalRef, programme, choose }: Props) {
  const navigation = useNavigation();
  const { next } = useSteps();
  const isOnPage = useStep() === 'programme';
  const { now } = useBookingOperations();
  const bookClinical = useClinicalInstead(choose);
  const [step, setStep] = useState<1 | 2>(1);
  const [sending, setSending] = useState<'yes' | 'no'>();
  const [hasFailed, setHasFailed] = useState(false);
  const { colors } = useTheme();
  const isMorventa = programme === 'MORVENTA';
  const close = () => modalRef.current?.close();
  // Analytics expects this event when the screen opens that contains the drawer, even if the drawer itself never opens.
  useEffect(() => void RegisterEvent(SchedulePregnancyTaggingEnum.SHOW_PREGNANCY_DRAWER), []);

  const answer = async (isWanted: boolean) => {
    if (isWanted) void RegisterEvent(SchedulePregnancyTaggingEnum.CLICK_PREGNANCY_SUBSCRIBE);
    setSending(isWanted ? 'yes' : 'no');
    const isSamePerson = person.hold();
    const isKnown = await answerProgram(isWanted, now().phone).then(
      () => true,
      () => false,
    );
    setSending(undefined);
    // Whoever has left meanwhile is shown nothing.
    if (!isSamePerson() || !navigation.isFocused()) return;
    if (!isKnown) {
      setHasFailed(true);
      // Whoever has closed the drawer meanwhile would take themselves for registered.
      return modalRef.current?.open();
    }
    if (!isWanted) void RegisterEvent(SchedulePregnancyTaggingEnum.CLICK_PREGNANCY_NOT_SUBSCRIBE);
    close();
    const { tapped } = now();
    if (!isWanted && isMorventa && tapped) return choose(tapped, { isAfterProgramme: true });
    next('programme', { type: isWanted ? 'new_registration' : 'not_registered', programType: programme });
  };
  const confirm = () => {
    void RegisterEvent(SchedulePregnancyTaggingEnum.CLICK_PREGNANCY_CONFIRM);
    setStep(2);
  };
  const deny = () => {
    if (isOnPage) void RegisterEvent(SchedulePregnancyTaggingEnum.CLICK_PREGNANCY_DENIED);
    close();
    bookClinical();
  };
  const showAgain = (wanted: typeof step) => () => {
    setStep(wanted);
    setHasFailed(false);
  };
  const forget = showAgain(1);

  if (hasFailed) {
    return (
      <BottomDrawer modalRef={modalRef} onClosed={forget}>
        <View style={[styles.body, styles.centred]}>
          <DialogIcon type="info-filled" />
          <Title size={20} bold center>
            {t('SCHEDULE.PREGNANCY.ERROR.TITLE')}
          </Title>
          <Text size={16} center>
            {t('SCHEDULE.PREGNANCY.ERROR.DESCRIPTION')}
          </Text>
        </View>
        <View style={styles.buttons}>
          <Button mode="contained" onPress={showAgain(2)}>
            {t('SCHEDULE.PREGNANCY.ERROR.TRY_AGAIN')}
          </Button>
          <Button mode="outlined" onPress={close}>
            {t('SCHEDULE.PREGNANCY.ERROR.CLOSE')}
          </Button>
        </View>
      </BottomDrawer>
    );
  }
  return (
    <BottomDrawer modalRef={modalRef} onClosed={forget}>
      <Picture image={Images.schedule.pregnancy} resizeMode="cover" style={styles.picture} />
      <View style={[styles.bar, { backgroundColor: colors.GRAY_TRANSPARENT }]}>
        <StepperProgressBar activeStep={step} totalSteps={2} pdTop={8} pdBottom={8} removeBg />
      </View>
      {step === 1 ? (
        <>
          <View style={styles.body}>
            <Title size={20} bold>
              {t('SCHEDULE.PREGNANCY.DRAWER.STEP_ONE.TITLE')}
            </Title>
            <Text size={16}>{t('SCHEDULE.PREGNANCY.DRAWER.STEP_ONE.DESCRIPTION')}</Text>
          </View>
          <View style={styles.buttons}>
            <Button mode="contained" onPress={confirm}>
              {t('SCHEDULE.PREGNANCY.DRAWER.STEP_ONE.PRIMARY_BUTTON_TEXT')}
            </Button>
            <Button mode="outlined" onPress={deny}>
              {t('SCHEDULE.PREGNANCY.DRAWER.STEP_ONE.SECONDARY_BUTTON_TEXT')}
            </Button>
          </View>
        </>
      ) : (
        <>
          <View style={styles.body}>
            <Title size={20} bold>
              {t(
                isMorventa
                  ? 'SCHEDULE.PREGNANCY.DRAWER.STEP_TWO.ALTERNATIVE_TITLE'
                  : 'SCHEDULE.PREGNANCY.DRAWER.STEP_TWO.TITLE',
              )}
            </Title>
            <Text size={16}>{t('SCHEDULE.PREGNANCY.DRAWER.STEP_TWO.DESCRIPTION')}</Text>
            <Text size={16} weight={600}>
              {t('SCHEDULE.PREGNANCY.DRAWER.STEP_TWO.SUBTITLE')}
            </Text>
          </View>
          <View style={styles.buttons}>
            <Button
              mode="contained"
              loading={sending === 'yes'}
              disabled={sending !== undefined}
              onPress={() => void answer(true)}
            >
              {t('SCHEDULE.PREGNANCY.DRAWER.STEP_TWO.PRIMARY_BUTTON_TEXT')}
            </Button>
            <Button
              mode="outlined"
              loading={sending === 'no'}
              disabled={sending !== undefined}
              onPress={() => void answer(false)}
            >
              {t('SCHEDULE.PREGNANCY.DRAWER.STEP_TWO.SECONDARY_BUTTON_TEXT')}
            </Button>
          </View>
        </>
      )}
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 390 / 230, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  bar: { marginTop: -36 },
  body: { padding: 16, gap: 12 },
  centred: { alignItems: 'center', paddingTop: 32 },
  buttons: { padding: 16, gap: 8 },
});
