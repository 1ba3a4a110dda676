import type { ActivitySubTpl, EventWare } from '#game';
import { keywordWares } from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';

/** Something on a shelf for points. */
export interface ScoreGood extends Omit<EventWare, 'lock'> {
  /** A currency or an item. */
  readonly moneyType: number;
  readonly price: number;
  readonly limit: number;
  readonly srvData: { readonly nGottedNum: number };
  readonly isUnLock: boolean;
}

/** A shelf, and the points that open it. */
export interface ScoreLayer {
  /** Its number. */
  readonly type: number;
  readonly myValue: number;
  readonly needValue: number;
  /** Of the shelves before and after it; -1 for none. */
  readonly lastValue: number;
  readonly nextValue: number;
  readonly layerData: readonly ScoreGood[];
  /** 1 for the player's own points, else those of all. */
  readonly lockLabType?: number;
}

const OWN_POINTS = 1;

/** Rows name their shelf (`类型数字`) and what opens it (`关键字4`). */
export function layersOf(
  rows: readonly ActivitySubTpl[],
  info: Pick<stQueryDetailOAInfo_RET, 'awardedBit' | 'infos'> | null,
  myValue: number,
): readonly ScoreLayer[] {
  const wares = keywordWares(rows, info);
  const numbers = [...new Set(rows.map(({ tabBgRes }) => tabBgRes))].sort((a, b) => a - b);
  const needs = numbers.map((type) => rows.find(({ tabBgRes }) => tabBgRes === type)!.param4);
  return numbers.map((type, i) => ({
    type,
    myValue,
    needValue: needs[i],
    lastValue: needs[i - 1] ?? -1,
    nextValue: needs[i + 1] ?? -1,
    lockLabType: OWN_POINTS,
    layerData: wares
      .filter(({ tpl }) => tpl.tabBgRes === type)
      .map(({ lock, ...ware }) => ({
        ...ware,
        moneyType: ware.cost.type,
        price: ware.cost.value,
        limit: ware.limit ?? 0,
        srvData: { nGottedNum: ware.bought ?? 0 },
        isUnLock: myValue >= needs[i],
      })),
  }));
}

/** How much of the line above and below a shelf is filled, 0 to 1: it runs on from the middle between two shelves. */
export function lineOf({ lastValue, myValue, needValue, nextValue }: ScoreLayer): { up: number; down: number } {
  const share = (from: number, to: number): number => Math.min(1, Math.max(0, (myValue - from) / (to - from)));
  return {
    up: lastValue < 0 ? 1 : share((lastValue + needValue) / 2, needValue),
    down: nextValue < 0 ? 0 : share(needValue, (nextValue + needValue) / 2),
  };
}
