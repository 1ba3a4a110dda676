import { record, VCus } from '#game';

/** What a seed of one quality brings on land of one grade. */
export class FarmRwdTpl extends record('mydb_farm_prize_tbl', {
  ii: '索引|d',
  /** The grade of the land. */
  index: '土地编号|d',
  id: '种子编号|d',
  quality: '种子品质|d',
  landQua: '需要土地品质|d',
  cd: 'CD时间|d',
  rwd: ['奖励物品|s', VCus.splitAsItems],
  /** With the monthly card, and with the one for ever. */
  preRwd: ['月卡奖励物品|s', VCus.splitAsItems],
  preRwd1: ['永久卡奖励物品|s', VCus.splitAsItems],
  icon: ['种子资源图片|s', VCus.addPngExt],
  desc: '收益描述|s',
  preDesc: '月卡收益描述|s',
  preDesc1: '永久卡收益描述|s',
}) {}
