import { ScrollView } from 'react-native';

import { NoticeText, Spacer, SpacerVertical, Text } from '.';

const sentence = 'Sua consulta está marcada para amanhã, às 14h30.';

export default function TextGallery() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
      {[300, 400, 500, 600, 700].map((weight) => (
        <Text key={weight} size={18} weight={weight}>
          {weight} {sentence}
        </Text>
      ))}
      <Text size={24} bold color="PRIMARY">
        Ação, coração, às vezes, pôr do sol
      </Text>
      <Text size={14} lineHeight={20} color="GRAY_DARK">
        Um texto <Text bold>dentro de outro</Text> continua na mesma linha,{' '}
        <Text color="PRIMARY" textDecoration="underline" onPress={() => undefined}>
          também um link
        </Text>
        , e <Text size={20}>pode crescer</Text>.
      </Text>
      <Text center customColor="#BC5400">
        No centro
      </Text>
      <Text numberOfLines={1}>
        {sentence} {sentence}
      </Text>
      <NoticeText html="<p>Chegue <b>15 minutos antes</b> e leve:</p><ul><li>documento com foto</li><li>carteirinha</li></ul>" />
      <SpacerVertical size={16} />
      <Text size={12} letterSpacing={0.4} textDecoration="line-through">
        R$ 120,00
        <Spacer />
      </Text>
    </ScrollView>
  );
}
