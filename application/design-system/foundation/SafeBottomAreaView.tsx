import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps its content clear of the bar at the bottom of the phone. */
export function SafeBottomAreaView({ style, ...others }: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[style, { paddingBottom: bottom }]} {...others} />;
}
