import { record, VCus } from '#game';

/** A seed of one quality. Those of a seed follow one another, from quality 1 on. */
export class FarmSeedTpl extends record('mydb_farm_seed_tbl', {
  index: '索引|d',
  id: '种子编号|d',
  quality: '种子品质|d',
  rate: '进阶概率|d',
  icon: ['种子图标|s', VCus.addPngExt],
  name: '种子名称|s',
  icon1: ['植物资源|s', VCus.addPngExt],
  quaName: '品质名称|s',
  desc: '描述|s',
  /** How often it can be sown in a day; 0 is always. */
  count: '种植次数|d',
  preDesc: '特权收益描述|s', // Idle: the cards tell it themselves.
  con: '解锁条件|s', // Idle: `reqQua` says it.
  reqQua: '需要土地品质|d',
  /** Only those with a farm card sow it. */
  pre: '特权种子|d',
  // To raise it to the next quality: drops, or a currency when there are too few.
  itemCost: ['刷新消耗|s', VCus.splitAsItems],
  rawsrcCost: ['刷新消耗资源|s', VCus.cusCompAttr('srcCost')],
  // To raise it from the first quality to this one.
  rawtotalItemCost: ['总刷新消耗|s', VCus.cusCompAttr('totalItemCost')],
  rawtotalSrcCost: ['总资源消耗|s', VCus.cusCompAttr('totalSrcCost')],
}) {
  /** The part for players. */
  get words(): string {
    return this.desc.split('\\')[0];
  }
}
