import { useRef, useState, type Ref } from 'react';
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

/**
 * Fills the screen and keeps clear of the keyboard. React Native knows where it stands only within the view around it:
 * what is above that one, such as a stack's header and tabs, is measured here.
 */
export function ScrollViewContainer({ style, ...others }: KeyboardAvoidingViewProps) {
  const place = useRef<View>(null);
  const [above, setAbove] = useState(0);
  return (
    <View
      ref={place}
      style={{ flex: 1 }}
      onLayout={() => place.current?.measureInWindow((_left, top) => setAbove(top))}
    >
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
        keyboardVerticalOffset={above}
        style={[{ flex: 1 }, style]}
        {...others}
      />
    </View>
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
