import { t, type TextKey } from '@/core/translations';
import { ConvertAddress, Mask } from '@/core/utils';
import { TextBox } from '@/design-system';

import type { NoticeProvider } from '../NoticesServiceHttp';
import { Card } from './Card';

interface ProviderCardProps {
  provider: NoticeProvider;
  /** Whether the provider replaces the other one. */
  isSubstitute?: boolean;
  /** When the provider starts or stops attending, with or without a time behind a blank. */
  date?: string | null;
}

const cnpj = ({ nuCgcCpf }: NoticeProvider) => {
  const number = String(nuCgcCpf ?? '');
  return /[a-z]/i.test(number) ? number : Mask.cnpj(number);
};

const address = (provider: NoticeProvider) =>
  ConvertAddress(
    {
      tpLogradouro: provider.nmLogradouro,
      street: provider.nmEndereco,
      number: provider.nuEndereco,
      neighborhood: provider.nmBairro,
      city: provider.nmCidade,
      uf: provider.nmUf,
      cep: provider.nuCep ? String(provider.nuCep) : undefined,
    },
    true,
  );

/** One provider of a change in the network, with the day of the change. */
export function ProviderCard({ provider, isSubstitute = false, date }: ProviderCardProps) {
  const all: [title: TextKey, content?: string | null][] = [
    ['NOTICES.CARD.FIELDS.CNPJ', cnpj(provider)],
    ['NOTICES.CARD.FIELDS.ADDRESS', address(provider)],
    ['NOTICES.CARD.FIELDS.CELLPHONE', isSubstitute && provider.nuTelefone ? phone(provider.nuTelefone) : ''],
    ['NOTICES.CARD.FIELDS.EMAIL', isSubstitute ? provider.dsEmail : ''],
  ];
  const details = all.filter(([, content]) => content);
  const [title, variant, dateTitle] = isSubstitute
    ? (['NOTICES.CARD.TITLES.PROVIDER_AVAILABLE', 'primary', 'NOTICES.CARD.FIELDS.STARTING_SERVICES'] as const)
    : (['NOTICES.CARD.TITLES.PROVIDER_UNAVAILABLE', 'secondary', 'NOTICES.CARD.FIELDS.CLOSING_SERVICES'] as const);
  return (
    <Card.Container>
      <Card.Header title={t(title)} variant={variant} />
      <Card.Content>
        <Card.Box hasBorder>
          <TextBox title={t(dateTitle)} content={date?.split(' ')[0]} />
        </Card.Box>
        <Card.Box
          accordionContent={details.map(([name, content], index) => (
            <Card.Box key={name} noPadding hasBorder={index < details.length - 1}>
              <TextBox title={t(name)} content={content ?? ''} />
            </Card.Box>
          ))}
        >
          <TextBox title={t('NOTICES.CARD.FIELDS.NAME')} content={provider.nmPrestador} />
        </Card.Box>
      </Card.Content>
    </Card.Container>
  );
}

const phone = (number: string | number) => Mask.fixedPhone(String(number));
