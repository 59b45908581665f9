import { View } from 'react-native';

import { t } from '@/core/translations';
import { memberName } from '@/core/utils';
import { Button, createStyles, CustomHeader, Layout, Title } from '@/design-system';

import { PlanCard } from '../../components/PlanCard';
import { planNotice } from '../../components/planNotice';
import { useConfirmPlanBeneficiaryController } from './useConfirmPlanBeneficiaryController';

/** Shows what the member chose before the app opens with it. */
export function ConfirmPlanBeneficiary() {
  const { selectedPlan, selectedBeneficiary, handleGoToHome, handleGoToBeneficiarySelection } =
    useConfirmPlanBeneficiaryController();
  const styles = useStyles();
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader showLogoImage />}
      footer={
        <Button mode="contained" icon="success" onPress={() => void handleGoToHome()}>
          {t('COMMON.CONFIRM')}
        </Button>
      }
    >
      <Header title={t('PLAN_BENEFICIARY.CONFIRM_PLAN_BENEFICIARY')} />
      {selectedPlan && (
        <View style={styles.content}>
          <PlanCard
            changingPlan
            plan={selectedPlan}
            beneficiary={selectedBeneficiary}
            customSubtitle={memberName(selectedBeneficiary)}
            alterText={t('COMMON.ALTER')}
            onPressChangePlan={handleGoToBeneficiarySelection}
            customInfo={planNotice(selectedPlan)}
          />
        </View>
      )}
    </Layout>
  );
}

function Header({ title }: { title: string }) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <Title size={20} lineHeight={32} weight={600} color="WHITE">
        {title}
      </Title>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  band: { backgroundColor: colors.COMPANY_COLOR || colors.PRIMARY, padding: 16, paddingTop: 4 },
  content: { padding: 16 },
}));
