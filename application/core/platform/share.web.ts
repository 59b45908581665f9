import { record } from './recorded';
import type { SaveOutcome, SharedFile, ShareOutcome } from './share.types';

// Browsers have no share sheet that would help, so saving and sharing both end in the downloads.
function download({ uri, name, type }: SharedFile): void {
  record('files', name, type);
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}

export async function shareFile(file: SharedFile, _title: string): Promise<ShareOutcome> {
  download(file);
  return { isShared: true };
}

export async function openFile(_file: SharedFile): Promise<void> {}

export async function saveFile(file: SharedFile, _title: string): Promise<SaveOutcome> {
  download(file);
  return 'saved';
}
