import { appBrand } from '@/core/brand';
import { settings } from '@/core/settings';

import type { BookingProviderUnit, ScheduleDistrict } from './records';
import { NetworkType } from './vocabulary';

/** The one unit of all teleconsultations. */
export const digitalUnit: BookingProviderUnit = {
  code: 127304670,
  name: 'TELECONSULTA - DIGITAL',
  street: settings.TELECONSULTATION_STREET,
  complement: '',
  district: `PORTAL ${appBrand}`,
  city: 'FORTALEZA',
  stateCode: 'CE',
  telemedicine: true,
  networkType: NetworkType.InternalizedNetwork,
};

export const isDigitalUnit = (unit?: Pick<BookingProviderUnit, 'code'>): boolean =>
  Number(unit?.code) === digitalUnit.code;

/** The place with which a teleconsultation begins: it needs none of the member's. */
export const digitalDistrict: ScheduleDistrict = {
  cdUf: 'CE',
  nmUf: 'CEARA',
  nmCidade: 'FORTALEZA',
  nmBairro: 'COHAB ANIL IV',
};
