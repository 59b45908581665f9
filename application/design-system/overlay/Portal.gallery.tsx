import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { Modal } from './Modal';
import { Portal } from './Portal';

export default function Page() {
  const [count, setCount] = useState(0);
  const [dialog, setDialog] = useState(false);
  return (
    <View style={{ padding: 16, height: 80, overflow: 'hidden' }}>
      <Button mode="outlined" onPress={() => setDialog(true)}>
        dialog
      </Button>
      <Portal>
        <Button mode="contained" style={styles.floating} onPress={() => setCount(count + 1)}>
          {`floating ${count}`}
        </Button>
      </Portal>
      <Modal visible={dialog} title="Aviso" onDismiss={() => setDialog(false)}>
        <Text style={{ height: 600, padding: 24 }}>above</Text>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({ floating: { position: 'absolute', right: 16, bottom: 120 } });
