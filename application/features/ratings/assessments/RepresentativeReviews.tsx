import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CustomHeader, FeedbackRequestError, Layout, Loading } from '@/design-system';
import { goHome } from '@/navigation/moves';

import { Carroussel } from './Carroussel';
import { DisposeModal, RetryDismissModal } from './Modals';
import { useRepresentativeReviewsController } from './useRepresentativeReviewsController';

/** The attendances that wait for the member's opinion. */
export function RepresentativeReviews({ route }: { route: { params?: { carried?: string } } }) {
  const controller = useRepresentativeReviewsController(route.params);
  const { shown, hasSeveral, isLoading, declining } = controller;
  const hasItems = shown.items.length > 0;
  const buttons = hasItems ? (
    <View style={styles.buttons}>
      <Button mode="contained" onPress={controller.handleConfirmAssement}>
        {t('RATE_SERVICE.COMPONENTS.MODAL.BUTTONS.TO_ASSESS')}
      </Button>
      <Button mode="outlined" onPress={controller.handleOpenAbandon}>
        {t('RATE_SERVICE.COMPONENTS.MODAL.BUTTONS.DO_NOT_EVALUATE')}
      </Button>
    </View>
  ) : (
    <Button mode="outlined" onPress={goHome}>
      {t('COMMON.BACK_TO_HOME')}
    </Button>
  );

  const content = () => {
    if (isLoading) return <Loading text={t('COMMON.LOADING')} />;
    if (!hasItems) return <FeedbackRequestError onRetry={controller.retry} />;
    return (
      <Carroussel
        key={shown.list}
        data={shown.items}
        hasSeveral={hasSeveral}
        indexItem={shown.index}
        setIndexItem={controller.setIndex}
      />
    );
  };

  return (
    <>
      <Layout
        disableScrollView
        backgroundColor="GRAY_20"
        header={<CustomHeader title={t(hasSeveral ? 'RATING.RATE_SERVICE_PLURAL' : 'RATING.RATE_SERVICE')} />}
        footer={buttons}
      >
        {content()}
      </Layout>
      <DisposeModal
        visible={declining.isModalDisposedVisible}
        isLoading={declining.isDeclining}
        onClose={controller.handleConfirmAssement}
        onConfirm={controller.handleDisposeAssessment}
      />
      <RetryDismissModal
        visible={declining.visibleDimissRetry}
        isLoadingRetry={declining.isDeclining}
        onClose={declining.close}
        onConfirm={controller.handleDisposeAssessment}
      />
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 8 } });
