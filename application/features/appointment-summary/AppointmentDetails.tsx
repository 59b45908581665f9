import type { ReactNode } from 'react';
import { View } from 'react-native';

import { appBrandIcon } from '@/core/brand';
import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { ConvertTitleCase, Mask, removesSequentialSlashesFromAddress, writeMoment } from '@/core/utils';
import {
  Button,
  companyLogo,
  CopyPaste,
  createStyles,
  CrvDivider,
  HeaderCard,
  InfoCard,
  Picture,
  Section,
  Text,
  useLargeLetters,
  WarningAlert,
  type IconName,
  type WarningAlertProps,
} from '@/design-system';
import { TrevanseBanner } from '@/features/refer-a-friend';

import { SquareDay } from './SquareDay';

/** The cards whose content can still be chosen anew. */
export type Change = 'day' | 'specialty' | 'unit' | 'place';

export interface AppointmentDetailsProps {
  date?: Date;
  provider?: string;
  specialty?: string;
  specialtyIcon?: IconName;
  isExam?: boolean;
  isTelemedicine?: boolean;
  isOdonto?: boolean;
  isSurgery?: boolean;
  clinic?: string;
  address?: string;
  openAddressInMap?: () => void;
  /** The name of the button that does it. */
  mapText?: string;
  observations?: readonly string[];
  phones?: readonly string[];
  city?: string;
  neighborhood?: string;
  /** The state's name. */
  state?: string;
  protocol?: string;
  nameBeneficiary?: string;
  planBeneficiary?: { name?: string; userCard?: string };
  /** The member's own. */
  phone?: string;
  email?: string;
  moreInfo?: string;
  warningButton?: WarningAlertProps['button'];
  /** Invites to recommend the plan. */
  showTrevanse?: boolean;
  /** Told when the member wants to know more about that. */
  onRecommend?: () => void;
  /** Before an appointment is made: what can be changed, and how. The specialty has a card of its own then. */
  changes?: { [Card in Change]?: () => void };
  /** Stand under the date. */
  actions?: ReactNode;
  /** For a picture: with the logo, and nothing to press. */
  isPicture?: boolean;
}

/** The title of a card, with the way to change what it holds. */
function Head({ title, change }: { title: string; change?: () => void }) {
  return <HeaderCard title={title} showChangeButton={change !== undefined} changeButtonPress={change} />;
}

export function AppointmentDetails({ isPicture = false, showTrevanse = true, ...facts }: AppointmentDetailsProps) {
  const styles = useStyles();
  const isLarge = useLargeLetters();
  const { isCancelled } = useCanceledContract();
  const { date, provider, specialty, protocol, planBeneficiary, phone, email, moreInfo, changes } = facts;
  const choice = specialty ? <InfoCard icon={facts.specialtyIcon ?? 'stethoscope'} text={specialty} /> : null;
  return (
    <View style={styles.ground}>
      {isPicture && <Picture image={companyLogo.logo} style={styles.logo} />}
      <Title>{t('COMMON.SCHEDULE_SUMMARY')}</Title>
      <View style={styles.card}>
        <Head title={t('SCHEDULE.DATE_AND_PREFESSIONAL')} change={changes?.day} />
        <View style={[styles.day, !isLarge && styles.row]}>
          {date && <SquareDay date={date} />}
          <View style={[styles.facts, !isLarge && styles.beside]}>
            {date && (
              <Text size={16} weight={600} color="GRAY_DARK">
                {writeMoment(date)}
              </Text>
            )}
            {provider ? <InfoCard icon="medical-services-filled" text={provider} /> : null}
            {!changes && choice}
          </View>
        </View>
        {facts.actions}
      </View>
      {changes && (
        <View style={styles.card}>
          <Head title={t(facts.isExam ? 'COMMON.EXAM' : 'COMMON.SPECIALTY')} change={changes.specialty} />
          {choice}
        </View>
      )}
      <CareUnit {...facts} isPicture={isPicture} />
      <ServiceCity {...facts} />
      {protocol && !facts.isSurgery ? (
        <View style={styles.card}>
          <HeaderCard title={t('COMPONENTS.SCHEDULE_DETAIL.SCHEDULING_PROTOCOL')} />
          <InfoCard
            icon="assignment-filled"
            text={t('COMPONENTS.SCHEDULE_DETAIL.PROTOCOL_NUMBER')}
            secondText={protocol}
          />
        </View>
      ) : null}
      <Title>{t('COMMON.BENEFICIARY_DATA')}</Title>
      <View style={styles.card}>
        <HeaderCard title={t('COMMON.BENEFICIARY_PLAN')} />
        <InfoCard icon="account-circle-filled" text={facts.nameBeneficiary ?? ''} />
        <InfoCard
          icon={appBrandIcon}
          text={planBeneficiary?.name ?? ''}
          secondText={`${t('COMMON.USER_CARD_CODE')}: ${planBeneficiary?.userCard ?? ''}`}
        />
      </View>
      {phone || email ? (
        <View style={styles.card}>
          <HeaderCard title={t('COMMON.CONTACT_INFORMATION')} />
          {phone ? <InfoCard icon="smartphone-filled" text={Mask.phone(phone)} /> : null}
          {email ? <InfoCard icon="mail-filled" text={email} /> : null}
        </View>
      ) : null}
      {moreInfo ? (
        <>
          <Title>{t('COMPONENTS.SCHEDULE_DETAIL.MORE_INFORMATION')}</Title>
          <View style={styles.notice}>
            <WarningAlert
              noMarginTop
              radius={8}
              description={moreInfo}
              button={isPicture ? undefined : facts.warningButton}
            />
          </View>
        </>
      ) : null}
      {showTrevanse && !isPicture && !isCancelled && (
        <Section title={t('COMMON.REFER_AND_EARN')}>
          <View style={styles.notice}>
            <TrevanseBanner handleKnowMoreCallback={facts.onRecommend} />
          </View>
        </Section>
      )}
    </View>
  );
}

