import type { TextKey } from '@/core/translations';

/** What sets one upload step apart from the others. */
export interface UploadRules {
  /** The kinds of documents that can be picked, besides photos. */
  documents: readonly string[];
  /** Pickers may offer more than they were asked for. */
  checksKind: boolean;
  /** Whether the limit of 10 MB holds for a photo just taken, too. */
  limitsCamera: boolean;
  /** A file of the same name takes the place of the former one, and the member is told; elsewhere it stands beside it. */
  replacesSameName: boolean;
  /** The list shows the name as picked. What is sent has a plain one everywhere. */
  showsPickedName: boolean;
  /** Elsewhere the member looks at the file first, and presses "Enviar". */
  sendsAtOnce: boolean;
  /** Shows the file on its way in a row of its own, with its progress, in place of the box. */
  showsProgress: boolean;
  /** Asks for the member's word on the terms before the first file. */
  asksTerms: boolean;
  texts: Record<'box' | 'boxKinds' | 'drawer' | 'drawerKinds', TextKey>;
}

const pdf = ['application/pdf'];
const office = [
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ...pdf,
];

const reimbursement: UploadRules = {
  documents: office,
  checksKind: true,
  limitsCamera: true,
  replacesSameName: true,
  showsPickedName: false,
  sendsAtOnce: true,
  showsProgress: false,
  asksTerms: true,
  texts: {
    box: 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.ADD_FILES',
    boxKinds: 'REIMBURSEMENT.FILE_UPLOAD.ACCEPTED_FILES',
    drawer: 'REIMBURSEMENT.ADD_FILES',
    drawerKinds: 'REIMBURSEMENT.TYPE_OF_ACCEPTED_FILE',
  },
};
const authorization: UploadRules = {
  ...reimbursement,
  documents: pdf,
  checksKind: false,
  limitsCamera: false,
  replacesSameName: false,
  asksTerms: false,
  texts: {
    box: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ADD_ATTACHMENTS',
    boxKinds: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ACCEPTED_FILE_TYPES',
    drawer: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ADD_ATTACHMENTS',
    drawerKinds: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ACCEPTED_FILE_TYPES',
  },
};

/** The app's upload steps. */
export const uploads = {
  reimbursement,
  estimate: { ...reimbursement, asksTerms: false },
  complementaryDocuments: {
    ...reimbursement,
    checksKind: false,
    limitsCamera: false,
    replacesSameName: false,
    showsPickedName: true,
    showsProgress: true,
  },
  authorization,
  authorizationDetails: { ...authorization, sendsAtOnce: false, showsProgress: true },
} satisfies Record<string, UploadRules>;
