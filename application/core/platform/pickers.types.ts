/** A file that the member chose. It goes into a form as it is: a copy of its fields would no longer hold its content. */
export interface PickedFile {
  name: string;
  /** As "application/pdf"; empty when a browser doesn't know. */
  type: string;
  /** In bytes, where the phone tells it. */
  size?: number;
  /** Where a picture of it can be shown from. */
  uri: string;
}

/** The phone asks for its camera no more, and says nothing: only its settings can still allow it. */
export class CameraBlocked extends Error {}

/** Cameras give long names; members know their photos by the beginning. */
export function shortPhotoName(name: string): string {
  const ending = /\.\w+$/.exec(name)?.[0] ?? '';
  return (name.slice(0, name.length - ending.length).split(/[-.]/)[0] || 'foto') + ending;
}
