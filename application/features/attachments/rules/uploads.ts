import type { TextKey } from '@/core/translations';

/** The differences between the app's upload steps. */
export interface UploadRules {
  /** The types of documents that the member may choose, besides photos. */
  documents: readonly string[];
  /** Whether the type of a chosen file is checked. Pickers may offer other types too. */
  checksKind: boolean;
  /** Whether the limit of 10 MB also holds for photos that are taken with the camera. */
  limitsCamera: boolean;
  /** Whether a file replaces one with the same name. Then the member is told. */
  replacesSameName: boolean;
  /** Whether the list shows the file's own name. The name that is sent is always a plain one. */
  showsPickedName: boolean;
  /** Whether a file is sent as soon as it is chosen. Otherwise the member sees it first and presses "Enviar". */
  sendsAtOnce: boolean;
  /** Whether a file that is being sent has a row of its own with its progress, in place of the box that adds files. */
  showsProgress: boolean;
  /** Whether the error dialog opens after a failed upload, and the box turns red. Otherwise a row names the file. */
  tellsFailure: boolean;
  /** Whether the member has to accept the terms before the first file. */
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
  tellsFailure: false,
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
  tellsFailure: true,
  asksTerms: false,
  texts: {
    box: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ADD_ATTACHMENTS',
    boxKinds: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ACCEPTED_FILE_TYPES',
    drawer: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ADD_ATTACHMENTS',
    drawerKinds: 'AUTHORIZATION_AND_SOLICITATIONS.FILE_UPLOAD_CARD.ACCEPTED_FILE_TYPES',
  },
};

/** The rules of each upload step. */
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
    tellsFailure: true,
  },
  authorization,
  authorizationDetails: { ...authorization, sendsAtOnce: false, showsProgress: true, tellsFailure: false },
} satisfies Record<string, UploadRules>;
