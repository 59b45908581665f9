import { createStore } from 'zustand/vanilla';

import {
  digitalDistrict,
  digitalUnit,
  type BookedAppointment,
  type BookingProviderUnit,
  type ScheduleProfessional,
} from '@/features/booking-core';

import { examFlow, firstFlow, secondFlow } from './flows';
import { afterChoice, stageOf } from './stage';
import { operationsOn, type BookingState } from './store';

const begin = (more: Partial<BookingState> = {}) =>
  operationsOn(
    createStore<BookingState>(() => ({
      flow: secondFlow,
      schedulingType: 'HEALTH',
      scheduleData: {},
      ...more,
    })),
  );
const fortaleza = { cdUf: 'CE', nmCidade: 'FORTALEZA', byManual: true };
const specialty = (cdEspecialidade: number) => ({ cdEspecialidade, dsEspecialidade: `E${cdEspecialidade}` });
const unit = { code: 101, name: 'ALDEOTA' } as BookingProviderUnit;
const slot = { date: '25/12/2026', hour: '08:00' } as ScheduleProfessional;

/** Chosen up to the hour. */
function walked() {
  const booking = begin();
  booking.setPlace(fortaleza);
  booking.chooseSpecialty(specialty(1));
  booking.setNeighborhoods([{ district: 'ALDEOTA' }]);
  booking.chooseUnit(unit);
  booking.chooseSlot(slot);
  booking.setContacts({ phone: '85981230037', email: 'm1@example.com' });
  return booking;
}

test('a new place leaves nothing of the former one', () => {
  const booking = begin({ scheduleData: { district: { lat: -3.7, long: -38.5, nmCidade: 'FORTALEZA', cdUf: 'CE' } } });
  booking.setPlace({ cdUf: 'SP', nmCidade: 'CAMPINAS', byManual: true });
  expect(booking.now().scheduleData.district).toEqual({ cdUf: 'SP', nmCidade: 'CAMPINAS', byManual: true });
});

test('another specialty takes what was chosen for the former one, and the appointment it would have replaced', () => {
  const booking = walked();
  booking.replaceAppointment({ codeSchedule: '77', flExecutaSessao: true });
  booking.chooseSpecialty(specialty(5));
  expect(booking.now()).toMatchObject({ phone: '85981230037' });
  expect(JSON.parse(JSON.stringify(booking.now().scheduleData))).toEqual({
    district: fortaleza,
    locationTypeSelection: 'MANUAL',
    specialty: specialty(5),
    email: 'm1@example.com',
  });
});

test.each([
  ['is still there', specialty(1), '77', '77'],
  ['is gone', specialty(1), undefined, undefined],
  ['is another one by now', specialty(1), '78', undefined],
  ['is one of a series, which nobody looks for', { ...specialty(1), flExecutaSessao: true }, undefined, '77'],
])('the same specialty once more, and the appointment %s', (_, again, found, replaced) => {
  const booking = walked();
  booking.replaceAppointment({ codeSchedule: '77' });
  booking.chooseSpecialty(again, found ? ({ codeSchedule: found } as BookedAppointment) : undefined);
  expect(booking.now().scheduleData.codeSchedule).toBe(replaced);
});

test('another unit takes the hour along, the appointment to replace stays', () => {
  const booking = walked();
  booking.replaceAppointment({ codeSchedule: '77' });
  booking.chooseUnit({ ...unit, code: 102 });
  expect(booking.now().scheduleData).toMatchObject({ codeSchedule: '77', professional: undefined });
});

test('for somebody else only the place stays', () => {
  const booking = walked();
  booking.finish(booking.now(), { protocol: '1' });
  booking.startOver();
  expect(booking.now()).toMatchObject({ scheduleData: { district: fortaleza }, phone: undefined, booked: undefined });
  expect(Object.keys(booking.now().scheduleData)).toEqual(['district']);
});

test('a triage gives back what it changed, also for somebody else', () => {
  const booking = walked();
  const before = booking.now().scheduleData;
  booking.followTriage(specialty(9), true);
  expect(booking.now().scheduleData).toMatchObject({ district: digitalDistrict, selectedProvider: digitalUnit });
  booking.leaveTriage();
  expect(booking.now().scheduleData).toEqual(before);
  booking.followTriage(specialty(9), true);
  booking.startOver();
  expect(booking.now().scheduleData).toEqual({ district: fortaleza });
});

test.each([
  ['HEALTH', { byManual: true }, 'neighborhoods', '2/6 4/6 5/6 6/6'],
  ['HEALTH', { lat: 1, long: 1 }, 'units', '2/5 3/5 4/5 5/5'],
  ['TELECONSULTATION', {}, 'hours', '2/4 undefined/undefined 3/4 4/4'],
] as const)('%s at %j goes on to the %s', (schedulingType, district, next, stages) => {
  const booking = begin({ schedulingType, scheduleData: { district } });
  booking.chooseSpecialty(specialty(1));
  const state = booking.now();
  expect(afterChoice(state)).toBe(next);
  expect(state.scheduleData.selectedProvider).toBe(schedulingType === 'TELECONSULTATION' ? digitalUnit : undefined);
  const shown = (['choice', 'units', 'hours', 'review'] as const).map((step) => stageOf(step, state));
  expect(shown.map((stage) => `${stage?.activeStep}/${stage?.totalSteps}`).join(' ')).toBe(stages);
});

test('where each flow begins by itself, and where the move of an appointment does', () => {
  const moved = { scheduleData: { codeSchedule: '7' } };
  const neighborhoods = [{ district: 'ALDEOTA' }];
  expect(
    [firstFlow, secondFlow].map(({ start }) => [
      start('HEALTH', {}),
      start('TELECONSULTATION', {}),
      start('HEALTH', moved),
      start('HEALTH', { ...moved, neighborhoods }),
      start('TELECONSULTATION', moved),
      start('ODONTO', moved),
    ]),
  ).toEqual([
    ['banner', 'initialOptions', 'units', 'neighborhoods', 'hours', 'neighborhoods'],
    ['banner', 'choice', 'units', 'neighborhoods', 'hours', 'district'],
  ]);
  expect([examFlow.start('EXAM', {}), examFlow.start('EXAM', moved)]).toEqual(['place', 'neighborhoods']);
});
