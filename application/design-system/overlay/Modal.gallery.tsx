import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { DialogIcon } from './DialogIcon';
import { LoadingModalV2 } from './LoadingModalV2';
import { Modal } from './Modal';
import { ModalContent } from './ModalPieces';

const long = 'Confira os dados antes de continuar. Você recebe a confirmação por e-mail e no aplicativo. '.repeat(30);

export default function Page() {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const confirm = (
    <Modal.FooterActionsRow>
      <Modal.FooterActionButton mode="outlined" onPress={close}>
        Cancelar
      </Modal.FooterActionButton>
      <Modal.FooterActionButton mode="contained" onPress={() => setOpen('loading')}>
        Confirmar
      </Modal.FooterActionButton>
    </Modal.FooterActionsRow>
  );
  const body = (
    <ModalContent>
      <DialogIcon type="confirm" />
      <Text size={20} weight={600} bold center>
        Deseja cancelar a consulta?
      </Text>
    </ModalContent>
  );
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      {['confirm', 'long', 'plain', 'loading'].map((name) => (
        <Button key={name} mode="outlined" onPress={() => setOpen(name)}>
          {name}
        </Button>
      ))}
      <Modal visible={open === 'confirm'} title="Cancelar consulta" onDismiss={close} footer={confirm}>
        {body}
      </Modal>
      <Modal
        visible={open === 'long'}
        title="Termos de uso do aplicativo e da plataforma"
        onDismiss={close}
        footer={confirm}
      >
        <Text size={16} style={{ padding: 24 }}>
          {long}
        </Text>
      </Modal>
      <Modal visible={open === 'plain'} onDismiss={close}>
        {body}
      </Modal>
      <LoadingModalV2 visible={open === 'loading'} text="Buscando sua localização" />
      {open === 'loading' ? <Button onPress={close}>close</Button> : null}
    </ScrollView>
  );
}
