import { Box } from '#engine';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { SysRef } from '../../SysRef';
import type { GridEntry } from '../grid/GridItem';

/** A gift for so many draws. */
export interface DrawTarget extends ItemEntry {
  readonly count: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  /** The draw that it belongs to; else it is claimed from its event. */
  readonly choukaType?: number;
  readonly mainID?: number;
  readonly subID?: number;
}

interface Shown extends DrawTarget {
  /** How much of its part of the bar is filled. */
  readonly bar: number;
}

/** Such a gift in its list: a tap claims it, or tells what it is. */
export class CardTableRwdBox extends Box<Shown> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._claim);
  }

  override set dataSource(target: Shown) {
    super.dataSource = target;
    if (!target) return;
    const { bar, canGet, count, hasGet } = target;
    const icon = this.nodes.ctn;
    icon.dataSource = target as GridEntry;
    icon.canOperate = !canGet || hasGet;
    icon.alpha = hasGet ? 0.5 : 1;
    this.nodes.num.text = `${count}`;
    this.nodes.node.visible = bar >= 0.5;
    this.nodes.bar.scaleX = bar;
    this.nodes.tip.visible = canGet && !hasGet;
    this.nodes.got.visible = hasGet;
  }

  private _claim(): void {
    const { canGet, choukaType, count, hasGet, mainID, subID } = this.dataSource;
    if (!canGet || hasGet) return;
    if (choukaType) SysRef.sendRpcNotice('3.81', { type: choukaType, lev: count });
    else SysRef.sendRpcNotice('28.12', { mainid: mainID, subid: subID });
  }
}