function Title({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text role="heading" size={18} weight={600} color="GRAY_DARK" style={styles.title}>
      {children}
    </Text>
  );
}

function CareUnit({
  isTelemedicine = false,
  clinic = '',
  address,
  openAddressInMap,
  mapText = t('COMMON.HOW_TO_GET'),
  observations = [],
  phones = [],
  isPicture,
  changes,
}: AppointmentDetailsProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Head title={t(isTelemedicine ? 'COMMON.SERVICE' : 'COMMON.CARE_UNIT')} change={changes?.unit} />
      <InfoCard
        icon={isTelemedicine ? 'remember-me-filled' : 'location-on-filled'}
        text={clinic}
        secondText={isTelemedicine ? undefined : removesSequentialSlashesFromAddress(address)}
      />
      {!isTelemedicine && !isPicture && openAddressInMap && (
        <Button mode="outlined" icon="map" onPress={openAddressInMap}>
          {mapText}
        </Button>
      )}
      {observations.length > 0 && (
        <>
          <CrvDivider />
          <HeaderCard title={t('COMMON.OBSERVATIONS')} />
          {observations.map((line, place) => (
            <Text key={place} color="GRAY_DARK">
              {line}
            </Text>
          ))}
          {phones.length > 0 && <CrvDivider />}
        </>
      )}
      {phones.length > 0 && (
        <View>
          <Text color="GRAY_DARK">{t('COMMON.PHONES')}</Text>
          {phones.map((phone) => (
            <CopyPaste
              key={phone}
              content={Mask.phone(phone)}
              message={t('COMMON.PHONE_COPIED_SUCCESSFULLY')}
              showPhoneButton
              hideButtons={isPicture}
            />
          ))}
        </View>
      )}
    </View>
  );
}

function ServiceCity({ city, state, neighborhood, isOdonto, isTelemedicine, changes }: AppointmentDetailsProps) {
  const styles = useStyles();
  if (!city || !state || isTelemedicine) return null;
  const [text, secondText] =
    isOdonto && neighborhood
      ? [ConvertTitleCase(neighborhood), `${ConvertTitleCase(city)}/${state}`]
      : [ConvertTitleCase(city), state];
  return (
    <View style={styles.card}>
      <Head title={t('COMMON.SERVICE_CITY')} change={changes?.place} />
      <InfoCard icon="my-location-filled" text={text} secondText={secondText} />
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  ground: { gap: 8, paddingBottom: 16, backgroundColor: colors.GRAY_20 },
  logo: { alignSelf: 'center', marginTop: 24 },
  title: { paddingHorizontal: 16, paddingTop: 16 },
  card: { gap: 8, padding: 16, backgroundColor: colors.WHITE },
  day: { gap: 16 },
  row: { flexDirection: 'row' },
  facts: { gap: 4 },
  beside: { flex: 1 },
  notice: { paddingHorizontal: 16 },
}));
