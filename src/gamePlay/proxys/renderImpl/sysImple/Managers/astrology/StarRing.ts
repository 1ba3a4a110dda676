import type { Box, Sprite } from '#engine';
import { Ease, Tween } from '#engine';
import { IconGrid, QueryTools, UITools, VCus } from '#game';

/** Of a place that its prize fills. */
const SHARE = 0.7;
const FALL = 1700;

/** A ring of prizes around the middle. Its places are its children "icon0", "icon1" … */
export class StarRing {
  /** Where each place is at rest. */
  private readonly _places: readonly { readonly node: Sprite; readonly x: number; readonly y: number }[];

  constructor(private readonly _ring: Box) {
    this._places = _ring.children
      .filter(({ name }) => name.startsWith('icon'))
      .map((node) => ({ node, x: node.x, y: node.y }));
  }

  /** "item_count" for each place; what names no item leaves it empty. */
  fill(prizes: readonly string[]): void {
    for (const [i, { node }] of this._places.entries()) {
      const { dwBaseId, dwCount } = VCus.splitAsObj({}, prizes[i] ?? '');
      const old = node.children.find((child) => child instanceof IconGrid);
      if (old && old.info?.dwBaseId === dwBaseId && old.info.dwCount === dwCount) continue;
      old?.destroy();
      if (dwBaseId) UITools.addIcon(node, iconOf(dwBaseId, dwCount, node.width * SHARE));
    }
  }

  /** Prizes stay upright while the ring turns. */
  turn(degrees: number): void {
    this._ring.rotation = (this._ring.rotation + degrees) % 360;
    for (const { node } of this._places) node.rotation = -this._ring.rotation;
  }

  /** All fall into the middle. */
  gather(): void {
    const x = this._ring.width / 2;
    const y = this._ring.height / 2;
    this._ring.mouseEnabled = false;
    for (const { node } of this._places)
      Tween.to(node, { x, y, scaleX: 0, scaleY: 0 }, FALL, { ease: Ease.cubicIn, coverBefore: true });
  }

  rest(): void {
    this._ring.mouseEnabled = true;
    for (const { node, x, y } of this._places) {
      Tween.clearAll(node);
      Object.assign(node, { x, y, scaleX: 1, scaleY: 1 });
    }
  }
}

function iconOf(dwBaseId: number, dwCount: number, side: number): IconGrid {
  return new IconGrid(QueryTools.readItemTemplate({ dwBaseId, dwCount }), side, side);
}
