import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { t } from '@/core/translations';

import { Text, type TextProps } from '../foundation/Text';
import { DialogIcon, type DialogIconProps } from '../overlay/DialogIcon';

export type FeedbackProps = Pick<DialogIconProps, 'icon' | 'customIconColor'> & {
  iconType?: DialogIconProps['type'];
  title?: ReactNode;
  subtitle?: ReactNode;
  /** the subtitle is centred in any case */
  alignCenterSubtitle?: boolean;
  /** adds the general heading above the title */
  empty?: boolean;
  noMarginTop?: boolean;
  /** takes the free height and stands in its middle */
  centerContent?: boolean;
  testID?: string;
  /** buttons, in a `ButtonBox` */
  children?: ReactNode;
};

/** What became of a request: sign, title, subtitle and the ways on. */
export function Feedback({
  icon,
  iconType = 'default',
  customIconColor,
  title,
  subtitle,
  empty = false,
  noMarginTop = false,
  centerContent = false,
  testID,
  children,
}: FeedbackProps) {
  return (
    <Container noMarginTop={noMarginTop} centerContent={centerContent} testID={testID}>
      <DialogIcon icon={icon} type={iconType} customIconColor={customIconColor} />
      <Content>
        {empty ? <Title>{t('COMPONENTS.FEEDBACK.FEEDBACK')}</Title> : null}
        {title ? <Title>{title}</Title> : null}
        <Subtitle>{subtitle}</Subtitle>
      </Content>
      {children}
    </Container>
  );
}

export function Container({
  noMarginTop,
  centerContent,
  style,
  ...others
}: ViewProps & Pick<FeedbackProps, 'noMarginTop' | 'centerContent'>) {
  return (
    <View style={[styles.container, !noMarginTop && styles.apart, centerContent && styles.middle, style]} {...others} />
  );
}

export function Content({ style, ...others }: ViewProps) {
  return <View style={[styles.content, style]} {...others} />;
}

function Title({ children }: { children?: ReactNode }) {
  return (
    <Text role="heading" aria-live="polite" size={20} weight={600} bold center color="GRAY_DARK">
      {children}
    </Text>
  );
}

export function Subtitle({ style, ...others }: TextProps) {
  return <Text center color="GRAY_DARK" style={[styles.subtitle, style]} {...others} />;
}

export function ButtonBox({ style, ...others }: ViewProps) {
  return <View style={[styles.buttons, style]} {...others} />;
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  apart: { marginTop: 64 },
  middle: { flex: 1, justifyContent: 'center' },
  content: { alignItems: 'center', maxWidth: 280, marginTop: 16 },
  subtitle: { marginTop: 16 },
  buttons: { marginTop: 24 },
});
