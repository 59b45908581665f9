import { StyleSheet, View } from 'react-native';

import { useAuth, useCanceledContract, useIsWithoutRights } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import {
  Button,
  CustomCard,
  Images,
  Picture,
  Section,
  Skeleton,
  Text,
  useLargeLetters,
  useHeldHeight,
} from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import { useConcierge } from '../stay/useConcierge';
import { usePatientData } from '../stay/usePatientData';

/** The home's way into the stay in hospital, for members who are in one. Others, nearly all, see no place kept for it. */
export function MyHospitalizationSection() {
  const { isLoading, isInNone, shouldShowBanner, shouldShowSection } = useMyHospitalizationSectionViewModel();
  const { height, onLayout } = useHeldHeight('hospital-stay', 0, isInNone);
  return (
    <>
      {isLoading && height > 0 && (
        <View style={styles.place}>
          <Skeleton rounded infinite radius={8} width="100%" height={height} />
        </View>
      )}
      {shouldShowBanner && (
        <View onLayout={onLayout}>
          <Section title={t('MY_HOSPITALIZATION.TITLE')} internalPadding>
            <MyHospitalizationBanner />
          </Section>
        </View>
      )}
      {shouldShowSection && <MyHospitalization />}
    </>
  );
}

function useMyHospitalizationSectionViewModel() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight } = useIsWithoutRights();
  const { patientData, isLoading: isStayLoading } = usePatientData();
  const stay = useFeatureFlagQuery(FeatureNameEnum.MY_HOSPITALIZATION);
  const concierge = useFeatureFlagQuery(
    FeatureNameEnum.CONCIERGE,
    selectedBeneficiary?.tipoPlanoC !== PlanTypes.ODONTO,
  );
  const isLoading = stay.isPlaceholderData || isStayLoading;
  const shouldShowBanner = !isLoading && stay.data === true && Boolean(patientData) && !isCancelled;
  return {
    isLoading,
    /** The member is certainly in no hospital. Not set after a failure, because then nobody knows. */
    isInNone: !isLoading && !shouldShowBanner && patientData !== undefined,
    shouldShowBanner,
    shouldShowSection:
      concierge.data === true &&
      infosBeneficiary?.accesses.accessConcierge === true &&
      !isCancelled &&
      !isWithoutRight &&
      !stay.isPlaceholderData &&
      stay.data !== true,
  };
}

function MyHospitalizationBanner() {
  const isLarge = useLargeLetters();
  return (
    <CustomCard borderColor="GRAY_BORDER" style={isLarge ? styles.card : styles.banner}>
      <View style={styles.texts}>
        <Text size={18} color="PRIMARY" bold weight={600} wrap>
          {t('MY_HOSPITALIZATION.ACTIVE_HOSPITALIZATION_BANNER.TITLE')}
        </Text>
        <Text color="GRAY_DARK" wrap>
          {t('MY_HOSPITALIZATION.ACTIVE_HOSPITALIZATION_BANNER.SUBTITLE')}
        </Text>
        <Button mode="contained" onPress={() => goTo(Navigators.MY_HOSPITALIZATION)} style={styles.button}>
          {t('MY_HOSPITALIZATION.ACTIVE_HOSPITALIZATION_BANNER.BUTTON')}
        </Button>
      </View>
      {!isLarge && (
        <Picture image={Images.myHospitalization.banner} alt="" width={112} height={112} style={styles.corner} />
      )}
    </CustomCard>
  );
}

/** For members whose stay the app itself does not show: the hospital's own page. */
function MyHospitalization() {
  const isLarge = useLargeLetters();
  const { open, isOpening, dialog } = useConcierge();
  return (
    <Section title={t('START.MY_HOSPITALIZATION')} internalPadding>
      <CustomCard borderColor="GRAY_BORDER" style={styles.card}>
        <View style={styles.texts}>
          <Text color="PRIMARY" bold weight={600} wrap>
            {t('START.YOU_HAVE_AN_ACTIVE_HOSPITALIZATION')}
          </Text>
          <Text size={14} color="GRAY_DARK" wrap>
            {t('START.ACCESS_THE_SERVICES_AVAILABLE')}
          </Text>
          <Button mode="contained" loading={isOpening} onPress={open} style={styles.button}>
            {t('COMMON.ACCESS')}
          </Button>
        </View>
        {!isLarge && <Picture image={Images.myHospitalization.hospitalization} alt="" width={96} />}
      </CustomCard>
      {dialog}
    </Section>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 16 },
  banner: { flexDirection: 'row', paddingRight: 0, paddingBottom: 0 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 8 },
  button: { alignSelf: 'flex-start', marginBottom: 16 },
  corner: { alignSelf: 'flex-end' },
});
