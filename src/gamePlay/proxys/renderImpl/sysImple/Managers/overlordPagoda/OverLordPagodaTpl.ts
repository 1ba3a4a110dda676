import { record } from '#game';

const FLOORS_OF_GROUP = 10;

/** A floor of the overlord tower. */
export class OverLordPagodaTpl extends record('mydb_bazhezhita_tbl', {
  index: '索引|d',
  floor: '层数|d',
  insId: '副本编号|d',
  rwd: '通关奖励|s',
  resVal: '通关英雄币|d',
  rankVal: '排名积分|d',
  /** Stars of heroes that the shop has from this floor on. */
  heroStar: '解锁刷新英雄|s',
  cp: '推荐战力|d',
}) {
  get star(): readonly number[] {
    return this.heroStar.split('|').map(Number);
  }
  get rate(): number {
    return this.star.length;
  }
  /** Ten floors are a group. */
  get assist(): number {
    return Math.floor((this.floor - 1) / FLOORS_OF_GROUP) + 1;
  }
}
