import { ScrollView } from 'react-native';

import { useTheme } from '../theme';
import { CardType, CustomCard, Icon, mappedBillingColors, Text, WarningAlert, type CustomCardProps } from '.';

const types = [
  'info',
  'errored',
  'success',
  'warning',
  'disable',
  'notFound',
  'expired',
  'subscription-digital-boleto',
] as const;
const cards: [string, CustomCardProps][] = [
  ['Fatura de março', { hasTopBorder: true, borderColor: mappedBillingColors.red, hideShadow: false }],
  ['Fatura de abril', { hasTopBorder: true, borderColor: mappedBillingColors.green, type: CardType.secondary }],
  ['Contorno', { borderColor: 'PRIMARY_60' }],
  ['Sem uso agora', { inactive: true }],
];

export default function CardsGallery() {
  const { colors } = useTheme();
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 12, backgroundColor: colors.GRAY_10 }}>
      {cards.map(([title, props]) => (
        <CustomCard key={title} onClick={() => undefined} {...props}>
          <CustomCard.Header>
            <CustomCard.HeaderActions>
              <CustomCard.Title>{title}</CustomCard.Title>
              <Icon name="chevron-right-outlined" color={colors.PRIMARY} />
            </CustomCard.HeaderActions>
          </CustomCard.Header>
          <CustomCard.Content>
            <Text>Vence em 10/04/2026</Text>
          </CustomCard.Content>
        </CustomCard>
      ))}
      <WarningAlert
        type="info"
        title="Boleto digital"
        description="Receba seus boletos por e-mail e ajude a reduzir o uso de papel."
        button={{ label: 'Quero receber', icon: 'arrow-right-filled' }}
      />
      {types.map((type) => (
        <WarningAlert
          key={type}
          type={type}
          noMarginTop
          title={type}
          description="Não conseguimos carregar seus boletos."
        />
      ))}
      <WarningAlert hasNoIcon padding="4px 8px" radius={16} description="Sem ícone, com pouca margem" />
    </ScrollView>
  );
}
