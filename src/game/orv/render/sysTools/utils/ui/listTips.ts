import type { Box, List, Sprite } from '#engine';
import { Ease, Tween, timer } from '#engine';

/** Makes the list as long as its entries, within limits; a `max` of 0 is none. */
export function shrinkList<C extends Box>(
  list: List<C>,
  isVertical = list.scroll !== 'horizontal',
  min = 0,
  max = 0,
): void {
  const count = list.array.length;
  const offset = Number(list.cellTemplate?.props[isVertical ? 'y' : 'x'] ?? 0);
  const [explicitRepeat, repeat, cell, space] = isVertical
    ? [list.explicitRepeatY, list.repeatY, list.cellHeight, list.cellHeightSpace]
    : [list.explicitRepeatX, list.repeatX, list.cellWidth, list.cellWidthSpace];
  const lines = isVertical ? Math.ceil(count / list.repeatX) : count;
  const cells = explicitRepeat === 0 ? lines : Math.min(count, repeat);
  const size = Math.max(min, offset + cells * cell - space);
  list[isVertical ? 'height' : 'width'] = max ? Math.min(max, size) : size;
}

/** `up` shows while the list can scroll back, `down` while it can go on. */
export function updateScrollTip<C extends Box>(list: List<C>, up?: Sprite | null, down?: Sprite | null): void {
  const { value, min, max } = list.scrollBar;
  if (up) up.visible = value > min;
  if (down) down.visible = value < max;
}

/** What each list does when it has scrolled. */
const updates = new WeakMap<object, () => void>();

/** Hides the arrows, or with `isDefalutVis` keeps them in step with the list. */
export function bindListScrollTip<C extends Box>(
  list: List<C>,
  down?: Sprite | null,
  up?: Sprite | null,
  isDefalutVis = false,
): void {
  if (!isDefalutVis) {
    for (const arrow of [down, up]) if (arrow) arrow.visible = false;
    return;
  }
  const update = (): void => updateScrollTip(list, up, down);
  updates.set(list, update);
  update();
  // The list itself tells of another range, the bar of another place.
  for (const each of [list, list.scrollBar]) each.on('change', list, ask);
  list.on('resize', list, ask);
}

function ask(this: object): void {
  timer.callLater(this, show);
}

function show(this: object): void {
  updates.get(this)?.();
}

/** For a list that opens: an entry beyond its edge comes into sight, with the one before it. -1 is none. */
export function reveal<C extends Box>(list: List<C>, index: number): void {
  const before = Math.max(0, index - 1);
  if (index >= 0 && !(list.getCell(before) && list.getCell(index + 1))) list.scrollTo(before);
}

/** The cells in view appear one after the other. */
export function easeInListCell<C extends Box>(list: List<C>): void {
  for (const [i, cell] of list.cells.entries()) {
    cell.alpha = 0;
    Tween.to(cell, { alpha: 1 }, 200, { delay: i * 40, ease: Ease.quadOut, coverBefore: true });
  }
}
