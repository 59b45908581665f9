import { appBrand } from '@/core/brand';
import { settings } from '@/core/settings';

import type { BookingProviderUnit, ScheduleDistrict } from './records';
import { NetworkType } from './vocabulary';

/** All teleconsultations take place at this unit. */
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

/** The place of a teleconsultation, for which the member chooses none. */
export const digitalDistrict: ScheduleDistrict = {
  cdUf: 'CE',
  nmUf: 'CEARA',
  nmCidade: 'FORTALEZA',
  nmBairro: 'COHAB ANIL IV',
};
