import type { Sprite } from '#engine';
import { Component, Picture, stage, timer } from '#engine';

/** The middle of its place in a window's header. */
const X = 696;
const Y = 56;

/** Stands at the right of its window's header, wherever its page lies. Without a header it stays where it is. */
export class InHeader extends Component {
  protected override onEnable(): void {
    stage.on('resize', this, this._follow);
    this._follow();
  }

  protected override onDisable(): void {
    stage.off('resize', this);
  }

  /** Its page may still get its own place. */
  private _follow(): void {
    timer.callLater(this, this._place);
  }

  private _place(): void {
    const { owner } = this;
    const window = windowOf(owner);
    if (!window || !owner.parent) return;
    const { x, y } = window.localToGlobal(X, Y);
    const here = owner.parent.globalToLocal(x, y);
    // Whatever its scene has tied it to would pull it back, as soon as a finger makes it smaller.
    owner.left = owner.right = owner.centerX = Number.NaN;
    owner.top = owner.bottom = owner.centerY = Number.NaN;
    owner.x = here.x;
    owner.y = here.y;
  }
}

function windowOf(node: Sprite): Sprite | null {
  for (let above = node.parent; above; above = above.parent) if (above.children.some(isHeader)) return above;
  return null;
}

const isHeader = (node: Sprite): boolean => node instanceof Picture && node.skin.endsWith('panel-header.png');
