import { View } from 'react-native';

export type DialogIconType =
  | 'info'
  | 'info-filled'
  | 'errored'
  | 'success'
  | 'warning'
  | 'disable'
  | 'notFound'
  | 'expired'
  | 'wait'
  | 'confirm'
  | 'subscription-digital-boleto'
  | 'default';

export type DialogIconProps = {
  type?: DialogIconType;
  /** replaces the glyph of the type */
  icon?: string;
  size?: 'small' | 'medium' | (string & {});
  outlined?: boolean;
  customIconColor?: { bg?: string; color?: string };
};

export function DialogIcon(_props: DialogIconProps) {
  return <View style={{ width: 80, height: 80 }} />;
}
