import { Component } from '#engine';
import { ClickPosReceiver } from './ClickPosReceiver';

/** Tells all receivers of a name where its node was clicked. */
export class ClickPosSender extends Component {
  _eventName = '';
  /** The point of the node that is told: its pivot. */
  _offsetX = 0;
  _offsetY = 0;

  protected override onClick(): void {
    const { pivotX, pivotY, data, dataSource } = this.owner;
    this._offsetX = pivotX;
    this._offsetY = pivotY;
    const { x, y } = this.owner.localToGlobal(pivotX, pivotY);
    ClickPosReceiver.dispatch(this._eventName, { x, y, data: data ?? dataSource });
  }
}
