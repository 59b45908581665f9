import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { code, object } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { t } from '@/core/translations';
import { Button, WarningAlert, type IconName } from '@/design-system';
import {
  AddAttachment,
  AttachmentList,
  outcomeOf,
  useAttachments,
  type AddAttachmentProps,
  type AttachmentsOptions,
} from '@/features/attachments';

import { Header } from './Header';
import { StepFrame, type StepFrameProps } from './StepFrame';

const stored = object({ content: object({ attachmentCode: code }) });

/** Reads the answer to an upload. */
export function uploadOutcome({ statusCode, body }: HttpResponse) {
  try {
    return outcomeOf(statusCode, stored.read(body, 'attachment').content.attachmentCode);
  } catch {
    return outcomeOf(statusCode);
  }
}

interface Props
  extends
    AttachmentsOptions,
    Pick<StepFrameProps, 'stage' | 'flow' | 'onPhoneBack' | 'scrollFab'>,
    Pick<AddAttachmentProps, 'isIntroduced' | 'onIntroduced'> {
  title: string;
  buttonText: string;
  buttonIcon?: IconName;
  /** Says to what the files belong. */
  summary: ReactNode;
  /** Says which files are needed. */
  notice: ReactNode;
  /** Whether the notice stands above the files. */
  isNoticeFirst?: boolean;
  /** Whether the member can only go on with at least one file. */
  needsFile?: boolean;
  onBack: () => void;
  onAdd?: () => void;
  /** Called at each press on the button, even if the member can't go on yet. */
  onPressContinue?: () => void;
  onMissing?: () => void;
  onContinue: () => void;
}

/**
 * The step in which the member adds files. Each file is sent as soon as it is chosen, and the member can't go on while
 * one is being sent.
 */
export function UploadStep({
  stage,
  flow,
  onPhoneBack,
  scrollFab,
  title,
  buttonText,
  buttonIcon,
  summary,
  notice,
  isNoticeFirst = false,
  needsFile = false,
  isIntroduced,
  onIntroduced,
  onBack,
  onAdd,
  onPressContinue,
  onMissing,
  onContinue,
  onChange,
  ...options
}: Props) {
  const [isMissing, setIsMissing] = useState(false);
  const attachments = useAttachments({
    ...options,
    onChange: (change) => {
      setIsMissing(false);
      onChange(change);
    },
  });
  const goOn = async () => {
    onPressContinue?.();
    if (!(await attachments.areAllThere())) return undefined;
    if (options.files.length > 0) return onContinue();
    onMissing?.();
    return setIsMissing(true);
  };
  const alert = <WarningAlert type="info" noMarginTop description={notice} />;
  return (
    <StepFrame
      stage={stage}
      flow={flow}
      onPhoneBack={onPhoneBack}
      scrollFab={scrollFab}
      onBack={() => attachments.mustWait() || onBack()}
      footer={
        <Button
          mode="contained"
          icon={buttonIcon}
          disabled={needsFile && options.files.length === 0}
          onPress={() => void goOn()}
        >
          {buttonText}
        </Button>
      }
    >
      <Header text={title} />
      <View style={styles.content}>
        {summary}
        {isNoticeFirst && alert}
        {options.files.length > 0 && <AttachmentList attachments={attachments} />}
        {!isNoticeFirst && alert}
        <AddAttachment
          attachments={attachments}
          error={isMissing ? t('COMMON.ONE_FILE_ALMOST') : undefined}
          isIntroduced={isIntroduced}
          onIntroduced={onIntroduced}
          onPress={onAdd}
        />
      </View>
    </StepFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
