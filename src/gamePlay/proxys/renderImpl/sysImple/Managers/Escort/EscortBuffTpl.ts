import { record, VCus } from '#game';

/** What can be different on the road for a while. */
export class EscortBuffTpl extends record('mydb_yunbiaobuff_tbl', {
  id: 'buffid|d',
  buffRes: 'buff图标|s',
  buffName: 'buff名称|s',
  statusId: '特殊效果|d',
  statusIndex: '效果参数|d',
  /** Seconds. */
  dureTime: '持续时长|d',
  /** Hour, and what its label writes behind that: "12_0_0|18_0_0". */
  beginTime: ['固定时间开启|s', VCus.splitAsPair()],
  buffDesc: 'buff描述|s',
}) {}
