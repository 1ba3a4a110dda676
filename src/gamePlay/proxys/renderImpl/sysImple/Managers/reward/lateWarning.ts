import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';

const REMINDS = 410; // 战令结束前多少秒起提醒

/** What players are asked who pay for a pass in its last days, by the ms that are left; '' before that. */
export const lateWarning = (rest: number): string =>
  rest > 0 && rest < 1000 * GamePlayTpl.queryValueByID(REMINDS) ? StrTools.getLocalText(Texts.PASS_ENDS_SOON) : '';
