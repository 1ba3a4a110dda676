import type { ItemRecord } from '../ItemRecord';

/** Nothing has been put into it that would be lost with it. */
export const isPlainGear = ({
  gemstoneID,
  markInfo,
  param2,
}: Pick<ItemRecord, 'gemstoneID' | 'param2'> & { readonly markInfo?: object | null }): boolean =>
  !gemstoneID && !markInfo && !param2;
