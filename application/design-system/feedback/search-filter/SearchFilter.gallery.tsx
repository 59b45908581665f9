import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { SearchFilter } from '.';
import { Spacer } from '../../foundation/Spacer';
import { Text } from '../../foundation/Text';
import type { BottomDrawerHandle } from '../../overlay/BottomDrawer';

export default function Page() {
  const drawer = useRef<BottomDrawerHandle>(null);
  const [text, setText] = useState('');
  const [letter, setLetter] = useState(1);
  return (
    <ScrollView contentContainerStyle={{ gap: 24, paddingVertical: 16 }}>
      <SearchFilter.Container>
        <SearchFilter.Actions>
          <SearchFilter.SearchInput placeholder="Buscar unidade" value={text} onChangeText={setText} />
          <Spacer />
          <SearchFilter.FiltersButton badge={3} text="Filtrar" onPress={() => drawer.current?.open()} />
        </SearchFilter.Actions>
        <SearchFilter.CurrentLocation address="Rua das Flores, 120, São Paulo - SP" />
      </SearchFilter.Container>
      <SearchFilter.Container>
        <SearchFilter.Content>
          <SearchFilter.SearchInput placeholder="Buscar profissional" value="Ana" />
        </SearchFilter.Content>
        <SearchFilter.Actions>
          <SearchFilter.ChangeDateButton />
          <SearchFilter.FiltersButton badgeText="10 km" hasShadow />
        </SearchFilter.Actions>
      </SearchFilter.Container>
      <SearchFilter.Container>
        <SearchFilter.Content>
          <SearchFilter.SearchInput placeholder="Buscar especialidade" value="" />
        </SearchFilter.Content>
        <SearchFilter.Actions>
          <SearchFilter.AlphabeticalFilter
            activeLetterIndex={letter}
            onLetterPress={(pressed) => setLetter(pressed.index)}
          />
        </SearchFilter.Actions>
      </SearchFilter.Container>
      <SearchFilter.BottomDrawerFilter ref={drawer} isLoadingApplyFilters>
        <Text>Períodos</Text>
      </SearchFilter.BottomDrawerFilter>
    </ScrollView>
  );
}
