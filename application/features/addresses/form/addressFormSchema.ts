import { object, string } from 'yup';

import type { TextKey } from '@/core/translations';
import { Mask } from '@/core/utils';

import { validateCEP } from './validateCEP';

export const CheckBoxValueEnum = { CHECKED: 'checked', UNCHECKED: 'unchecked' } as const;

export interface AddressValues {
  /** Digits only. */
  cep: string;
  /** With its type in front. */
  street: string;
  number: string;
  dontHaveNumber: string;
  complement: string;
  neighborhood: string;
  city: string;
  uf: string;
}

export const emptyAddress: AddressValues = {
  cep: '',
  street: '',
  number: '',
  dontHaveNumber: CheckBoxValueEnum.UNCHECKED,
  complement: '',
  neighborhood: '',
  city: '',
  uf: '',
};

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();
/** "nº 1.200"; "s/n" is none. */
const houseNumber = (text: string) =>
  tidy(text)
    .replace(/^(s\/?n[º°.]?|sem n[uú]mero)$/i, '')
    .replace(/^(n(º|°|o|\.|úmero)*|#)\s*(?=\d)/i, '')
    .replace(/^\d{1,3}(\.\d{3})+$/, Mask.numbers);

// The messages are keys: the form looks their texts up as it shows them.
const required = (message: TextKey) => string().transform(tidy).required(message);

export const addressFormSchema = object({
  cep: string()
    .defined()
    .test('validateZipCode', 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.ADDRESS.INVALID_CEP', validateCEP),
  street: required('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.STREET_EXAMPLE_ERROR'),
  dontHaveNumber: string().default(CheckBoxValueEnum.UNCHECKED),
  number: string()
    .defined()
    .when('dontHaveNumber', ([box]) =>
      box === CheckBoxValueEnum.CHECKED
        ? string().defined()
        : required('REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.ADDRESS.NUMBER_REQUIRED')
            .transform(houseNumber)
            .matches(/^\d*$/, 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.ADDRESS.ONLY_NUMBER' satisfies TextKey),
    ),
  complement: string().defined().max(150, 'NEW_ADDRESS.FORM.COMPLEMENT_TOO_LONG'),
  neighborhood: required('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.NEIGHBORHOOD_ERROR'),
  city: required('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.CITY_ERROR'),
  uf: required('REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.TYPE_STATE').matches(
    /^[a-z]{2}$/i,
    'REGISTRATION_DATA_MY_PROFILE.LABELS.ADDRESS.TYPE_STATE' satisfies TextKey,
  ),
});
