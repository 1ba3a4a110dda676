import { record, VCus } from '#game';

/** How the pictures of a story follow each other. Entry k of each list belongs to the picture `img` k + 1. */
export class StorySumTpl extends record('mydb_tupianpianyi_tbl', {
  /** Name of the scene. */
  id: '序号|s',
  step: '名称|s',
  sounds: ['音效|s', VCus.split('|')],
  /** Ms, the entrance included. */
  lastTimes: ['持续时间|s', VCus.split2Int('|')],
  /** Where each comes from, seen from its place: `type` across, `value` down. */
  rawoffsets: ['图片偏移|s', VCus.cusCompAttr('offsets')],
}) {}
