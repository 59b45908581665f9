import { createStore } from 'zustand/vanilla';

import { lastDayOf, yearBefore } from './receipt/days';
import type { Entries, Option, PersonForm } from './receipt/records';
import { emptyPerson } from './receipt/records';
import { providerRecordOf, requestDataOf } from './receipt/wire';
import { formatStepTaggingPayload } from './stepEvent';
import { currentReceipt, newRequest, operationsOn, savedReceipts } from './store';

const option = (value: string): Option => ({ text: value, value });
const typed = (own: Partial<PersonForm>): PersonForm => ({ ...emptyPerson, ...own });
const doctor = {
  document: '40150160178',
  providerName: 'HELENA PRADO',
  acronym: 'CRM',
  councilNumber: '4015',
  councilState: 'CE',
};
const clinic = { document: '11222333000181', providerName: 'CLINICA AURORA', providerCode: '71001' };
const byHand = typed({ name: 'Ivo', number: '9', council: option('CRP'), state: option('SP') });

test.each<[string, Partial<Entries>, string]>([
  ['a doctor who was found', { foundProvider: doctor }, 'F HELENA PRADO 40150160178 CRM 4015 CE'],
  ['a doctor typed in', { provider: { ...byHand, document: '004.505.605-62' } }, 'F Ivo 00450560562 CRP 9 SP'],
  [
    'a clinic with its doctor by CPF',
    { isCompany: true, foundProvider: clinic, foundProfessional: doctor },
    'J CLINICA AURORA 11222333000181 CRM 4015 CE HELENA PRADO 71001',
  ],
  [
    'a clinic with its doctor by council',
    {
      isCompany: true,
      foundProvider: clinic,
      foundProfessional: doctor,
      professional: typed({ by: '1' }),
    },
    'J CLINICA AURORA 11222333000181 CRM 4015 CE HELENA PRADO',
  ],
  [
    'a doctor by council, who is registered with a clinic',
    { foundProvider: { ...doctor, ...clinic, performerName: 'ESTELA FARIAS' }, provider: typed({ by: '1' }) },
    'J CLINICA AURORA 11222333000181 CRM 4015 CE ESTELA FARIAS 71001',
  ],
  [
    'neither of them found',
    { isCompany: true, provider: typed({ name: 'Lar', document: '44.555.666/0001-81' }), professional: byHand },
    'J Lar 44555666000181 CRP 9 SP Ivo',
  ],
])('the provider: %s', (_, news, expected) => {
  const record = providerRecordOf({ ...currentReceipt(newRequest()).entries, ...news });
  const { professionalType, providerName, professionalDocument, councilAcronym, councilNumber, councilState } = record;
  const told = [professionalType, providerName, professionalDocument, councilAcronym, councilNumber, councilState];
  expect([...told, record.professionalName, record.providerCode].filter(Boolean).join(' ')).toBe(expected);
});

function begun() {
  const store = createStore(newRequest);
  const operations = operationsOn(store);
  operations.chooseService({ modality: 'CONSULTA', modalityCode: 1 }, false);
  const save = (request: number) => operations.keepSaved(created(request), currentReceipt(store.getState()).entries);
  return { store, operations, save };
}
const created = (request: number) => ({ protocol: 'P', protocolCode: 1, request, requestCode: `r${request}` });
const invoiceOf = (invoiceAmount: string) => ({
  invoice: { ...currentReceipt(newRequest()).entries.invoice, invoiceAmount },
});

test('a receipt that is given up leaves the others as they were, with their codes', () => {
  const { store, operations, save } = begun();
  operations.enter(invoiceOf('1.234,56'));
  save(1);
  operations.addReceipt();
  operations.enter(invoiceOf('9,99'));
  expect(currentReceipt(store.getState()).created).toBeUndefined();
  operations.dropReceipt();
  expect(currentReceipt(store.getState())).toMatchObject({ created: created(1), entries: invoiceOf('1.234,56') });

  // What was changed and not saved does not stay either.
  operations.openReceipt(0, 2);
  operations.enter(invoiceOf('5,00'));
  operations.openReceipt(0, 0);
  expect(requestDataOf(store.getState(), currentReceipt(store.getState())).financialData.invoiceAmount).toBe('1234,56');
});

test('another service begins anew, the same one keeps all', () => {
  const { store, operations, save } = begun();
  save(1);
  operations.chooseService({ modality: 'CONSULTA', modalityCode: '1' }, true);
  expect(savedReceipts(store.getState())).toHaveLength(1);
  expect(store.getState().isTherapyJourneyFlow).toBe(false);
  operations.chooseService({ modality: 'TERAPIAS', modalityCode: 6 }, false);
  expect(savedReceipts(store.getState())).toHaveLength(0);
  // The switch answers late, but not too late.
  operations.followSwitch(true);
  save(2);
  operations.followSwitch(false);
  expect(store.getState().isTherapyJourneyFlow).toBe(true);
});

test('a step tells only what is known', () => {
  const { store, operations, save } = begun();
  expect(formatStepTaggingPayload(1, newRequest())).toEqual({ etapa_atual: 1, first_visit: true });
  save(1);
  operations.markViewed(3);
  expect(formatStepTaggingPayload(3, store.getState())).toEqual({
    etapa_atual: 3,
    first_visit: false,
    service_type: 'CONSULTA',
    protocol_number: 'P',
  });
});

test.each([
  ['2028-02-29', '', '2027-02-28', '2028-02-29'],
  ['2026-12-23', '14/09/2026', '2025-12-23', '2026-09-14'],
  ['2026-12-23', '01/02/2027', '2025-12-23', '2026-12-23'],
])('on %s, with a contract that ends on "%s", care from %s to %s is paid back', (today, end, first, last) => {
  expect([yearBefore(today), lastDayOf(today, end)]).toEqual([first, last]);
});
