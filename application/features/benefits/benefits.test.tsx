import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { transport } from '@/core/http';
import { queryClient } from '@/core/query';

import './texts';
import { benefitsFor } from './benefitsFor';
import { CarouselOffer } from './marketplace/CarouselOffer';

const everything = { isRirudIvir: true, isCancelled: false, hasBenefits: true, isConciergeEnabled: true };

test.each([
  [{}, 'CONCIERGE COBERTURAS_ADICIONAIS CLUBE_DE_VANTAGENS TREVANSE CONTRATE_ONLINE'],
  [{ isConciergeEnabled: false, hasBenefits: false }, 'CLUBE_DE_VANTAGENS TREVANSE CONTRATE_ONLINE'],
  [{ isCancelled: true }, 'CONCIERGE COBERTURAS_ADICIONAIS CLUBE_DE_VANTAGENS CONTRATE_ONLINE'],
  [{ isRirudIvir: false }, 'CLUBE_DE_VANTAGENS TREVANSE CONTRATE_ONLINE'],
])('the benefits of %j', (differences, ids) => {
  expect(benefitsFor({ ...everything, ...differences }).join(' ')).toBe(ids);
});

test('offers that did not come can be asked for again; each shows the prices that say something', async () => {
  const respond = jest.spyOn(transport, 'request').mockResolvedValueOnce({ status: 500 });
  render(
    <QueryClientProvider client={queryClient}>
      <CarouselOffer />
    </QueryClientProvider>,
  );
  const retry = await screen.findByRole('button', { name: 'Por favor, tente novamente' });
  const offer = { ProductName: 'Termômetro', SkuImageUrl: '', ProductLink: '' };
  respond.mockResolvedValueOnce({
    status: 200,
    data: {
      Data: [
        { ...offer, Price: 100000, ListPrice: 120005, Installment: 2, InstallmentValue: 50000 },
        { ...offer, Price: 5, ListPrice: 5, Installment: 0, InstallmentValue: 0 },
      ],
    },
  });
  fireEvent.press(retry);
  expect(await screen.findAllByText('Termômetro')).toHaveLength(2);
  expect(screen.getAllByText(/R\$/).map(({ props }) => props.children.replaceAll('\u00a0', ' '))).toEqual([
    'R$ 1.200,05',
    'R$ 1.000,00',
    'ou 2x de R$ 500,00',
    'R$ 0,05',
  ]);
  expect(screen.getByRole('button', { name: 'Próximo' })).toBeDisabled();
});
