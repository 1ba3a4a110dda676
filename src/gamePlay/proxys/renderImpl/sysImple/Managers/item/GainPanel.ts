import type { List, View } from '#engine';
import { timer } from '#engine';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { ManagerBase } from '../../ManagerBase';
import type { Gain, ItemGetBox } from './ItemGetBox';

/** Items, heroes and pets, or items as the server names them. */
export type Got = Gain | ItemEntry | { readonly itemid: number; readonly itemcount: number | string };

interface GainPrice {
  /** Of a currency or an item. */
  readonly id: number;
  readonly amount: number;
}

/** What a panel of gains says and offers besides. */
export interface GainOptions {
  /** Which kind of draw it was, where that matters. */
  readonly type?: number;
  readonly desc?: string;
  /** Another draw, say: a second button runs it. */
  readonly callBack?: (() => void) | null;
  readonly btnDesc?: string;
  readonly closeCall?: (() => void) | null;
  /** Of what the second button does. */
  readonly price?: GainPrice | null;
  readonly hideItem?: boolean;
}

const PAUSE = 50;

/** A panel whose list fills, one thing after the other, with what the player got. */
export abstract class GainPanel<V extends View, Entry = Got> extends ManagerBase<V> {
  /** What is still to come into the list. */
  protected _items: (Entry | Gain)[] = [];
  protected _mapActType = 0;
  protected _desc = '';
  protected _callBack: (() => void) | null = null;
  protected _btnDesc = '';
  protected _hideItem = false;
  /** How many come at a time. */
  protected _step = 1;
  protected _closeCall: (() => void) | null = null;
  protected _price: GainPrice | null = null;

  showPanel(items: readonly Entry[], options: GainOptions = {}): void {
    const {
      btnDesc = '',
      callBack = null,
      closeCall = null,
      desc = '',
      hideItem = false,
      price = null,
      type = 0,
    } = options;
    this._items = [...items];
    this._mapActType = type;
    this._desc = desc;
    this._callBack = callBack;
    this._btnDesc = btnDesc;
    this._closeCall = closeCall;
    this._price = price;
    this._hideItem = hideItem;
    this.openMe();
  }

  protected abstract get _list(): List<ItemGetBox>;

  protected override afterClose(): void {
    timer.clear(this, this.pushItemToList);
  }

  protected pushItemToList(): void {
    const { _list } = this;
    _list.array = [..._list.array, ...(this._items.splice(0, this._step) as Gain[])];
    _list.scrollTo(_list.array.length - 1);
    if (this._items.length) timer.once(PAUSE, this, this.pushItemToList);
  }
}
