import { Box } from '#engine';
import { RDBinder } from '../../RDBinder';
import type { BottomViewSubInfoData } from './BottomViewSubInfoData';

const TEXT = 24;
const SMALL = 20;
/** What a tab's frame takes of its width. */
const FRAME = 20;

interface Shown {
  readonly info: BottomViewSubInfoData;
  readonly selected: boolean;
  readonly width: number;
}

/** A tab in the strip of an icon frame. A locked one says when it opens. */
export class BottomViewTab extends Box<Shown> {
  private _redType = -1;

  override set dataSource({ info, selected, width }: Shown) {
    const button = this.nodes.button;
    this.width = button.width = width;
    const { lockText } = info;
    this.nodes.desc.text = lockText;
    Object.assign(button, { label: info.text, selected, labelPadding: lockText ? '0,0,24,0' : '0,0,0,0' });
    button.labelSize = info.text.length * TEXT > width - FRAME ? SMALL : TEXT;
    // What is locked has nothing to do in it.
    this._bindDot(lockText ? -1 : info.redType);
  }

  /** Cells are used again for other tabs. */
  private _bindDot(redType: number): void {
    if (this._redType === redType) return;
    const dot = this.nodes.dot;
    if (this._redType >= 0) RDBinder.releaseRD(dot, this._redType);
    this._redType = redType;
    if (redType >= 0) RDBinder.bindDoor(dot, redType);
    else dot.visible = false;
  }
}
