import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { FormationTpl } from './FormationTpl';

/** Line-ups that are edited as teams of one, and saved together. */
interface MultiTeam {
  readonly id: number;
  /** In the order of the teams. */
  readonly types: readonly number[];
}

/** Line-ups that are teams of a group. */
export type TeamType = (typeof CardFormatType.multi)[number]['types'][number];

const LINE_UP = 1230; // 阵容

/** The line-ups, each of a mode. The server knows them by the same numbers. */
export class CardFormatType {
  static readonly MAX_NUM = 6;

  /** Stages and idle hunting: the player's main line-up. */
  static readonly HUNT = 0;
  static readonly ARENA = 1;
  static readonly CHAPION = 2;
  static readonly LADDER = 3;
  static readonly CSARENA_DEF = 4;
  static readonly CSARENA_ATK = 7;
  static readonly KINGS_ROAD = 10;
  static readonly RACETOWER = 11;
  /** A tribulation, fought by one hero. */
  static readonly RISE = 12;
  static readonly CS_CHAPION = 13;
  static readonly ZHUWANG = 14;
  static readonly TEAM_ARENA = 15;
  static readonly COUNTRY_WAR = 16;
  static readonly TRUGA = 17;
  static readonly SECRET_ROAD = 18;
  static readonly GODCAST_LEFT = 19;
  static readonly GODCAST_RIGHT = 20;
  static readonly JZJCR_ATK = 21;
  static readonly CARD_FT_BABEL_ATK_1 = 24;
  static readonly CARD_FT_BABEL_ATK_2 = 25;
  static readonly SHAN_HAI_JING = 26;
  static readonly CARD_FT_ABYSS_1 = 27;
  static readonly CARD_FT_ABYSS_2 = 28;
  static readonly GODCAST = 29;
  static readonly CAMP_SUPREME = 30;
  static readonly CARD_FT_BABEL_ATK_3 = 31;
  static readonly BOSS_CAVE = 32;
  static readonly CARD_FT_BABEL_ATK_4 = 33;
  static readonly CARD_FT_ABYSS_3 = 34;
  static readonly SANJIEDIANFENG = 100001;

  // --- Groups
  static readonly MULTI_CS_ARENA_DEF = 0;
  static readonly MULTI_CS_ARENA_ATK = 1;
  static readonly MULTI_JZJCT_ATK = 3;
  static readonly MULTI_BABEL_ATK = 4;
  static readonly MULTI_SANJIEDIANFENG_ATK = 5;
  static readonly multi = [
    { id: CardFormatType.MULTI_CS_ARENA_DEF, types: [4, 5, 6] },
    { id: CardFormatType.MULTI_CS_ARENA_ATK, types: [7, 8, 9] },
    { id: 19, types: [19, 20] },
    { id: CardFormatType.MULTI_JZJCT_ATK, types: [21, 22, 23] },
    { id: CardFormatType.MULTI_BABEL_ATK, types: [24, 25, 33] },
    { id: CardFormatType.MULTI_SANJIEDIANFENG_ATK, types: [100001, 100002, 100003, 100004, 100005] },
  ] as const satisfies readonly MultiTeam[];

  /** How many heroes a team may hold, where that is limited, and must hold. */
  static readonly iLimit: Readonly<Record<number, number | undefined>> = {
    4: 2,
    5: 4,
    6: 6,
    7: 2,
    8: 4,
    9: 6,
    21: 2,
    22: 4,
    23: 6,
    31: 6,
  };
  static readonly MIN_iLimit: Readonly<Record<number, number | undefined>> = {
    100001: 1,
    100002: 1,
    100003: 1,
    100004: 1,
    100005: 1,
  };
  /** How many teams of its group may be hidden from opponents; -1 is none. */
  static readonly _hideFmt: Readonly<Record<number, number | undefined>> = {
    4: 3,
    5: 3,
    6: 3,
    21: 2,
    22: 2,
    23: 2,
    7: -1,
    8: -1,
    9: -1,
    29: -1,
    33: -1,
    100001: -1,
    100002: -1,
    100003: -1,
    100004: -1,
    100005: -1,
  };
  static readonly can_tDrat: readonly number[] = [21, 22, 23];

  /** The place that each cell of a grid of six shows, for the own side and for the other. */
  static readonly FMTS: readonly number[] = [4, 1, 3, 0, 5, 2];
  static readonly FMTS2: readonly number[] = [1, 4, 0, 3, 2, 5];

  /** Line-ups whose heroes keep their life between fights have numbers of their own. */
  static readonly ADV_ENDLESS_PRAC = 1;
  static readonly ADV_HERO_EXPD = 2;
  static readonly ADV_GOD_RIFT = 3;

  /** The line-up that another player's details show. */
  static CURTYPE = 0;

  static getMulti(type: number): MultiTeam | null {
    const groups: readonly MultiTeam[] = CardFormatType.multi;
    return groups.find(({ types }) => types.includes(type)) ?? null;
  }

  /** How many teams of its group opponents may not see. */
  static mostHidden(type: number): number {
    return Math.max(0, CardFormatType._hideFmt[type] ?? 0);
  }

  static getFmtName(type: number): string {
    return FormationTpl.getForMationById(type)?.formationName || StrTools.getLocalText(LINE_UP);
  }

  static notDrat(type: number): boolean {
    return !CardFormatType.can_tDrat.includes(type);
  }
}
