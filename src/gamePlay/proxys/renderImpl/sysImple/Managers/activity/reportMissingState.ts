import type { stQueryDetailOAInfo_RET } from '#netData';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { Framework } from '#src/kelto/framework/Framework';

/** The state of an event lacks one of its rows. While debugging, the console tells who asked for it. */
export function reportMissingState(info: stQueryDetailOAInfo_RET, subId: number, type: string): void {
  const parts = [
    `后端返回_info:${JSON.stringify(info)}`,
    `活动主表主条目:${info.subid}`,
    `子活动subId:${subId}`,
    `前端自定义_subInfos:${JSON.stringify(info.infos)}`,
  ];
  if (Framework.getMe().isDebug) console.log(type, ...parts);
  else NetUtils.submitErrorInfo(parts.join(''));
}
