import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

interface Look {
  /** Text ids. */
  readonly name: number;
  readonly title: number;
  readonly format: number;
  readonly background: string;
}

const XIAN = 0;
const REN = 1;
const YAO = 2;
const THUNDER = 3;
const MO = 4;
const SHEN = 5;
const CHAOS = 6;
const YINYANG = 7;
const NORMAL = 8;
const ALLCAMP = 9;
const MAX = 10;
const ALL = -1;

const looks: Readonly<Record<number, Look>> = {
  [XIAN]: { name: 1313, title: 1305, format: 1298, background: 'bg1_xian.jpg' },
  [REN]: { name: 1314, title: 1306, format: 1299, background: 'bg1_ren.jpg' },
  [YAO]: { name: 1315, title: 1307, format: 1300, background: 'bg1_yao.jpg' },
  [THUNDER]: { name: 1316, title: 1308, format: 1301, background: 'bg_lei.jpg' },
  [MO]: { name: 1317, title: 1309, format: 1302, background: 'bg1_mo.jpg' },
  [SHEN]: { name: 1318, title: 1310, format: 1303, background: 'bg1_shen.jpg' },
  [CHAOS]: { name: 1320, title: 1312, format: 1304, background: 'bg1_hundun.jpg' },
  [YINYANG]: { name: 0, title: 0, format: 0, background: 'bg_yinyang.jpg' },
  [NORMAL]: { name: 0, title: 0, format: 0, background: 'bg_sixiang.png' },
  [ALL]: { name: 1319, title: 1311, format: 1297, background: 'bg_yin.jpg' },
};
const ANY_NAME = 1321; // 任意
const FIRST_IMMORTAL_STATE = 1201;

/** Hero camps, groups of them, and the orders in which screens list them. */
export class CardCamp {
  static readonly XIAN = XIAN;
  static readonly REN = REN;
  static readonly YAO = YAO;
  static readonly MO = MO;
  static readonly SHEN = SHEN;
  static readonly CHAOS = CHAOS;

  // --- Groups
  static readonly ALL = ALL;
  static readonly YINYANG = YINYANG;
  static readonly NORMAL = NORMAL;
  /** What camps 0 to 5 have in common where heroes are used up. */
  static readonly ALLCAMP = ALLCAMP;
  static readonly YINYANGS: readonly number[] = [MO, SHEN, CHAOS];
  static readonly NORMALS: readonly number[] = [XIAN, REN, YAO, THUNDER];

  /** The first number that is no camp; filters of antiques take it for any. */
  static readonly ENUM_MAX = 7;
  static readonly MAX = MAX;

  // --- Orders
  /** Of tabs: the first tab shows all, the next one the first of these. */
  static readonly campArr: readonly number[] = [XIAN, REN, YAO, THUNDER, MO, SHEN, CHAOS];
  static readonly campArrWithoutRaiden: readonly number[] = [XIAN, REN, YAO, MO, SHEN, CHAOS];
  static readonly campSortArr: readonly number[] = [XIAN, REN, YAO, THUNDER, MO, SHEN];
  static readonly allCampArr: readonly number[] = [ALL, XIAN, REN, YAO, MO, SHEN, CHAOS];
  static readonly chipRollAllCampArr: readonly number[] = [XIAN, REN, YAO, THUNDER, MO, SHEN];
  static readonly chipRollAllCampNewArr: readonly number[] = [ALL, XIAN, REN, YAO, THUNDER, MO, SHEN];
  /** Their sacred beasts take offerings of every camp. */
  static readonly specialCamp: readonly number[] = [CHAOS];
  /** Places of a line-up from the left, and as it stands. */
  static readonly HOR_POS: readonly number[] = [0, 1, 2, 3, 4, 5];
  static readonly NORMAL_POS: readonly number[] = [0, 1, 2, 3, 4, 5];

  // --- Words
  static getName2(camp: number): string {
    return text(looks[camp]?.name);
  }

  /** The same, but heroes of all camps are "any" ones. */
  static getName3(camp: number): string {
    return camp === ALL ? StrTools.getLocalText(ANY_NAME) : CardCamp.getName2(camp);
  }

  static getNameTitle(camp: number, withPara = true): string {
    const title = text(looks[camp]?.title);
    return title && withPara ? `[${title}]` : title;
  }

  /** Of a line-up whose heroes are all of one camp. */
  static getFmtName(camp: number): string {
    return text(looks[camp]?.format);
  }

  // --- Pictures
  static getFlagTxt(camp: number): string {
    return hasFlag(camp) ? `job${camp}` : '';
  }

  static getFlagRes(camp: number): string {
    return hasFlag(camp) ? `img_job${camp}.png` : '';
  }

  /** Of cells. Supreme heroes have flags of their own, other forms of a hero one for all camps. */
  static getGridFlagRes(camp: number, isSupreme = false, isSP = false): string {
    if (isSP) return 'head_jobSP.png';
    return hasFlag(camp) ? `head${isSupreme ? 1 : ''}_job${camp}.png` : '';
  }

  static getChipCampRes(camp: number): string {
    return CardCamp.getGridFlagRes(camp);
  }

  /** A file in "ui/baseUI/". */
  static getCampFlag(camp: number): string {
    return CardCamp.getFlagRes(camp);
  }

  static getBgRes(camp: number): string {
    return looks[camp]?.background ?? '';
  }

  /** The picture of a battle array, or with `flag` its words. */
  static getZhenfaRes(type: number, flag = false): string {
    return flag ? CardCamp.getFmtName(type) : CardCamp.getFlagRes(type);
  }

  /** The hidden status of a camp's heroes while they are immortals; 0 for camps without one. */
  static getRisingBuffID(camp: number): number {
    return CardCamp.campSortArr.includes(camp) ? FIRST_IMMORTAL_STATE + camp : 0;
  }
}

const hasFlag = (camp: number): boolean => camp >= XIAN && camp <= ALLCAMP;
const text = (id = 0): string => (id ? StrTools.getLocalText(id) : '');
