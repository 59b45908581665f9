import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { Button, Checkbox, createStyles, Modal, Text } from '@/design-system';

/** What may stand before the first file. */
export interface IntroductionProps {
  visible: boolean;
  /** Goes on to the choice of a file. */
  onAccept: () => void;
  onDismiss: () => void;
}

/** Asks for the member's word on the terms of sending documents. */
export function UploadTerms({ visible, onAccept, onDismiss }: IntroductionProps) {
  const styles = useStyles();
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <Modal
      visible={visible}
      title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEND_DOCUMENTS')}
      onDismiss={onDismiss}
      footer={
        <View style={styles.footer}>
          <Checkbox
            ignoreDefaultChecking
            isChecked={isAgreed}
            text={t('REIMBURSEMENT.READ_AND_AGREE')}
            onPress={() => setIsAgreed(!isAgreed)}
          />
          <Button mode="contained" disabled={!isAgreed} onPress={onAccept}>
            {t('COMMON.CONTINUE')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>
        <Text size={16} weight={600} bold color="GRAY_DARK">
          {t('REIMBURSEMENT.UPLOAD_TERMS_TITLE')}
        </Text>
        <Text size={16} color="GRAY_DARK">
          {t('REIMBURSEMENT.UPLOAD_TERMS')}
        </Text>
      </View>
    </Modal>
  );
}

const useStyles = createStyles(() => ({ body: { gap: 8, padding: 16 }, footer: { gap: 8 } }));
