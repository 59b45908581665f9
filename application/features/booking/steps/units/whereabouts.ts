import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { isAroundPhone, TypeLocalEnum, type BookingProviderUnit, type ScheduleDistrict } from '@/features/booking-core';

/** Says how far away a unit is, and from where. */
export function distanceText(
  { distance, referencePoint, originCity }: BookingProviderUnit,
  district: ScheduleDistrict = {},
): string {
  if (!distance) return '';
  const kilometres = distance.toFixed(1);
  if (isAroundPhone(district)) return `${kilometres} ${t('SCHEDULE.KILOMETER_NEXT_TO_ME')}`;
  const { nmTipoLocal, nmCidade, nmBairro } = district;
  const origin = referencePoint || nmBairro;
  return nmTipoLocal === TypeLocalEnum.ZONE && origin
    ? `${kilometres} ${t('SCHEDULE.KILOMETER_TO_NEIGHBORHOOD')} ${capitalizeFirstLetters(origin)}`
    : `${kilometres} ${t('SCHEDULE.KILOMETER_TO_CENTER_REGION')} ${capitalizeFirstLetters(originCity || nmCidade || '')}`;
}
