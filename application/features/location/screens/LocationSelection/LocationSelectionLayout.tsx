import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { t } from '@/core/translations';
import { TypeLocationFlow } from '@/features/plans';
import {
  Alert,
  Button,
  CustomHeader,
  EmptyState,
  ErrorState,
  Layout,
  PageLoading,
  SearchBar,
  Text,
  useFoundCount,
  useShowFab,
} from '@/design-system';

import { BreadcrumbsLocation } from '../../components/BreadcrumbsLocation';
import { CheckModal, CheckModalEnum } from '../../components/CheckModal';
import { LocationHeader } from '../../components/LocationHeader';
import { MyLocationCard } from '../../components/MyLocationCard';
import { NotFoundLocationModal, type ButtonRecord } from '../../components/NotFoundLocationModal';
import type { LocationPlace } from '../../device/deviceRegion';
import type { PlaceSelection } from '../../usePlaceSelection';
import { ListLocations } from './ListLocations';
import { wordingOf } from './wording';

export interface LocationSelectionLayoutProps {
  selection: PlaceSelection;
  typeLocationFlow: TypeLocationFlow;
  /** The phone's own place, where the choice begins with it. */
  device?: LocationPlace;
  hasRegion?: boolean;
  guideFlow?: boolean;
  isDental?: boolean;
  noUnitsNearYou?: boolean;
  /** In place of the flow's own title. */
  headerTitle?: string;
  /** The way through the steps, in the place of the band's title. */
  subtitleComponent?: ReactNode;
  onSelectRecentLocation?: () => void;
  /** Leaves the screen; without `onBack` only its close button does. */
  onClose: () => void;
  onBack?: () => void;
  onSkipStep?: () => void;
  emptyList: { description: string; primaryButton: ButtonRecord; secondButton?: ButtonRecord };
  notFound: {
    visible: boolean;
    title: string;
    description?: string;
    primaryButton: ButtonRecord;
    secondaryButton?: ButtonRecord;
    onOpen: () => void;
    onClose: () => void;
  };
}

/** Chooses a state and then a city, for whichever flow. */
export function LocationSelectionLayout({
  selection,
  typeLocationFlow,
  device,
  hasRegion = false,
  guideFlow = false,
  isDental = false,
  noUnitsNearYou = false,
  headerTitle,
  subtitleComponent,
  onSelectRecentLocation,
  onClose,
  onBack,
  onSkipStep,
  emptyList,
  notFound,
}: LocationSelectionLayoutProps) {
  const { state, options, isReady, isError, recentLocation } = selection;
  const isCity = state !== undefined;
  const isGuide =
    typeLocationFlow === TypeLocationFlow.GuideMedical || typeLocationFlow === TypeLocationFlow.GuideOdonto;
  const isGlobal = typeLocationFlow === TypeLocationFlow.Global;
  const isAutomatic = Boolean(device?.city) && !device?.invalid;
  const wording = wordingOf({ isCity, hasRegion, guideFlow, isGlobal, isAutomatic });

  useFoundCount(options.length, selection.search);
  const listRef = useRef<FlatList>(null);
  const { showScrollFab, handleScroll } = useShowFab();

  const band = isGuide ? (
    <BreadcrumbsLocation currentStep={isCity ? 2 : 1} onPress={selection.backToStates} />
  ) : (
    <LocationHeader title={wording.band} subtitleComponent={subtitleComponent} />
  );

  return (
    <Layout
      disableScrollView={isReady}
      backgroundColor="GRAY_20"
      header={
        <CustomHeader
          title={headerTitle ?? wording.title}
          leftButtonAction={isCity ? selection.backToStates : onBack}
          rightButtonAction={isGlobal ? undefined : onClose}
        />
      }
      footer={
        onSkipStep && isReady ? (
          <Button mode="text" onPress={onSkipStep}>
            {t('COMMON.NOT_INFORM')}
          </Button>
        ) : null
      }
      scrollFab={isReady}
      scrollFabSectionList={showScrollFab}
      flatListRef={listRef}
    >
      {isReady ? (
        <ListLocations
          // each list begins at its top
          key={state?.value}
          ref={listRef}
          data={options}
          onScroll={handleScroll}
          onSelectedItem={selection.choose}
          titleNotFoundLocation={wording.missing}
          onClickNotFoundLocation={notFound.onOpen}
          header={
            <>
              {band}
              <View style={styles.top}>
                <SearchBar placeholder={wording.search} value={selection.search} onChangeText={selection.setSearch} />
                {noUnitsNearYou && (
                  <Alert type="warning" bold text={t('LOCATIONS.NO_UNITS_NEAR_YOU')} removeMarginTop>
                    <Text>{t('LOCATIONS.SELECT_LOCATION_BELLOW')}</Text>
                  </Alert>
                )}
                {!isCity && recentLocation && onSelectRecentLocation && (
                  <MyLocationCard
                    pressable
                    city={recentLocation.city.name}
                    state={recentLocation.state.name}
                    onPress={onSelectRecentLocation}
                  />
                )}
                {(!isAutomatic || options.length > 0) && (
                  <Text role="heading" weight={600}>
                    {wording.list}
                  </Text>
                )}
              </View>
            </>
          }
          empty={
            <EmptyState
              title={t('LOCATIONS.TITLE_EMPTY_LIST')}
              description={emptyList.description}
              secondaryTitleButton={emptyList.secondButton?.title}
              secondaryActionButton={emptyList.secondButton?.onPress}
              titleButton={emptyList.primaryButton.title}
              buttonAction={isGuide ? undefined : emptyList.primaryButton.onPress}
            />
          }
        />
      ) : (
        <>
          {band}
          {isError ? <ErrorState title={wording.loadingError} /> : <PageLoading />}
        </>
      )}
      <NotFoundLocationModal
        {...notFound}
        headerTitle={t(isCity ? 'COMMON.VERIFY_CITY' : 'COMMON.VERIFY_UF')}
        isDental={isDental}
      />
      <CheckModal
        visible={selection.isAsking}
        typeCheckModal={isCity ? CheckModalEnum.city : CheckModalEnum.state}
        nameLocationSelection={selection.pending?.name ?? ''}
        nameLocationGPS={(isCity ? device?.city : device?.state) ?? ''}
        onClose={selection.cancel}
        onConfirm={selection.confirm}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  top: { gap: 16, padding: 16, paddingBottom: 12 },
});
