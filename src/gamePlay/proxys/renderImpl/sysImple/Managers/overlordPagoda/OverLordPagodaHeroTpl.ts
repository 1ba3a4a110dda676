import { record } from '#game';

/** What the run gives heroes of a star. */
export class OverLordPagodaHeroTpl extends record('mydb_bazhezhitahero_tbl', {
  index: '索引|d',
  heroStar: '英雄星级|d',
  heroLev: '英雄等级|d',
  heroUpScale: '英雄阶级|d',
  jewelLev: '异宝等级|d',
  fairyLev: '仙器等级|d',
  // Levels of the skill slots; 0 is a locked one.
  skillLev1: '技能1等级|d',
  skillLev2: '技能2等级|d',
  skillLev3: '技能3等级|d',
  skillLev4: '技能4等级|d',
  skillLev5: '技能5等级|d',
  skillLev6: '技能6等级|d',
  skillLev7: '技能7等级|d',
  skillLev8: '技能8等级|d',
}) {
  /** Slots are counted from 0. */
  levelOf(slot: number): number {
    return this[`skillLev${slot + 1}` as 'skillLev1'] ?? 0;
  }
}
