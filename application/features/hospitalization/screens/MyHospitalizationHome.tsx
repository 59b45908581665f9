import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t, type TextKey } from '@/core/translations';
import { getFirstName, memberName } from '@/core/utils';
import {
  Alert,
  Button,
  CustomCard,
  CustomHeader,
  Images,
  Layout,
  Picture,
  Shortcut,
  Skeleton,
  Text,
  useLargeLetters,
  type IconName,
} from '@/design-system';
import { useDeepLinking } from '@/navigation/deepLinking';
import { goBack, goHome, goTo } from '@/navigation/moves';
import { MyHospitalizationScreensEnum as Screens, Navigators, ServicesScreens } from '@/navigation/names';

import { FailedToFetchFeedback, SkeletonLoading } from '../components/StayStates';
import { ActionTypeLoggingAccessEnum, useMyHospitalizationLoggingAccess } from '../stay/accessLog';
import { stayService } from '../stay/MyHospitalizationServiceHttp';
import { useConcierge } from '../stay/useConcierge';
import { usePatientData, type PatientData } from '../stay/usePatientData';
import { BannerCarousel } from './BannerCarousel';
import { loadBanners } from './banners';

/** Where the member follows a stay in hospital. */
export function MyHospitalizationHome() {
  const { selectedBeneficiary } = useAuth();
  const { patientData, isLoading, isError, refetch } = usePatientData();
  const { arrivedByDeepLinking } = useDeepLinking();
  const name = getFirstName(memberName(selectedBeneficiary));
  const leave = async () => ((await arrivedByDeepLinking()) ? goHome() : goBack());

  const content = () => {
    if (isLoading) return <SkeletonLoading />;
    if (isError) return <FailedToFetchFeedback onRetry={() => void refetch()} />;
    return patientData ? <Stay name={name} stay={patientData} /> : <EmptyMyInternationNoActive name={name} />;
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('MY_HOSPITALIZATION.TITLE')} leftButtonAction={() => void leave()} />}
    >
      <View style={isLoading ? undefined : styles.content}>{content()}</View>
    </Layout>
  );
}

const shortcuts: [screen: string, title: TextKey, icon: IconName][] = [
  [Screens.GENERAL_INSTRUCTIONS, 'MY_HOSPITALIZATION.SHORTCUTS.GENERAL_INSTRUCTIONS', 'info-outlined'],
  [Screens.PATIENT_DATA, 'MY_HOSPITALIZATION.SHORTCUTS.PATIENT_DATA', 'person-outline'],
  [Screens.INFORMATION, 'MY_HOSPITALIZATION.SHORTCUTS.INFORMATION', 'assignment-default'],
  [Screens.OPINION, 'MY_HOSPITALIZATION.SHORTCUTS.OPINION', 'text-box-outline'],
  [Screens.PROCEDURE, 'MY_HOSPITALIZATION.SHORTCUTS.PROCEDURE', 'clipboard-pulse-outline'],
  [Screens.EXAMS, 'MY_HOSPITALIZATION.SHORTCUTS.EXAMS', 'clipboard-plus-outline'],
  [Screens.PRESCRIPTION, 'MY_HOSPITALIZATION.SHORTCUTS.PRESCRIPTION', 'needle'],
  [Screens.MEDICAL_VISITS, 'MY_HOSPITALIZATION.SHORTCUTS.MEDICAL_VISITS', 'stethoscope'],
];

