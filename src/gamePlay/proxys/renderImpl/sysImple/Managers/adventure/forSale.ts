import type { stRsGoods, stSyncRsGoods } from '#netData';

/** The pedlar's goods with the mark by which their cell knows whom to ask. */
export const forSale = (offer: stSyncRsGoods | null): (stRsGoods & { readonly adventure: true })[] =>
  (offer?.goods ?? []).map((goods) => ({ ...goods, adventure: true }));
