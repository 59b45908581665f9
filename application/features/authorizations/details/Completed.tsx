import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t, Trans, type TextKey } from '@/core/translations';
import { Button, IconBox, MessageDialog, Text, useTheme } from '@/design-system';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { useRequestWays } from '../request/useRequestWays';

/** Within how many working days an answer comes. */
const SERVICE_DEADLINES = [
  { label: 'AUTHORIZATION_AND_SOLICITATIONS.EXAM_DEADLINE_INFO', days: 3 },
  { label: 'AUTHORIZATION_AND_SOLICITATIONS.MORE_DEADLINE_INFO', days: 5 },
  { label: 'AUTHORIZATION_AND_SOLICITATIONS.HOSPITALIZATION_DEADLINE_INFO', days: 10 },
] as const satisfies { label: TextKey; days: number }[];

interface CompletedProps {
  heading: TextKey;
  protocol: string;
  onSeeRequests: () => void;
}

/** Something has arrived: by when it is answered, and under which number. Its one way leads to the list. */
function Completed({ heading, protocol, onSeeRequests }: CompletedProps) {
  const { colors } = useTheme();
  return (
    <MessageDialog
      title={t('COMMON.CONCLUSION')}
      dismissable={false}
      iconType="success"
      heading={t(heading)}
      text={
        <Trans
          i18nKey="AUTHORIZATION_AND_SOLICITATIONS.YOUR_REQUEST_IS_IN_PROGRESS"
          components={{ 1: <Text bold weight={600} /> }}
        />
      }
      details={
        <View style={styles.details}>
          <View style={[styles.deadlines, { backgroundColor: colors.GRAY_10 }]}>
            <Text bold weight={600} color="GRAY_DARK">
              {t('AUTHORIZATION_AND_SOLICITATIONS.TITLE_RETURN_DEADLINE')}
            </Text>
            {SERVICE_DEADLINES.map(({ label, days }) => (
              <View key={label}>
                <Text weight={600} color="GRAY_DARK">
                  {t(label)}
                </Text>
                <Text color="GRAY_TEXT">
                  {t('AUTHORIZATION_AND_SOLICITATIONS.DEADLINE_RETURN', { countDays: days })}
                </Text>
              </View>
            ))}
          </View>
          <IconBox
            inverted
            iconName="assignment-filled"
            capitalizeTitle={false}
            title={protocol}
            subtitle={t('AUTHORIZATION_AND_SOLICITATIONS.REQUEST_PROTOCOL')}
          />
        </View>
      }
    >
      <Button mode="contained" onPress={onSeeRequests}>
        {t('AUTHORIZATION_AND_SOLICITATIONS.BACK_IN_PROGRESS_LIST')}
      </Button>
    </MessageDialog>
  );
}

export function NewRequestConfirmationModal({ protocol }: { protocol: string }) {
  const { toListInProgress } = useRequestWays();
  useEffect(() => void RegisterEvent(events.VIEWED_COMPLETION_MODAL), []);
  const seeRequests = () => {
    void RegisterEvent(events.CLICK_GO_BACK_FINISH_AUTOSOL);
    toListInProgress();
  };
  return (
    <Completed
      heading="AUTHORIZATION_AND_SOLICITATIONS.YOUR_REQUEST_WAS_SUCCESSFULLY_COMPLETED"
      protocol={protocol}
      onSeeRequests={seeRequests}
    />
  );
}

export function AttachmentSuccessModal({ protocol }: { protocol: string }) {
  const { toListInProgress } = useRequestWays();
  return (
    <Completed
      heading="AUTHORIZATION_AND_SOLICITATIONS.YOUR_ATTACHMENT_WAS_SUCCESSFULLY_COMPLETED"
      protocol={protocol}
      onSeeRequests={toListInProgress}
    />
  );
}

const styles = StyleSheet.create({
  details: { gap: 16, paddingTop: 16 },
  deadlines: { gap: 8, padding: 16, borderRadius: 8 },
});
