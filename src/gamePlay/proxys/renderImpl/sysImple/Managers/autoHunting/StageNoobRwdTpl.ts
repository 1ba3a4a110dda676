import { record, VCus } from '#game';

/** A larger reward for newcomers, on the way through the first stages. */
export class StageNoobRwdTpl extends record('mydb_maoxianxinshoujiangli_tbl', {
  id: '序号|d',
  reqStage: '需求关卡数|d',
  rwd: ['奖励|s', VCus.splitAsItems],
  rwdPic: '大图展示|s', // Idle: the gift and its words are enough.
  /** The picture of its title. */
  rwdTitlePic: '美术字|s', // Idle: the gift and its words are enough.
  rwdDesc: '描述文字|s',
}) {}
