import { FeatureTool, fromBytes, lookOf, SexType, SysRef } from '#game';
import type { pbSimpleRankInfo } from '#netData';

/** Somebody of the ladder as they are called. */
export function shownName({ botid, name }: Pick<pbSimpleRankInfo, 'botid' | 'name'>): string {
  return botid ? fromBytes(name) : SysRef.othersManager.getPlatformName(fromBytes(name));
}

/** Robots may have no portrait of their own. */
export const headOf = ({ botid, headid, sex }: Pick<pbSimpleRankInfo, 'botid' | 'headid' | 'sex'>): string =>
  botid && !headid ? SexType.toPortrait(sex) : FeatureTool.getIcon(headid || lookOf({ head: sex + 1 }));
