import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A fort of the war of the three realms. */
export class ThreeRealmsFortTpl extends record('mydb_sanjiejudian_tbl', {
  fortId: '据点编号|d',
  fortType: '据点类型|d',
  fortLife: '据点生命|d',
  damage: '单位伤害|d',
  damageLimit: '单次伤害上限|d',
  repairVal: '单次修复量|d',
  recoverLimit: '单次恢复上限|d',
  noticeId: '跑马灯|d',
  neighborFort: ['相邻据点|s', VCus.split2Int('|')],
  fortName: '城池名称|s',
  fortImg: '城池图片|s',
  fortForce: '城池势力|s', // Idle: the server tells who holds it.
  isInitFort: '是否初始据点|s',
  fortPos: ['据点坐标|s', VCus.split2Int('|')],
  miniPos: ['小地图据点坐标|s', VCus.split2Int('|')],
}) {
  /** What forts of its kind are called. */
  get fortNameNoNumber(): string {
    return StrTools.getLocalText(506 /* |大营|城寨|关隘|灵矿|祭坛 */).split('|')[this.fortType] ?? '';
  }
}
