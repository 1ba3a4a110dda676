import { CardLibraTpl, CardTpl, ItemTpl } from '#game';

/** Whether an item stands for a supreme hero, or for a part of one. */
export function isSupreme(item: number): boolean {
  const row = ItemTpl.queryByID(item);
  if (!row) return false;
  const hero = row.isFashionPatch
    ? CardLibraTpl.getCardLibInfoByDebrisId(item)
    : CardLibraTpl.getCardLibInfoBySign(CardTpl.queryByID(row.cardID)?.sign ?? 0);
  return hero?.isSupreme === 1;
}
