import { ScrollView } from 'react-native';

import { Button } from '../foundation/Button';
import { useToast } from './Toast';

export default function Page() {
  const { createToast } = useToast();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Button mode="outlined" onPress={() => createToast({ title: 'Salvando documento...', duration: 3000 })}>
        snackbar
      </Button>
      <Button mode="outlined" onPress={() => createToast({ title: 'Consulta confirmada', variation: 'notification' })}>
        notification
      </Button>
    </ScrollView>
  );
}
