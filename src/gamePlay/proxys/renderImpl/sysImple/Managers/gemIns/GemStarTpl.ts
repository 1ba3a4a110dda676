import { record } from '#game';

/** What stars of the gem bounty give: once, and every day. */
export class GemStarTpl extends record('mydb_gemFBstar_tbl', {
  index: '星星数|d',
  stageRwd: '阶段奖励|s',
  dailyRwd: '每日奖励|s',
  lev: '分组|d',
  desc: '描述|s',
}) {}
