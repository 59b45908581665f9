import { Directory, File, Paths } from 'expo-file-system';

// The app's own copies of what a member opens, saves or shares lie in one folder, which goes with the member's data.
const folder = () => new Directory(Paths.cache, 'copies');

function place(name: string): File {
  folder().create({ idempotent: true, intermediates: true });
  return new File(folder(), name);
}

/** Writes a file under a name with its ending, in place of an earlier one, and says where it lies. */
export async function writeCopy(content: Uint8Array, name: string): Promise<string> {
  const file = place(name);
  file.create({ overwrite: true });
  file.write(content);
  return file.uri;
}

/** Gives a file the name that others are to see. */
export async function copyAs(uri: string, name: string): Promise<string> {
  const named = place(name);
  if (named.uri === uri) return uri;
  if (named.exists) named.delete();
  await new File(uri).copy(named);
  return named.uri;
}

// Where the pickers put what the member has chosen.
const pickedFolders = ['DocumentPicker', 'ImagePicker'];

export async function forgetCopies(): Promise<void> {
  for (const copies of [folder(), ...pickedFolders.map((name) => new Directory(Paths.cache, name))]) {
    if (copies.exists) copies.delete();
  }
}
