import { record, TplTable } from '#game';
import { tierAt } from './zhuwangRules';

/** A tier: who stands in it fights with heroes that are as strong as this. */
export class ZhuwangTpl extends record('mydb_zhuwang_tbl', {
  index: '索引|d',
  rankId: '段位ID|d',
  rankName: '段位名称|s',
  rankIcon: '段位ICON|s',
  /** A tap on it leads to its island. */
  isScroll: '是否滑动展示|d',
  rankIslandPic: '段位岛屿图片|s',
  /** Where it begins. */
  rankPoints: '段位积分|d',
  teamNumber: '队伍数量|d',
  heroStar: '英雄星级|d',
  heroLev: '英雄等级|d',
  heroUpScale: '英雄阶级|d',
  jewelLev: '异宝等级|d',
  fairyLev: '仙器等级|d',
  guildCGSkillLev: '家族常规技能等级|d',
  guildDZSkill1Lev: '家族对战技能1等级|d',
  guildDZSkill2Lev: '家族对战技能2等级|d',
  godStoneSkill1Lev: '神石技能1等级|d',
  godStoneSkill2Lev: '神石技能2等级|d',
  godStoneSkill3Lev: '神石技能3等级|d',
  godStoneSkill4Lev: '神石技能4等级|d',
  juexueSkill1Lev: '绝学技能1等级|d',
  juexueSkill2Lev: '绝学技能2等级|d',
  juexueSkill3Lev: '绝学技能3等级|d',
  fuwenSkillLev: '铭文技能等级|d',
  firstRwd: '首达奖励|s',
  winItem: '获胜奖励|s',
  loseItem: '失败奖励|s',
  rankNamePic: '段位美术字|s',
}) {
  /** From the first to the last. */
  static get all(): readonly ZhuwangTpl[] {
    return TplTable.getTbl(ZhuwangTpl).getFlattenList();
  }

  /** The tier of so many points. */
  static at(points: number): ZhuwangTpl {
    const tiers = ZhuwangTpl.all;
    return tiers[
      tierAt(
        tiers.map(({ rankPoints }) => rankPoints),
        points,
      )
    ];
  }
}
