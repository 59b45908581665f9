import '../../texts';

import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CustomHeader, FeedbackRequestError, Layout, Skeleton, Text } from '@/design-system';

import { LocationCard } from './LocationCard';
import { useFavoriteLocationsController, type GuideLocation } from './useFavoriteLocationsController';

interface Props {
  /** Takes the chosen place into the guide that mounts this screen. */
  setLocationData: (location: GuideLocation) => void;
}

/** Chooses the place to search around from the addresses that the member keeps. */
export function FavoriteLocationsScreen({ setLocationData }: Props) {
  const { recent, others, isLoading, isError, ...actions } = useFavoriteLocationsController(setLocationData);
  const card = { onPress: actions.handleSelectAddress, onEdit: actions.editAddress };
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t('FAVORITE_LOCATIONS.TITLE')} leftButtonAction={actions.goBack} />}
    >
      <View style={styles.content}>
        {isLoading ? (
          [1, 2, 3].map((bar) => <Skeleton key={bar} width="100%" height={84} rounded radius={8} infinite />)
        ) : isError ? (
          <FeedbackRequestError subtitle={t('COMMON.PLEASE_TRY_AGAIN_FEW_MOMENTS')} onRetry={actions.refetch} />
        ) : (
          <>
            {recent && <LocationCard isRecent data={recent} {...card} />}
            {others.length > 0 && (
              <Text role="heading" weight={600}>
                {t('FAVORITE_LOCATIONS.SELECT_ADDRESS')}
              </Text>
            )}
            {others.map((address) => (
              <LocationCard key={address.cdBeneficiarioEnderecoFavorito} data={address} {...card} />
            ))}
            <Button mode="outlined" onPress={actions.goToNewAddress}>
              {t('FAVORITE_LOCATIONS.ADD_NEW_ADDRESS')}
            </Button>
          </>
        )}
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
});
