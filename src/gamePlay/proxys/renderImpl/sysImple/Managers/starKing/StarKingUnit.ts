import { SendMsgTools, SkillTpl } from '#game';
import type { pbStarKingOperate } from '#netData';
import { StarKingEffPanel } from './StarKingEffPanel';
import type { StarkingTpl } from './StarkingTpl';

/** By result; 100 is a lord that has come. */
const refusals: Readonly<Record<number, number>> = {
  1: 270, // 该星君不存在
  2: 271, // 该星君已激活
  3: 272, // 材料不足
  4: 273, // 请先激活该星君
  5: 274, // 条件不足
  6: 274, // 条件不足
  7: 275, // 已达到最高等级
  8: 276, // 该英雄无法佩戴
  9: 277, // 同名星君已被佩戴
  10: 284, // 操作失败，请稍后再试
  100: 278, // 星君归位，激活成功
};
/** By operation. */
const successes: Readonly<Record<number, number>> = {
  1: 265, // 激活成功
  2: 266, // 强化成功
  3: 267, // 觉醒成功
  4: 268, // 晋升成功
  5: 269, // 佩戴成功
};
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
