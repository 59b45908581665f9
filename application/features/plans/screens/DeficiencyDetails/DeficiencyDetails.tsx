import { Fragment } from 'react';
import { View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { createStyles, CrvDivider, CustomHeader, Layout, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { PlanBeneficiaryCard } from '../../components/PlanBeneficiaryCard';
import { endOfGracePeriod, timeUntil } from './gracePeriod';

const specialties = ['Acupuntura', 'Alergologia', 'Neuropediatria', 'Oncologia Clínica/Quimioterapia'];

/** How long the selected beneficiary still waits for some specialties. */
export function DeficiencyDetails() {
  const styles = useStyles();
  const { selectedBeneficiary } = useAuth();
  const end = selectedBeneficiary && endOfGracePeriod(selectedBeneficiary);
  const time = timeUntil(end);
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('DEFICIENCY_DETAILS.CURRENT_SHORTAGES')} leftButtonAction={goBack} />}
    >
      <View style={styles.content}>
        <View style={styles.block}>
          <View>
            <Text size={16} lineHeight={24} weight={600} color="GRAY_DARK">
              {t('DEFICIENCY_DETAILS.GRACE_PERIOD')}
            </Text>
            {time ? (
              <Text size={32} lineHeight={40} weight={600} color="PRIMARY">
                {time}
              </Text>
            ) : null}
            <Text size={14} lineHeight={20} color="GRAY_TEXT">
              {`${t('DEFICIENCY_DETAILS.EXPIRES_IN')} ${end ?? ''}`}
            </Text>
          </View>
          <Text size={16} lineHeight={24} color="GRAY_DARK">
            {t('DEFICIENCY_DETAILS.YOU_CAN_SCHEDULE')}
          </Text>
          <View>
            <Text role="heading" size={16} lineHeight={24} weight={600} color="GRAY_DARK">
              {t('DEFICIENCY_DETAILS.SPECIALTY_LIST')}
            </Text>
            {specialties.map((name, at) => (
              <Fragment key={name}>
                {at > 0 && <CrvDivider />}
                <Text size={16} lineHeight={24} color="GRAY_TEXT" style={styles.specialty}>
                  {name}
                </Text>
              </Fragment>
            ))}
          </View>
        </View>
        <PlanBeneficiaryCard />
      </View>
    </Layout>
  );
}

const useStyles = createStyles((colors) => ({
  content: { gap: 16, paddingVertical: 16 },
  block: { backgroundColor: colors.WHITE, padding: 16, gap: 24 },
  specialty: { paddingVertical: 12 },
}));
