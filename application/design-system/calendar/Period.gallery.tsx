import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { ScrollView } from 'react-native';

import { Button } from '../foundation/Button';
import { DayField, PeriodField, PeriodHint, YearDialog, type DateRange } from '.';

export default function PeriodGallery() {
  const { control } = useForm<{ day: string; period: DateRange }>();
  const [year, setYear] = useState('2025');
  const [isOpen, setIsOpen] = useState(false);
  const take = (chosen: string) => {
    setYear(chosen);
    setIsOpen(false);
  };
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <PeriodHint text={`Toque em “Ano de ${year}” para alterar o período.`}>
        <Button mode="outlined" icon="edit" onPress={() => setIsOpen(true)}>{`Ano de ${year}`}</Button>
      </PeriodHint>
      <PeriodField control={control} name="period" title="Período" placeholder="Datas da solicitação" />
      <DayField control={control} name="day" title="Sessão" placeholder="Data da sessão" />
      <DayField control={control} name="day" placeholder="Data da sessão" disabled />
      {isOpen && (
        <YearDialog
          title="Selecione o ano"
          years={['2021', '2022', '2023', '2024', '2025', '2026']}
          selectedYear={year}
          onApply={take}
          onClear={take}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </ScrollView>
  );
}
