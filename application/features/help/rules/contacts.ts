import { BOOKING_PHONES, CALL_CENTRE_PHONES, CUSTOMER_SERVICE_PHONE, OMBUDSMAN_LINK } from '@/core/brand';
import type { TextKey } from '@/core/translations';

export interface Contact {
  name?: TextKey;
  /** Stands behind the name. */
  subname?: TextKey;
  /** When somebody answers. */
  info?: TextKey;
  phone?: string;
  link?: { caption: TextKey; url: string };
}

export interface ContactGroup {
  title: TextKey;
  contacts: Contact[];
  hideOnCanceled?: boolean;
  /** Hidden for holders who aren't covered themselves. */
  hideWithoutRights?: boolean;
}

export const CallCenterContactList: ContactGroup[] = [
  {
    title: 'HELP.CONTACTS.CALL_CENTER',
    hideOnCanceled: true,
    contacts: [
      { info: 'HELP.CONTACTS.CALL_CENTER_HOURS' },
      { name: 'HELP.CONTACTS.CAPITALS', phone: CALL_CENTRE_PHONES.CAPITALS },
      { name: 'HELP.CONTACTS.OTHER_REGIONS', phone: CALL_CENTRE_PHONES.OTHER_REGIONS },
      { name: 'HELP.CONTACTS.VELMIRIA', phone: CALL_CENTRE_PHONES.VELMIRIA },
      {
        name: 'HELP.CONTACTS.TDPA',
        subname: 'HELP.CONTACTS.TDPA_PURPOSE',
        phone: CALL_CENTRE_PHONES.HEARING_IMPAIRED,
      },
    ],
  },
  {
    title: 'HELP.CONTACTS.BOOKING',
    hideOnCanceled: true,
    hideWithoutRights: true,
    contacts: [
      { info: 'HELP.CONTACTS.BOOKING_HOURS' },
      { name: 'HELP.CONTACTS.CAPITALS', phone: BOOKING_PHONES.CAPITALS },
      { name: 'HELP.CONTACTS.OTHER_REGIONS', phone: BOOKING_PHONES.OTHER_REGIONS },
      { name: 'HELP.CONTACTS.OTHER_PLANS', phone: BOOKING_PHONES.OTHER_PLANS },
    ],
  },
  {
    title: 'HELP.CONTACTS.SAC',
    contacts: [{ info: 'HELP.CONTACTS.SAC_HOURS', phone: CUSTOMER_SERVICE_PHONE }],
  },
  {
    title: 'HELP.CONTACTS.OMBUDSMAN',
    contacts: [
      {
        name: 'HELP.CONTACTS.ONLINE_FORM',
        link: { caption: 'HELP.CONTACTS.OPEN_FORM', url: OMBUDSMAN_LINK },
      },
    ],
  },
];

export const contactsFor = ({ isCancelled, isWithoutRight }: { isCancelled: boolean; isWithoutRight: boolean }) =>
  CallCenterContactList.filter(
    ({ hideOnCanceled, hideWithoutRights }) =>
      !(isCancelled && hideOnCanceled) && !(isWithoutRight && hideWithoutRights),
  );
