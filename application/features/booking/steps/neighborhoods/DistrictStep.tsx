import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { normalizeString, searchFor } from '@/core/utils';
import {
  Button,
  CardListItem,
  CrvDivider,
  CustomHeader,
  Layout,
  ListEmptyState,
  Loaded,
  MessageDialog,
  NameRows,
  QuestionDialog,
  SearchFilter,
  StepperProgressBar,
  useFoundCount,
} from '@/design-system';
import type { NeighborhoodItem } from '@/features/booking-core';
import { openGuide } from '@/features/procedure-search';
import { Navigators } from '@/navigation/names';

import { ChatButton } from '../../components/ChatButton';
import { useBooking, useBookingOperations, useSteps } from '../../flow';
import { useNeighborhoods } from './useNeighborhoods';

/** Lets the member choose one neighbourhood in which to search a dentist, or all of them. */
export function DistrictStep() {
  const { isChange = false } = (useRoute().params ?? {}) as { isChange?: boolean };
  const navigation = useNavigation();
  const { replace, back } = useSteps();
  const { setPlace } = useBookingOperations();
  const district = useBooking(({ scheduleData }) => scheduleData.district);
  const query = useNeighborhoods();
  const [search, setSearch] = useState('');
  const [isLeaving, setIsLeaving] = useState(false);
  const [isMissed, setIsMissed] = useState(false);
  const hasPlace = district !== undefined;
  useEffect(() => {
    if (!hasPlace) back();
  }, [hasPlace, back]);

  const fits = searchFor(search);
  const all = query.data?.list ?? [];
  const shown = all.filter(({ district: name }) => fits(normalizeString(name)));
  useFoundCount(shown.length, search);
  const choose = (one?: NeighborhoodItem) => {
    // A second tap may come while the step is already closing.
    if (!navigation.isFocused()) return;
    setPlace({ ...district, nmBairro: one?.district, neighborhoods: one && [one], incluirBairrosVizinhos: 'N' });
    replace('units');
  };
  const seeGuide = () => {
    setIsMissed(false);
    openGuide(Navigators.DENTAL_GUIDE_NAVIGATOR);
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader
            title={t(isChange ? 'SCHEDULE.ALTER_NEIGHBORHOOD' : 'SCHEDULE.SELECT_NEIGHBORHOOD')}
            leftButtonAction={back}
            rightButtonAction={isChange ? back : () => setIsLeaving(true)}
          />
          {query.data && (
            <>
              <StepperProgressBar activeStep={2} totalSteps={5} pdBottom={12} />
              <SearchFilter.Container>
                <SearchFilter.SearchInput
                  placeholder={t('SCHEDULE.SEARCH_NEIGHBORHOOD')}
                  value={search}
                  onChangeText={setSearch}
                />
              </SearchFilter.Container>
            </>
          )}
        </>
      }
    >
      <View style={styles.list}>
        {/* For all of them nobody needs the list. */}
        {query.isFetched && search === '' && (
          <>
            <CardListItem text={t('DENTAL_GUIDE.ALL_NEIGHBORHOODS')} onPress={() => choose()} />
            <CrvDivider spacing={8} />
          </>
        )}
        <Loaded query={query}>
          {() => (
            <>
              <NameRows
                names={shown.map(({ district: name }) => name)}
                onChoose={(name) => choose(all.find(({ district: other }) => other === name))}
              />
              {shown.length > 0 ? (
                <Button mode="outlined" onPress={() => setIsMissed(true)}>
                  {t('SCHEDULE.DESIRED_NEIGHBORHOOD_NOT_FOUND')}
                </Button>
              ) : (
                <ListEmptyState.Container>
                  <ListEmptyState.Title>{t('COMMON.RESULTS_NOT_FOUND')}</ListEmptyState.Title>
                  <ListEmptyState.Text>{t('SCHEDULE.CONSULT_ODONTO_GUIDE_TEXT')}</ListEmptyState.Text>
                  <ListEmptyState.Actions>
                    <Button mode="contained" onPress={seeGuide}>
                      {t('SCHEDULE.CONSULT_ODONTO_GUIDE_TITLE')}
                    </Button>
                    <ChatButton />
                  </ListEmptyState.Actions>
                  <ListEmptyState.Image />
                </ListEmptyState.Container>
              )}
            </>
          )}
        </Loaded>
        {query.isError && !query.isFetching && <ChatButton />}
      </View>
      <QuestionDialog
        visible={isLeaving}
        title={t('SCHEDULE.CANCEL_ACTION')}
        iconType="confirm"
        heading={t('SCHEDULE.DISCARD_SCHEDULE')}
        text={t('SCHEDULE.DISCARD_ODONTO_SCHEDULE')}
        onDismiss={() => setIsLeaving(false)}
        onConfirm={back}
      />
      <MessageDialog
        visible={isMissed}
        title={t('COMMON.WARNING')}
        iconType="confirm"
        heading={t('SCHEDULE.NEIGHBORHOOD_NOT_FOUND')}
        textSize={18}
        text={t('SCHEDULE.NEIGHBORHOOD_NOT_FOUND_LIST_CONSULT_ODONTO_GUIDE')}
        onDismiss={() => setIsMissed(false)}
      >
        <Button mode="contained" onPress={seeGuide}>
          {t('COMMON.CONSULT_ODONTO_GUIDE')}
        </Button>
      </MessageDialog>
    </Layout>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, padding: 16 } });
