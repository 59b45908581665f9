/*
 * Shows the status drawer in its three states, with one button for each. A press stores the
 * button's name and opens the drawer through its ref; the name then sets isLoading or isError.
 */
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import type { BottomDrawerHandle } from '../overlay/BottomDrawer';
import { StatusTrail, StatusTrailDrawer } from './StatusTrail';

/**
 * Newest first, the order that StatusTrail expects.
 */
const trail = [
  { title: 'Em análise', date: '2026-03-12T10:30:00' },
  { title: 'Solicitação recebida', date: '2026-03-10T08:05:00' },
];

export default function Page() {
  const drawer = useRef<BottomDrawerHandle>(null);
  const [state, setState] = useState('');
  // One drawer serves all the buttons, so the state is set along with opening it.
  const open = (next: string) => {
    setState(next);
    drawer.current?.open();
  };
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      {['trail', 'loading', 'failed'].map((name) => (
        <Button key={name} mode="outlined" onPress={() => open(name)}>
          {name}
        </Button>
      ))}
      <StatusTrailDrawer modalRef={drawer}>
        <StatusTrail
          trail={trail}
          isLoading={state === 'loading'}
          isError={state === 'failed'}
          onRetry={() => setState('trail')}
          heading={<Text bold>Protocolo 123456</Text>}
        >
          <Text>Motivo: reembolso</Text>
        </StatusTrail>
      </StatusTrailDrawer>
    </ScrollView>
  );
}
