import type { Sprite } from '#engine';
import { Button, Ease, Label, List, ProgressBar, RichText, Tween } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { ItemTool } from '../item/ItemTool';
import type { PerkLook } from './PerkRow';

const STILL = 64906008; // 还差&0&&1&
const AFTER_PURCHASE = 64906015; // 买后可领
const INK = '#242424';
const SOFT = '#5A5A5A';
const OFF = '#969696';
const NOTICE = '#AD4800';

/** Ms in which the bar of the next goal grows. */
const FILLS = 300;

/** Of the row: claimed ones are slips, the next one has a bar across. */
const HEIGHT = { usual: 164, next: 204, got: 78 };
/** The gifts, from one to the next. */
const GIFT = 104;
const LEFT = 22;
/** In a slip. */
const SMALL = 0.58;

/** The button that leads on: large for the next goal, else an arrow. */
const BUTTON = { skin: 'ui/kit/btn-mist-s.png', sizeGrid: '28,48,28,48', right: 24, width: 150 };
const ARROW = { skin: 'ui/kit/btn-arrow.png', sizeGrid: '', right: 20, width: 72 };
/** What is missing stands above the button, or between gifts and arrow. */
const ABOVE = 22;
const ALONE = 84;
const BESIDE = 70;
/** Its width at least. */
const LEAST = 100;
/** What it leaves free at the right. */
const ARROW_ROOM = 112;
const EDGE = 24;
/** It begins behind so many gifts at least. */
const USUAL_GIFTS = 3;
/** More are reached by scrolling. */
const MOST_GIFTS = 5;
const GAP = 12;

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
  const { progress: [count, need] = [0, 0], text } = look;
  const goal = goalOf(look, isNext);
  const { isFar, isGot, isHigh, isUnpaid, leads } = goal;
  row.height = isGot ? HEIGHT.got : isHigh ? HEIGHT.next : HEIGHT.usual;
  showParts(row, goal);
  const bar = showGifts(row, look.items, goal);
  const isSame = describe(row, text, isGot);
  const go = UITools.getFirstChildByName(row, 'go', Button)!;
  Object.assign(go, isFar ? ARROW : BUTTON, { label: isFar ? '' : StrTools.getLocalText(Texts.GO) });

  const labFar = UITools.getFirstChildByName(row, 'labFar', RichText)!;
  const atButton = { x: row.width - EDGE - BUTTON.width, width: BUTTON.width };
  if (isUnpaid) {
    labFar.innerHTML = StrTools.formatHTML(StrTools.getLocalText(AFTER_PURCHASE), SOFT, 20);
    Object.assign(labFar, atButton, { y: ALONE });
  }
  if (!isHigh && !isFar) return;
  const missing = StrTools.getCurrencyStr(Math.max(0, need - count));
  const number = `{c:${isHigh ? NOTICE : INK} s:24 b:1 ${missing}}`;
  labFar.innerHTML = StrTools.formatHTML(StrTools.getLocalText(STILL, [number, unitOf(text, need)]), SOFT, 20);
  if (isHigh) {
    Object.assign(labFar, atButton, { y: leads ? ABOVE : ALONE });
    fillAcross(row, count, need, isSame);
  } else {
    Object.assign(labFar, bar, { y: BESIDE });
    const barFar = UITools.getFirstChildByName(row, 'barFar')!;
    Object.assign(barFar, bar);
    UITools.getFirstChildByName(barFar, 'done')!.width = bar.width * Math.min(1, count / need);
  }
}

/** What a goal counts, as its own words end: "2次", "5单". */
const unitOf = (text: string, need: number): string =>
  new RegExp(`(?:^|\\D)${need}(\\p{Script=Han}{1,3})$`, 'u').exec(text)?.[1] ?? '';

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
    barNext: isHigh,
    labFar: isHigh || isFar || (isUnpaid && !isGot && !isReady),
    barFar: isFar,
  };
  for (const [name, shows] of Object.entries(parts)) {
    const part = UITools.getFirstChildByName(row, name);
    if (part) part.visible = shows;
  }
}

/** Gives the room beside them, for the bar that says how near a far goal is. */
function showGifts(row: Sprite, items: PerkLook['items'], { isFar, isGot, leads }: Goal) {
  const gifts = UITools.getFirstChildByName(row, 'listItem', List)!;
  Tween.clearAll(gifts);
  gifts.array = typeof items === 'string' ? ItemTool.splitAsItems(items) : items;
  gifts.alpha = isGot ? 0.5 : 1;
  const inSight = Math.min(gifts.array.length, MOST_GIFTS);
  // None is cut.
  gifts.width = Math.max(1, inSight * GIFT - GAP);
  const right = row.width - (leads ? ARROW_ROOM : EDGE);
  const x = Math.min(LEFT + Math.max(USUAL_GIFTS, inSight) * GIFT + GAP, right - LEAST);
  const end = isFar ? x : row.width - BUTTON.width - EDGE;
  const scale = isGot ? SMALL : Math.min(1, (end - LEFT) / (inSight * GIFT));
  gifts.scaleX = gifts.scaleY = scale;
  gifts.y = isGot ? 12 : 56 + (GIFT * (1 - scale)) / 2;
  return { x, width: right - x };
}

/** Whether the row said the same before. */
function describe(row: Sprite, text: string, isGot: boolean): boolean {
  const desc = UITools.getFirstChildByName(row, 'desc', RichText)!;
  const gifts = UITools.getFirstChildByName(row, 'listItem', List)!.array.length;
  const words = StrTools.formatHTML(text, isGot ? OFF : INK, 24);
  const isSame = desc.innerHTML === words;
  desc.innerHTML = words;
  desc.x = isGot ? LEFT + gifts * GIFT * SMALL + 8 : LEFT;
  desc.y = isGot ? 22 : 16;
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
