import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Button, Text } from '@/design-system';

import { AddAttachment, AttachmentList, uploads, useAttachments, type Attachment } from '.';

const stored: Attachment[] = [
  { name: 'Pedido medico.pdf', size: 245_760, code: 1 },
  { name: 'Comprovante de pagamento da consulta com a cardiologista.pdf', size: 1_572_864, code: 2 },
];

/** Every upload step. A file with "falha" in its name fails, one with "perdido" gets no answer. */
function Step({ name }: { name: keyof typeof uploads }) {
  const [files, setFiles] = useState(stored);
  const [error, setError] = useState('');
  const attachments = useAttachments({
    rules: uploads[name],
    files,
    onChange: setFiles,
    send: async (file, onProgress) => {
      for (let loaded = 0; loaded <= 100; loaded += 20) {
        onProgress({ loaded, total: 100 });
        await new Promise((done) => setTimeout(done, 300));
      }
      if (/falha|perdido/.test(file.name)) return file.name.includes('falha') ? 'failed' : 'unknown';
      return { code: Date.now() };
    },
    remove: async ({ code }) => ({ statusCode: code === 1 ? 500 : 200 }),
  });
  const goOn = async () => {
    if (await attachments.areAllThere()) setError(files.length === 0 ? 'Adicione ao menos um arquivo.' : '');
  };
  return (
    <View style={{ gap: 8 }}>
      <Text size={16} weight={600} bold>
        {name}
      </Text>
      <AttachmentList attachments={attachments} />
      <AddAttachment attachments={attachments} error={error} />
      <Button mode="contained" onPress={() => void goOn()}>
        Continuar
      </Button>
    </View>
  );
}

export default function AttachmentsGallery() {
  const [name, setName] = useState<keyof typeof uploads>('reimbursement');
  return (
    <ScrollView style={{ backgroundColor: '#f4f4f4' }} contentContainerStyle={{ gap: 16, padding: 16 }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
        {(Object.keys(uploads) as (keyof typeof uploads)[]).map((one) => (
          <Button key={one} compact mode="outlined" onPress={() => setName(one)}>
            {one}
          </Button>
        ))}
      </View>
      <Step key={name} name={name} />
    </ScrollView>
  );
}
