import { isEmpty } from './isEmpty';

/** "1_2_3" as numbers. */
export function splitAsInt(text: string | number, separator = '_'): number[] {
  return `${text ?? ''}` === '' ? [] : `${text}`.split(separator).map(toInt);
}

/** "701001_500|701002_20", the usual form of costs and rewards, as lists of numbers. */
export const splitAsInts = (text: string | number): number[][] => splitAsPair(text).map((values) => values.map(toInt));

/** The same with the values as texts. */
export const splitAsPair = (text: string | number): string[][] =>
  `${text ?? ''}` === '' ? [] : `${text}`.split('|').map((entry) => entry.split('_'));

export const splitAsTypeValue = (text: string): { type: number; value: number }[] =>
  splitAsInts(text).map(([type, value = 0]) => ({ type, value }));

/** "1_a_b|2_c_d": the fields of each option by its number. */
export const splitAsThreeRealmsStr = (text: string): Record<number, string[]> =>
  Object.fromEntries(splitAsPair(text).map((fields) => [fields[0], fields]));

type Row<F extends string, V> = { [K in F]?: V };

/** Entries with a name for each of their values. A value that is missing stays undefined. */
export function splitAsObject(text: string): Row<'id' | 'lv' | 'oneself' | 'weight', string>[];
export function splitAsObject<F extends string>(
  text: string,
  fields: readonly F[],
  idDeli?: string,
  numDeli?: string,
  toInt?: false,
): Row<F, string>[];
export function splitAsObject<F extends string>(
  text: string,
  fields: readonly F[],
  idDeli: string | undefined,
  numDeli: string | undefined,
  toInt: true,
): Row<F, number>[];
export function splitAsObject(
  text: string,
  fields: readonly string[] = ['id', 'lv', 'oneself', 'weight'],
  idDeli = '|',
  numDeli = '_',
  asInt = false,
): Row<string, string | number>[] {
  if (isEmpty(text)) return [];
  return text.split(idDeli).map((entry) => {
    const values = entry.split(numDeli);
    return Object.fromEntries(
      fields.map((field, i) => [field, asInt && values[i] !== undefined ? toInt(values[i]) : values[i]]),
    );
  });
}

const toInt = (text: string): number => Number.parseInt(text, 10) || 0;
