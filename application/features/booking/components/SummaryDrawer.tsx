import type { ReactNode, RefObject } from 'react';
import { Pressable, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { ConvertTitleCase, Mask, memberName } from '@/core/utils';
import {
  BottomDrawer,
  createStyles,
  HeaderCard,
  IconButton,
  InfoCard,
  PlanChip,
  Title,
  useTheme,
  type BottomDrawerHandle,
} from '@/design-system';
import { isAroundPhone, ScheduleTaggingEnum, ScheduleTaggingVariables, TypeLocalEnum } from '@/features/booking-core';

import { isRemote, useBooking, useStep, type Step } from '../flow';
import { ScheduleTypeModal } from './ChangeDialog';
import { addressOf, choiceIcons, placeLines } from './facts';
import { NeighborhoodList } from './NeighborhoodList';
import { titleOf } from './titles';
import { useChanges } from './useChanges';
import { stepLabels } from './useStepEvents';

const { LOCATION, SPECIALTY, EXAM, PROVIDER, NEIGHBORHOOD } = ScheduleTypeModal;

type Event = 'CLICK_CHANGE_SPECIALTY' | 'CLICK_CHANGE_LOCATION' | 'CLICK_CHANGE_NEIGHBORHOOD';
const events: Partial<Record<ScheduleTypeModal, Event>> = {
  [SPECIALTY]: 'CLICK_CHANGE_SPECIALTY',
  [LOCATION]: 'CLICK_CHANGE_LOCATION',
  [NEIGHBORHOOD]: 'CLICK_CHANGE_NEIGHBORHOOD',
};

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
}

/** Shows over the step what the member has chosen so far, with buttons to change it. */
export function SummaryDrawer({ modalRef }: Props) {
  const close = () => modalRef.current?.close();
  const { ask, change, dialog } = useChanges(close);
  const step = useStep();
  const isCounted = useBooking(({ flow }) => flow.rules.isCountedInFull(step));
  const press = (what: ScheduleTypeModal) => {
    const event = events[what];
    if (event && isCounted) {
      void RegisterEvent(ScheduleTaggingEnum[event], {
        [ScheduleTaggingVariables.CURRENT_STEP]: stepLabels[step] ?? '',
      });
    }
    // These changes lose nothing that the member has chosen later, so nobody asks first.
    const isHarmless = what === NEIGHBORHOOD || what === PROVIDER || (what === LOCATION && step === 'choice');
    (isHarmless ? change : ask)(what);
  };
  return (
    <>
      <BottomDrawer modalRef={modalRef} HeaderComponent={<Head onClose={close} />}>
        <Facts step={step} onChange={press} />
      </BottomDrawer>
      {dialog}
    </>
  );
}

/** The whole row closes the drawer. Screen readers find the arrow as its button. */
function Head({ onClose }: { onClose: () => void }) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <Pressable accessible={false} focusable={false} onPress={onClose} style={styles.head}>
      <Title size={20} weight={600} bold color="GRAY_DARK" wrap maxFontSizeMultiplier={1.4}>
        {t('COMMON.SCHEDULE_SUMMARY')}
      </Title>
      <IconButton
        borderless
        icon="expand-more-filled"
        color={colors.PRIMARY}
        label={t('COMMON.CLOSE')}
        onPress={onClose}
      />
    </Pressable>
  );
}

function Facts({ step, onChange }: { step: Step; onChange: (what: ScheduleTypeModal) => void }) {
  const { selectedBeneficiary } = useAuth();
  const booking = useBooking((state) => state);
  const { schedulingType: kind, scheduleData, phone, flow } = booking;
  const { selectedProvider: unit, email, codeSchedule } = scheduleData;
  // If the answers to a triage led to a teleconsultation, its place is not one to go to. So the place before the triage
  // is shown.
  const { district } = (isRemote(booking) && booking.beforeTriage) || scheduleData;
  const isExam = kind === 'EXAM';
  const choice = titleOf(booking);
  const isNew = codeSchedule === undefined;
  const neighborhoods = district?.byManual ? (district.neighborhoods ?? []) : [];
  const hasContacts = kind !== 'ODONTO' || !flow.rules.isCountedInFull(step);
  const [place, state] = isAroundPhone(district)
    ? [t('SCHEDULE_SUMMARY_DRAWER.USING_CURRENT_LOCATION')]
    : placeLines(kind, district);
  return (
    <View>
      <Part isFirst>
        <InfoCard
          icon="account-circle-filled"
          text={memberName(selectedBeneficiary)}
          secondText={selectedBeneficiary?.nmPlano}
        />
        <PlanChip planType={selectedBeneficiary?.tipoPlanoC} size="small" />
      </Part>
      {hasContacts && (phone || email) && (
        <Part title={t('COMMON.CONTACT_INFORMATION')}>
          {phone && <InfoCard icon="smartphone-filled" text={Mask.phone(phone)} />}
          {email && <InfoCard icon="mail-filled" text={email} />}
        </Part>
      )}
      {/* The pages about a programme come before the choice counts. */}
      {step !== 'choice' && choice !== '' && (
        <Part
          title={t(isExam ? 'COMMON.EXAM' : 'COMMON.SPECIALTY')}
          onChange={isNew ? () => onChange(isExam ? EXAM : SPECIALTY) : undefined}
        >
          <InfoCard icon={choiceIcons[kind]} text={choice} />
        </Part>
      )}
      {district && place && kind !== 'TELECONSULTATION' && (
        <Part title={t('COMMON.SERVICE_CITY')} onChange={isNew ? () => onChange(LOCATION) : undefined}>
          <InfoCard icon="my-location-filled" text={place} secondText={state} />
        </Part>
      )}
      {step === 'hours' && unit && (
        <Part title={t('COMMON.CARE_UNIT')} onChange={isExam && isNew ? () => onChange(PROVIDER) : undefined}>
          <InfoCard
            icon={isRemote(booking) ? 'remember-me-filled' : 'location-on-filled'}
            text={ConvertTitleCase(unit.name)}
            secondText={addressOf(unit)}
          />
        </Part>
      )}
      {step === 'units' && neighborhoods.length > 0 && (
        <Part title={t('COMMON.NEIGHBORHOODS')} onChange={() => onChange(NEIGHBORHOOD)}>
          <NeighborhoodList neighborhoods={neighborhoods} isZone={district?.nmTipoLocal === TypeLocalEnum.ZONE} />
        </Part>
      )}
    </View>
  );
}

interface PartProps {
  title?: string;
  onChange?: () => void;
  isFirst?: boolean;
  children: ReactNode;
}

function Part({ title, onChange, isFirst = false, children }: PartProps) {
  const styles = useStyles();
  return (
    <View style={[styles.part, !isFirst && styles.ruled]}>
      {title && <HeaderCard title={title} showChangeButton={onChange !== undefined} changeButtonPress={onChange} />}
      {children}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  head: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8, padding: 16, paddingTop: 32 },
  part: { gap: 8, marginHorizontal: 16, paddingVertical: 16 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.GRAY_DIVIDER },
}));
