import type { Sprite } from '#engine';
import { ColorFilter } from '#engine';
import { ResGetTools, ResUrls, StrTools } from '#game';
import { CityMark, CityType, NEUTRAL, REWARDS } from './countryRules';

interface Look {
  readonly name: number;
  readonly flag: string;
  readonly effect: string;
  /** How much of red, green and blue stays, and what is added. */
  readonly tint?: readonly [share: number, red: number, green: number, blue: number];
}

const looks: Readonly<Record<number, Look>> = {
  2: { name: 36, flag: 'img_qizi1.png', effect: '1206', tint: [0.5, 28, 53.5, 118.5] },
  1: { name: 37, flag: 'img_qizi2.png', effect: '1207', tint: [0.64, 92, 62, 6] },
  3: { name: 38, flag: 'img_qizi3.png', effect: '1205', tint: [0.55, 102, 5, 5] },
  0: { name: 39, flag: '', effect: '1208' },
};

/** Camps, cities and their states. */
export class CountryTool {
  static readonly CAMP_0 = 2;
  static readonly CAMP_1 = 1;
  static readonly CAMP_2 = 3;
  static readonly CAMP_3 = NEUTRAL;

  static isCampBaseCity(type: number): boolean {
    return type === CityType.BASE;
  }
  static isBaseCity(type: number): boolean {
    return type !== CityType.ORDINARY;
  }
  static isNeutral(camp: number): boolean {
    return camp === NEUTRAL;
  }

  static getName(camp: number): string {
    const look = looks[camp];
    return look ? StrTools.getLocalText(look.name) : '';
  }
  /** The address of its flag. */
  static getRes(camp: number): string {
    const flag = looks[camp]?.flag;
    return (flag && ResUrls.getMe().getFullResUrl('uiOvBase', flag)) || '';
  }
  static getEff(sprite: Sprite, camp: number): ReturnType<typeof ResGetTools.playSkEffect> {
    const look = looks[camp];
    return look ? ResGetTools.playSkEffect(sprite, look.effect, 'texiao', true) : null;
  }
  /** Colours a city on the map. */
  static getMapRes(camp: number): ColorFilter {
    const [share, red, green, blue] = looks[camp]?.tint ?? [1, 0, 0, 0];
    return new ColorFilter([
      ...[share, 0, 0, 0, red],
      ...[0, share, 0, 0, green],
      ...[0, 0, share, 0, blue],
      ...[0, 0, 0, 1, 0],
    ]);
  }

  // --- States
  static isShop(state: number): boolean {
    return state === CityMark.SHOP;
  }
  static isNothing(state: number): boolean {
    return state === 0;
  }
  static isAtking(state: number): boolean {
    return state === CityMark.FIGHTING;
  }
  static isRwd(state: number): boolean {
    return state > REWARDS;
  }
}
