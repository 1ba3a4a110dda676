import type { Sprite } from '#engine';
import { ColorFilter, Picture } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ResUrls } from '#src/game/resource/loader/ResUrls';

const EDGES = ['left', 'right', 'top', 'bottom', 'centerX', 'centerY'] as const;
const bright = new ColorFilter().brightness(25);

/** A control and where it belongs. */
interface Place {
  readonly target: Sprite;
  readonly parent: Sprite;
  readonly index: number;
  readonly props: Partial<Sprite>;
}

/** Controls that shine above a dark screen, until they go back to their places. */
export class Lifted {
  private readonly _mask = new Picture();
  private _places: readonly Place[] = [];

  constructor() {
    const skin = ResUrls.getMe().getFullResUrl('uiOvCode', 'img_zhezhao1.png') ?? '';
    Object.assign(this._mask, { skin, sizeGrid: '15,15,15,15', mouseEnabled: true });
  }

  /** Nobody can tap what lies below, also where it can't be seen. */
  checkAddMuiltiHilightMask(notVisible = false): void {
    const { myTips: layer } = OrvRender;
    Object.assign(this._mask, { width: layer.width, height: layer.height, alpha: notVisible ? 0.01 : 1 });
    layer.addChild(this._mask);
  }

  /** Gives the topmost of them, the first of those at one height; null when none shows. */
  multiHilight(targets: readonly (Sprite | null)[]): Sprite | null {
    const shown = targets.filter((target) => target?.onStage && target.visible) as Sprite[];
    this._places = shown.map((target) => this._lift(target));
    return [...shown].sort((a, b) => a.y - b.y)[0] ?? null;
  }

  putBack(): void {
    for (const { target, parent, index, props } of this._places.toReversed()) {
      target.filters = target.filters.filter((filter) => filter !== bright);
      if (target.destroyed || parent.destroyed) continue;
      parent.addChildAt(target, Math.min(index, parent.children.length));
      Object.assign(target, props);
    }
    this._places = [];
    this._mask.removeSelf();
  }

  private _lift(target: Sprite): Place {
    const parent = target.parent!;
    const { x, y, width, height, mouseEnabled } = target;
    const edges = Object.fromEntries(EDGES.map((edge) => [edge, target[edge]]));
    const place = {
      target,
      parent,
      index: parent.children.indexOf(target),
      props: { x, y, width, height, mouseEnabled, ...edges },
    };
    const at = parent.localToLocal(x, y, this._mask);
    // Its edges would tie it to the mask.
    for (const edge of EDGES) target[edge] = Number.NaN;
    this._mask.addChild(target);
    Object.assign(target, { x: at.x, y: at.y, width, height, mouseEnabled: false });
    target.filters = [...target.filters, bright];
    return place;
  }
}
