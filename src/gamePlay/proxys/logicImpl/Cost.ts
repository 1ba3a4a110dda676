/** Something that a request costs, an item or a currency. Lists of the server and tables name it in their own words. */
export type Cost =
  | { readonly id: number; readonly count: number }
  | { readonly dwBaseId: number; readonly dwCount: number }
  | { readonly type: number; readonly value: number };

export function readCost(cost: Cost): { readonly id: number; readonly count: number } {
  if ('dwBaseId' in cost) return { id: cost.dwBaseId, count: cost.dwCount };
  return 'id' in cost ? cost : { id: cost.type, count: cost.value };
}
