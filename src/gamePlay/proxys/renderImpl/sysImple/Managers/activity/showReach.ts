import type { Sprite } from '#engine';
import { Box, Button, Label } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';

const STILL = 64906008; // 还差&0&
/** The button that leads on: large for the next goal, else an arrow. */
const BUTTON = { skin: 'ui/kit/btn-mist-s.png', sizeGrid: '28,48,28,48', x: 579, width: 150 };
const ARROW = { skin: 'ui/kit/btn-arrow.png', sizeGrid: '', x: 620, width: 72 };
/** Where it says what is missing: above the button, beside the arrow, alone. */
const ABOVE = { x: 504, y: 12, width: 150 };
const BESIDE = { x: 486, y: 66, width: 90 };
const ALONE = { x: 504, y: 66, width: 150 };

export interface Reach {
  readonly state: 'open' | 'ready' | 'got';
  readonly count: number;
  /** 0 if nothing is counted. */
  readonly need: number;
  /** Whether there is a way to where it is reached. */
  readonly leads: boolean;
  /** The one to go for now, and its button, stand out. */
  readonly isNext: boolean;
  /** On the button, if it isn't the usual word. */
  readonly label?: string;
}

/** How near a goal is: what can be claimed is gold, the next one jade, all others say what is missing. */
export function showReach(row: Sprite, { count, isNext, label, leads, need, state }: Reach): void {
  const show = (name: string, shows: boolean): void => {
    const part = UITools.getFirstChildByName(row, name);
    if (part) part.visible = shows;
  };
  const isOpen = state === 'open';
  const isCounted = isOpen && need > 0;
  show('backReady', state === 'ready');
  show('backNext', isOpen && isNext);
  show('get', state === 'ready');
  show('tip', state === 'ready');
  show('got', state === 'got');
  show('go', isOpen && leads);
  show('boxFar', isCounted);
  const isLarge = isNext || !!label || !isCounted;
  const go = UITools.getFirstChildByName(row, 'go', Button);
  if (go)
    Object.assign(go, isLarge ? BUTTON : ARROW, { label: isLarge ? (label ?? StrTools.getLocalText(Texts.GO)) : '' });
  const box = UITools.getFirstChildByName(row, 'boxFar', Box);
  if (!box || !isCounted) return;
  Object.assign(box, !leads ? ALONE : isLarge ? ABOVE : BESIDE);
  const missing = StrTools.getCurrencyStr(Math.max(0, need - count));
  UITools.getFirstChildByName(box, 'labFar', Label)!.text = StrTools.getLocalText(STILL, [missing]);
  UITools.getFirstChildByName(box, 'done')!.width = box.width * Math.min(1, count / need);
}
