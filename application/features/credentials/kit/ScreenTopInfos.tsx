import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/translations';
import { DialogIcon, Text, type DialogIconType, type IconName } from '@/design-system';

interface ScreenTopInfosProps {
  /** Keys of texts, or texts. */
  title?: string;
  description?: string;
  dialogIcon?: IconName;
  type?: DialogIconType;
  contentAlign?: 'flex-start' | 'center';
}

/** What a step is about: sign, title and description at its top. */
export function ScreenTopInfos({
  title,
  description,
  dialogIcon,
  type = 'info',
  contentAlign = 'flex-start',
}: ScreenTopInfosProps) {
  const isCentered = contentAlign === 'center';
  return (
    <View style={[styles.column, { alignItems: contentAlign }]}>
      {dialogIcon && <DialogIcon icon={dialogIcon} type={type} />}
      {title ? (
        <Text role="heading" size={20} bold weight={600} color="text" center={isCentered}>
          {translate(title)}
        </Text>
      ) : null}
      {description ? (
        <Text size={16} color="placeholder" center={isCentered}>
          {translate(description)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
