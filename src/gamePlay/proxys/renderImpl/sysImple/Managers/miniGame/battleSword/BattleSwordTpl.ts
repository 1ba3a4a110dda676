import { record, TplTable, VCus } from '#game';

/** A stage of the sword towers. Those of a chapter follow one another, the chapters too. */
export class BattleSwordTpl extends record('mydb_zhangjian_tbl', {
  id: '索引|d',
  chapter: '关卡章节|d',
  /** Stages of the story that must be behind the player. */
  reqStage: '条件|d',
  stage: '关卡id|d',
  selfFloorNum: '友方楼层数量|d',
  fight: '主角基础战力|d',
  /** The floor on which the hero begins, from 1. */
  pos: '玩家位置|d',
  /** Items that appear, each with its power and its floor. */
  item: ['局内道具|s', VCus.splitAsInts()],
  /** For each item: after how many victories it appears. */
  time: ['出现时机|s', VCus.split2Int('|')],
  boss: ['boss|s', VCus.splitAsInts()],
  /** From the lowest floor up, each with its power. */
  monster: ['怪物|s', VCus.splitAsInts()],
  rwd: ['关卡奖励|s', VCus.splitAsItems],
}) {
  static get lastChapter(): number {
    return TplTable.getTbl(BattleSwordTpl).getFlattenList().at(-1)?.chapter ?? 1;
  }
  static find(chapter: number, stage: number): BattleSwordTpl | null {
    return TplTable.getTbl(BattleSwordTpl).getFirstTplInfo({ chapter, stage });
  }
  static ofChapter(chapter: number): readonly BattleSwordTpl[] {
    return TplTable.getTbl(BattleSwordTpl).getTplInfo(0, { chapter }).list;
  }
}
