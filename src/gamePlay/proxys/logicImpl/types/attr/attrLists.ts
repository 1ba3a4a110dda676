import { isEmpty } from '#src/game/orv/render/sysTools/utils/isEmpty';
import type { AttrEntry, AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { sortAttrsByRank, toFmtType } from './attrOrder';

type More = { readonly fmtIndex?: number; readonly [key: string]: unknown };

/** "2_350|6_500" as a list; equal types stay apart. With `insertArgs` each entry takes these along. */
export function splitAsPair<M extends More = More>(
  str: string | null | undefined,
  pairDeli?: string,
  TVDeli?: string,
  sorted?: boolean,
  insertArgs?: M | null,
  layout?: boolean,
): (AttrEntry & Partial<M>)[];
/** The same as items and their counts. */
export function splitAsPair(
  str: string | null | undefined,
  pairDeli: string,
  TVDeli: string,
  sorted: boolean,
  insertArgs: null,
  layout: boolean,
  baseId: true,
): ItemEntry[];
export function splitAsPair(
  str: string | null | undefined,
  pairDeli = '|',
  TVDeli = '_',
  sorted = false,
  insertArgs: More | null = null,
  layout = false,
  baseId = false,
): object[] {
  const pairs = split(str, pairDeli, TVDeli);
  if (baseId) return pairs.map(([dwBaseId, dwCount]) => ({ layout, dwBaseId, dwCount }));
  const attrs = pairs.map(([id, value]) => {
    const type = insertArgs?.fmtIndex === undefined ? id : toFmtType(id, insertArgs.fmtIndex);
    return { layout, type, value, ...insertArgs };
  });
  return sorted ? sortAttrsByRank(attrs) : attrs;
}

/** Equal types added up, in ascending order. */
export function splitAsArr(str: string, arrDeli = '|', pairDeli = '_'): AttrEntry[] {
  return combineAttrs([], splitAsPair(str, arrDeli, pairDeli)).map(({ type, value }) => ({ type, value }));
}

/** Whole values by type, equal types added up. `convert` takes the second number as the type. */
export function splitAsObj(attrStr: string, arrDeli = '|', pairDeli = '_', convert = false): Record<number, number> {
  const sums: Record<number, number> = {};
  for (const pair of split(attrStr, arrDeli, pairDeli)) {
    const [key, value] = (convert ? pair.toReversed() : pair).map(Math.trunc);
    sums[key] = (sums[key] ?? 0) + value;
  }
  return sums;
}

export const toDic = <T extends AttrPair>(list: readonly T[]): Record<number, T> =>
  Object.fromEntries(list.map((attr) => [attr.type, attr]));

/** Adds to a list in place. With `createNew` both stay as they are, and the last of equal types counts. */
export function addAttrs(src: AttrEntry[], add: readonly AttrPair[], createNew?: false): undefined;
export function addAttrs(src: readonly AttrPair[], add: readonly AttrPair[], createNew: true): AttrEntry[];
export function addAttrs(src: readonly AttrPair[], add: readonly AttrPair[], createNew = false) {
  if (createNew) return sumOf(src, add);
  const own = toDic(src as AttrEntry[]);
  for (const { type, value } of add) {
    if (own[type]) own[type].value += value;
    else (src as AttrEntry[]).push({ type, value });
  }
}

function sumOf(a: readonly AttrPair[], b: readonly AttrPair[]): AttrEntry[] {
  const own = toDic(a);
  const more = toDic(b);
  const types = new Set([...a, ...b].map(({ type }) => type));
  return Array.from(types, (type) => ({ type, value: (more[type]?.value ?? 0) + (own[type]?.value ?? 0) }));
}

/** Both lists as one, equal types of the second added up, in ascending order. */
export function combineAttrs(first: readonly AttrPair[], second: readonly AttrPair[]): AttrEntry[] {
  const sums: Record<number, AttrEntry> = {};
  for (const attr of first) sums[attr.type] = { ...attr };
  for (const { type, value } of second) {
    if (sums[type]) sums[type].value += value;
    else sums[type] = { type, value };
  }
  return Object.values(sums);
}

/** Adds a text's whole values to a list in place; what they touch takes `insertAttr` along. */
export function accumAttrs(
  curAttrs: AttrEntry[],
  newAttrStr: string,
  pairDeli = '|',
  kvDeli = '_',
  insertAttr: object = {},
): void {
  const more = splitAsObj(newAttrStr, pairDeli, kvDeli);
  for (const attr of curAttrs)
    if (attr.type in more) Object.assign(attr, { value: attr.value + more[attr.type] }, insertAttr);
  const known = new Set(curAttrs.map(({ type }) => type));
  for (const [type, value] of Object.entries(more))
    if (!known.has(Number(type))) curAttrs.push({ type: Number(type), value, ...insertAttr });
}

/** What `a` has more than `b`, also of types that only one of them has. */
export const subAttr = (a: readonly AttrPair[], b: readonly AttrPair[]): AttrEntry[] =>
  addAttrs(a, scaleAttrs(b, -1), true);

export const scaleAttrs = <T extends AttrPair>(list: readonly T[], scale: number): T[] =>
  list.map((attr) => ({ ...attr, value: attr.value * scale }));

function split(text: string | null | undefined, entryDeli: string, pairDeli: string): [number, number][] {
  if (isEmpty(text ?? '')) return [];
  return text!.split(entryDeli).map((entry) => {
    const [first, second] = entry.split(pairDeli);
    return [Number.parseInt(first, 10), Number.parseFloat(second)];
  });
}
