import { SERVICE_TYPE_ENUM } from '@/core/vocabulary/medicalServiceTypes';

const { CONSULTORIOS_CLINICAS, HOSPITAL_ELETIVO, PRONTO_SOCORRO, MATERNIDADE } = SERVICE_TYPE_ENUM;

interface Toggles {
  /** Procedures are searched by name. */
  hasProcedures: boolean;
  withoutElectiveSpecialty: boolean;
  withoutEmergencySpecialty: boolean;
}

/** Which field narrows a kind of service, and whether it can be filled. */
export function fieldOf(service: string | undefined, isDental: boolean, toggles: Toggles) {
  const specialty = (isOpen: boolean) => ({ field: 'specialty' as const, isOpen });
  if (!service) return specialty(false);
  if (isDental || service === CONSULTORIOS_CLINICAS) return specialty(service === CONSULTORIOS_CLINICAS);
  if (service === HOSPITAL_ELETIVO) return specialty(!toggles.withoutElectiveSpecialty);
  if (service === PRONTO_SOCORRO) return specialty(!toggles.withoutEmergencySpecialty);
  if (service === MATERNIDADE) return specialty(false);
  return toggles.hasProcedures ? { field: 'procedure' as const, isOpen: true } : specialty(true);
}

interface Choices {
  service?: string;
  specialty?: unknown;
  unitType?: unknown;
}

/** A dental clinic is searched by specialty; some products by the type of their network. */
export function canSearch({ service, specialty, unitType }: Choices, isDental: boolean, hasUnitTypes: boolean) {
  if (!service) return false;
  if (isDental) return service !== CONSULTORIOS_CLINICAS || Boolean(specialty);
  return !hasUnitTypes || Boolean(unitType);
}
