import type { Chance } from '#game';
import type { pbZhuanPanInfo, pbZhuanPanItem, stBaseItemInfo } from '#netData';
import type { TurnTableRwdTpl } from './TurnTableRwdTpl';

/** Functions that open the second and the third wheel. */
export const needs = [0, 46, 81] as const;

/** The first prize of a wheel can be won once, until the slots are filled anew. */
export const RAREST = 0;

/** What a turn can give: the prizes of a wheel by its odds, both in the order of its places. */
export const wheelChances = (
  prizes: readonly string[],
  weights: readonly number[],
  isRareWon: boolean,
): readonly Chance[] =>
  prizes.map((prize, place) => {
    const [item, count] = prize.split('_').map(Number);
    return { item, count, weight: place === RAREST && isRareWon ? 0 : weights[place] };
  });

/** What players ask of a wheel. */
export const WheelAsk = { REFRESH: 0, TURN: 1, LUCK_BOX: 2 } as const;

/** The box that a wheel's luck opens next, or the last one when all are taken; and whether it can be opened. */
export function nextBox(
  boxes: readonly TurnTableRwdTpl[],
  { luckboxstate, luckpoint }: pbZhuanPanInfo,
): { readonly box: TurnTableRwdTpl | null; readonly isReady: boolean } {
  const box = boxes.find(({ index }) => ((luckboxstate >> index) & 1) === 0);
  return { box: box ?? boxes.at(-1) ?? null, isReady: !!box && luckpoint >= box.luck };
}

/** Where the pointer stops: at the first prize, or of many also at the second; -1 when neither is on the wheel. */
export function landingSlot(
  slots: readonly pbZhuanPanItem[],
  got: readonly stBaseItemInfo[],
  isSingle: boolean,
): number {
  const shown = isSingle ? got.slice(0, 1) : got.slice(0, 2);
  return slots.findIndex(
    ({ intemcount, itemid }) =>
      itemid !== 0 &&
      shown.some((item) => item.itemid === itemid && (isSingle || Number(item.itemcount) === intemcount)),
  );
}
