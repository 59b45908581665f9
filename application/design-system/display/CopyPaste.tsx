import { useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { forDialler, phoneAddress } from '@/core/device';
import { copyText } from '@/core/platform/clipboard';
import { t } from '@/core/translations';

import { About } from '../foundation/About';
import { IconButton } from '../foundation/IconButton';
import { openLink } from '../foundation/openLink';
import { Text } from '../foundation/Text';
import { useToast } from '../overlay/Toast';
import { useTheme } from '../theme';

export interface CopyPasteProps extends ViewProps {
  content?: string;
  /** The toast after a copy. */
  message?: string;
  showPhoneButton?: boolean;
  /** Shows the text alone. */
  hideButtons?: boolean;
  numberOfLines?: number;
  onPressCopy?: () => void;
  onPressCall?: () => void;
  disableDefaultCopy?: boolean;
}

/** A number or code to copy and, if it is a phone number, to call. */
export function CopyPaste({
  content = '',
  message,
  showPhoneButton = false,
  hideButtons = false,
  numberOfLines,
  onPressCopy,
  onPressCall,
  disableDefaultCopy = false,
  style,
  ...others
}: CopyPasteProps) {
  const { colors } = useTheme();
  const { createToast } = useToast();
  // Outside a card several numbers may stand below each other.
  const thing = useContext(About) || content;

  const copy = async () => {
    if (!disableDefaultCopy) {
      await copyText(forDialler(content));
      if (message) createToast({ title: message, duration: 3000 });
    }
    onPressCopy?.();
  };
  const call = () => {
    onPressCall?.();
    void openLink(phoneAddress(content));
  };

  return (
    <View
      style={[styles.box, { backgroundColor: colors.GRAY_10, borderColor: colors.GRAY_DISABLED }, style]}
      {...others}
    >
      <Text color="PRIMARY_TEXT" numberOfLines={numberOfLines} selectable style={styles.text}>
        {content}
      </Text>
      {!hideButtons && (
        <About value={thing}>
          <View style={styles.buttons}>
            <IconButton
              label={t('DISPLAY.COPY')}
              icon="content-copy-filled"
              size={22}
              color={colors.primary}
              onPress={copy}
            />
            {showPhoneButton && (
              <>
                <View style={[styles.line, { backgroundColor: colors.GRAY_DISABLED }]} />
                <IconButton
                  label={t('COMMON.CALL')}
                  icon="phone-filled"
                  size={22}
                  color={colors.primary}
                  onPress={call}
                />
              </>
            )}
          </View>
        </About>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1, paddingHorizontal: 8 },
  buttons: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  line: { width: 1, height: 32, marginHorizontal: 8 },
});
