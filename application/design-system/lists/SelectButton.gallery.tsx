import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useForm } from 'react-hook-form';

import { HelperText } from '../fields/HelperText';
import { SelectButton, type ListOption } from '.';

const streets = ['Ágata', 'Água Verde', 'Bela Vista', 'Centro', 'São João', 'Vila Olímpia', 'Érico', '1º de Maio'];
const many = Array.from({ length: 5000 }, (_row, index) => ({
  text: `${streets[index % streets.length]!.toUpperCase()} ${index + 1}`,
  value: index + 1,
}));

export default function SelectButtonGallery() {
  const { control } = useForm<Record<string, ListOption | undefined>>({
    defaultValues: {
      chosen: { text: 'CLÍNICA DE CARDIOLOGIA E DIAGNÓSTICO POR IMAGEM DA ZONA SUL DE SÃO PAULO', value: 1 },
      disabled: { text: 'SÃO PAULO', value: 'SP' },
    },
  });
  const [pages, setPages] = useState(1);
  return (
    <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
      <SelectButton
        control={control}
        name="all"
        title="Bairro"
        placeholder="Selecione o bairro"
        listData={many}
        internalSearch
      />
      <SelectButton control={control} name="letters" placeholder="Por letra" listData={many} isSearchAlphabetic />
      <SelectButton
        control={control}
        name="pages"
        placeholder="Por página"
        iconDefaultListItem="person-filled"
        listData={many.slice(0, pages * 20)}
        onPageForward={() => setPages(pages + 1)}
      />
      <SelectButton control={control} name="chosen" title="Unidade" placeholder="Selecione a unidade" listData={many} />
      <SelectButton control={control} name="wrong" placeholder="Selecione o banco" error listData={many} />
      <HelperText error>Selecione um banco</HelperText>
      <SelectButton control={control} name="disabled" placeholder="Estado" disabled listData={many} />
      <SelectButton
        control={control}
        name="noted"
        title="Paciente"
        placeholder="Selecione o paciente"
        alertText="O titular não tem direito a reembolso. Escolha um dependente."
        listData={[]}
      />
      <SelectButton control={control} name="loading" placeholder="Carregando" loading listData={many} />
      <SelectButton control={control} name="failed" placeholder="Com falha" onOpen={() => undefined} />
    </ScrollView>
  );
}
