import type { Sprite } from '#engine';
import { Button, Ease, Label, List, ProgressBar, RichText, Tween } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { ItemTool } from '../item/ItemTool';
import type { PerkLook } from './PerkRow';

const STILL = 64906008; // 还差&0&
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

/** How near a goal is: what can be claimed is gold, the next one jade, all others say what is missing. */
export function showReach(row: Sprite, look: PerkLook, isNext: boolean): void {
  const { hasNoWay = false, isUnpaid = false, items, progress: [count, need] = [0, 0], state, text } = look;
  const isGot = state === 'got';
  const isOpen = state === 'open';
  const isCounted = isOpen && !isUnpaid && need > 0;
  const isHigh = isCounted && isNext;
  const leads = isOpen && !hasNoWay && !isUnpaid;
  row.height = isGot ? HEIGHT.got : isHigh ? HEIGHT.next : HEIGHT.usual;
  const show = (name: string, shows: boolean): void => {
    const part = UITools.getFirstChildByName(row, name);
    if (part) part.visible = shows;
  };
  const back = UITools.getFirstChildByName(row, 'back');
  if (back) {
    Tween.clearAll(back);
    back.bottom = 0;
  }
  show('backReady', state === 'ready');
  show('backNext', isHigh);
  show('get', state === 'ready');
  show('tip', state === 'ready');
  show('got', isGot);
  show('go', leads);
  show('barNext', isHigh);
  show('labFar', isCounted || (isOpen && isUnpaid));
  show('barFar', isCounted && !isHigh);

  const gifts = UITools.getFirstChildByName(row, 'listItem', List)!;
  Tween.clearAll(gifts);
  gifts.array = typeof items === 'string' ? ItemTool.splitAsItems(items) : items;
  gifts.alpha = isGot ? 0.5 : 1;
  const desc = UITools.getFirstChildByName(row, 'desc', RichText)!;
  const words = StrTools.formatHTML(text, isGot ? OFF : INK, 24);
  const isSame = desc.innerHTML === words;
  desc.innerHTML = words;
  desc.x = isGot ? LEFT + gifts.array.length * GIFT * SMALL + 8 : LEFT;
  desc.y = isGot ? 22 : 16;

  const isLarge = isNext || !isCounted;
  const inSight = Math.min(gifts.array.length, MOST_GIFTS);
  // None is cut.
  gifts.width = Math.max(1, inSight * GIFT - GAP);
  const right = row.width - (leads ? ARROW_ROOM : EDGE);
  /** Where the bar begins that says how near it is. */
  const x = Math.min(LEFT + Math.max(USUAL_GIFTS, inSight) * GIFT + GAP, right - LEAST);
  const end = isCounted && !isHigh ? x : row.width - BUTTON.width - EDGE;
  const scale = isGot ? SMALL : Math.min(1, (end - LEFT) / (inSight * GIFT));
  gifts.scaleX = gifts.scaleY = scale;
  gifts.y = isGot ? 12 : 56 + (GIFT * (1 - scale)) / 2;
  const go = UITools.getFirstChildByName(row, 'go', Button)!;
  Object.assign(go, isLarge ? BUTTON : ARROW, { label: isLarge ? StrTools.getLocalText(Texts.GO) : '' });
  const far = UITools.getFirstChildByName(row, 'labFar', RichText)!;
  if (isUnpaid) {
    far.innerHTML = StrTools.formatHTML(StrTools.getLocalText(AFTER_PURCHASE), SOFT, 20);
    Object.assign(far, { x: row.width - EDGE - BUTTON.width, y: ALONE, width: BUTTON.width });
  }
  if (!isCounted) return;
  const missing = StrTools.getCurrencyStr(Math.max(0, need - count));
  const number = `{c:${isHigh ? NOTICE : INK} s:24 b:1 ${missing}}`;
  far.innerHTML = StrTools.formatHTML(StrTools.getLocalText(STILL, [number]), SOFT, 20);
  if (isHigh) {
    Object.assign(far, { x: row.width - EDGE - BUTTON.width, y: leads ? ABOVE : ALONE, width: BUTTON.width });
    const next = UITools.getFirstChildByName(row, 'barNext', ProgressBar)!;
    Tween.clearAll(next);
    if (isSame && next.value < count / need) Tween.to(next, { value: count / need }, FILLS, { ease: Ease.quadOut });
    else next.value = count / need;
    const done = [count, need].map((number) => StrTools.getCurrencyStr(number)).join('/');
    UITools.getFirstChildByName(row, 'labDone', Label)!.text = done;
    return;
  }
  const width = right - x;
  Object.assign(far, { x, y: BESIDE, width });
  const bar = UITools.getFirstChildByName(row, 'barFar')!;
  Object.assign(bar, { x, width });
  UITools.getFirstChildByName(bar, 'done')!.width = width * Math.min(1, count / need);
}
