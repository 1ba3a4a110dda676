import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A hero at one of its stars; all stars of a hero share its sign. */
export class CardTpl extends record('mydb_cardobj_tbl', {
  id: '英雄ID|d',
  sign: '英雄标识|d',
  name: ['英雄名称|s', VCus.splitNameWith_],
  title: '英雄称号|s',
  icon: '头像|s',
  /** In battles, and in panels. */
  sceneModel: '战斗模型|d',
  uiModel: '展示模型|d',
  quality: '品质|d',
  rare: '超稀有|d',
  camp: '阵营|d',
  job: '职业|d',
  jobName: '定位|s',
  star: '星级|d',
  starUp: '升星次数|d', // Idle: the next row of the hero says whether there is one.
  upCost1: '升星消耗英雄池1|d',
  upCost2: '升星消耗英雄池2|d',
  upCost3: '升星消耗英雄池3|d',
  upCost4: '升星消耗英雄池4|d',
  /** This hero a star lower, and what it must be before it rises. */
  lowID: '低星英雄ID|d',
  upPreID: '升星前置英雄|s', // Idle: the hero that rises is the one before.
  actID: '激活道具ID|s',
  skills: '挂接技能|s',
  showSkills: '展示技能|s',
  starFixed: '升星系数|s',
  /** Also read as the list `attrs2`. */
  attrs: ['基础属性|s', VCus.cusCompAttr('attrs2')],
  skill: ['推荐绝学|s', VCus.split('|')],
  recommendLabel: '推荐文本|s',
  canBeatDown: '是否可以被击倒|d',
  canEquipJewel: '可佩带异宝|d', // Idle: stars open the place for it.
  equipJewelId: '异宝ID|d',
  canBack: '能否献祭|d',
  isFreeRecovery: '是否免费回退|d',
  putOut: '是否投放|d',
  breakCardSkill: '是否可以技能突破|d',
  maxCrystalLvl: '最高共鸣等级|d',
  resolveItem: '拆分获得道具|s',
  coreSlot: '阵眼属性|s',
  conferAttr: '封神属性|s',
  jibanSkill: '副将技能|s',
  overlordVal: '霸者之塔英雄币|d',
  superTran: '超级继承消耗|d',
  peizhuang: '大神搭配|d', // Idle: line-ups of others come from the server.
  riseIns: '渡劫关卡|d',
  riseRwd: '渡劫奖励|s',
  pic: '立绘资源|s',
  pic2: '图片资源|s',
  skillPort: '技能底图资源|s',
  sound: '语音资源|s',
  sound2: '展示音效|s',
}) {
  static queryByID(id: number): CardTpl | null {
    return TplTable.getTbl(CardTpl).getTplInfo(id);
  }

  /** All its stars, in ascending order. */
  static queryBySign(sign: number): readonly CardTpl[] {
    return TplTable.getTbl(CardTpl).getTplInfo(0, { sign }).list;
  }

  static queryFirstBySign(sign: number): CardTpl | null {
    return TplTable.getTbl(CardTpl).getFirstTplInfo({ sign });
  }

  static queryLastBySign(sign: number): CardTpl | null {
    return TplTable.getTbl(CardTpl).getLastTplInfo({ sign });
  }
}
