import { NavigationContainer } from '@react-navigation/native';
import { TextInput, View } from 'react-native';

import { Button, CustomHeader, Header, CustomRowInHeaderInfoVariation, Images, Layout, Picture, Text } from '.';

const variant = new URLSearchParams(globalThis.location?.search).get('variant');
const nothing = () => undefined;

export default function LayoutGallery() {
  return <NavigationContainer>{variant === 'empty' ? <Empty /> : <Long />}</NavigationContainer>;
}

function Long() {
  return (
    <Layout
      header={
        <Header
          title="Rede de atendimento"
          plan="Plano Essencial Nacional com Coparticipação"
          customRowType={CustomRowInHeaderInfoVariation.USERNAME}
          username="MARIA DAS DORES DA SILVA"
          goBack={nothing}
          onPressChange={nothing}
        />
      }
      footer={<Button mode="contained">Continuar</Button>}
      scrollFab
      generalFab={variant === 'fab'}
      reportBugFab
      reportFabPress={nothing}
      showFooterLabels
    >
      <View style={{ padding: 16, gap: 16 }}>
        <TextInput aria-label="Nome" placeholder="Nome" style={{ borderWidth: 1, padding: 12 }} />
        {Array.from({ length: 30 }, (_, index) => (
          <Text key={index}>Linha {index + 1} de um conteúdo que rola</Text>
        ))}
      </View>
    </Layout>
  );
}

function Empty() {
  return (
    <Layout
      header={
        <CustomHeader
          title="Um título comprido que precisa de duas linhas"
          leftButtonAction={nothing}
          rightButtonAction={nothing}
        />
      }
      emptyStateCentralize
    >
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16, gap: 16 }}>
        <Picture image={Images.emptyState} />
        <Text size={16} center>
          Nenhum resultado encontrado
        </Text>
      </View>
    </Layout>
  );
}
