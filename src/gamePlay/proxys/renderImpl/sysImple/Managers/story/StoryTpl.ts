import { record, TplTable, VCus } from '#game';

/** A step of a battle that tells a story. */
export class StoryTpl extends record('mydb_juqing_tbl', {
  id: '序号|d',
  step: '步骤|d',
  storyID: '剧情id|d',
  /** The battle whose ground it shows. */
  insID: '副本id|d',
  /** See `StepKind`. */
  type: '类型|d',
  /** Tells the units of one story apart. */
  actorID: '角色id|d',
  /** Who it is, its place and its level. */
  resArgs: ['角色卡牌id|s', VCus.split2Int('_')],
  isFoe: '敌方角色|d',
  actorMaxHP: '角色血量|d',
  portRes: '对话半身像|s',
  words: '对话内容|s',
  sound: '音效|s',
  effID: '播放特效id|s',
  /** Ms. */
  lastTime: '持续时间|d',
  skillID: '释放技能|d',
  skillLev: '释放技能等级|d',
  /** The player speaks. */
  isPlayer: '是否主角|d',
  targetInfos: ['受击者|s', VCus.split2Int('|')],
}) {
  static stepsOf(storyID: number): readonly StoryTpl[] {
    const steps = TplTable.getTbl(StoryTpl).getFlattenList();
    return steps.filter((row) => row.storyID === storyID).sort((a, b) => a.step - b.step);
  }

  get fellowID(): number {
    return this.resArgs[0] ?? 0;
  }
  get fellowPos(): number {
    return this.resArgs[1] ?? 0;
  }
  get fellowLev(): number {
    return this.resArgs[2] ?? 0;
  }
}
