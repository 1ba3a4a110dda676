import { codeSkin } from '#src/gamePlay/proxys/renderImpl/sysImple/codeSkin';

const WON = 0;
const NEITHER = 2;
/** By what a side came to: 0 lost, 1 won, 2 neither. */
const pictures = ['img_bai.png', 'img_sheng.png', 'img_ping.png'];

/** How a fight ended, as the server tells whoever asked for it. */
export class FightResultType {
  static isWin(code: number): boolean {
    return code === WON;
  }
  static isFlat(code: number): boolean {
    return code === NEITHER;
  }
  static getFullResultSkin(outcome = 0): string {
    return codeSkin(pictures[outcome] ?? pictures[0]);
  }
}
