import { useState } from 'react';
import { ScrollView } from 'react-native';

import { CrvDivider, Loading, LoadingBox, RadioBox, Text } from '.';

const phones = ['(11) 98765-4321', '(21) 3456-7890', 'Outro número'];

export default function LoadingGallery() {
  const [selected, setSelected] = useState(0);
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <RadioBox
        options={phones}
        selected={selected}
        onChangeSelect={(_, index) => setSelected(index)}
        noPaddingTopOnFirstItem
      />
      <RadioBox options={phones} selected={-1} radioSize={24} customText={(phone) => <Text bold>{phone}</Text>} />
      <CrvDivider spacing={16} />
      <Loading itemListMode text="Carregando..." gap={4} />
      <CrvDivider spacing={16} spacingBottom={8} width="50%" />
      <Loading modalMode variation="light" text="Carregando..." textSize={16} />
      <CrvDivider color="#BC5400" />
      <LoadingBox>
        <Loading itemListMode size={48} spinnerCustomColor="#BC5400" />
      </LoadingBox>
    </ScrollView>
  );
}
