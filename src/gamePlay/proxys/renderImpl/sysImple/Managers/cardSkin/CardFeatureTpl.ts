import { record, TplTable, VCus } from '#game';

/** A skin: another look of a hero. */
export class CardFeatureTpl extends record('mydb_fashion_tbl', {
  id: '索引|d',
  sign: '英雄标识|d',
  /** Forms of one look, such as a timed and a permanent one, share it. */
  featureSign: '时装标识|d',
  /** Seconds that it lasts; 0 is for good. */
  time: '时间|d',
  /** Where it is to be had: 0 the shop of skins, 1 the fashion shop, 2 events. */
  type: '皮肤类型|d',
  modelScene: '战斗模型|d',
  modelUI: '展示模型|d',
  name: '皮肤名称|s',
  skill: '技能特效|s',
  sound: '语音资源|s',
  res: '图片资源|s',
  icon: '立绘资源|s',
  /** Effect, x, y, and as the sixth whether there is none. */
  iconEff: ['皮肤立绘特效|s', VCus.split('_')],
  /** The art of its name, and the ground of its portrait. */
  iconName: ['皮肤立绘名称资源|s', VCus.split('|')],
  attrs: ['属性|s', VCus.splitAsTypeValue],
  skillIDOff: '时装技能偏移|d',
  modelOff: '变身资源偏移|d',
  itemID: '对应道具|d',
  isShow: '展示开关|d',
  price: '价格|d',
}) {
  static queryByID(id: number): CardFeatureTpl | null {
    return TplTable.getTbl(CardFeatureTpl).getTplInfo(id);
  }

  static ofHero(sign: number): readonly CardFeatureTpl[] {
    return TplTable.getTbl(CardFeatureTpl).getTplInfo(0, { sign }).list;
  }
}
