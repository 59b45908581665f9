import { useRef, useState, type ComponentType } from 'react';
import { Keyboard, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, MessageDialog, type BottomDrawerHandle } from '@/design-system';

import type { Attachments } from '../useAttachments';
import { PendingFile } from './PendingFile';
import { SourceDrawer } from './SourceDrawer';
import { UploadBox } from './UploadBox';
import { UploadTerms, type IntroductionProps } from './UploadTerms';
import { WaitForUpload } from './WaitForUpload';

export interface AddAttachmentProps {
  attachments: Attachments;
  /** What the step has to say on the box, such as that a file is missing. */
  error?: string;
  /** At each press of the box, before all else. */
  onPress?: () => void;
  /** Stands before the first file, in place of the terms. */
  Introduction?: ComponentType<IntroductionProps>;
  /** For a flow that remembers it: the member has seen the introduction. */
  isIntroduced?: boolean;
  onIntroduced?: () => void;
}

/** Everything by which a file is added: the box, the choice of its source, the file on its way. */
export function AddAttachment({
  attachments,
  error,
  onPress,
  Introduction,
  isIntroduced = false,
  onIntroduced,
}: AddAttachmentProps) {
  const styles = useStyles();
  const { rules, pending, isPicking, isSending, isReplaced, hideReplaced, pick } = attachments;
  const drawer = useRef<BottomDrawerHandle>(null);
  const [isAccepted, setIsAccepted] = useState(false);
  const [isIntroducing, setIsIntroducing] = useState(false);
  const Before = Introduction ?? (rules.asksTerms ? UploadTerms : undefined);
  const hasRowInstead = rules.showsProgress && pending && (isSending || !rules.sendsAtOnce);
  const shownError = attachments.error ? t(attachments.error) : error;

  const press = () => {
    Keyboard.dismiss();
    onPress?.();
    if (Before && !isAccepted && !isIntroduced) setIsIntroducing(true);
    else drawer.current?.open();
  };
  const accept = () => {
    setIsAccepted(true);
    setIsIntroducing(false);
    onIntroduced?.();
    drawer.current?.open();
  };
  return (
    <View style={styles.column}>
      <PendingFile attachments={attachments} />
      {!hasRowInstead && (
        <UploadBox
          title={t(rules.texts.box)}
          description={t(rules.texts.boxKinds)}
          error={shownError}
          isWrong={!isSending && Boolean(shownError || (rules.tellsFailure && pending))}
          isSending={isSending}
          onPress={press}
        />
      )}
      <SourceDrawer
        drawer={drawer}
        texts={rules.texts}
        isPicking={isPicking}
        isCameraBlocked={attachments.isCameraBlocked}
        onChoose={(source) => void pick(source, () => drawer.current?.close())}
      />
      <WaitForUpload attachments={attachments} />
      {Before && <Before visible={isIntroducing} onAccept={accept} onDismiss={() => setIsIntroducing(false)} />}
      {isReplaced && (
        <MessageDialog
          title={t('REIMBURSEMENT.FILE_UPLOAD.DUPLICATED_FILE_MODAL.HEADER')}
          iconType="info-filled"
          heading={t('REIMBURSEMENT.FILE_UPLOAD.DUPLICATED_FILE_MODAL.TITLE')}
          text={t('REIMBURSEMENT.FILE_UPLOAD.DUPLICATED_FILE_MODAL.DESCRIPTION')}
          onDismiss={hideReplaced}
        />
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({ column: { gap: 8 } }));
