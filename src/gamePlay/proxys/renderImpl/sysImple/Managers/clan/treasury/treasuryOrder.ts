/*
 * Builds comparisons of items out of measures. The first measure in which two items differ
 * decides, the greater value comes first, and items equal in all of them count as equal.
 */
import type { ItemRecord } from '#game';

type Order = (a: ItemRecord, b: ItemRecord) => number;
type Measure = (item: ItemRecord) => number;

const BOUND = 2;
const FAIRY_SLOT = 5;
const inTurn =
  (...measures: readonly Measure[]): Order =>
  (a, b) =>
    measures.map((of) => of(b) - of(a)).find((difference) => difference !== 0) ?? 0;

/**
 * Negative because greater values come first: of the ids 10 and 12, -10 is greater, so 10 leads.
 */
const byId: Measure = ({ dwBaseId }) => -dwBaseId;
const quality: Measure = ({ baseInfo }) => baseInfo.quality;
const param: Measure = (item) => Number((item as { readonly param1?: number }).param1 ?? 0);
const isBound: Measure = ({ baseInfo }) => Number(baseInfo.subType === BOUND);

export const sortTreasuryItem = inTurn(quality, byId);

const sortBound = inTurn(param, byId);
const sortGear = inTurn(
  ({ gemTpl }) => Number(!!gemTpl),
  (item) => Number(Number((item as { readonly mark?: number }).mark ?? -1) >= 0),
  ({ equipInfo }) => equipInfo?.type ?? 0,
  ({ equipInfo }) => equipInfo?.grade ?? 0,
  ({ equipInfo }) => -(equipInfo?.index ?? 0),
);
const sortFairy = inTurn(quality, param, ({ dwBaseId }) => dwBaseId);

/** The best gear first. */
export function sortTreasuryEquip(a: ItemRecord, b: ItemRecord): number {
  // An item of this subType goes before one without it; sortBound decides only when both have it.
  if (isBound(a) || isBound(b)) return isBound(b) - isBound(a) || sortBound(a, b);
  const areFairy = a.equipInfo?.index === FAIRY_SLOT && b.equipInfo?.index === FAIRY_SLOT;
  // Pieces that tie so far go by quality, param and the higher id if both are in the fairy slot,
  // otherwise by the lower id.
  return sortGear(a, b) || (areFairy ? sortFairy(a, b) : byId(b) - byId(a));
}
