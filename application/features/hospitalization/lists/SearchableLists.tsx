import type { ReactElement } from 'react';

import { number, object, text, withDefault, type ValueOf } from '@/core/fields';
import { t, type TextKey } from '@/core/translations';
import { capitalizeOnlyFirstLetter, formatPersonName } from '@/core/utils';
import { Images } from '@/design-system';

import { DataListItem, StayCard } from '../components/StayCard';
import { StayHeader } from '../components/StayHeader';
import type { EmptyStay } from '../components/StayStates';
import { StayList, StaySearch } from './StayList';
import { useStayList, type StaySource } from './useStayList';

const words = withDefault(text, '');

/** "03/04/2025 às 10:20", each part as the hospital wrote it. */
export const momentText = (day: string, time: string) => [day, time].filter(Boolean).join(` ${t('COMMON.TO_THE')} `);

interface SearchableListProps<Item> {
  source: StaySource<Item>;
  title: TextKey;
  placeholder: TextKey;
  failure?: TextKey;
  empty: EmptyStay;
  renderCard: (item: Item) => ReactElement;
}

function SearchableList<Item>({ source, title, placeholder, ...others }: SearchableListProps<Item>) {
  const { search, setSearch, canSearch, ...pages } = useStayList(source);
  return (
    <StayList
      {...pages}
      {...others}
      header={<StayHeader title={title} />}
      tools={canSearch ? <StaySearch placeholder={placeholder} value={search} onChange={setSearch} /> : null}
      onClearFilters={search ? () => setSearch('') : undefined}
    />
  );
}

const visit = object({ doctorName: words, crm: words, visitDate: words });
const visits: StaySource<ValueOf<typeof visit>> = {
  name: 'getMedicalVisits',
  load: (service) => service.getMedicalVisits,
  item: visit,
};

export function MedicalVisits() {
  return (
    <SearchableList
      source={visits}
      title="MY_HOSPITALIZATION.SHORTCUTS.MEDICAL_VISITS"
      placeholder="MY_HOSPITALIZATION.MEDICAL_VISITS.SEARCH_INPUT_PLACEHOLDER"
      empty={{
        title: 'MY_HOSPITALIZATION.MEDICAL_VISITS.EMPTY_STATE_TITLE',
        description: 'MY_HOSPITALIZATION.MEDICAL_VISITS.EMPTY_STATE_DESCRIPTION',
        picture: Images.emptyStateMyHospitalization.noMedical,
      }}
      renderCard={({ doctorName, crm, visitDate }) => (
        <StayCard title={formatPersonName(doctorName)} subtitle={`CRM ${crm.replace('CRM', '').trim()}`}>
          <DataListItem
            iconName="query-builder-filled"
            title={t('MY_HOSPITALIZATION.MEDICAL_VISITS.VISITED_ON')}
            subtitle={visitDate}
          />
        </StayCard>
      )}
    />
  );
}

const procedure = object({
  procedureName: words,
  requestingDoctorName: words,
  prescriptionDate: words,
  prescriptionTime: words,
  procedureQuantity: withDefault(number, 0),
});
const procedures: StaySource<ValueOf<typeof procedure>> = {
  name: 'getProcedures',
  load: (service) => service.getProcedures,
  item: procedure,
};

export function Procedure() {
  return (
    <SearchableList
      source={procedures}
      title="MY_HOSPITALIZATION.SHORTCUTS.PROCEDURE"
      placeholder="MY_HOSPITALIZATION.PROCEDURE.SEARCH_INPUT_PLACEHOLDER"
      failure="MY_HOSPITALIZATION.PROCEDURE.FEEDBACK_REQUEST_ERROR_TITLE"
      empty={{
        title: 'MY_HOSPITALIZATION.PROCEDURE.EMPTY_STATE_TITLE',
        description: 'MY_HOSPITALIZATION.PROCEDURE.EMPTY_STATE_DESCRIPTION',
        picture: Images.emptyStateMyHospitalization.noProcedure,
      }}
      renderCard={(item) => (
        <StayCard title={item.procedureName}>
          <DataListItem
            iconName="stethoscope"
            title={t('COMMON.DOCTOR')}
            subtitle={formatPersonName(item.requestingDoctorName)}
          />
          <DataListItem
            iconName="query-builder-filled"
            title={t('COMMON.SOLICITATION_DATE')}
            subtitle={momentText(item.prescriptionDate, item.prescriptionTime)}
          />
          <DataListItem
            iconName="assignment-outline"
            title={t('COMMON.SESSIONS')}
            subtitle={String(item.procedureQuantity).padStart(item.procedureQuantity > 0 ? 2 : 1, '0')}
          />
        </StayCard>
      )}
    />
  );
}

const prescription = object({
  medicationName: words,
  dosage: words,
  frequency: words,
  prescriptionDate: words,
  prescriptionTime: words,
});
const prescriptions: StaySource<ValueOf<typeof prescription>> = {
  name: 'getPrescriptions',
  load: (service) => service.getPrescriptions,
  item: prescription,
};

export function Prescriptions() {
  return (
    <SearchableList
      source={prescriptions}
      title="MY_HOSPITALIZATION.SHORTCUTS.PRESCRIPTION"
      placeholder="MY_HOSPITALIZATION.PRESCRIPTIONS.SEARCH_INPUT_PLACEHOLDER"
      empty={{
        title: 'MY_HOSPITALIZATION.PRESCRIPTIONS.EMPTY_STATE_TITLE',
        description: 'MY_HOSPITALIZATION.PRESCRIPTIONS.EMPTY_STATE_DESCRIPTION',
        picture: Images.emptyStateMyHospitalization.noPrescription,
      }}
      renderCard={({ medicationName, dosage, frequency, prescriptionDate, prescriptionTime }) => (
        <StayCard
          title={capitalizeOnlyFirstLetter(medicationName)}
          subtitle={t('MY_HOSPITALIZATION.PRESCRIPTIONS.DOSE', {
            dosage: capitalizeOnlyFirstLetter(dosage),
            frequency,
          })}
        >
          <DataListItem
            iconName="query-builder-filled"
            title={t('MY_HOSPITALIZATION.PRESCRIPTIONS.DATE_OF_REQUEST')}
            subtitle={momentText(prescriptionDate, prescriptionTime)}
          />
        </StayCard>
      )}
    />
  );
}
