import { shortPhotoName, type PickedFile } from './pickers.types';

export type { PickedFile } from './pickers.types';

const withAddress = (file: File): PickedFile => Object.assign(file, { uri: URL.createObjectURL(file) });

function pick(accept: string, capture?: string): Promise<PickedFile | undefined> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = accept;
  if (capture) input.capture = capture;
  return new Promise((done) => {
    input.onchange = () => done(input.files?.[0] && withAddress(input.files[0]));
    input.oncancel = () => done(undefined);
    input.click();
  });
}

export const pickDocument = (types: readonly string[]) => pick(types.join());

export const pickPhoto = () => pick('image/*');

export async function takePhoto(): Promise<PickedFile | undefined> {
  const photo = await pick('image/*', 'environment');
  return photo && renamed(photo, shortPhotoName(photo.name));
}

export function renamed(file: PickedFile, name: string): PickedFile {
  return Object.assign(new File([file as unknown as File], name, { type: file.type }), { uri: file.uri });
}
