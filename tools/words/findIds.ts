import type { Numbers, Reader } from './Source';
import { Source } from './Source';

export const TEXTS = 'mydb_localization_tbl';
export const DESCRIPTIONS = 'mydb_String_tbl';
export const PARAMETERS = 'mydb_quanju_tbl';
/** A description, or else a text. */
const EITHER = `${DESCRIPTIONS} ${TEXTS}`;

/** What is called with an id. */
const CALLS: Readonly<Record<string, readonly string[]>> = {
  [TEXTS]: ['getLocalText', 'findLocalText', 'messageLocalText', 'splitLocalTxtByReg'],
  [DESCRIPTIONS]: ['toStr', 'msgByID', 'showIntro'],
  [EITHER]: ['formatHTMLById'],
  [`${TEXTS} ${DESCRIPTIONS}`]: ['startText'],
  [PARAMETERS]: ['queryValueByID', 'queryDescByID', 'getGpV', 'getGpS', 'setting'],
};
const READERS = new Map(
  Object.entries(CALLS).flatMap(([table, names]) => names.map((name) => [name, { table, index: 0 }] as const)),
);

const READS = new RegExp(`\\b(${[...READERS.keys()].join('|')})\\b`);
const DECLARES = /\bconst \w+.*= (\[?\d|\{)/;

/** Most files need no closer look. */
export const mayHaveIds = (text: string): boolean => DECLARES.test(text) || READS.test(text);

/** A constant that holds numbers, or one that a call gives. */
export interface Id extends Numbers {
  /** The table whose ids they are, when all that reads them agrees; two with a blank between when either may have them. */
  readonly table: string | null;
  readonly isGiven?: boolean;
}

/** What holds numbers in each file, and which of them are ids of texts or parameters. */
export function findIds(texts: ReadonlyMap<string, string>): Map<string, Id[]> {
  const sources = new Map(Array.from(texts, ([file, text]) => [file, new Source(file, text)]));
  const all = [...sources.values()];
  for (const source of all) source.follow(READERS);
  // What one file alone exports under its name means the same everywhere.
  const counts = new Map<string, number>();
  for (const name of all.flatMap(({ exported }) => [...exported])) counts.set(name, (counts.get(name) ?? 0) + 1);
  const isKnown = (name: string, { exported }: Source): boolean => exported.has(name) && counts.get(name) === 1;
  const offered = new Map<string, Reader>();
  for (const source of all)
    for (const [name, reader] of source.readers) if (isKnown(name, source)) offered.set(name, reader);
  for (const source of all) source.follow(READERS, offered);
  const uses = new Map<string, Set<string>>();
  for (const source of all) {
    for (const [name, own] of source.tables) {
      const [object] = name.split('.');
      if (source.imported.has(object) || source.exported.has(object))
        uses.set(name, new Set([...(uses.get(name) ?? []), ...own]));
    }
  }
  return new Map(
    Array.from(sources, ([file, source]) => {
      const tablesOf = (name: string): string[] => {
        const [object] = name.split('.');
        const names = name === object ? [name] : [name, object, `${object}.*`];
        return names.flatMap((each) => [...((isKnown(object, source) ? uses : source.tables).get(each) ?? [])]);
      };
      const ids = Array.from(source.numbers, ([name, numbers]) => {
        const [table, other] = new Set(tablesOf(name));
        return { ...numbers, table: table && !other ? table : null };
      });
      const given = Array.from(source.given, ([end, { id, table }]) => ({ values: [id], end, table, isGiven: true }));
      return [file, [...ids, ...given]];
    }),
  );
}
