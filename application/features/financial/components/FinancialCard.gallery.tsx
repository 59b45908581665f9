import { View } from 'react-native';

import { Images } from '@/design-system';
import type { Obligation } from '@/features/home-data';

import '../texts';
import { AttentionAlert } from './AttentionAlert';
import { EmptyStateCard } from './EmptyStateCard';
import { FinancialCard } from './FinancialCard';

const bill = {
  cdObrigacao: 1,
  dtPrevista: '15/03/2026',
  dtVencimento: '15/03/2026',
  vlObrigacao: 1234.5,
  linhaDigitavel: { cdBarra: '34191.70000 10101.140147 27500.140008 6 99120000048690' },
};
const bills: Obligation[] = [
  { ...bill, status: 'Vencido' },
  { ...bill, status: 'Aberto' },
  { ...bill, status: 'Aberto', flMigracao: true },
  { ...bill, status: 'Em Negociação' },
  { ...bill, status: 'Pago', dtPagamento: '14/03/2026' },
];

export default function Bills() {
  return (
    <View style={{ gap: 16, padding: 16 }}>
      <AttentionAlert text="há pagamento em atraso." onPress={() => undefined} />
      {bills.map((item, index) => (
        <FinancialCard key={index} item={item} numberOfLinesCopyPaymentCode={1} />
      ))}
      <EmptyStateCard title="Nenhum boleto em aberto" description="Você está em dia." img={Images.medicalAppointment} />
    </View>
  );
}
