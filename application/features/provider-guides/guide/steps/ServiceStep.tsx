import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { person, useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { SERVICE_TYPE_ENUM } from '@/core/vocabulary/medicalServiceTypes';
import { Button, CustomCard, EmptyState, Loaded, Text } from '@/design-system';
import { holdPlace } from '@/navigation/place';

import { GuideFrame } from '../components/GuideFrame';
import { DEFAULT_DISTANCE } from '../results/distance';
import { useGuideOperations, useGuideState } from '../store';
import { unitsQuery, useGuideQuery } from '../useGuideQuery';
import { useGuideSteps } from '../useGuideSteps';
import { useManualPlace } from '../useManualPlace';
import { ProductPanel } from './ProductPanel';
import { ServiceTile, StepField, type Tile } from './ServiceFields';
import { canSearch, fieldOf } from './serviceRules';

/** What the member is looking for: a kind of service, and what narrows it. */
export function ServiceStep() {
  const { guide, place, service, specialty, procedure, unitType } = useGuideState((state) => state);
  const { infosBeneficiary } = useAuth();
  const { chooseService, setSpecialty, setProcedure, setUnitType, resetStates } = useGuideOperations();
  const { next, back } = useGuideSteps();
  const choosePlace = useManualPlace();
  const { isSearching, search } = useSearch();
  const query = useGuideQuery('services', [place?.uf, place?.city], () =>
    place ? guide.getServices(place) : Promise.resolve([]),
  );

  const isDental = guide.name === 'dental';
  const hasProcedures = useMedicalToggle(FeatureNameEnum.MEDICAL_GUIDE_SEMANTIC_PROCEDURE_SEARCH);
  const { field, isOpen } = fieldOf(service, isDental, {
    hasProcedures,
    withoutElectiveSpecialty: useMedicalToggle(FeatureNameEnum.DISABLE_SPECIALTY_INPUT_FOR_ELECTIVE_HOSPITAL),
    withoutEmergencySpecialty: useMedicalToggle(FeatureNameEnum.DISABLE_SPECIALTY_INPUT_FOR_EMERGENCY),
  });
  const hasUnitTypes = !isDental && infosBeneficiary?.accesses.ppoProduct === true;

  const tileOf = (value: string): Tile => {
    const { label, icon } = guide.serviceTile(value);
    const isRenamed = hasProcedures && value === SERVICE_TYPE_ENUM.SERVICOS_AUXILIARES;
    const name = isRenamed ? t('MEDICAL_GUIDE.EXAMS_PROCEDURES_AND_TERAPHY') : label;
    return { value, icon, label: name ?? ConvertTitleCase(value) };
  };
  return (
    <GuideFrame
      stage={2}
      subtitle={t('COMMON.DETAILS')}
      onBack={() => {
        back();
        resetStates();
      }}
      footer={
        query.data?.length ? (
          <Button
            mode="contained"
            loading={isSearching}
            disabled={!canSearch({ service, specialty, unitType }, isDental, hasUnitTypes)}
            onPress={isDental ? search : () => next('results')}
          >
            {t('SCHEDULE.BUTTON_RESULT_MEDICAL_GUIDE')}
          </Button>
        ) : null
      }
    >
      <ProductPanel />
      <Loaded query={query}>
        {(services) =>
          services.length === 0 ? (
            <View style={styles.page}>
              <EmptyState
                title={t('COMPONENTS.GUIDE_FLOW.NO_UNITS_FOUNDED')}
                description={t('COMPONENTS.GUIDE_FLOW.EMPTY_CREDENTIAL_PROVIDER')}
                secondaryTitleButton={t('COMPONENTS.GUIDE_FLOW.CHANGE_LOCATION')}
                secondaryActionButton={choosePlace}
              />
            </View>
          ) : (
            <View style={styles.page}>
              <CustomCard style={styles.card}>
                <Text role="heading" size={16} weight={600} color="GRAY_DARK">
                  {t('COMPONENTS.GUIDE_FLOW.CHOOSE_TYPE_SERVICE')}
                </Text>
                <View
                  role="radiogroup"
                  aria-label={t('COMPONENTS.GUIDE_FLOW.CHOOSE_TYPE_SERVICE')}
                  style={styles.tiles}
                >
                  {services.map((value) => (
                    <ServiceTile
                      key={value}
                      tile={tileOf(value)}
                      isSelected={value === service}
                      onPress={() => chooseService(value)}
                    />
                  ))}
                </View>
                {hasUnitTypes && (
                  <StepField
                    title={t('COMMON.UNIT_TYPE')}
                    placeholder={t('MEDICAL_GUIDE.PLACEHOLDER_SELECT_UNIT')}
                    value={unitType?.descricao}
                    onPress={() => next('unitType')}
                    onClear={() => setUnitType()}
                  />
                )}
                {field === 'procedure' ? (
                  <StepField
                    title={t('COMMON.PROCEDURE')}
                    placeholder={t('MEDICAL_GUIDE.SELECT_PROCEDURE.SELECT_PROCEDURE_PLACEHOLDER')}
                    value={ConvertTitleCase(procedure?.nM_PROCEDIMENTO)}
                    hint={t('MEDICAL_GUIDE.SELECT_PROCEDURE.SELECT_PROCEDURE_HELPER_TEXT')}
                    isSearch
                    onPress={() => next('procedure')}
                    onClear={() => setProcedure()}
                  />
                ) : (
                  <StepField
                    title={[t('COMMON.SPECIALTY'), isDental ? '' : t('COMMON.OPTIONAL')].join(' ').trim()}
                    placeholder={t('COMPONENTS.GUIDE_FLOW.CHOOSE_SPECIALTY')}
                    value={ConvertTitleCase(specialty?.name)}
                    disabled={!isOpen}
                    onPress={() => next('specialty')}
                    onClear={isDental ? undefined : () => setSpecialty()}
                  />
                )}
              </CustomCard>
            </View>
          )
        }
      </Loaded>
    </GuideFrame>
  );
}

/** A toggle that only concerns the medical guide. In the dental guide it isn't asked for. */
function useMedicalToggle(name: string): boolean {
  const isMedical = useGuideState(({ guide }) => guide.name === 'medical');
  return useFeatureFlagQuery(name, isMedical).data === true && isMedical;
}

/** The dental guide searches before its results open: a search that fails leaves the form as it is. */
function useSearch() {
  const client = useQueryClient();
  const { next } = useGuideSteps();
  const { guide } = useGuideState((state) => state);
  const { search: currentSearch } = useGuideOperations();
  const member = useAuth().selectedBeneficiary?.cdUsuarioC;
  const [isSearching, setIsSearching] = useState(false);

  const search = async () => {
    const asked = currentSearch();
    if (!asked) return;
    const isSamePerson = person.hold();
    const isHere = holdPlace();
    setIsSearching(true);
    try {
      await client.fetchQuery(unitsQuery(guide, member, asked, DEFAULT_DISTANCE));
      // If the member has gone back or changed something meanwhile, these results are no longer what they want.
      if (isSamePerson() && JSON.stringify(currentSearch()) === JSON.stringify(asked)) next('results');
    } catch (error) {
      SendError(error);
      if (isHere()) showUnexpectedError();
    }
    setIsSearching(false);
  };
  return { isSearching, search: () => void search() };
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  card: { gap: 16 },
  tiles: { gap: 8 },
});
