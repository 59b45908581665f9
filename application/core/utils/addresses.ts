import { Mask } from './masks';
import { capitalizeOnlyFirstLetter, ConvertTitleCase } from './strings';

type MaybeText = string | null | undefined;

export interface AddressRecord {
  tpLogradouro?: MaybeText;
  street?: MaybeText;
  number?: string | number | null;
  complement?: MaybeText;
  referencePoint?: MaybeText;
  neighborhood?: MaybeText;
  city?: MaybeText;
  uf?: MaybeText;
  cdUf?: MaybeText;
  cep?: MaybeText;
}

/** Takes away a type of street that is written twice: "Av Av Paulista" becomes "Av Paulista". */
export function RemoveDoubleStreetSymbol(text: string) {
  return text.replace(/(AV|R)\s\1\s/gi, '$1 ');
}

function line(address: AddressRecord, cepLabel: string) {
  const { referencePoint } = address;
  const parts: [separator: string, text: MaybeText][] = [
    ['', RemoveDoubleStreetSymbol(ConvertTitleCase(address.street))],
    [', ', address.number ? String(address.number) : ''],
    [' - ', ConvertTitleCase(address.complement)],
    [' - ', referencePoint === 'null' ? '' : ConvertTitleCase(referencePoint)],
    [' - ', ConvertTitleCase(address.neighborhood)],
    [', ', ConvertTitleCase(address.city)],
    [' - ', address.uf],
    [cepLabel, address.cep && Mask.cep(address.cep)],
  ];
  // Parts may be missing, and a line must not begin with a separator.
  const text = parts.reduce(
    (sum, [separator, part]) => (part?.trim() ? `${sum}${sum && separator}${part.trim()}` : sum),
    '',
  );
  return address.tpLogradouro ? `${capitalizeOnlyFirstLetter(address.tpLogradouro)} ${text}` : text;
}

/** Writes an address on one line. */
export function ConvertAddress(address: AddressRecord, isShort = false) {
  return line(address, isShort ? ', ' : ', CEP: ');
}

export function ConvertAddressHealthGuide(address: AddressRecord) {
  return line(address, ', ');
}

/** Takes an address apart that comes as one text, such as "RUA X 10 - SALA 2 - CENTRO - SÃO PAULO/SP". */
export function ConvertExamAddress(text: MaybeText) {
  if (!text) return '';
  const parts = text.split(' - ').map((part) => part.trim());
  const [street = ''] = parts;
  const last = parts.length > 1 ? (parts.at(-1) ?? '') : '';
  const district = parts.length > 2 ? (parts.at(-2) ?? '') : '';
  const [city = '', state = ''] = last.split('/');
  return { street, district, city, state, fullAddress: [street, district, last].filter(Boolean).join(' ') };
}

export function removesSequentialSlashesFromAddress(text: MaybeText) {
  return text?.replace(/(?:-\s){2,}/g, '- ') ?? '';
}
