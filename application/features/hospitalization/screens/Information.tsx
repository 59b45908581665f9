import { StyleSheet, View } from 'react-native';

import { t, Trans, type TextKey } from '@/core/translations';
import { Layout, Text } from '@/design-system';

import { StayCard } from '../components/StayCard';
import { StayHeader } from '../components/StayHeader';

const blocks: [heading: TextKey, text: TextKey][] = [
  [
    'MY_HOSPITALIZATION.INFORMATION.DURING_VISIT_TO_INTENSIVE_UNIT',
    'MY_HOSPITALIZATION.INFORMATION.VISIT_TO_INTENSIVE_UNIT_DESCRIPTION',
  ],
  [
    'MY_HOSPITALIZATION.INFORMATION.ORIENTATIONS_FOR_VISITS_TO_UTI',
    'MY_HOSPITALIZATION.INFORMATION.ORIENTATIONS_FOR_VISITS_TO_UTI_LIST',
  ],
  [
    'MY_HOSPITALIZATION.INFORMATION.DO_NOT_HANDLE_EQUIPMENT',
    'MY_HOSPITALIZATION.INFORMATION.DO_NOT_HANDLE_EQUIPMENT_LIST',
  ],
];

/** What helps on a visit to the intensive-care unit. */
export function Information() {
  return (
    <Layout backgroundColor="GRAY_20" header={<StayHeader title="MY_HOSPITALIZATION.SHORTCUTS.INFORMATION" />}>
      <View style={styles.content}>
        <StayCard>
          <View style={styles.blocks}>
            <Text color="GRAY_DARK">
              <Trans
                i18nKey="MY_HOSPITALIZATION.INFORMATION.DESCRIPTION"
                components={{ 1: <Text bold weight={600} color="GRAY_DARK" /> }}
              />
            </Text>
            {blocks.map(([heading, text]) => (
              <View key={heading}>
                <Text role="heading" bold weight={600} color="GRAY_DARK">
                  {t(heading)}
                </Text>
                <Text color="GRAY_DARK">{t(text)}</Text>
              </View>
            ))}
          </View>
        </StayCard>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 }, blocks: { gap: 16 } });
