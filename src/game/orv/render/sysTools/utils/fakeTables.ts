/** For tests: tables of a few rows, in place of the template file. */
export const rows: Record<string, Record<string, object>> = {};

export const fakeRecord = {
  record: (table: string) =>
    class {
      static readonly table = table;
    },
};

export const fakeTplTable = {
  TplTable: {
    getTbl: ({ table }: { table: string }) => ({
      getTplInfo: (id: number | string) => rows[table]?.[id] ?? null,
    }),
  },
};

export const localTexts = (texts: Record<number, string>): Record<string, object> =>
  Object.fromEntries(Object.entries(texts).map(([id, zh_cn]) => [id, { zh_cn }]));
