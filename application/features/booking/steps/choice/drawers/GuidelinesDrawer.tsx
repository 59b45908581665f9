import { useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { t, Trans } from '@/core/translations';
import { ConvertGuidelines } from '@/core/utils';
import { BottomDrawer, Button, Checkbox, Text, type BottomDrawerHandle } from '@/design-system';

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  exam: string;
  /** Empty if there is nothing to prepare, and missing if nobody knows yet. */
  text?: string;
  onContinue: () => void;
}

/** Shows how to prepare for the exam. The member goes on after they have read it, or at once if it didn't load. */
export function GuidelinesDrawer({ modalRef, exam, text, onContinue }: Props) {
  const isKnown = text !== undefined;
  const [isRead, setIsRead] = useState(false);
  const close = () => modalRef.current?.close();
  return (
    <BottomDrawer
      modalRef={modalRef}
      onClosed={() => setIsRead(false)}
      HeaderComponent={<BottomDrawer.Header onClose={close}>{t('COMMON.GUIDANCE')}</BottomDrawer.Header>}
      FooterComponent={
        <View style={styles.footer}>
          {isKnown && (
            <Checkbox
              text={t('SCHEDULE.AWARE_AND_SCHEDULE')}
              isChecked={isRead}
              ignoreDefaultChecking
              onPress={() => setIsRead(!isRead)}
            />
          )}
          <Button
            mode="contained"
            disabled={isKnown && !isRead}
            onPress={() => {
              close();
              onContinue();
            }}
          >
            {t('COMMON.CONTINUE')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        <Text size={16} weight={600}>
          {`${t('SCHEDULE.ATTENTION_BEFORE_SCHEDULING_EXAM')}!`}
        </Text>
        {isKnown && (
          <Text size={16}>
            <Trans
              i18nKey="COMMON.EXAM_ORIENTATIONS"
              values={{ examTitle: exam }}
              components={{ 1: <Text size={16} weight={700} /> }}
            />
          </Text>
        )}
        <Text size={16}>
          {isKnown
            ? ConvertGuidelines(text) || t('COMMON.EXAM_WITHOUT_ORIENTATIONS')
            : t('SCHEDULE.ORIENTATIONS_IN_REVIEW')}
        </Text>
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, gap: 16 },
  footer: { padding: 16, gap: 8 },
});
