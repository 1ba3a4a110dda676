import type { List } from '#engine';
import { Box } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';

/** A tier of things that open together, the more was done before. */
export interface TierEntry<C> {
  readonly tier: number;
  /** What opens it, and the tiers above and below in the list; -1 is none. */
  readonly needed: number;
  readonly above: number;
  readonly below: number;
  readonly now: number;
  readonly cells: readonly C[];
  /** Says when it opens. */
  readonly closed: string;
}

/** Such a tier on a line that fills as it comes nearer: half of the way above it, half below. */
export class TierBox<C extends object = object> extends Box<TierEntry<C>> {
  override get dataSource(): TierEntry<C> | null {
    return super.dataSource;
  }
  override set dataSource(tier: TierEntry<C> | null) {
    super.dataSource = tier;
    if (!tier) return;
    const { above, below, cells, closed, needed, now } = tier;
    const isOpen = now >= needed;
    this.nodes.labCeng.text = `${tier.tier}`;
    this.nodes.labCeng2.text = `${tier.tier}`;
    this.nodes.labNum.text = needed ? `${Math.min(now, needed)}/${needed}` : '';
    this.nodes.labNum.visible = needed > 0;
    for (const node of [this.nodes.labCeng2, this.nodes.imgOpen]) node.visible = isOpen;
    this._fill('up', above >= 0, (above + needed) / 2, needed, now);
    this._fill('down', below >= 0, needed, (needed + below) / 2, now);
    (this.nodes.list as List<Box<C>>).array = cells;
    const lock = this.nodes.boxLock;
    lock.visible = !isOpen;
    lock.nodes.labLock.text = closed;
    lock.off('click', this);
    lock.on('click', this, () => SendMsgTools.message(closed));
  }

  private _fill(name: 'up' | 'down', isThere: boolean, from: number, to: number, now: number): void {
    this.nodes[`${name}Di`].visible = isThere;
    const line = this.nodes[name];
    line.visible = isThere && now > from;
    line.scaleY = Math.min(1, Math.max(0, (now - from) / (to - from)));
  }
}