function Stay({ name, stay }: { name: string; stay: PatientData }) {
  const isWoman = useAuth().infosBeneficiary?.beneficiary.flSexoUsuarioC === 'FEMININO';
  return (
    <>
      <View>
        <Text role="heading" size={20} bold weight={600} color="GRAY_DARK">
          {t(isWoman ? 'MY_HOSPITALIZATION.HOME.WELCOME_FEM' : 'MY_HOSPITALIZATION.HOME.WELCOME', { name })}
        </Text>
        <Text size={16} color="GRAY_DARK">
          {t('MY_HOSPITALIZATION.HOME.WELCOME_SUBTITLE')}
        </Text>
      </View>
      <HospitalDischargeAlert dischargeDate={stay.dischargePlanTherapeuticDateTime.trim()} />
      {stay.conciergeEnabled && <ConciergeBanner />}
      <View style={styles.shortcuts}>
        {shortcuts.map(([screen, title, icon], index) => (
          <Shortcut
            key={screen}
            item={{ title: t(title), icon, onPress: () => goTo(Navigators.MY_HOSPITALIZATION, screen) }}
            active={index === 0}
            fontSize={14}
            dontBreakLine
          />
        ))}
      </View>
      <Banners />
    </>
  );
}

function HospitalDischargeAlert({ dischargeDate }: { dischargeDate: string }) {
  if (!dischargeDate) return <Alert removeMarginTop bold text={t('MY_HOSPITALIZATION.HOME.NO_PREDICTION_OF_HIGH')} />;
  return (
    <Alert removeMarginTop bold text={t('MY_HOSPITALIZATION.HOME.DISCHARGE_DATE_PREDICTION', { date: dischargeDate })}>
      <Text size={14} color="SHADES_LIGTH">
        {t('MY_HOSPITALIZATION.HOME.DISCHARGE_DATE_PREDICTION_SUBTITLE')}
      </Text>
    </Alert>
  );
}

function ConciergeBanner() {
  const isLarge = useLargeLetters();
  const { open, isOpening, dialog } = useConcierge();
  const log = useMyHospitalizationLoggingAccess();
  const press = () => {
    log(ActionTypeLoggingAccessEnum.CONCIERGE);
    open();
  };
  return (
    <CustomCard style={styles.concierge}>
      <View style={styles.texts}>
        <Text role="heading" color="PRIMARY" bold weight={600} wrap>
          {t('MY_HOSPITALIZATION.CONCIERGE_BANNER.TITLE')}
        </Text>
        <Text size={14} color="GRAY_DARK" wrap>
          {t('MY_HOSPITALIZATION.CONCIERGE_BANNER.DESCRIPTION')}
        </Text>
        <Button mode="contained" loading={isOpening} onPress={press} style={styles.access}>
          {t('COMMON.ACCESS')}
        </Button>
      </View>
      {!isLarge && <Picture image={Images.myHospitalization.conciergeCard} alt="" width={96} />}
      {dialog}
    </CustomCard>
  );
}

function EmptyMyInternationNoActive({ name }: { name: string }) {
  const goToServices = () => goTo(Navigators.SERVICES_NAVIGATOR, ServicesScreens.START, { autoFocus: false });
  const title = `${t('MY_HOSPITALIZATION.EMPTY_STATE.HELLO')} ${name}, ${t('MY_HOSPITALIZATION.EMPTY_STATE.INFORMATION')}`;
  return (
    <CustomCard style={styles.empty}>
      <Text size={20} bold weight={600} color="GRAY_DARK" center>
        {title}
      </Text>
      <Button mode="contained" onPress={goToServices}>
        {t('MY_HOSPITALIZATION.EMPTY_STATE.BACK_TO_SERVICES')}
      </Button>
      <Picture image={Images.myHospitalization.hospitalization} alt="" width={222} height={222} style={styles.center} />
    </CustomCard>
  );
}

function Banners() {
  const person = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { data: isOn = false } = useFeatureFlagQuery(FeatureNameEnum.MY_HOSPITALIZATION_BANNER);
  const { data = [], isLoading } = useQuery({
    queryKey: [stayService().routes.getHomeBanners, 'stay', person],
    queryFn: loadBanners,
    enabled: isOn,
  });
  if (isLoading) return <Skeleton rounded infinite radius={8} width="100%" height={162} />;
  return isOn && data.length > 0 ? <BannerCarousel banners={data} /> : null;
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  shortcuts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  concierge: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 8 },
  access: { alignSelf: 'flex-start' },
  empty: { gap: 16 },
  center: { alignSelf: 'center' },
});
