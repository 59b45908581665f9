import type { Patient } from '../store';

/** What the member enters for an estimate that is worked out at once. */
export interface OrderForm {
  patientCode: Patient | null;
  /** The code of the chosen procedure. */
  procedure: string;
  search: string;
}
