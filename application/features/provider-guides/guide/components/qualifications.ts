import type { PictureFile } from '@/assets/picture';
import type { TextKey } from '@/core/translations';
import { Images } from '@/design-system';

const { qualificationRnIcons: letters, onaQualification: levels } = Images;

export interface Mark {
  code: number;
  icon: PictureFile;
  text: TextKey;
}

/** The qualifications that the regulator knows, in the order of the legend. */
export const qualificationsLetterList: readonly Mark[] = [
  { code: 1, icon: letters.a, text: 'COMPONENTS.RN_MODAL.ACCREDITATION_PROGRAM' },
  { code: 14, icon: letters.d, text: 'COMPONENTS.RN_MODAL.PROFESSIONAL_PHD_OR_POSTGRADUATE' },
  { code: 9, icon: letters.e, text: 'COMPONENTS.RN_MODAL.SPECIALIST_TITLE' },
  { code: 12, icon: letters.g, text: 'COMPONENTS.RN_MODAL.CERTIFICATION_MANAGEMENT_ENTITIES' },
  { code: 13, icon: letters.i, text: 'COMPONENTS.RN_MODAL.CERTIFICATE_ISO_9001' },
  { code: 15, icon: letters.m, text: 'COMPONENTS.RN_MODAL.PROFESSIONAL_MASTER' },
  { code: 6, icon: letters.n, text: 'COMPONENTS.RN_MODAL.COMMUNICATION_ADVERSE_EVENTS' },
  { code: 7, icon: letters.p, text: 'COMPONENTS.RN_MODAL.PROFESSIONAL_WITH_SPECIALIZATION' },
  { code: 10, icon: letters.q, text: 'COMPONENTS.RN_MODAL.QUALITY_MONITORED' },
  { code: 8, icon: letters.r, text: 'COMPONENTS.RN_MODAL.PROFESSIONAL_WITH_RESIDENCE' },
];

/** Levels of accreditation, which the dental guide shows too. */
export const qualificationsOnaList: readonly Mark[] = [
  { code: 16, icon: levels.one, text: 'COMPONENTS.RN_MODAL.CERTIFICATE_QUALIFICATION_ONE' },
  { code: 17, icon: levels.two, text: 'COMPONENTS.RN_MODAL.CERTIFICATE_QUALIFICATION_TWO' },
  { code: 18, icon: levels.three, text: 'COMPONENTS.RN_MODAL.CERTIFICATE_QUALIFICATION_THREE' },
];

export const marksOf = (isDental: boolean) =>
  isDental ? [...qualificationsLetterList, ...qualificationsOnaList] : qualificationsLetterList;
