/**
 * A file that the member has chosen. Put the object itself into a form: a copy of its fields would not contain the
 * file.
 */
export interface PickedFile {
  name: string;
  /** The type, such as "application/pdf". Empty if a browser doesn't know it. */
  type: string;
  /** The size in bytes, if the phone tells it. */
  size?: number;
  /** An address from which a picture of the file can be shown. */
  uri: string;
}

/** Thrown if the phone doesn't ask for the camera any more. Only its settings can still allow it. */
export class CameraBlocked extends Error {}

/** Shortens the long names that cameras give. Members know their photos by the beginning of the name. */
export function shortPhotoName(name: string): string {
  const ending = /\.\w+$/.exec(name)?.[0] ?? '';
  return (name.slice(0, name.length - ending.length).split(/[-.]/)[0] || 'foto') + ending;
}
