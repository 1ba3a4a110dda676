import { getLocalText } from '../../../../../../game/orv/render/sysTools/utils/localText';

const titles = [1305, 1306, 1307, 1308, 1309, 1310, 1312];

const FIRST_RISING = 1201;

/** Hero camps: so far their titles and flags. */
export class CardCamp {
  static readonly CHAOS = 6;
  /** In the order of tabs. */
  static readonly campArr: readonly number[] = [0, 1, 2, 3, 4, 5, 6];

  static getNameTitle(camp: number, withPara = true): string {
    const title = camp in titles ? getLocalText(titles[camp]) : '';
    return title && withPara ? `[${title}]` : title;
  }

  /** The status that shows on immortal fighters of this camp; 0 is none. */
  static getRisingBuffID(camp: number): number {
    return camp >= 0 && camp < CardCamp.CHAOS ? FIRST_RISING + camp : 0;
  }

  /** Of cells. Supreme heroes have flags of their own, other forms of a hero one for all camps. */
  static getGridFlagRes(camp: number, isSupreme = false, isSP = false): string {
    if (isSP) return 'head_jobSP.png';
    return camp >= 0 && camp <= 9 ? `head${isSupreme ? 1 : ''}_job${camp}.png` : '';
  }
}
