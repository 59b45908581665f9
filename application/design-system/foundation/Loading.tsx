import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '../theme';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { useWaitSaid } from './waits';

export interface LoadingProps {
  /** Caption under the spinner. */
  text?: string;
  textSize?: number;
  size?: number;
  variation?: string;
  spinnerCustomColor?: string;
  /** Margins for a dialog. */
  modalMode?: boolean;
  /** Margins for a row of a list. */
  itemListMode?: boolean;
  gap?: number;
  testID?: string;
}

export function Loading({
  text,
  textSize,
  size,
  variation = 'primary',
  spinnerCustomColor,
  modalMode,
  itemListMode,
  gap = 0,
  testID,
}: LoadingProps) {
  const { colors } = useTheme();
  useWaitSaid(text);
  const color = variation === 'primary' ? colors.PRIMARY : colors.PRIMARY_MAIN;
  const margins = modalMode ? styles.inDialog : itemListMode ? undefined : styles.inScreen;
  return (
    <View testID={testID} style={[styles.container, margins, { gap }]}>
      <Spinner label={text ? '' : undefined} size={size || 32} color={spinnerCustomColor ?? color} />
      {text ? (
        <Text center size={textSize} customColor={color} style={styles.caption}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

/** Pushes the wait indicator down from the top of a screen. */
export function LoadingBox({ style, ...others }: ViewProps) {
  return <View style={[styles.inScreen, style]} {...others} />;
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  inScreen: { marginTop: 64 },
  inDialog: { marginTop: 42, marginBottom: 64 },
  caption: { marginTop: 14 },
});
