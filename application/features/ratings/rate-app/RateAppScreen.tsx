import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { Button, CustomHeader, HelperText, Layout, MessageField, Text } from '@/design-system';

import { MAX_CHARACTERS, MIN_CHARACTERS } from './getRateAppSchema';
import { SatisfactionIndicator } from './SatisfactionIndicator';
import { useRateAppViewModel, type RateAppParams } from './useRateAppViewModel';

export type { RateAppParams };

export function RateAppScreen({ route }: { route: { params?: RateAppParams } }) {
  return <RateAppScreenView {...useRateAppViewModel(route.params)} />;
}

const say = (key?: string) => (key ? t(key as TextKey) : undefined);

function RateAppScreenView({
  title,
  selectedEmoji,
  setSelectedEmoji,
  handleFeedbackMode,
  control,
  errors,
  isSending,
  onAddFeedback,
  onRateAppDeny,
  hideArrowBackButton,
}: ReturnType<typeof useRateAppViewModel>) {
  const isReasonAsked = selectedEmoji !== undefined && selectedEmoji < 4;
  return (
    <Layout
      backgroundColor="WHITE"
      isBusy={isSending}
      header={
        <CustomHeader
          title={t('COMMON.RATING_APP')}
          {...(hideArrowBackButton ? { rightButtonAction: onRateAppDeny } : { leftButtonAction: onRateAppDeny })}
        />
      }
      footer={
        <Button mode="contained" loading={isSending} onPress={onAddFeedback}>
          {t('RATE_APP.SEND_REVIEW')}
        </Button>
      }
    >
      <View style={styles.content}>
        <Text role="heading" size={20} bold center color="GRAY_TEXT">
          {title && t(title)}
        </Text>
        <View>
          <SatisfactionIndicator
            selectedEmoji={selectedEmoji}
            setSelectedEmoji={setSelectedEmoji}
            setFeedbackMode={handleFeedbackMode}
          />
          <HelperText error={!!errors.score} paddingLeft={0}>
            {say(errors.score?.message)}
          </HelperText>
        </View>
        <Text size={16} color="GRAY_TEXT">
          {t('RATE_APP.REVIEW_IS_EXTREMELY_IMPORTANT')}
        </Text>
        <MessageField
          control={control}
          name="review_comment"
          title={t(isReasonAsked ? 'RATE_APP.COMMENT_YOUR_REVIEW_REQUIRED' : 'RATE_APP.COMMENT_YOUR_REVIEW_OPTIONAL')}
          label={t('COMMON.ENTER_MESSAGE')}
          longest={MAX_CHARACTERS}
          hint={t('COMMON.MIN_AND_MAX', { min: MIN_CHARACTERS, max: MAX_CHARACTERS })}
          errorText={say(errors.review_comment?.message)}
        />
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { padding: 16, gap: 24 } });
