import { record, TplTable, VCus } from '#game';

/** A level of a small game; those of a game stand in their order. */
export class MGLevelTpl extends record('mydb_MiniGamelevel', {
  id: 'key|d',
  gameId: '小游戏ID|d',
  levelId: '关卡id|d',
  name: '关卡名称|s',
  firstAwardArr: ['首通奖励|s', VCus.splitAsItems],
  sweapAwardArr: ['扫荡奖励|s', VCus.splitAsItems],
  /** Shown by streamers. */
  sameAsZhuBo: '主播同款|d',
}) {
  static getTplsByGameId(gameId: number): readonly MGLevelTpl[] {
    return TplTable.getTbl(MGLevelTpl).getTplInfo(0, { gameId }).list;
  }

  /** The last level leads to itself. */
  static getNextLevelIdByGameIdAndLevelId(gameId: number, levelId: number, none = -1): number {
    const levels = MGLevelTpl.getTplsByGameId(gameId);
    const at = levels.findIndex((level) => level.levelId === levelId);
    return at < 0 ? none : levels[Math.min(at + 1, levels.length - 1)].levelId;
  }
}
