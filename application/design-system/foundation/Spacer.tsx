import { View } from 'react-native';

export function Spacer({ size }: { size?: number }) {
  return <View style={{ width: size || 8 }} />;
}

export function SpacerVertical({ size }: { size?: number }) {
  return <View style={{ height: size || 8 }} />;
}
