import { record, TplTable, VCus } from '#game';

/** A beauty. */
export class BeautyTpl extends record('mydb_meiren_tbl', {
  id: '美人id|d',
  task: ['结交任务|s', VCus.split2Int('|')],
  /** Her tasks befriend her; without them she comes by herself. */
  hasJj: '是否结交|d', // Idle: all are met in the same way.
  likeSpot: '喜好景点|d',
  model: '模型|d',
  /** Ten-thousandths. */
  scale: '美人缩放|d',
  skill: '携带技能|d',
  speak: ['语音|s', VCus.split2Int('|')], // Idle: they have no voices.
  name: '美人名称|s',
  bigHead: ['大头像|s', VCus.addPngExt], // Idle: her whole figure shows.
  rHead: ['圆头像|s', VCus.addPngExt],
  qHead: ['方头像|s', VCus.addPngExt],
  likeItem: ['喜好物品|d', (_: object, dwBaseId: number) => ({ dwBaseId, dwCount: 1 })],
}) {
  static all(): readonly BeautyTpl[] {
    return TplTable.getTbl(BeautyTpl).getFlattenList();
  }
}
