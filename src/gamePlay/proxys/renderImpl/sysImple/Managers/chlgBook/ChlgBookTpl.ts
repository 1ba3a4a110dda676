import { record, VCus } from '#game';

/** A gate of a round, and who stands in it. */
export class ChlgBookTpl extends record('mydb_GuoGuanZhanJiang_tbl', {
  index: '序号|d',
  round: '轮数|d',
  roundName: '标识字|s',
  chapter: '关数|d',
  bossID: 'boss怪物ID|d',
  nameBoss: 'boss名称|s',
  rwds: ['关卡奖励|s', VCus.splitAsItems],
  mapID: '引用副本id|d',
  cp: '副本推荐战力|d',
  /** Of a hidden gate: the one that must be passed, within how many seconds. */
  hideBossChapter: '隐藏关开启需通关关卡|d',
  hideBossEndTime: '隐藏关开启需在通关时间|d',
}) {
  get isHidden(): boolean {
    return this.hideBossChapter > 0 && this.hideBossEndTime > 0;
  }
}
