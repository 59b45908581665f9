import { Button, MessageDialog } from '@/design-system';

interface WithoutConnectionModalProps {
  visible: boolean;
  hideModal: () => void;
}

export function WithoutConnectionModal({ visible, hideModal }: WithoutConnectionModalProps) {
  return (
    <MessageDialog
      visible={visible}
      title="Sem internet"
      iconType="info"
      icon="signal-cellular-connected"
      heading="Ops! Parece que você não está conectado na internet"
      text="Conecte-se a uma rede Wi-Fi ou à internet do celular para acessar o aplicativo."
      textSize={16}
      onDismiss={hideModal}
    >
      <Button mode="contained" onPress={hideModal}>
        Fechar
      </Button>
    </MessageDialog>
  );
}
