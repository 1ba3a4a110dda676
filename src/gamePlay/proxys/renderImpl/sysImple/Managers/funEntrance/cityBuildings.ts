/** A red dot: its number, or its name in `RDType`. */
export type Dot = number | (typeof namedDots)[number];

/** Red dots of the main screen that features light by name. */
export const namedDots = [
  ...([
    'ADD_LOGIN',
    'ARENA',
    'BEAUTY',
    'CITY_TOOLS',
    'CLAN',
    'CS_ENTER',
    'KUNLUNSHENGXU_ZHU',
    'DAILY_TASK',
    'ENTRY_INS',
    'FARM',
    'FREE_GOLD',
    'FREE_SUMMON',
    'GAME_CLUB',
    'RIFT_DOORS',
  ] as const),
  ...(['PRACTICE_TOWER', 'RECORD', 'SHOP', 'STAGE', 'SUMMON', 'VIDEO', 'WEAPON_STORE'] as const),
  ...(['THREEREALMS_RED', 'THREEREALMS_PRACTICE_RED'] as const),
] as const;

export interface Building {
  /** Fields of the city's view: the building, its sign and the red dot on that. */
  readonly name: string;
  readonly sign?: string;
  readonly dot: string;
  /** Its drawing, which also says where it stands. */
  readonly picture: string;
  readonly title: string;
  /** The function that unlocks it; any of the others does so too. */
  readonly func: number;
  readonly others?: readonly number[];
  readonly red: Dot;
  /** The field of `SysRef` whose panel it opens. */
  readonly opens: string;
  /** Of a window around several pages, the field of the one that the sign names. */
  readonly page?: string;
}

const building = (
  [name, sign, dot]: readonly [name: string, sign: string, dot: string],
  [picture, title]: readonly [picture: string, title: string],
  func: number,
  red: Dot,
  opens: string,
  more: Pick<Building, 'others' | 'page'> = {},
): Building => ({ name, sign: sign || undefined, dot, picture, title, func, red, opens, ...more });

export const buildings: readonly Building[] = [
  building(['imgPalace', '', 'imgTipPalace'], ['palace', '英雄殿'], 65, 5, 'cardPalaceMan'),
  building(['imgPractice', 'labTower', 'imgTipPractice'], ['tower', '试炼塔'], 63, 'PRACTICE_TOWER', 'raceMainPanel'),
  building(['imgxingjun', 'labxinjun', 'imgxjhong'], ['starPavilion', '星君阁'], 139, 418, 'starKingManager'),
  building(['imgWg', 'labWg', 'imgTipWg'], ['martialHall', '武神坛'], 9, 368, 'wgEntranManager'),
  building(
    ['sanJieBox', 'labSanJie', 'impTipSanJie'],
    ['realmsGate', '三界战'],
    195,
    'THREEREALMS_RED',
    'threeRealmsMainManager',
  ),
  building(['imgClan', 'labClan', 'imgTipClan'], ['guildHall', '宗门'], 61, 'CLAN', 'clanManager'),
  building(['imgBeauty', 'labBeauty', 'imgTipBeauty'], ['flowerPavilion', '佳人'], 110, 'BEAUTY', 'beautyManager'),
  building(['imgRift', 'labChlg', 'imgTipRift'], ['riftGate', '裂隙'], 67, 'RIFT_DOORS', 'riftManager'),
  building(
    ['sanJiePracticeBox', 'labSanJiePractice', 'impTipSanJiePractice'],
    ['warCamp', '三界演武'],
    209,
    'THREEREALMS_PRACTICE_RED',
    'threeRealmsPracticeMainManager',
  ),
  building(
    ['imgOverLord', 'labOverLord', 'imgTipOverLord'],
    ['overlordTower', '霸主之塔'],
    119,
    404,
    'overlordPagodaMan',
  ),
  building(['imgCombine', 'labMelt', 'imgTipCombine'], ['forge', '合成'], 57, 205, 'combineManager'),
  building(['imgWeaponStore', 'labWS', 'imgWSTips'], ['weaponStore', '神兵阁'], 133, 'WEAPON_STORE', 'weaponStoreMan'),
  building(
    ['imgCrossServer', 'labCS', 'imgTipCrossServer'],
    ['skyHarbour', '古墓'],
    89,
    'KUNLUNSHENGXU_ZHU',
    'csBossZhuManager',
    { page: 'curioTreaManager' },
  ),
  building(['imgSummon', 'labSummon', 'imgTipSum'], ['altar', '鸣钟'], 58, 'SUMMON', 'summonManager'),
  building(['imgPet', 'labPet', 'imgPetTips'], ['beastGarden', '灵宠'], 123, 408, 'manHuangZhiDiManager', {
    others: [123, 215, 217, 216],
    page: 'pet',
  }),
  building(['imgArena', 'labArena', 'imgTipArena'], ['arena', '论剑台'], 60, 'ARENA', 'pvpParent'),
  building(['imgIns', 'labPrac', 'imgTipFARM'], ['farm', '药圃'], 77, 'FARM', 'farmManager'),
  building(
    ['imgLilian', 'labLilian', 'imgLilianTips'],
    ['trainingGround', '试炼场'],
    62,
    'ENTRY_INS',
    'trainingManager',
  ),
  building(['imgWishing', 'labWish', 'imgTipWishing'], ['wishingTree', '祈愿'], 64, 1200, 'wishMan'),
];
