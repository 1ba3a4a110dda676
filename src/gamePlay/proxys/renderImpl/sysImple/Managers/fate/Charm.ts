import type { AttrEntry, AttrPair, GridItem, Wearable } from '#game';
import { AttrType, ItemTpl, QualityType, QueryTools } from '#game';
import type { Int64, pbFateInfo } from '#netData';
import { FateTpl } from './tpl/FateTpl';

/** A charm with all that the tables know of it. */
export type Charm = GridItem & {
  readonly onlyId: Int64;
  readonly baseId: number;
  readonly level: number;
  readonly expVal: number;
  /** Its level's row. */
  readonly row: FateTpl;
};

/** Combat power that comes with a charm. */
const EXTRA_POWER = 999;
export const TOP_LEVEL = 10;

type Record = Pick<pbFateInfo, 'baseId' | 'level'> & Partial<pbFateInfo>;

/** Null for what no table knows. */
export function readCharm({ baseId, expVal = 0, level, onlyId = 0 }: Record): Charm | null {
  const row = FateTpl.of(baseId, level || 1);
  if (!row || !ItemTpl.queryByID(baseId)) return null;
  const fateLev = row.isExpProp ? 0 : row.level;
  const item = QueryTools.readItemTemplate({ dwBaseId: baseId, dwCount: 1, i64Id: onlyId, fateLev });
  return Object.assign(item, { onlyId, baseId, level: level || 1, expVal, row });
}

export const readCharms = (records: readonly Record[] = []): Charm[] =>
  records.flatMap((each) => readCharm(each) ?? []);

export const qualityOf = ({ baseInfo }: Pick<Charm, 'baseInfo'>): number => baseInfo?.quality ?? 0;

/** All that it gives its wearer. */
export const attrsOf = ({ row }: Pick<Charm, 'row'>): AttrEntry[] =>
  AttrType.combineAttrs([], [...row.attr, ...row.upAttr]);
export const powerOf = (charm: Pick<Charm, 'row'>): number => AttrType.getCPByAttrs(attrsOf(charm)) + charm.row.exCP;

/** The same of all that a hero wears, its extra power as an attribute. */
export function gainsOf(charms: readonly Charm[]): AttrPair[] {
  const extra = charms.reduce((sum, { row }) => sum + row.exCP, 0);
  const attrs = AttrType.combineAttrs([], charms.flatMap(attrsOf));
  return extra ? [...attrs, { type: EXTRA_POWER, value: extra }] : attrs;
}

/** Rare ones first, then the most grown. */
export const byWorth = (a: Charm, b: Charm): number =>
  qualityOf(b) - qualityOf(a) || b.level - a.level || b.expVal - a.expVal || b.baseId - a.baseId;

export interface CharmChoice extends Wearable {
  readonly item: Charm;
}
/** Lists and red dots ask for it again and again. */
const choices = new WeakMap<Charm, CharmChoice>();
export function choiceOf(charm: Charm): CharmChoice {
  const known = choices.get(charm) ?? { item: charm, attrs: attrsOf(charm), power: powerOf(charm) };
  choices.set(charm, known);
  return known;
}

/** "8级 借来的伞", or what it feeds. */
export const wordsOf = ({ level, row }: Charm): string => (row.isExpProp ? row.name : `${row.name} ${level}级`);
export const colorOf = (charm: Charm): string => QualityType.getDeepColor(qualityOf(charm));
