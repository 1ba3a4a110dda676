import { SendMsgTools, SkillTpl } from '#game';
import type { pbStarKingOperate } from '#netData';
import { StarKingEffPanel } from './StarKingEffPanel';
import type { StarkingTpl } from './StarkingTpl';

/** By result; 100 is a lord that has come. */
const refusals: Readonly<Record<number, number>> = {
  1: 270,
  2: 271,
  3: 272,
  4: 273,
  5: 274,
  6: 274,
  7: 275,
  8: 276,
  9: 277,
  10: 284,
  100: 278,
};
/** By operation. */
const successes: Readonly<Record<number, number>> = { 1: 265, 2: 266, 3: 267, 4: 268, 5: 269 };
const CALLED = 100;

/** Words for star lords. */
export class StarKingUnit {
  /** What the server has answered. */
  static toMsg({ result, type }: Pick<pbStarKingOperate, 'result' | 'type'>, lord: StarkingTpl | null): void {
    const text = result ? refusals[result] : successes[type];
    if (text) SendMsgTools.messageLocalText(text);
    else SendMsgTools.message(`失败+${result || type}`);
    if (result === CALLED && lord) StarKingEffPanel.getMe().showPanel(lord);
  }

  static getZY(job: number): string {
    return '坦战法辅'[job] ?? '';
  }
  static getQuality(quality: number): string {
    return ['普通', '优良', '稀有', '史诗', '传说', '神话'][quality] ?? '';
  }

  /** What it does in battle; the first level where the table has no other. */
  static skillOf({ promotionSkillID, skillLv }: StarkingTpl): SkillTpl | null {
    return SkillTpl.queryByIDNLevel(promotionSkillID, skillLv) ?? SkillTpl.queryByIDNLevel(promotionSkillID, 1);
  }
}
