import type { Sprite } from '#engine';
import { Button, Ease, Label, List, ProgressBar, RichText, Tween } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { ItemTool } from '../item/ItemTool';
import type { PerkLook } from './PerkRow';
import { unitOf } from './unitOf';

const STILL = 64906008; // 还差&0&&1&
const AFTER_PURCHASE = 64906015; // 买后可领
const INK = '#242424';
const SOFT = '#5A5A5A';
const OFF = '#969696';
const NOTICE = '#AD4800';

/** Of what is to be done: long lines are smaller. */
const WORDS = 24;
const LEAST_WORDS = 20;
/** What colours a word in a text, or closes that. */
const MARKS = /\{\S+ |\}|<[^>]*>/g;

/** Ms in which the bar of the next goal grows. */
const FILLS = 300;

/** Of the row: claimed ones are slips, the next one has a bar across. */
const HEIGHT = { usual: 164, next: 204, got: 78 };
/** A gift, and from one to the next: before they scroll they move closer. */
const GIFT = 92;
const GAP = 12;
const LEAST_GAP = 2;
/** Between them and the column at the right. */
const BESIDE = 8;
/** In a slip. */
const SMALL = 0.58;
/** What a slip's 已领取 takes of the row's right end. */
const DONE = 140;
/** What its words need: gifts that leave them less aren't shown. */
const LEAST_ROOM = 190;
/** Of the words: one line, or two in a slip, where less is free beside the gifts. */
const LINE = { y: 16, height: 34 };
const LINES = { y: 8, height: 62 };

/** At the right of each row stands what is missing, and below it the button that leads on: large for the next goal, else an arrow. */
const ROW = { left: 22, right: 24, column: 150 };
/** Two in a row, for a gift or two each: they keep their height, and the next one has no bar. */
const CARD = { left: 16, right: 12, column: 104 };
const formOf = ({ width }: Sprite): typeof ROW => (width < 400 ? CARD : ROW);
const BUTTON = { skin: 'ui/kit/btn-mist-s.png', sizeGrid: '28,48,28,48', top: 64 };
const ARROW = { skin: 'ui/kit/btn-arrow.png', sizeGrid: '', top: 70, width: 72 };
const ABOVE = 20;
const ALONE = 64;
/** From what is missing to the thin bar of what is done. */
const BAR = 36;

interface Goal {
  readonly isGot: boolean;
  readonly isReady: boolean;
  readonly isUnpaid: boolean;
  /** The next one, with a bar across. */
  readonly isHigh: boolean;
  /** A later one, with a thin bar beside its gifts. */
  readonly isFar: boolean;
  /** It has a button that leads on. */
  readonly leads: boolean;
}

/** How near a goal is: what can be claimed is gold, the next one jade, all others say what is missing. */
export function showReach(row: Sprite, look: PerkLook, isNext: boolean): void {
  const { progress: [count, need] = [0, 0], text, unit = unitOf(text, need) } = look;
  const goal = goalOf(look, isNext);
  const { isFar, isHigh, isUnpaid, leads } = goal;
  const form = formOf(row);
  const isSlip = goal.isGot && form === ROW;
  row.height = isSlip ? HEIGHT.got : isHigh && form === ROW ? HEIGHT.next : HEIGHT.usual;
  showParts(row, goal);
  showGifts(row, look.items, goal.isGot, isSlip);
  const { column: width, left, right } = form;
  // What is missing may stand beside the words.
  const taken = (isHigh || isFar) && leads ? right + width + BESIDE : right;
  const isSame = describe(row, text, goal.isGot, isSlip, row.width - left - taken);
  const go = UITools.getFirstChildByName(row, 'go', Button)!;
  if (isFar) Object.assign(go, ARROW, { right: right + (width - ARROW.width) / 2, label: '' });
  else Object.assign(go, BUTTON, { right, width, label: StrTools.getLocalText(Texts.GO) });
  if (!isHigh && !isFar && !isUnpaid) return;

  const labFar = UITools.getFirstChildByName(row, 'labFar', RichText)!;
  const place = { x: row.width - right - width, width, y: leads ? ABOVE : ALONE };
  Object.assign(labFar, place);
  if (isUnpaid) {
    labFar.innerHTML = StrTools.formatHTML(StrTools.getLocalText(AFTER_PURCHASE), SOFT, 20);
    return;
  }
  const missing = StrTools.getCurrencyStr(Math.max(0, need - count));
  const number = `{c:${isHigh ? NOTICE : INK} s:${unit.length > 1 ? 20 : 24} b:1 ${missing}}`;
  labFar.innerHTML = StrTools.formatHTML(StrTools.getLocalText(STILL, [number, unit]), SOFT, 20);
  if (isHigh) fillAcross(row, count, need, isSame);
  const barFar = UITools.getFirstChildByName(row, 'barFar')!;
  barFar.visible = isFar && count > 0;
  Object.assign(barFar, place, { y: place.y + BAR });
  UITools.getFirstChildByName(barFar, 'done')!.width = width * Math.min(1, count / need);
}

