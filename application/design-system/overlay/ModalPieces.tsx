// What a dialog is made of, for dialogs that lay themselves out.
import {
  Platform,
  Pressable,
  ScrollView,
  View,
  type PressableProps,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native';

import { TouchReach } from '../foundation/TouchReach';
import { createStyles } from '../theme';
import { useIsLong } from './useIsLong';

export function KeyboardViewContainer({
  removeMaxHeight,
  style,
  ...others
}: ViewProps & { removeMaxHeight?: boolean }) {
  const styles = useStyles();
  return <View style={[styles.box, !removeMaxHeight && styles.limited, style]} {...others} />;
}

export function TitleButton({ style, ...others }: ViewProps) {
  const styles = useStyles();
  return <View style={[styles.title, style]} {...others} />;
}

export function IconButton({
  children,
  ...others
}: Omit<PressableProps, 'style' | 'children'> & Pick<ViewProps, 'children'>) {
  const styles = useStyles();
  return (
    <Pressable role="button" style={({ pressed }) => [styles.close, pressed && styles.pressed]} {...others}>
      {children}
      <TouchReach />
    </Pressable>
  );
}

type ContainerProps = ScrollViewProps & { hasTitle?: boolean; hasFooter?: boolean; fixedHeight?: boolean };

export function Container({ hasTitle, hasFooter, fixedHeight, style, ...others }: ContainerProps) {
  const styles = useStyles();
  const { isLong, measure } = useIsLong();
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...measure}
      // with nothing to focus inside, the arrow keys would not scroll a long text
      tabIndex={Platform.OS === 'web' && isLong ? 0 : undefined}
      style={[
        styles.body,
        !hasTitle && styles.roundTop,
        !hasFooter && styles.roundBottom,
        fixedHeight && styles.fixed,
        style,
      ]}
      {...others}
    />
  );
}

export function AcceptButtonView({ hasBorder = true, style, ...others }: ViewProps & { hasBorder?: boolean }) {
  const styles = useStyles();
  return <View style={[styles.footer, hasBorder && styles.line, style]} {...others} />;
}

/** A dialog's body with its content in the middle. */
export function ModalContent({ style, ...others }: ViewProps) {
  const styles = useStyles();
  return <View style={[styles.content, style]} {...others} />;
}

const useStyles = createStyles((colors) => ({
  box: { flexShrink: 1 },
  limited: { maxHeight: Platform.OS === 'ios' ? '80%' : '90%' },
  title: {
    minHeight: 56,
    justifyContent: 'center',
    paddingTop: 8,
    paddingRight: 8,
    paddingBottom: 8,
    paddingLeft: 24,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.COMPANY_COLOR || colors.PRIMARY,
  },
  close: { width: 36, height: 36, margin: 6, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  body: { flexGrow: 0, flexShrink: 1, backgroundColor: colors.WHITE },
  roundTop: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  roundBottom: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  fixed: { height: 375 },
  footer: {
    // covers the last line of pixels of the body
    top: -1,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderColor: colors.GRAY_BORDER,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.WHITE,
  },
  line: { borderTopWidth: 1 },
  content: { alignItems: 'center', justifyContent: 'center', padding: 24 },
}));
