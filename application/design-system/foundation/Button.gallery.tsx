import { ScrollView, View } from 'react-native';

import { useTheme } from '../theme';
import { Button, IconButton, type ButtonVariation } from '.';

const modes = ['contained', 'outlined', 'text'] as const;
const variations: ButtonVariation[] = ['default', 'orange', 'red', 'green', 'company'];

export default function ButtonGallery() {
  const { colors } = useTheme();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
      {variations.map((variation) => (
        <View key={variation} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {modes.map((mode) => (
            <Button key={mode} mode={mode} variation={variation} icon={mode === 'text' ? 'reload' : undefined}>
              Continuar
            </Button>
          ))}
        </View>
      ))}
      <View style={{ backgroundColor: colors.COMPANY_COLOR, padding: 16, alignItems: 'flex-start' }}>
        <Button mode="outlined" variation="white" icon="edit">
          Alterar
        </Button>
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {modes.map((mode) => (
          <Button key={mode} mode={mode} icon="reload" disabled>
            Enviar
          </Button>
        ))}
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {modes.map((mode) => (
          <Button key={mode} mode={mode} loading>
            Enviar
          </Button>
        ))}
      </View>
      <Button mode="contained" icon="calendar-add-filled" iconLeft>
        Agendar consulta
      </Button>
      <Button mode="contained">Um rótulo comprido demais para caber em uma linha só num celular pequeno</Button>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        <IconButton icon="share-filled" label="Compartilhar" />
        <IconButton icon="close-filled" label="Fechar" borderless />
        <IconButton icon="edit" label="Editar" disabled />
      </View>
    </ScrollView>
  );
}
