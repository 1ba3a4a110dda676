import { record, VCus } from '#game';

/** A difficulty of the corridor. */
export class AbysmDifTpl extends record('mydb_shenyuannandu_tbl', {
  id: 'id|d',
  dif: '难度|d',
  /** The level that it takes, and floors beaten at the difficulty before. */
  con1: '解锁条件1|d',
  con2: '解锁条件2|d',
  type: '类型|d',
  attr: ['难度属性加成|s', VCus.splitAsDic()],
  buff: ['BUFF|s', VCus.splitAsInts()],
}) {}
