import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A hero in the gallery. */
export class CardLibraTpl extends record('mydb_HeroMap_tbl', {
  sign: '标识id|d',
  id: '英雄id|d',
  lev: '展示等级|d',
  score: '积分点|d',
  grade: '展示阶数|d',
  camp: '所属阵营|d',
  order: '排列顺序|d',
  yb: '奖励元宝|d',
  showRise: '展示飞升|d',
  group: '分组|d',
  jewel: '展示异宝|d',
  fairy: '展示仙器|d',
  isSupreme: '是否为至尊卡|d',
  isLink: '是否可链接|d',
  spBaseSign: 'sp本体英雄ID|d',
  isCanExtend: '是否可继承|d',
  desc: '人物志|s',
  isLinked: ['是否可被链接|s', VCus.split2Int('|')],
  quality: '品质|s',
  name: '英雄名称|s',
  groupName: '分组名称|s',
  bust: '半身像资源|s',
  unLock: '解锁条件|s',
  reDuType: '热度类型|s',
  debrisId: '碎片ID|d',
  basicStar: '基础星级|d', // Idle: the hero's own row says it.
}) {
  static getCardLibInfoBySign(sign: number): CardLibraTpl | null {
    return TplTable.getTbl(CardLibraTpl).getTplInfo(sign);
  }

  /** By the form that the gallery shows. */
  static getCardLibInfoById(id: number): CardLibraTpl | null {
    return TplTable.getTbl(CardLibraTpl).getFirstTplInfo({ id });
  }

  /** By the item that is a piece of the hero. */
  static getCardLibInfoByDebrisId(debrisId: number): CardLibraTpl | null {
    return TplTable.getTbl(CardLibraTpl).getFirstTplInfo({ debrisId });
  }

  get isLegendary(): boolean {
    return this.reDuType === '1';
  }

  get isMythical(): boolean {
    return this.reDuType === '2';
  }
}
