import type { Ref } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  View,
  type KeyboardAvoidingViewProps,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native';

import { useTheme } from '../theme';

/** Fills the screen and keeps clear of the keyboard. */
export function ScrollViewContainer({ style, ...others }: KeyboardAvoidingViewProps) {
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      style={[{ flex: 1 }, style]}
      {...others}
    />
  );
}

export function Container({ style, ...others }: ViewProps) {
  const { colors } = useTheme();
  return <View style={[{ flex: 1, backgroundColor: colors.COMPANY_COLOR }, style]} {...others} />;
}

export interface ScrollContainerProps extends ScrollViewProps {
  backgroundColor?: string;
  ref?: Ref<ScrollView>;
}

export function ScrollContainer({ backgroundColor, style, ...others }: ScrollContainerProps) {
  const { colors } = useTheme();
  return <ScrollView style={[{ flex: 1, backgroundColor: backgroundColor ?? colors.WHITE }, style]} {...others} />;
}

export function HeaderContainer({ style, ...others }: ViewProps) {
  const { colors } = useTheme();
  return <View style={[{ backgroundColor: colors.COMPANY_COLOR || colors.PRIMARY }, style]} {...others} />;
}

export function ContentContainer({ style, ...others }: ViewProps) {
  return <View style={[{ padding: 16 }, style]} {...others} />;
}

export { ContentContainer as HeaderContentWrapper };
