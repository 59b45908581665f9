import { useEffect } from 'react';
import { View } from 'react-native';

import './texts';

import { CorvaneApiSignedOffFactory } from '@/core/http';
import { PersistentReactQueryProvider, queryClient } from '@/core/query';
import { settings } from '@/core/settings';
import { FeatureNameEnum } from '@/core/toggles';
import { Button } from '@/design-system';

import { QAMode } from './QAMode';

settings.PASS_QA_MODE = 'tester';

const ask = () =>
  CorvaneApiSignedOffFactory().request({
    method: 'post',
    url: '/v1/entry-flow/auth/signin',
    params: { cdToken: '123', nome: 'Zé & Ana' },
    body: { identificador: '3', usuario: "d'avila@example.com", senha: 'secret' },
  });

export default function Page() {
  useEffect(() => {
    queryClient.setQueryDefaults([FeatureNameEnum.QA_MODE], { staleTime: Infinity });
    queryClient.setQueryData([FeatureNameEnum.QA_MODE], true);
  }, []);
  return (
    <PersistentReactQueryProvider>
      <View style={{ height: 700, paddingTop: 100 }}>
        <Button onPress={() => void ask()}>Ask</Button>
      </View>
      <QAMode />
    </PersistentReactQueryProvider>
  );
}
