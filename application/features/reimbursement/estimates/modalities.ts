import type { TextKey } from '@/core/translations';

/** The kinds of care, by the back end's codes. */
export const PreviewRequestModalityEnum = {
  THERAPIES: '6',
  HOSPITALIZATIONS: '4',
  CONSULTATION: '1',
  EXAMS: '3',
} as const;
export type Modality = (typeof PreviewRequestModalityEnum)[keyof typeof PreviewRequestModalityEnum];

/** As the back end stores them. */
export const modalityName: Record<Modality, string> = {
  '1': 'Consulta',
  '3': 'Exame',
  '4': 'Internação',
  '6': 'Terapia',
};

/** In the order in which members choose among them. */
export const options: readonly [title: TextKey, modality: Modality][] = [
  ['REIMBURSEMENT.OPTIONS_PREVIEW.CONSULTA', PreviewRequestModalityEnum.CONSULTATION],
  ['REIMBURSEMENT.OPTIONS_PREVIEW.EXAMES', PreviewRequestModalityEnum.EXAMS],
  ['REIMBURSEMENT.OPTIONS_PREVIEW.INTERNACAO', PreviewRequestModalityEnum.HOSPITALIZATIONS],
  ['REIMBURSEMENT.OPTIONS_PREVIEW.TERAPIAS', PreviewRequestModalityEnum.THERAPIES],
];
