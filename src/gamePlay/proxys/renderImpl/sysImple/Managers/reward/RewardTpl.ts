import { record, VCus } from '#game';

/** A step of a reward pass. */
export class RewardTpl extends record('mydb_ZhanLing_tbl', {
  index: '排序|d',
  grade: '轮数|d',
  type: '战令类型|d',
  order: '奖励排序|d',
  con: '领取条件值|d',
  rechargeid: '充值类型id|d',
  timeType: '限时类型|d',
  isFashion: '是否皮肤|d',
  countTimeType: '计时类型|d',
  countTimeDay: '计时天数|d',
  funId: '对应功能ID|d',
  sourceType: '资源类型|d',
  title: '战令名称|s',
  text: '激活文本图|s',
  bg: '背景资源图|s',
  free: ['免费奖励|s', VCus.splitAsItems],
  rmb: ['付费奖励|s', VCus.splitAsItems],
  actRwd: ['战令激活奖励|s', VCus.splitAsItems],
  showRwd: ['前端展示奖励|s', VCus.splitAsItems],
  res: '对应美宣图|s',
  btnRes: '对应前往图标|s',
  group: '组数|s',
  name: '积分名称|s',
}) {}
