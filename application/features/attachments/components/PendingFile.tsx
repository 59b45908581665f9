import { useEffect, useState } from 'react';
import { View, type DimensionValue } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Modal } from '@/design-system';

import { formatBytes } from '../rules/files';
import type { Attachments } from '../useAttachments';
import { FileRow } from './FileRow';

/** The file that is not stored yet: what became of it, and what can be done. */
export function PendingFile({ attachments }: { attachments: Attachments }) {
  const styles = useStyles();
  const { pending, isSending, rules, dropPending, sendPending } = attachments;
  const progress = useProgressOf(attachments);
  if (!pending) return null;
  const { state, file } = pending;
  const isFailed = state === 'failed' || state === 'unknown';
  if (!rules.showsProgress && (!isFailed || rules.tellsFailure)) return null;
  const size = formatBytes(file.size);
  const line = {
    waiting: size,
    sending: `${size} • ${t('COMMON.LOADING_WITHOUT_RE')}`,
    failed: t('REIMBURSEMENT.CANT_LOAD_FILE'),
    unknown: t('REIMBURSEMENT.CANT_LOAD_FILE'),
  }[state];
  return (
    <View style={styles.box}>
      <FileRow look={isFailed ? 'failed' : 'pending'} name={file.name} line={line} />
      {isSending && (
        <View role="progressbar" aria-label={file.name} aria-valuenow={progress} style={styles.track}>
          <View style={[styles.bar, { width: `${progress}%` as DimensionValue }]} />
        </View>
      )}
      {!isSending && !rules.sendsAtOnce && (
        <Modal.FooterActionsRow style={styles.buttons}>
          <Modal.FooterActionButton mode="outlined" onPress={dropPending}>
            {t('COMMON.CANCEL')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton mode="contained" onPress={sendPending}>
            {t(isFailed ? 'RESEND_VERIFICATION_CODE.RESEND' : 'COMMON.SEND')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      )}
    </View>
  );
}

/** Of a file sent by the member's own press the bar moves with the time: 20 % at once, 5 more each second, up to 95. */
function useProgressOf({ pending, isSending, rules }: Attachments): number {
  const [seconds, setSeconds] = useState(0);
  const isTimed = isSending && !rules.sendsAtOnce;
  useEffect(() => {
    if (!isTimed) return undefined;
    const timer = setInterval(() => setSeconds((passed) => passed + 1), 1000);
    return () => {
      clearInterval(timer);
      setSeconds(0);
    };
  }, [isTimed]);
  return isTimed ? Math.min(20 + 5 * seconds, 95) : (pending?.progress ?? 0);
}

const useStyles = createStyles((colors) => ({
  box: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.GRAY_DIVIDER,
    backgroundColor: colors.WHITE,
  },
  track: {
    height: 4,
    margin: 16,
    marginTop: 0,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: colors.PROGRESS_BAR,
  },
  bar: { height: 4, backgroundColor: colors.PRIMARY },
  buttons: { padding: 16, paddingTop: 0 },
}));
