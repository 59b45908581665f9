import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter } from '@/core/utils';
import { CardListItem, CustomHeader, Layout, Loaded, Text } from '@/design-system';

import { getUnitTypes } from '../../medical/medicalGuide';
import { useGuideOperations } from '../store';
import { useGuideQuery } from '../useGuideQuery';
import { useGuideSteps } from '../useGuideSteps';

/** Some products have several networks; the member says in which one to look. */
export function UnitTypeStep() {
  const { back } = useGuideSteps();
  const { setUnitType } = useGuideOperations();
  const query = useGuideQuery('unitTypes', [], getUnitTypes);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('MEDICAL_GUIDE.SELECT_UNIT_TYPE')} leftButtonAction={back} />}
    >
      <Loaded query={query}>
        {(types) => (
          <View style={styles.list}>
            <Text weight={600} color="GRAY_SECONDARY">
              {t('SCHEDULE.LOCATION_SELECT.SELECT_OPTION')}
            </Text>
            {types.map(({ codigo, descricao }) => {
              const type = { codigo, descricao: capitalizeOnlyFirstLetter(descricao) };
              const choose = () => {
                setUnitType(type);
                back();
              };
              return (
                <CardListItem key={codigo} text={type.descricao} customEndIcon="arrow-right-filled" onPress={choose} />
              );
            })}
          </View>
        )}
      </Loaded>
    </Layout>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 16 } });
