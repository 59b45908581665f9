import { visibleTabs, type Contract } from './visibleTabs';

const usual: Contract = {
  isCancelled: false,
  isSuspended: false,
  isWithoutRight: false,
  isHospitalOnly: false,
  planType: 'SAUDE',
  hasDentalBooking: true,
};

test.each<[string, Partial<Contract>, string]>([
  ['everyday', {}, 'Start Services TabSchedule UserCard Benefits'],
  ['cancelled', { isCancelled: true }, 'Start UserCard'],
  ['without rights', { isWithoutRight: true }, 'Start Services'],
  ['cancelled and without rights', { isCancelled: true, isWithoutRight: true }, 'Start'],
  ['suspended', { isSuspended: true }, 'Start Services UserCard Benefits'],
  ['hospital only', { isHospitalOnly: true }, 'Start Services UserCard Benefits'],
  ['not known yet', { isHospitalOnly: undefined }, 'Start Services UserCard Benefits'],
  ['dental', { planType: 'ODONTO' }, 'Start Services TabSchedule UserCard Benefits'],
  ['dental, without booking', { planType: 'ODONTO', hasDentalBooking: false }, 'Start Services UserCard Benefits'],
])('tabs of a contract: %s', (_, contract, tabs) => {
  expect(visibleTabs({ ...usual, ...contract })).toEqual(tabs.split(' ').map((name) => `${name}Navigator`));
});
