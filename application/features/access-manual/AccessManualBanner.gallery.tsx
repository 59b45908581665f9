import { View } from 'react-native';

import { AccessManualBanner } from './AccessManualBanner';

export default function Page() {
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <AccessManualBanner />
      <AccessManualBanner logged />
    </View>
  );
}
