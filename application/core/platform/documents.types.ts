export interface RemoteDocument {
  address: string;
  headers: Record<string, string>;
  /** Without its ending. */
  title: string;
}
