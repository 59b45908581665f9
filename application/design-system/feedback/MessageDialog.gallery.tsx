import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { showExpiredToken, showUnexpectedError } from '@/core/feedback';

import { Button } from '../foundation/Button';
import { ProfileRequiredModal, WrongContactInfoModalWarning } from './ContactModals';
import { ErrorModal } from './ErrorModal';
import { ExpiredTokenModalProvider } from './ExpiredTokenModal';
import { LoadingModal } from './LoadingModal';
import { QuestionDialog } from './QuestionDialog';
import { UnexpectedErrorModalProvider } from './UnexpectedErrorModal';

const client = new QueryClient();

export default function Page() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const ways: Record<string, () => void> = {
    unexpected: () => showUnexpectedError(),
    'unexpected with a way out': () => showUnexpectedError({ navigator: 'StartNavigator', screen: 'Start' }),
    expired: () => showExpiredToken(),
  };
  return (
    <QueryClientProvider client={client}>
      <UnexpectedErrorModalProvider>
        <ExpiredTokenModalProvider>
          <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
            {[...Object.keys(ways), 'question', 'error', 'loading', 'wrong contact', 'no contact'].map((name) => (
              <Button key={name} mode="outlined" onPress={ways[name] ?? (() => setOpen(name))}>
                {name}
              </Button>
            ))}
          </ScrollView>
          <QuestionDialog
            visible={open === 'question'}
            title="Confirmar ação"
            iconType="confirm"
            heading="Descartar solicitação?"
            text="O que você preencheu não será salvo."
            onDismiss={close}
            onConfirm={close}
          />
          <ErrorModal
            visible={open === 'error'}
            title="Aviso"
            description="Não foi possível enviar a avaliação"
            onDismiss={close}
          />
          <LoadingModal visible={open === 'loading'} text="Enviando avaliação..." />
          <WrongContactInfoModalWarning visible={open === 'wrong contact'} wrongField="EMAIL" onDismiss={close} />
          <ProfileRequiredModal visible={open === 'no contact'} onClose={close} />
        </ExpiredTokenModalProvider>
      </UnexpectedErrorModalProvider>
    </QueryClientProvider>
  );
}
