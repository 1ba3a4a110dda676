import { record } from '#game';

/** What stars of the secret passage give, for one mode and difficulty. */
export class SecretStarTpl extends record(
  'mydb_gemFBstar1_tbl',
  { lev: '模式|d', star: '星星数|d', stageRwd: '阶段奖励|s', dif: '难度|d', group: '分组|d' },
  { force2Arr: true },
) {}
