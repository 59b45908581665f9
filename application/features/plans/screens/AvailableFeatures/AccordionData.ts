import { t } from '@/core/translations';

export const AccordionTypeEnum = {
  UNTIL_90_DAYS: 'until-90-days',
  UNTIL_1_YEAR: 'until-1-year',
  BETWEEN_1_AND_2_YEARS: 'between-1-and-2-years',
  BETWEEN_2_AND_5_YEARS: 'between-2-and-5-years',
} as const;
export type AccordionTypeEnum = (typeof AccordionTypeEnum)[keyof typeof AccordionTypeEnum];

export interface AvailableFeature {
  title: string;
  subtitle?: string;
  /** Takes the place of `subtitle` for dependants. */
  dependentSubtitle?: string;
}

const examResults: AvailableFeature = { title: t('AVAILABLE_FEATURES.FEATURES.EXAMS_RESULTS') };
const incomeTax: AvailableFeature = { title: t('AVAILABLE_FEATURES.FEATURES.INCOME_TAX') };
const help: AvailableFeature = { title: t('AVAILABLE_FEATURES.FEATURES.HELP') };
const refunds: AvailableFeature[] = [
  {
    title: t('AVAILABLE_FEATURES.FEATURES.REFUND_HEALTH.TITLE'),
    subtitle: t('AVAILABLE_FEATURES.FEATURES.REFUND_HEALTH.DESCRIPTION'),
    dependentSubtitle: t('AVAILABLE_FEATURES.FEATURES.REFUND_HEALTH.DEPENDENT_DESCRIPTION'),
  },
  {
    title: t('AVAILABLE_FEATURES.FEATURES.REFUND_DENTAL.TITLE'),
    subtitle: t('AVAILABLE_FEATURES.FEATURES.REFUND_DENTAL.DESCRIPTION'),
  },
];

/** What a cancelled contract keeps, and for how long. */
export const AccordionData: { type: AccordionTypeEnum; title: string; content: AvailableFeature[] }[] = [
  {
    type: AccordionTypeEnum.UNTIL_90_DAYS,
    title: t('AVAILABLE_FEATURES.FIRST_TITLE'),
    content: [
      {
        title: t('AVAILABLE_FEATURES.FEATURES.MY_SCHEDULE.TITLE'),
        subtitle: t('AVAILABLE_FEATURES.FEATURES.MY_SCHEDULE.DESCRIPTION'),
      },
      examResults,
      ...refunds,
      incomeTax,
      { title: t('AVAILABLE_FEATURES.FEATURES.CONSULT_PROTOCOL') },
      {
        title: t('AVAILABLE_FEATURES.FEATURES.DEBIT_DECLARATION.TITLE'),
        subtitle: t('AVAILABLE_FEATURES.FEATURES.DEBIT_DECLARATION.DESCRIPTION'),
      },
      help,
    ],
  },
  {
    type: AccordionTypeEnum.UNTIL_1_YEAR,
    title: t('AVAILABLE_FEATURES.SECOND_TITLE'),
    content: [examResults, ...refunds, incomeTax, help],
  },
  {
    type: AccordionTypeEnum.BETWEEN_1_AND_2_YEARS,
    title: t('AVAILABLE_FEATURES.THIRD_TITLE'),
    content: [examResults, incomeTax],
  },
  {
    type: AccordionTypeEnum.BETWEEN_2_AND_5_YEARS,
    title: t('AVAILABLE_FEATURES.FOURTH_TITLE'),
    content: [incomeTax],
  },
];
