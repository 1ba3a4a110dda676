import { record, VCus } from '#game';

/** A bond among pets at one of its stars. */
export class PetRelationTpl extends record('mydb_petjiban_tbl', {
  index: '索引|d',
  id: '羁绊ID|d',
  star: '羁绊星级|d',
  isMax: '是否为最高级|d',
  name: '羁绊名称|s',
  desc: '解锁条件文本|s',
  attrDesc: ['羁绊属性文本|s', VCus.split('|')],
  sign: ['战灵标识|s', VCus.split2Int('|')],
  /** Pets by id, and the star that each must reach. */
  costId: ['解锁需要战灵ID|s', VCus.split2Int('|')],
  starList: ['客户端星级|s', VCus.split2Int('|')],
  /** Added to what its pets take over, in ten-thousandths. */
  rwd: ['战灵继承比例|s', VCus.splitAsTypeValue],
  cp: '战力提升|d',
  /** Currencies. */
  costSrc: ['资源消耗|s', VCus.splitAsTypeValue],
}) {}
