import type { ReactElement, ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';

import Icon from '../foundation/Icon';
import { useTheme, type Theme } from '../theme';
import { ThemeContext } from '../theme/DynamicThemeProvider';
import { ActionButton, ActionsRow } from './Actions';
import { Backdrop } from './Backdrop';
import { AcceptButtonView, Container, IconButton, KeyboardViewContainer, TitleButton } from './ModalPieces';
import { Overlay } from './Overlay';
import { OverlayTitle } from './OverlayTitle';
import { Row } from './Row';
import { useProgress } from './useProgress';

export type ModalProps = {
  visible: boolean;
  /** text of the title bar */
  title?: string;
  children?: ReactNode;
  /** stays under the scrolling body */
  footer?: ReactElement | null;
  /** called by a tap beside the dialog, Escape, the back button and the close icon, which shows only with it */
  onDismiss?: () => void;
  /** whether a tap beside the dialog, Escape and the back button dismiss */
  dismissable?: boolean;
  hasBorderFooter?: boolean;
  removeMaxHeight?: boolean;
  /** a body of fixed height */
  withoutTitle?: boolean;
  /** rounds the end of the body although a footer follows */
  customCallToAction?: boolean;
  /** how screen readers name a dialog without a title */
  label?: string;
  /** in place of the theme around it */
  theme?: Theme;
  testID?: string;
};

/** A card over the dimmed screen, with title bar, scrolling body and footer. */
export function Modal({ visible, theme, ...props }: ModalProps) {
  const current = useTheme();
  if (!visible) return null;
  return (
    <Overlay
      onRequestClose={props.dismissable === false ? undefined : props.onDismiss}
      label={props.title ?? props.label ?? t('COMMON.WARNING')}
      testID={props.testID}
    >
      <ThemeContext value={theme ?? current}>
        <Dialog {...props} />
      </ThemeContext>
    </Overlay>
  );
}

function Dialog({
  title,
  children,
  footer,
  onDismiss,
  dismissable = true,
  hasBorderFooter = true,
  removeMaxHeight = false,
  withoutTitle = false,
  customCallToAction = false,
}: Omit<ModalProps, 'visible' | 'theme'>) {
  const { bottom } = useSafeAreaInsets();
  const opacity = useProgress(true);
  const onIos = Platform.OS === 'ios';
  return (
    <Animated.View style={[styles.fill, { opacity }]}>
      <Backdrop onPress={dismissable ? onDismiss : undefined} />
      <KeyboardAvoidingView behavior={onIos ? 'padding' : 'height'} style={styles.fill}>
        <View style={[styles.center, { paddingBottom: onIos ? 0 : bottom + 24 }]}>
          <KeyboardViewContainer removeMaxHeight={removeMaxHeight}>
            {title ? <TitleBar title={title} onDismiss={onDismiss} /> : null}
            <Container hasTitle={!!title} hasFooter={!!footer && !customCallToAction} fixedHeight={withoutTitle}>
              {children}
            </Container>
            {footer ? <AcceptButtonView hasBorder={hasBorderFooter}>{footer}</AcceptButtonView> : null}
          </KeyboardViewContainer>
        </View>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}

function TitleBar({ title, onDismiss }: Pick<ModalProps, 'onDismiss'> & { title: string }) {
  const { colors } = useTheme();
  return (
    <TitleButton>
      <Row contentPosition="space-between" gap={8}>
        <OverlayTitle color="WHITE">{title}</OverlayTitle>
        {onDismiss ? (
          <IconButton aria-label={t('COMMON.CLOSE')} onPress={onDismiss}>
            <Icon name="close-filled" size={24} color={colors.WHITE_50} />
          </IconButton>
        ) : null}
      </Row>
    </TitleButton>
  );
}

Modal.FooterActionsRow = ActionsRow;
Modal.FooterActionButton = ActionButton;

const styles = StyleSheet.create({
  fill: { flex: 1, pointerEvents: 'box-none' },
  center: { flex: 1, justifyContent: 'center', padding: 16, pointerEvents: 'box-none' },
});
