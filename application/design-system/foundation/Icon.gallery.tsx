import { ScrollView, View } from 'react-native';

import codes from '@/assets/fonts/icons.json';

import { Icon, Text, type IconName } from '.';

export default function IconGallery() {
  return (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', padding: 8 }}>
      {(Object.keys(codes) as IconName[]).map((name) => (
        <View key={name} style={{ width: '25%', alignItems: 'center', padding: 8 }}>
          <Icon name={name} />
          <Text size={10} center>
            {name}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}
