import type { List } from '#engine';
import { Component } from '#engine';
import { dockedLength } from './dockedLength';

/** Makes a list as high as its entries. */
export class ListDockerHeight extends Component<List> {
  cellH = 106;
  /** 0 is no limit. */
  _maxH = 0;

  protected override onAwake(): void {
    this.owner.on('change', this, this._fit);
    this._fit();
  }

  private _fit(): void {
    const { array, spaceY } = this.owner;
    this.owner.height = dockedLength(array.length, this.cellH, spaceY, this._maxH);
  }
}
