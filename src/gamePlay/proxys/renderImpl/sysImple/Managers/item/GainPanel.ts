import type { List, View } from '#engine';
import { timer } from '#engine';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { ManagerBase } from '../../ManagerBase';
import type { Gain, ItemGetBox } from './ItemGetBox';

/** Items, heroes and pets, or items as the server names them. */
export type Got = Gain | ItemEntry | { readonly itemid: number; readonly itemcount: number | string };

export interface GainPrice {
  /** Of a currency or an item. */
  readonly id: number;
  readonly amount: number;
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
  protected _parm: { readonly isChaKan?: boolean } | null = null;
  /** How many come at a time. */
  protected _step = 1;
  protected _closeCall: (() => void) | null = null;
  protected _price: GainPrice | null = null;

  /** With a `callBack`, such as another draw, a second button runs it. */
  showPanel(
    items: readonly Entry[],
    type = 0,
    desc = '',
    callBack: (() => void) | null = null,
    btnDesc = '',
    closeCall: (() => void) | null = null,
    price: GainPrice | null = null,
    hideItem = false,
    parm: { readonly isChaKan?: boolean } | null = null,
  ): void {
    this._items = [...items];
    this._mapActType = type;
    this._desc = desc;
    this._callBack = callBack;
    this._btnDesc = btnDesc;
    this._closeCall = closeCall;
    this._price = price;
    this._hideItem = hideItem;
    this._parm = parm;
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
