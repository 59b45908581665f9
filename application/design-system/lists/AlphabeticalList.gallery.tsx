import { useState } from 'react';
import { View } from 'react-native';

import { SearchBar } from '../fields/SearchBar';
import { Text } from '../foundation/Text';
import { AlphabeticalList } from '.';

const names = ['ACUPUNTURA', 'CARDIOLOGIA', 'CLÍNICA MÉDICA', 'ÉTICA', 'ÓTICA', 'PEDIATRIA', 'UROLOGIA', '24 HORAS'];
const many = Array.from({ length: 5000 }, (_row, index) => ({
  nameSpecialty: `${names[index % names.length]} ${index}`,
}));

export default function AlphabeticalListGallery() {
  const [chosen, setChosen] = useState('nada ainda');
  return (
    <View style={{ flex: 1, backgroundColor: '#EEEEEE' }}>
      <AlphabeticalList
        dataList={many}
        comparisonKey="nameSpecialty"
        onPressItem={({ nameSpecialty }) => setChosen(nameSpecialty)}
        showLearnMore={({ nameSpecialty }) => nameSpecialty.startsWith('ACU')}
        onPressLearnMore={({ nameSpecialty }) => setChosen(`sobre ${nameSpecialty}`)}
        contentContainerStyle={{ padding: 16 }}
        header={
          <View style={{ gap: 16 }}>
            <SearchBar placeholder="Buscar especialidade" value="" />
            <Text>{`Escolhida: ${chosen}`}</Text>
          </View>
        }
        footer={<Text center>Fim da lista</Text>}
      />
    </View>
  );
}
