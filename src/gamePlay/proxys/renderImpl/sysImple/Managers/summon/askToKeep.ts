import { HTMLColor, isBarred, MessageBox, StrTools, SysRef } from '#game';

const SIZE = 28;
const NOTICE = '#2cb48b';
/** Draws of an element, and of a day. */
const TEN = 10;
const TWENTY = 20;

/** Of several results only one can be kept: the others are lost. Nobody is asked who has no places for its heroes. */
function askToKeep(draws: number, text: number, params: readonly (string | number)[], keep: () => void): void {
  if (isBarred(SysRef.summonManager.lacksPlaces(draws))) return;
  MessageBox.showMsg(StrTools.formatHTML(StrTools.getLocalText(text, [...params])), keep);
}

const plain = [HTMLColor.NORMAL_COFFEE, SIZE] as const;
const strong = [NOTICE, SIZE] as const;

/** One of four elements. */
export const askToKeepElement = (keep: () => void): void =>
  askToKeep(
    TEN,
    2573 /* 只能保留&4&种元素的结果，其余&9&种作废，确定保留吗？ */,
    [...plain, ...strong, 1, ...plain, ...strong, 3, ...plain],
    keep,
  );

/** One of five days. */
export const askToKeepDay = (keep: () => void): void =>
  askToKeep(
    TWENTY,
    2572 /* &2&&5&天的结果，其余&10&天的结果作废，确定保留吗？ */,
    [
      ...plain,
      StrTools.getLocalText(2433 /* &0&天的鸣钟结果中，只能保留 */, [5]),
      ...strong,
      1,
      ...plain,
      ...strong,
      '4',
      ...plain,
    ],
    keep,
  );
