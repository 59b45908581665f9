import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Button } from '../foundation/Button';
import { AlertInfo, type AlertInfoProps } from './AlertInfo';

const notices: AlertInfoProps[] = [
  { type: 'info', title: 'Laudo em preparação', description: 'Tente novamente em alguns instantes.' },
  { type: 'error', title: 'Não foi possível baixar o laudo', description: 'Tente novamente em alguns instantes.' },
  { type: 'success', title: 'Extrato baixado com sucesso' },
];

export default function Page() {
  const [shown, setShown] = useState<AlertInfoProps>();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 140, gap: 8 }}>
      {notices.map((notice) => (
        <Button key={notice.type} mode="outlined" onPress={() => setShown(notice)}>
          {notice.type}
        </Button>
      ))}
      {shown && <AlertInfo key={shown.type} {...shown} onHideCallback={() => setShown(undefined)} />}
    </ScrollView>
  );
}
