import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useForm } from 'react-hook-form';

import {
  Checkbox,
  ControlledRadioButton,
  ControlledRadioButtonChip,
  ControlledRadioButtonText,
  SearchBar,
  SliderV2,
} from '.';
import { Text } from '../foundation/Text';

const terms = 'Li e aceito os termos de uso e a política de privacidade do aplicativo, inclusive para meus dependentes';

export default function ChoicesGallery() {
  const { control } = useForm({ defaultValues: { shift: 'ALL', document: '1', provider: '' } });
  const [search, setSearch] = useState('Cardiologia');
  return (
    <ScrollView contentContainerStyle={{ padding: 24, gap: 20 }}>
      <SearchBar placeholder="Buscar especialidade" value={search} onChangeText={setSearch} />
      <SearchBar placeholder="Buscar unidade" value="" onChangeText={setSearch} disabled />
      <SearchBar placeholder="Buscar serviço" showSoftInputOnFocus={false} onPressIn={() => setSearch('Aberta')} />
      <Checkbox text={terms} isChecked />
      <Checkbox text="Receber novidades por WhatsApp" />
      <Checkbox text="Aceito os termos" error="Aceite os termos para continuar" />
      <Checkbox text="Não disponível" disabled />
      <ControlledRadioButtonChip
        control={control}
        name="shift"
        options={['Todos', 'Manhã', 'Tarde', 'Noite', 'Madrugada'].map((label, index) => ({
          label,
          value: index ? label : 'ALL',
        }))}
      />
      <ControlledRadioButtonText
        control={control}
        name="document"
        label="O prestador emitiu nota fiscal?"
        options={[
          { text: 'Sim', value: '3' },
          { text: 'Não', value: '1' },
        ]}
      />
      <ControlledRadioButtonText
        control={control}
        name="document"
        isRow={false}
        divider
        hasError
        options={[
          { text: 'CPF de quem atendeu', value: '0' },
          { text: 'Número no conselho profissional', value: '2' },
          { text: 'CNPJ da clínica', value: '4' },
        ]}
      />
      <ControlledRadioButton control={control} name="provider">
        <ControlledRadioButton.RadioButtonComponent value="a" hasError component={<Text wrap>{terms}</Text>} />
      </ControlledRadioButton>
      <SliderV2 value={75} points={[25, 50, 75, 100]} onChange={() => undefined} />
      <SliderV2 value={0} points={[0, 25, 35, 45, 50]} onChange={() => undefined} />
    </ScrollView>
  );
}
