import { record, TplTable, VCus } from '#game';

/** What plays a stage. */
export const Puzzle = { FIND: 1, RUB: 2, CHOOSE: 3, CLICK: 4 } as const;

/** A small riddle. */
export class MiniGameTpl extends record('mydb_minigames_tbl', {
  /** The number that players see. */
  passId: '关卡编号|d',
  /** Stages of the story that must be behind the player. */
  open: '关卡开启条件|d',
  id: '接取触发引导组|d',
  type: '小游戏类型|d',
  desc: '关卡文字|s',
  tip: '提示文本|s',
  /** Seconds. */
  time: '关卡时间|d',
  res: ['图片资源|s', VCus.split('|')],
  bgRes: '背景资源|s',
  /** x, y and radius of what is to be found, on the whole ground. */
  pos: ['坐标|s', VCus.split2Int('_')],
  options: ['游戏选项|s', VCus.split('|')],
  condition: ['小游戏完成条件|s', VCus.split2Int('|')],
  chapter: '章节|d',
  gameactionId: '行为id|d',
  rwd: ['奖励|s', VCus.splitAsItems],
  hidnBtn: '不可点击按钮|s',
  /** Claimed apart, once the stage is behind the player. */
  rwd1: ['阶段奖励|s', VCus.splitAsItems],
}) {
  static find(id: number): MiniGameTpl | null {
    return TplTable.getTbl(MiniGameTpl).getFirstTplInfo({ id });
  }
  static getAll(): readonly MiniGameTpl[] {
    return TplTable.getTbl(MiniGameTpl).getFlattenList();
  }
}
