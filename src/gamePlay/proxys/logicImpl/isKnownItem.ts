import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import type { ItemRecord } from './ItemRecord';

/**
 * False for what only a newer client knows: a page may be open since before an update. It stays the player's, but a list with
 * it could not be shown at all. The operators hear of it.
 */
export function isKnownItem({ baseInfo, dwBaseId }: Pick<ItemRecord, 'dwBaseId'> & Partial<ItemRecord>): boolean {
  if (!baseInfo) NetUtils.submitErrorInfo(`表里没有这个物品：${dwBaseId}`);
  return !!baseInfo;
}
