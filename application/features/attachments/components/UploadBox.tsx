import { Pressable, View } from 'react-native';

import { t } from '@/core/translations';
import { createStyles, Icon, Spinner, Text, useTheme } from '@/design-system';

interface Props {
  title: string;
  description: string;
  error?: string;
  /** Whether it is red. */
  isWrong: boolean;
  isSending: boolean;
  onPress: () => void;
}

/** The box that a member presses to add a file. */
export function UploadBox({ title, description, error, isWrong, isSending, onPress }: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const color = isWrong ? 'RED_MID' : 'GRAY_PLACEHOLDER';
  return (
    <Pressable
      role="button"
      // Not disabled: a drawer that closes gives the focus back to it.
      onPress={isSending ? undefined : onPress}
      style={({ pressed }) => [styles.box, isWrong && styles.wrong, pressed && styles.pressed]}
    >
      <View style={[styles.plate, isWrong && styles.wrongPlate]}>
        {isSending ? (
          <Spinner size={24} />
        ) : (
          <Icon name="upload-file-filled" size={24} color={isWrong ? colors.RED_MID : colors.PRIMARY} />
        )}
      </View>
      {isSending ? (
        <>
          <Text size={16} center color="GRAY_DARK" aria-live="polite">
            {t('REIMBURSEMENT.FILE_UPLOAD.LOADING_FILE')}
          </Text>
          <Text size={14} center color={color}>
            {t('REIMBURSEMENT.FILE_UPLOAD.LOADING_FILE_DESCRIPTION')}
          </Text>
        </>
      ) : (
        <>
          <Text size={16} center color="PRIMARY" textDecoration="underline">
            {title}
          </Text>
          {error ? (
            <Text size={14} center color={color} aria-live="polite">
              {error}
            </Text>
          ) : null}
          <Text size={14} center color={color}>
            {description}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const useStyles = createStyles((colors) => ({
  box: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.GRAY_DIVIDER,
    backgroundColor: colors.WHITE,
  },
  wrong: { borderStyle: 'solid', borderColor: colors.RED_MID, backgroundColor: colors.RED_LIGHTER_12P },
  pressed: { opacity: 0.8 },
  plate: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_SHADE,
  },
  wrongPlate: { backgroundColor: colors.RED_LIGHTER },
}));
