/** Files that belong together and are made at once, by their paths. The first one appears last: where it is, all are. */
export interface Sheet {
  /** What it shows: as long as that stays, so do the files. */
  readonly shown: string;
  make(): Promise<Readonly<Record<string, string | Buffer>>>;
}
