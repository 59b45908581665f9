import { ScrollView, View } from 'react-native';

import { Button } from '../foundation/Button';
import { Row } from '../overlay/Row';
import { Chip } from './Chip';
import { ButtonBox, Feedback } from './Feedback';
import { Link } from './Link';
import { LoadingOverlapping } from './LoadingOverlapping';

const themes = ['primary', 'info', 'success', 'warning', 'error', 'disabled', null] as const;

export default function Page() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Row gap={8} style={{ flexWrap: 'wrap' }}>
        {themes.map((theme) => (
          <Chip key={theme} chipTheme={theme}>
            {theme ?? 'sem tema'}
          </Chip>
        ))}
        <Chip size="small">Pequena</Chip>
      </Row>
      <Link size={16} textDecoration="underline" color="PRIMARY" onPress={() => {}}>
        Alterar local
      </Link>
      <Feedback
        noMarginTop
        iconType="errored"
        title="Não conseguimos carregar suas consultas"
        subtitle="Por favor, tente novamente em alguns instantes."
      >
        <ButtonBox>
          <Button mode="contained">Tentar novamente</Button>
        </ButtonBox>
      </Feedback>
      <Feedback noMarginTop iconType="success" title="Consulta confirmada" />
      <View style={{ height: 200 }}>
        <LoadingOverlapping />
      </View>
    </ScrollView>
  );
}
