/** Kinds of columns, by the end of their labels. */
export const SesType = { INT: 0, FLOAT: 1, STRING: 2 } as const;
export type SesType = (typeof SesType)[keyof typeof SesType];

const KINDS: Readonly<Record<string, SesType>> = { d: SesType.INT, f: SesType.FLOAT, s: SesType.STRING };

export function kindOf(label: string): SesType {
  const kind = KINDS[label.slice(label.lastIndexOf('|') + 1)];
  if (kind === undefined) throw new Error(`The column "${label}" has no kind.`);
  return kind;
}
