import { Directory, File, Paths } from 'expo-file-system';

// Whenever the member opens, saves or shares a file, the app writes a copy into this folder. It is emptied together
// with the member's data.
const folder = () => new Directory(Paths.cache, 'copies');

function place(name: string): File {
  folder().create({ idempotent: true, intermediates: true });
  return new File(folder(), name);
}

/**
 * Writes a file into the folder and returns its address. An earlier file with the same name is replaced. The name needs
 * an ending.
 */
export async function writeCopy(content: Uint8Array, name: string): Promise<string> {
  const file = place(name);
  file.create({ overwrite: true });
  file.write(content);
  return file.uri;
}

/** Copies a file under the name that others will see. */
export async function copyAs(uri: string, name: string): Promise<string> {
  const named = place(name);
  if (named.uri === uri) return uri;
  if (named.exists) named.delete();
  await new File(uri).copy(named);
  return named.uri;
}

// The folders into which the pickers copy what the member chooses.
const pickedFolders = ['DocumentPicker', 'ImagePicker'];

export async function forgetCopies(): Promise<void> {
  for (const copies of [folder(), ...pickedFolders.map((name) => new Directory(Paths.cache, name))]) {
    if (copies.exists) copies.delete();
  }
}
