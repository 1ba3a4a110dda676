import { record, VCus } from '#game';

/** What so many stars of a difficulty give. */
export class GodCastRwdTpl extends record('mydb_shenzhudabiao_tbl', {
  id: '序号|d',
  index: '关卡难度|d',
  star: '达成星级|d',
  rwd: ['奖励内容|s', VCus.splitAsItems],
}) {}
