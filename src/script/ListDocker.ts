import type { List } from '#engine';
import { Component } from '#engine';
import { dockedLength } from './dockedLength';

/** Makes a list as wide as its entries. */
export class ListDocker extends Component<List> {
  cellW = 106;
  /** 0 is no limit. */
  maxW = 0;

  protected override onAwake(): void {
    this.owner.on('change', this, this._fit);
    this._fit();
  }

  private _fit(): void {
    const { array, spaceX } = this.owner;
    this.owner.width = dockedLength(array.length, this.cellW, spaceX, this.maxW);
  }
}
