import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Button } from '../foundation/Button';
import type { IconName } from '../foundation/Icon';
import { SpacerVertical } from '../foundation/Spacer';
import { Text } from '../foundation/Text';
import { DialogIcon, type DialogIconType } from '../overlay/DialogIcon';
import { Modal, type ModalProps } from '../overlay/Modal';
import { OverlayText } from '../overlay/Overlay';
import type { ThemeColor } from '../theme';

export type MessageDialogProps = Pick<ModalProps, 'title' | 'onDismiss' | 'dismissable' | 'testID'> & {
  visible?: boolean;
  iconType: DialogIconType;
  icon?: IconName;
  heading?: ReactNode;
  headingWeight?: number;
  /** what stands under the heading */
  text?: ReactNode;
  textSize?: number;
  /** what the member may want to keep, under the text */
  details?: ReactNode;
  color?: ThemeColor;
  /** the buttons, one above the other; without them there is one that does what `onDismiss` does */
  children?: ReactNode;
  /** what that one says */
  button?: string;
};

/** A dialog that tells one thing: sign, heading, text and the ways on. */
export function MessageDialog({
  visible = true,
  iconType,
  icon,
  heading,
  headingWeight = 700,
  text,
  textSize = 16,
  details,
  color = 'text',
  button = t('COMMON.UNDERSTOOD'),
  children,
  ...modal
}: MessageDialogProps) {
  const ways = children ?? (
    <Button mode="contained" onPress={modal.onDismiss}>
      {button}
    </Button>
  );
  return (
    <Modal visible={visible} footer={<View style={styles.buttons}>{ways}</View>} {...modal}>
      <View style={styles.body}>
        <OverlayText>
          <View style={styles.head}>
            <DialogIcon type={iconType} icon={icon} />
            {heading ? (
              <>
                <SpacerVertical />
                <Text size={20} weight={headingWeight} bold center color={color}>
                  {heading}
                </Text>
              </>
            ) : null}
          </View>
          {text ? (
            <Text size={textSize} center color={color}>
              {text}
            </Text>
          ) : null}
        </OverlayText>
        {details}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16 },
  head: { alignItems: 'center', padding: 16 },
  buttons: { gap: 8 },
});
