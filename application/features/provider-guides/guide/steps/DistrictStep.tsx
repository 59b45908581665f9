import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { normalizeString, searchFor } from '@/core/utils';
import { CustomHeader, Layout, Loaded, NameRows, SearchFilter, useFoundCount } from '@/design-system';

import { MissingHelp, NothingFound } from '../components/Missing';
import { useGuideOperations, useGuideState } from '../store';
import { useGuideQuery } from '../useGuideQuery';
import { useGuideSteps } from '../useGuideSteps';

/** One neighbourhood around the guide's place, or all of them. */
export function DistrictStep() {
  const { back } = useGuideSteps();
  const { setNeighborhood } = useGuideOperations();
  const place = useGuideState((state) => state.place);
  const query = useGuideQuery('neighborhoods', [place], (guide, registration) =>
    place ? guide.getNeighborhoods({ place }, registration) : Promise.resolve([]),
  );
  const [typed, setTyped] = useState('');

  const names = query.data?.map(({ district }) => district) ?? [];
  const entries = names.length > 0 ? [t('DENTAL_GUIDE.ALL_NEIGHBORHOODS'), ...names] : [];
  const fits = searchFor(typed);
  const shown = entries.filter((name) => fits(normalizeString(name)));
  useFoundCount(shown.length, typed);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={
        <>
          <CustomHeader title={t('SCHEDULE.SELECT_NEIGHBORHOOD')} rightButtonAction={back} />
          <SearchFilter.Container>
            <SearchFilter.SearchInput
              placeholder={t('SCHEDULE.SEARCH_NEIGHBORHOOD')}
              value={typed}
              onChangeText={setTyped}
            />
          </SearchFilter.Container>
        </>
      }
    >
      <Loaded query={query}>
        {() => (
          <View style={styles.list}>
            <NameRows
              names={shown}
              onChoose={(name) => {
                setNeighborhood(name);
                back();
              }}
            />
            {shown.length > 0 ? (
              <MissingHelp
                question={t('SCHEDULE.DESIRED_NEIGHBORHOOD_NOT_FOUND')}
                title={t('SCHEDULE.NEIGHBORHOOD_NOT_FOUND')}
                description={t('SCHEDULE.NEIGHBORHOOD_NOT_FOUND_LIST')}
              />
            ) : (
              <NothingFound>{t('SCHEDULE.SEARCHED_NEIGHBORHOOD_NOT_FOUND')}</NothingFound>
            )}
          </View>
        )}
      </Loaded>
    </Layout>
  );
}

const styles = StyleSheet.create({ list: { gap: 8, padding: 16 } });
