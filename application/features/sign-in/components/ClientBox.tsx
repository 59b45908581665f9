import { StyleSheet, View } from 'react-native';

import { appBrandPlansLink } from '@/core/brand';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, CustomCard, Images, openLink, Picture, Text, useTheme } from '@/design-system';

import { LoginTaggingEnum } from '../names';

/** Leads people without a plan to the brand's sales page. */
export function ClientBox() {
  const { colors } = useTheme();
  const simulate = async () => {
    await openLink(appBrandPlansLink);
    await RegisterEvent(LoginTaggingEnum.CLICK_SIMULATE_YOUR_PLAN);
  };
  return (
    <CustomCard style={[styles.card, { backgroundColor: colors.PRIMARY_20 }]}>
      <View style={styles.header}>
        <Text wrap size={20} weight={600} color="PRIMARY_TEXT" style={styles.title}>
          {t('LOGIN.TAKE_CARE_HEALTH_YOU_LOVE')}.
        </Text>
        <Picture image={Images.simulatePlan} alt="" height={80} />
      </View>
      <Text size={16}>{t('LOGIN.COMPLETE_COVERAGE_NETWORK')}.</Text>
      <Button mode="outlined" icon="arrow-right-filled" onPress={() => void simulate()}>
        {t('LOGIN.SIMULATE_PLAN')}
      </Button>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
