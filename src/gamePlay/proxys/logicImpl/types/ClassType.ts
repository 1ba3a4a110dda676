import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

const pictures = [
  ['zhanshi.png', 'yemanrenicon.png'],
  ['fashi.png', 'nvwuicon.png'],
  ['jianshi.png', 'yamaxunicon.png'],
];
const names = [2503, 2484, 2485, 503]; // 武修、术修、剑修、灵医
const UNKNOWN = 2483; // 无职业

/** Classes of roles. */
export class ClassType {
  static readonly BAR = 0;
  static readonly SOR = 1;
  static readonly AMA = 2;
  static readonly ALL = 3;

  static toName(type: number): string {
    return StrTools.getLocalText(names[type] ?? UNKNOWN);
  }

  static toSimbol(type: number): string {
    return pictures[type]?.[0] ?? '';
  }

  static toPortrait(type: number): string {
    return pictures[type]?.[1] ?? '';
  }
}
