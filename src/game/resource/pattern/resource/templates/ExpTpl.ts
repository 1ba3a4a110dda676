import { record } from './record';
import { VCus } from './VCus';

/** A level of the player's role. */
export class ExpTpl extends record('mydb_exp_tbl', {
  index: '索引|d',
  level: '等级|d',
  funs: ['功能预告|s', VCus.split2Int('|')], // Idle: functions tell their own level.
  lvlUpExp: '升级所需经验|d',
  guideID: '触发引导id|d', // Idle: guides begin after stages.
  upLevRwd: ['升级奖励|s', VCus.splitAsItems],
  isShowUpLV: '是否弹出升级面板|d',
  /** Where to hunt at this level: map|x|y. */
  firstPos: 'firstPos|s',
  secendPos: 'secendPos|s',
}) {}
