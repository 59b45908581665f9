import './texts';

import { later } from '@/design-system';

export { formatBytes, outcomeOf, type Attachment, type UploadOutcome } from './rules/files';
export { uploads, type UploadRules } from './rules/uploads';
export { useAttachments, type Attachments, type AttachmentsOptions } from './useAttachments';
export type { AddAttachmentProps } from './components/AddAttachment';
export type { IntroductionProps } from './components/UploadTerms';

export const AttachmentList = later(() => import('./components/AttachmentList'), 'AttachmentList');
export const AddAttachment = later(() => import('./components/AddAttachment'), 'AddAttachment');
