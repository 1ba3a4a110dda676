import { record } from '#game';

/** What the winners of a guild war get. */
export class ClanWarWinTpl extends record('mydb_guildWarWin_tbl', {
  index: '索引|d',
  /** Of the server, from which on the row counts. */
  daysOpen: '开服天数|d',
  rwd: '固定奖励|s',
  randomRwd: '随机奖励|s',
}) {}
