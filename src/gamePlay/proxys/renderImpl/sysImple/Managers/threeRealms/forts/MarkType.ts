import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

const NO_MARK = 1502; // 无标记
const names: Readonly<Record<number, number>> = {
  1: 1498, // 集火进攻
  2: 1499, // 全力防守
  3: 1500, // 全员集合
  4: 1501, // 抢修城寨
};

/** What the master of a guild asks of it at a fort. */
export class MarkType {
  static readonly MT_NONE = 0;
  static readonly MT_CENTER_ATTACK = 1;
  static readonly MT_CENTER_DEFENSE = 2;
  static readonly MT_TEAM_COLLECT = 3;
  static readonly MT_MAINTAIN = 4;

  static getMarkNameByType(type: number): string {
    return StrTools.getLocalText(names[type] ?? NO_MARK);
  }
}
