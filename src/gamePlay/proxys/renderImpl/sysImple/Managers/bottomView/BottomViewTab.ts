import { Box } from '#engine';
import { RDBinder } from '../../RDBinder';
import type { BottomViewSubInfoData } from './BottomViewSubInfoData';

interface Shown {
  readonly info: BottomViewSubInfoData;
  readonly selected: boolean;
}

/** A tab in the strip of an icon frame. A locked one says when it opens. */
export class BottomViewTab extends Box<Shown> {
  private _redType = -1;

  override set dataSource({ info, selected }: Shown) {
    const button = this.nodes.button;
    const { lockText } = info;
    this.nodes.desc.text = lockText;
    Object.assign(button, { label: info.text, selected, labelPadding: lockText ? '0,0,24,0' : '0,0,0,0' });
    // What is locked has nothing to do in it.
    this._bindDot(lockText ? -1 : info.redType);
  }

  /** Cells are used again for other tabs. */
  private _bindDot(redType: number): void {
    if (this._redType === redType) return;
    const dot = this.nodes.dot;
    if (this._redType >= 0) RDBinder.releaseRD(dot, this._redType);
    this._redType = redType;
    if (redType >= 0) RDBinder.bindRD(dot, redType);
    else dot.visible = false;
  }
}
