import { ScrollView } from 'react-native';

import { CanceledWarning, useTheme } from '@/design-system';

import '../texts';
import { Plans } from '../rules/plansConfig';
import { CardFace } from './CardFace';

const long = 'MARIA DAS GRAÇAS CONCEIÇÃO DO NASCIMENTO ALBUQUERQUE VASCONCELOS';

/** Every plan line, and a card with much to say. */
export default function CardFaces() {
  const { colors } = useTheme();
  const card = {
    nmUsuarioC: 'ANA SÁ',
    cdUsuarioC: '12120933308003',
    nmPlano: 'PLANO ESSENCIAL',
    tipoUsuarioC: 'TITULAR',
  };
  return (
    <ScrollView contentContainerStyle={{ gap: 16, padding: 16, backgroundColor: colors.PRIMARY }}>
      <CardFace
        planType="SAUDE+ODONTO"
        card={{ ...card, nmUsuarioC: long, nmPlano: 'PLANO COLETIVO EMPRESARIAL REFERÊNCIA COM COPARTICIPAÇÃO TOTAL' }}
        customInfo={<CanceledWarning cancellationDate="10/05/2024" />}
      />
      {Object.values(Plans).map((line) => (
        <CardFace key={line} planType="ODONTO" card={{ ...card, cdModeloCarteira: String(line) }} />
      ))}
    </ScrollView>
  );
}
