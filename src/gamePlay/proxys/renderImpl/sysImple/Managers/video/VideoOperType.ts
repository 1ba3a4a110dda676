import { StrTools } from '#game';
import { FightType } from './FightType';

const ALL = 1411; // 全部
const STAGES: Readonly<Record<number, number>> = {
  1: 1344, // 总决赛
  2: 1342, // 巅峰赛
};

/** Texts of a category: its title, its conditions, and what follows a condition without an upper end. */
interface Category {
  readonly title?: number;
  readonly range?: number;
  readonly open?: number;
}

const CATEGORIES: Readonly<Record<number, Category>> = {
  [FightType.HOT]: {},
  [FightType.ARENA]: { title: 670, range: 1412, open: 1413 },
  [FightType.CHAPION]: { title: 1415 },
  [FightType.FIGHT]: { title: 1416, range: 400, open: 1414 },
  [FightType.LADDER]: { title: 1417 },
};

/** What players do with stored battles, and how these are sorted. */
export class VideoOperType {
  static readonly REQ_INFO = 0;
  static readonly REQ_REPLAY = 1;
  /** Thumbs up. */
  static readonly REQ_LIKE = 2;
  static readonly REQ_SHARE = 3;
  /** Into the player's collection, and out of it. */
  static readonly REQ_COLLECT = 4;
  static readonly REQ_CANCEL = 5;
  static readonly REQ_BRIEFING_MULTY = 6;

  /** The title of a category, or with `con` one of its conditions: "0" for all, "10_20" or "50". */
  static getDesc(type: number, desc = '', con = false): string {
    const category = CATEGORIES[type];
    if (!category) return '';
    const { open, range, title } = category;
    if (!con) return title ? StrTools.getLocalText(title) : '';
    if (desc === '0' || type === FightType.LADDER) return StrTools.getLocalText(ALL);
    if (type === FightType.CHAPION) return VideoOperType.getChapionDesc(Number(desc));
    if (!range || !open) return '';
    const [first, last] = desc.split('_');
    const text = desc ? StrTools.getLocalText(range, [last ? `${first}-${last}` : first]) : StrTools.getLocalText(ALL);
    return last ? text : text + StrTools.getLocalText(open);
  }

  /** Of a championship. */
  static getChapionDesc(stage: number): string {
    const id = STAGES[stage];
    return id ? StrTools.getLocalText(id) : '';
  }
}
