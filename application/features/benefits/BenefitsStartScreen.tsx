import { View } from 'react-native';

import { t } from '@/core/translations';
import { CardListItem, createStyles, CrvDivider, Layout, Text } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import { BenefitCard } from './BenefitCard';
import { CarouselOffer } from './marketplace/CarouselOffer';
import { KelvaroCard } from './marketplace/KelvaroCard';
import { useBenefitsController } from './useBenefitsController';

/** What the plan gives besides care. */
export function BenefitsStartScreen() {
  const styles = useStyles();
  const { benefits, hasOffers, hasShop } = useBenefitsController();
  return (
    <Layout backgroundColor="GRAY_20">
      <View style={styles.content}>
        {benefits.map((benefit) => (
          <BenefitCard key={benefit.title} {...benefit} />
        ))}
        {!hasOffers && (
          <>
            <CrvDivider />
            <CardListItem
              icon="help-filled"
              text={t('COMMON.DO_YOU_NEED_HELP')}
              onPress={() => goTo(Navigators.HELP_NAVIGATOR)}
            />
          </>
        )}
        {hasShop && <KelvaroCard />}
      </View>
      {hasOffers && (
        <View style={styles.offers}>
          <Text role="heading" size={20} weight={600} color="GRAY_DARK" style={styles.title}>
            {t('BENEFITS.KELVARO.OFFERS_TITLE')}
          </Text>
          <CarouselOffer />
        </View>
      )}
    </Layout>
  );
}

const useStyles = createStyles(() => ({
  content: { gap: 16, padding: 16 },
  offers: { gap: 12, paddingTop: 8 },
  title: { paddingHorizontal: 16 },
}));
