import type { GridEntry, ItemRecord } from '#game';
import { AttrType, GemAttrTpl, MyLogicData, QueryTools, SkillTpl } from '#game';
import type { Int64 } from '#netData';

/** A gem of the bag, or a pile of them. */
export interface GemEntry {
  readonly tpl: GemAttrTpl;
  readonly data: ItemRecord;
  readonly isGem: true;
  /** Tells single gems of one pile apart. */
  readonly onlyid?: number;
}

/** A gem as tips show it: in the bag, in gear, or only as an example. */
export type ShownGem = GridEntry & {
  /** The gear that it sits in, and who wears that. */
  readonly holder?: { readonly id: Int64; readonly cardonlyid: number };
};

export const tplOf = ({ dwBaseId }: Pick<ShownGem, 'dwBaseId'>): GemAttrTpl | null => GemAttrTpl.queryByID(dwBaseId);

export const gemBag = (): GemEntry[] =>
  Object.values(MyLogicData.data.bag.items).flatMap((data): GemEntry[] => {
    const tpl = data.baseInfo?.gemID ? GemAttrTpl.queryByID(data.baseInfo.gemID) : null;
    return tpl ? [{ tpl, data, isGem: true }] : [];
  });

/** Piles as single gems. */
export const oneByOne = (piles: readonly GemEntry[]): GemEntry[] =>
  piles
    .flatMap((pile) => Array.from({ length: pile.data.dwCount }, () => pile))
    .map((pile, i) => ({ ...pile, data: { ...pile.data, dwCount: 1 }, onlyid: i + 1 }));

/** By level, then by id. */
export const sortGem = (gems: readonly GemEntry[], high2low = true): GemEntry[] => {
  const order = (a: GemEntry, b: GemEntry): number => a.tpl.lev - b.tpl.lev || a.tpl.id - b.tpl.id;
  return [...gems].sort((a, b) => (high2low ? order(b, a) : order(a, b)));
};

/** What a gem adds to the combat power of its hero. */
export const gemPower = (gem: GemAttrTpl): number =>
  AttrType.getCPByAttrs(gem.allAttrs) +
  gem.skill.reduce(
    (sum, { dwBaseId, dwLevel }) => sum + (SkillTpl.queryByIDNLevel(dwBaseId, dwLevel)?.bonusCP ?? 0),
    0,
  );

/** Whether the player can pay a price such as "currency, amount". */
export const canPay = ([id = 0, count = 0]: readonly number[]): boolean =>
  QueryTools.getQuantityOfItems(id).have >= count;

export const isSame = (a: GemEntry, b: GemEntry): boolean =>
  `${a.data.i64Id}` === `${b.data.i64Id}` && a.onlyid === b.onlyid;
