import type { View } from '#engine';
import { timer } from '#engine';
import type { ItemRecord } from '#game';
import { ActivityImpl, ActivityType, MyLogicData, QueryTools, SysRef, YYTween } from '#game';
import type { Int64 } from '#netData';
import type { xianshizi2UI } from '#views';
import { JewelOwnerTpl } from './JewelOwnerTpl';
import { JewelTransTpl } from './JewelTransTpl';

const TREASURE = 1;
const FLOATS = 16;
const SECOND = 1000;

type Side = 0 | 1;

type ExchangeView = Pick<
  xianshizi2UI,
  | ('imgAdd0' | 'imgAdd1' | 'imgThing0' | 'imgThing1' | 'labName0' | 'labName1' | 'labWhom0' | 'labWhom1')
  | ('btnBag' | 'boxSource' | 'boxTarget' | 'btnTip' | 'labHow' | 'listWaiting')
> &
  View;

/** Two treasures: what the player has on the left, what it turns into on the right. */
export abstract class JewelExchange<V extends ExchangeView> extends ActivityImpl<V> {
  /** The treasure of the bag that was chosen. */
  protected _select: Int64 = 0;

  constructor(subType: number, view: new () => V) {
    super(ActivityType.LIMIT, subType, SysRef.limitManager, view);
  }

  override get holdsEdits(): boolean {
    return this.source !== null;
  }

  protected override initManager(): void {
    super.initManager();
    // Belongings change many at a time.
    const later = (): void => timer.callLater(this, this.renderPanel);
    this.followOpen({ itemCmdUpdateBagItem: later, bagRefresh: later });
  }

  protected override initPanel(): void {
    super.initPanel();
    for (const art of [this._ui.imgThing0, this._ui.imgThing1]) YYTween.to(art, { y: art.y - FLOATS }, SECOND);
    const { listWaiting } = this._ui;
    listWaiting.on('select', this, (index: number) => {
      const item = listWaiting.array[index];
      if (item && `${item.i64Id}` !== `${this._select}`) this.give(item);
    });
  }

  /** Puts it on the left pedestal. */
  protected abstract give(item: ItemRecord): void;

  /** They lie below the pedestals; without any, a sentence says what happens here. */
  protected showWaiting(items: readonly ItemRecord[]): void {
    const { labHow, listWaiting } = this._ui;
    labHow.visible = !items.length;
    listWaiting.array = [...items];
    listWaiting.selectedIndex = items.findIndex(({ i64Id }) => `${i64Id}` === `${this._select}`);
  }

  protected override afterClose(): void {
    this._select = 0;
  }

  /** Treasures of the bag that can take part. */
  protected get treasures(): ItemRecord[] {
    return Object.values(MyLogicData.data.bag.items).filter(
      (item): item is ItemRecord =>
        item?.baseInfo.type === TREASURE && JewelTransTpl.queryByItem(item.dwBaseId) !== null,
    );
  }

  protected get source(): ItemRecord | null {
    return this.treasures.find(({ i64Id }) => `${i64Id}` === `${this._select}`) ?? null;
  }

  /** What it takes to use the source. */
  protected get price(): { readonly type: number; readonly value: number } {
    const cost = JewelTransTpl.queryByItem(this.source?.dwBaseId ?? 0)?.cost ?? '';
    const [type = 0, value = 0] = cost.split('_').map(Number);
    return { type, value };
  }

  protected explain(dwBaseId: number, param1 = 0): void {
    SysRef.jewelTip.openTips({ ...QueryTools.readItemTemplate({ dwBaseId, dwCount: 1 }), param1 }, false, false);
  }

  /** 0 is nothing: then the place asks for one. */
  protected draw(side: Side, kind: number, level: number): void {
    const { _ui } = this;
    const row = JewelOwnerTpl.queryByID(kind);
    const [add, art, name, hero] = side
      ? [_ui.imgAdd1, _ui.imgThing1, _ui.labName1, _ui.labWhom1]
      : [_ui.imgAdd0, _ui.imgThing0, _ui.labName0, _ui.labWhom0];
    add.visible = !row;
    art.visible = !!row;
    art.resID = row ? `${JewelTransTpl.queryByItem(kind)?.pic}.png` : '';
    name.text = row?.nameAt(level) ?? '？？？';
    hero.text = row?.heroLine ?? '点台座，挑一件';
  }
}
