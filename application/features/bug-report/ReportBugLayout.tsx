import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Button, CustomHeader, Layout, MessageField, Text } from '@/design-system';

import { SentMessageModal } from './SentMessageModal';

const MIN = 10;
const MAX = 4000;

export interface ReportBugLayoutProps {
  firstName: string;
  loading: loadingStatesEnum;
  fireBaseBugReport: (message: string) => Promise<void>;
  goBack: () => void;
}

export function ReportBugLayout({ firstName, loading, fireBaseBugReport, goBack }: ReportBugLayoutProps) {
  const [isSent, setIsSent] = useState(false);
  const { control, formState, handleSubmit } = useForm({ defaultValues: { message: '' }, mode: 'onTouched' });

  const send = handleSubmit(({ message }) => {
    void fireBaseBugReport(message);
    Keyboard.dismiss();
    setIsSent(true);
  });
  const hideModal = () => {
    setIsSent(false);
    // What was not sent stays in the form for another try.
    if (loading !== loadingStatesEnum.ERROR) goBack();
  };

  const call = t('REPORT_BUG.TELL_MUCH_DETAIL');
  return (
    <>
      <Layout
        backgroundColor="WHITE"
        header={
          <CustomHeader
            title={t('COMMON.REPORT_BUG')}
            leftButtonAction={goBack}
            footer={
              <Text size={16} bold color="WHITE">
                {firstName ? `${firstName}, ${call}` : call.charAt(0).toUpperCase() + call.slice(1)}
              </Text>
            }
          />
        }
        footer={
          <Button mode="contained" icon="paper-airplane" disabled={!formState.isValid} onPress={() => void send()}>
            {t('COMMON.SEND')}
          </Button>
        }
      >
        <View style={styles.content}>
          <MessageField
            control={control}
            name="message"
            rules={{ required: true, minLength: MIN, maxLength: MAX }}
            title={t('REPORT_BUG.DESCRIBE_ERROR')}
            label={t('COMMON.ENTER_MESSAGE')}
            longest={MAX}
            hint={t('COMMON.MIN_AND_MAX', { min: MIN, max: MAX })}
            error={!!formState.errors.message}
          />
        </View>
      </Layout>
      <SentMessageModal visible={isSent} loading={loading} hideModal={hideModal} />
    </>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 } });