function goalOf(
  { hasNoWay = false, isUnpaid = false, progress: [, need] = [0, 0], state }: PerkLook,
  isNext: boolean,
): Goal {
  const isOpen = state === 'open';
  const isCounted = isOpen && !isUnpaid && need > 0;
  return {
    isGot: state === 'got',
    isReady: state === 'ready',
    isUnpaid,
    isHigh: isCounted && isNext,
    isFar: isCounted && !isNext,
    leads: isOpen && !hasNoWay && !isUnpaid,
  };
}

function showParts(row: Sprite, { isFar, isGot, isHigh, isReady, isUnpaid, leads }: Goal): void {
  const back = UITools.getFirstChildByName(row, 'back');
  if (back) {
    Tween.clearAll(back);
    back.bottom = 0;
  }
  const parts = {
    backReady: isReady,
    backNext: isHigh,
    get: isReady,
    tip: isReady,
    got: isGot,
    go: leads,
    barNext: isHigh && formOf(row) === ROW,
    labFar: isHigh || isFar || (isUnpaid && !isGot && !isReady),
    barFar: false,
  };
  for (const [name, shows] of Object.entries(parts)) {
    const part = UITools.getFirstChildByName(row, name);
    if (part) part.visible = shows;
  }
}

/** As large as everywhere: more than fit are reached by scrolling. In a slip their counts would be too small to read. */
function showGifts(row: Sprite, items: PerkLook['items'], isGot: boolean, isSlip: boolean): void {
  const gifts = UITools.getFirstChildByName(row, 'listItem', List)!;
  Tween.clearAll(gifts);
  const all = typeof items === 'string' ? ItemTool.splitAsItems(items) : items;
  const { column, left, right } = formOf(row);
  const most = Math.floor((row.width - left - LEAST_ROOM - DONE) / ((GIFT + GAP) * SMALL));
  gifts.array = isSlip ? all.slice(0, most).map(({ dwBaseId }) => ({ dwBaseId, dwCount: 1 })) : all;
  gifts.alpha = isGot ? 0.5 : 1;
  gifts.scaleX = gifts.scaleY = isSlip ? SMALL : 1;
  gifts.y = isSlip ? 12 : 56;
  gifts.x = left;
  const room = row.width - left - column - right - BESIDE;
  const closest = Math.floor((room - all.length * GIFT) / (all.length - 1));
  const gap = isSlip || closest >= GAP || closest < LEAST_GAP ? GAP : closest;
  gifts.spaceX = gap;
  gifts.width = Math.max(
    1,
    isSlip ? gifts.array.length * (GIFT + GAP) : Math.min(room, all.length * (GIFT + gap) - gap),
  );
}

/** How long a line is, in font sizes. */
const emsOf = (text: string): number =>
  [...text.replace(MARKS, '')].reduce((ems, char) => ems + (char > '\u2e7f' ? 1 : 0.62), 0);

/** Whether the row said the same before. */
function describe(row: Sprite, text: string, isGot: boolean, isSlip: boolean, room: number): boolean {
  const desc = UITools.getFirstChildByName(row, 'desc', RichText)!;
  const gifts = UITools.getFirstChildByName(row, 'listItem', List)!.array.length;
  const { left } = formOf(row);
  const x = isSlip ? left + gifts * (GIFT + GAP) * SMALL + 8 : left;
  const width = isSlip ? row.width - x - DONE : room;
  const size = Math.max(LEAST_WORDS, Math.min(WORDS, Math.floor(width / emsOf(text))));
  const words = StrTools.formatHTML(text, isGot ? OFF : INK, size);
  const isSame = desc.innerHTML === words;
  desc.innerHTML = words;
  Object.assign(desc, { x, width, ...(isSlip ? LINES : LINE) });
  return isSame;
}

/** The bar of the next goal. It grows where the same goal has come nearer. */
function fillAcross(row: Sprite, count: number, need: number, isSame: boolean): void {
  const bar = UITools.getFirstChildByName(row, 'barNext', ProgressBar)!;
  const value = count / need;
  Tween.clearAll(bar);
  if (isSame && bar.value < value) Tween.to(bar, { value }, FILLS, { ease: Ease.quadOut });
  else bar.value = value;
  const done = [count, need].map((number) => StrTools.getCurrencyStr(number)).join('/');
  UITools.getFirstChildByName(row, 'labDone', Label)!.text = done;
}
