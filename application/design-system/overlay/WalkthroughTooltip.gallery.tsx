import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { WalkthroughTooltip } from './WalkthroughTooltip';

export default function Page() {
  const [open, setOpen] = useState('');
  const [count, setCount] = useState(0);
  const close = () => setOpen('');
  return (
    <View style={{ flex: 1, justifyContent: 'space-between', padding: 16 }}>
      <WalkthroughTooltip
        isVisible={open === 'below'}
        placement="bottom"
        onClose={close}
        disableShadow
        arrowSize={{ width: 24, height: 12 }}
        contentStyle={{ borderRadius: 8, padding: 16 }}
        content={
          <>
            <Text>Você pode mudar o período que aparece na lista.</Text>
            <Button style={{ alignSelf: 'flex-end' }} onPress={close}>
              Entendi
            </Button>
          </>
        }
      >
        <Button mode="contained" onPress={() => setCount(count + 1)}>
          {`child ${count}`}
        </Button>
      </WalkthroughTooltip>
      <Button mode="outlined" onPress={() => setOpen('below')}>
        below
      </Button>
      <Button mode="outlined" onPress={() => setOpen('above')}>
        above
      </Button>
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end' }}>
        <WalkthroughTooltip
          isVisible={open === 'above'}
          onClose={close}
          backgroundColor="transparent"
          contentStyle={{ backgroundColor: '#323232' }}
          content={<Text color="WHITE">Nome pelo qual a pessoa prefere ser chamada.</Text>}
        >
          <Text>Detalhes</Text>
        </WalkthroughTooltip>
      </View>
    </View>
  );
}
