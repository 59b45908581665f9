import { useRef, useState } from 'react';
import { ScrollView, TextInput, View } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { BottomDrawer, type BottomDrawerHandle } from './BottomDrawer';
import { Modal } from './Modal';
import { useToast } from './Toast';

const paragraph = 'Escolha o telefone pelo qual quer falar com o atendimento. As ligações são gratuitas. ';

export default function Page() {
  const short = useRef<BottomDrawerHandle>(null);
  const long = useRef<BottomDrawerHandle>(null);
  const fixed = useRef<BottomDrawerHandle>(null);
  const still = useRef<BottomDrawerHandle>(null);
  const [dialog, setDialog] = useState(false);
  const [log, setLog] = useState('');
  const { createToast } = useToast();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Button mode="outlined" onPress={() => short.current?.open()}>
        short
      </Button>
      <Button mode="outlined" onPress={() => long.current?.open()}>
        long
      </Button>
      <Button mode="outlined" onPress={() => fixed.current?.open()}>
        fixed
      </Button>
      <Button mode="outlined" onPress={() => still.current?.open()}>
        still
      </Button>
      <Text testID="log">{log}</Text>
      <BottomDrawer
        modalRef={short}
        onClose={() => setLog((all) => `${all} close`)}
        onClosed={() => setLog((all) => `${all} closed`)}
      >
        <BottomDrawer.Header onClose={() => short.current?.close()}>Escolha um telefone</BottomDrawer.Header>
        <View style={{ padding: 16, gap: 16 }}>
          <Text size={16}>{paragraph}</Text>
          <Button mode="contained" onPress={() => setDialog(true)}>
            dialog
          </Button>
          <Button mode="outlined" onPress={() => long.current?.open()}>
            another
          </Button>
        </View>
      </BottomDrawer>
      <BottomDrawer
        modalRef={long}
        HeaderComponent={<BottomDrawer.Header onClose={() => long.current?.close()}>Orientações</BottomDrawer.Header>}
        FooterComponent={
          <View style={{ padding: 16 }}>
            <Button mode="contained" onPress={() => createToast({ title: 'Salvo' })}>
              Salvar
            </Button>
          </View>
        }
      >
        <View style={{ padding: 16, gap: 16 }}>
          <TextInput placeholder="Nome" style={{ borderWidth: 1, padding: 12 }} />
          <Text size={16}>{paragraph.repeat(30)}</Text>
          <Text>Fim</Text>
        </View>
      </BottomDrawer>
      <BottomDrawer
        modalRef={fixed}
        adjustToContentHeight
        modalHeight={400}
        FloatingComponent={
          <Button mode="contained" style={{ margin: 16 }}>
            Continuar
          </Button>
        }
      >
        <BottomDrawer.Header>Altura fixa</BottomDrawer.Header>
        <Text size={16} style={{ padding: 16 }}>
          {paragraph.repeat(8)}
        </Text>
      </BottomDrawer>
      <BottomDrawer modalRef={still} closeOnOverlayTap={false} panGestureEnabled={false} withHandle={false}>
        <BottomDrawer.Header onClose={() => still.current?.close()} marginTop={12}>
          Não fecha ao tocar fora
        </BottomDrawer.Header>
        <Text size={16} style={{ padding: 16 }}>
          {paragraph}
        </Text>
      </BottomDrawer>
      <Modal visible={dialog} title="Sobre a gaveta" onDismiss={() => setDialog(false)}>
        <Text style={{ padding: 24 }}>{paragraph}</Text>
      </Modal>
    </ScrollView>
  );
}
