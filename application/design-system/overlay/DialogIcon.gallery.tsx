import { ScrollView } from 'react-native';

import { Text } from '../foundation/Text';
import { DialogIcon } from './DialogIcon';
import { Row } from './Row';

const types =
  'info info-filled errored success warning disable notFound expired wait confirm subscription-digital-boleto default other';

export default function Page() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
      {types.split(' ').map((type) => (
        <Row key={type} gap={12} style={{ flexWrap: 'wrap' }}>
          <DialogIcon type={type} />
          <DialogIcon type={type} outlined />
          <DialogIcon type={type} size="small" />
          <DialogIcon type={type} size="other" />
          <Text wrap>{type}</Text>
        </Row>
      ))}
    </ScrollView>
  );
}
