import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { createRatedTypes } from '@/core/database';
import { storeReviewAddress } from '@/core/platform/storeReview';
import { t } from '@/core/translations';
import { Button, CustomHeader, DialogIcon, Layout, MessageDialog, openLink, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

import type { FeedbackMode } from './SatisfactionIndicator';
import { useRateApp } from './useRateApp';

export interface ReviewResultParams {
  isReviewResultSuccessful: boolean;
  /** After a positive one the member is invited to rate in the store too. */
  feedbackType: FeedbackMode;
  scheduleType?: string;
}

/** Says whether the review was saved. */
export function ReviewSubmissionResultScreen({ route }: { route: { params?: ReviewResultParams } }) {
  const { isReviewResultSuccessful = false, feedbackType, scheduleType } = route.params ?? {};
  const { registerRateApp, runningVersion } = useRateApp();
  const [isInvited, setIsInvited] = useState(feedbackType === 'positive');

  const answerInvitation = (version?: string) => {
    setIsInvited(false);
    void registerRateApp({ lastAppointment: scheduleType, ...createRatedTypes(scheduleType, version) });
  };

  return (
    <>
      <Layout
        backgroundColor="WHITE"
        header={<CustomHeader title={t('COMMON.RATING_APP')} rightButtonAction={goBack} />}
        footer={
          <Button mode="contained" onPress={goBack}>
            {t('COMMON.CLOSE')}
          </Button>
        }
      >
        <View style={styles.content}>
          <DialogIcon size="medium" type={isReviewResultSuccessful ? 'success' : 'errored'} />
          <Text role="heading" size={20} bold center color="GRAY_TEXT">
            {t(isReviewResultSuccessful ? 'RATE_APP.REVIEW_HAS_BEEN_SENT' : 'RATE_APP.ERROR_SUBMITTING_REVIEW')}
          </Text>
          <Text size={16} center color="GRAY_TEXT">
            {t(isReviewResultSuccessful ? 'RATE_APP.APPRECIATE_YOUR_CONTRIBUTION' : 'COMMON.TRY_AGAIN_LATER')}
          </Text>
        </View>
      </Layout>
      <RateInStoreModal
        visible={isInvited}
        onClose={() => answerInvitation()}
        onConfirm={() => {
          answerInvitation(runningVersion());
          void openLink(storeReviewAddress());
        }}
      />
    </>
  );
}

interface RateInStoreModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

function RateInStoreModal({ visible, onClose, onConfirm }: RateInStoreModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title={t('COMPONENTS.RATE_IN_STORE_MODAL.KEEP_RATING_US')}
      iconType="info"
      icon="insert-comment-filled"
      heading={t('COMPONENTS.RATE_IN_STORE_MODAL.RATE_US_IN_STORES')}
      text={t('COMPONENTS.RATE_IN_STORE_MODAL.SHARE_YOUR_SATISFACTION')}
      onDismiss={onClose}
    >
      <Button mode="contained" icon="ben-export" onPress={onConfirm}>
        {t('COMPONENTS.RATE_IN_STORE_MODAL.GO_TO_STORE')}
      </Button>
    </MessageDialog>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 16, padding: 24, paddingTop: 64 } });
