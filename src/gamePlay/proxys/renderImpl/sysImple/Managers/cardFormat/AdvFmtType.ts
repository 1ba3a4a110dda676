import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

const LINE_UP = 1230; // 阵容
const names: Readonly<Record<number, number | undefined>> = {
  0: 2232, // 无尽试炼
  1: 2233, // 英雄远行
  2: 2234, // 神域
  3: 2235, // 领地
  5: 2236, // 三界巅峰
  6: 2237, // 天柱
};

/** Line-ups whose heroes keep their life from fight to fight, each of a run. */
export class AdvFmtType {
  static readonly ENDLESS_PRACTICE = 0;
  static readonly HERO_EXPEDITION = 1;
  static readonly GOD_RIFT = 2;
  static readonly DOMAIN = 3;
  static readonly SANJIEDIANFENG = 5;
  static readonly TAXIANTU = 6;

  static getName(type: number): string {
    return StrTools.getLocalText(names[type] ?? LINE_UP);
  }
}
