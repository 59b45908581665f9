import { Fragment } from 'react';
import { View } from 'react-native';

import { appBrandIcon } from '@/core/brand';
import { useCanceledContract } from '@/core/session';
import { t, Trans } from '@/core/translations';
import { capitalize, formatPersonName, memberName } from '@/core/utils';
import {
  Accordion,
  createStyles,
  CrvDivider,
  CustomHeader,
  HeaderCard,
  InfoCard,
  Layout,
  Text,
  useTheme,
  WarningAlert,
} from '@/design-system';
import { goBack } from '@/navigation/moves';

import { UserTypeEnum } from '../../vocabulary';
import { AccordionData, type AvailableFeature } from './AccordionData';
import { useAvailableFeatures } from './useAvailableFeatures';

/** Tells members of a cancelled contract what they keep. */
export function AvailableFeatures() {
  const styles = useStyles();
  const { colors } = useTheme();
  const { handleAccordionToggle, viewState } = useAvailableFeatures();
  const { accordionOpened, selectedPlan, selectedBeneficiary: member } = viewState;
  const isDependent = member?.tipoUsuarioC === UserTypeEnum.DEPENDENT;
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('AVAILABLE_FEATURES.TITLE')} leftButtonAction={goBack} />}
    >
      <View style={styles.content}>
        <ElapsedTime />
        <View style={styles.box}>
          {AccordionData.map(({ type, title, content }, at) => {
            const isOpen = accordionOpened === type;
            return (
              <Fragment key={type}>
                {at > 0 && <CrvDivider />}
                <Accordion>
                  <Accordion.Header
                    title={title}
                    visible={isOpen}
                    toggleVisible={() => handleAccordionToggle(type)}
                    iconColor={isOpen ? colors.primary : colors.GRAY_TRANSPARENT}
                  />
                  <Accordion.Content visible={isOpen}>
                    <View style={styles.features}>
                      {content.map((feature) => (
                        <Feature key={feature.title} isDependent={isDependent} {...feature} />
                      ))}
                    </View>
                  </Accordion.Content>
                </Accordion>
              </Fragment>
            );
          })}
        </View>
        <View style={[styles.box, styles.card]}>
          <HeaderCard title={t('COMMON.BENEFICIARY_PLAN')} />
          <InfoCard icon="account-circle-filled" text={memberName(member, formatPersonName)} />
          <InfoCard
            mgTop={8}
            icon={appBrandIcon}
            text={capitalize(selectedPlan?.nmPlano)}
            secondText={`${t('COMMON.PLAN_NUMBER')}: ${selectedPlan?.nuContrato ?? ''}`}
          />
        </View>
      </View>
    </Layout>
  );
}

function ElapsedTime() {
  const styles = useStyles();
  const { cancellationDays, canceledPeriodTexts } = useCanceledContract();
  if (cancellationDays === null) return null;
  const { years, days } = canceledPeriodTexts;
  const since = years > 0 ? 'AVAILABLE_FEATURES.ALERT_YEARS_DAYS' : 'AVAILABLE_FEATURES.ALERT_DAYS';
  const values = {
    days,
    years,
    dayPlaceholder: days > 1 ? 'dias' : 'dia',
    yearPlaceholder: years > 1 ? 'anos' : 'ano',
  };
  return (
    <View style={styles.box}>
      <WarningAlert
        type="warning"
        noMarginTop
        radius={8}
        customDescription={
          <Text size={16} lineHeight={24} color="ALERT_WARNING_TEXT">
            <Trans i18nKey={since} values={values} components={{ 1: <Text weight={700} /> }} />
          </Text>
        }
      />
    </View>
  );
}

function Feature({ title, subtitle, dependentSubtitle, isDependent }: AvailableFeature & { isDependent: boolean }) {
  const description = subtitle && ((isDependent && dependentSubtitle) || subtitle);
  return (
    <View>
      <Text size={16} lineHeight={24} color="GRAY_DARK">
        {title}
      </Text>
      {description ? (
        <Text size={14} lineHeight={20} color="GRAY_TEXT">
          {description}
        </Text>
      ) : null}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  content: { padding: 16, gap: 16 },
  box: { backgroundColor: colors.WHITE, borderRadius: 8 },
  features: { gap: 16 },
  card: { padding: 16, gap: 8, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)' },
}));
