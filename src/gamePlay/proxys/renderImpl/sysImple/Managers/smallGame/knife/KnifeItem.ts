/*
 * Lets an item on the ground act on whoever touches it, and takes it away once its uses are spent.
 * A touch by somebody who isn't dying goes from touchedBy to itemCollider, which spends a use
 * through `use`. What a use brings hangs on the template's type, with its numbers taken from
 * typeParam.
 */
import type { Character } from './Character';
import { Collider } from './Collider';
import type { KnifeField } from './KnifeField';
import type { MGknifeItemTpl } from './MGknifeItemTpl';
import { ItemType } from './MGknifeItemTpl';
import { CharaType } from './MGknifeNpcTpl';

const RADIUS = 30;

/** Something on the ground that whoever comes near picks up. */
export class KnifeItem {
  x = 0;
  y = 0;
  readonly collider: Collider<KnifeItem>;
  private _interaNum: number;

  /** It can be picked after so many seconds. */
  constructor(
    readonly tpl: MGknifeItemTpl,
    protected readonly _master: KnifeField,
    canPickTime = 0,
  ) {
    this._interaNum = tpl.interactionNum;
    this.collider = new Collider<KnifeItem>('item', this, 0);
    // Until this runs the collider keeps radius 0: a canPickTime of 2 gives it RADIUS after 2000
    // ms.
    _master.after(canPickTime * 1000, () => {
      this.collider.radius = RADIUS;
    });
  }

  touchedBy(user: Character): void {
    if (user.isDying) return;
    this._master.show.picked(this);
    if (user.type === CharaType.PLAYER || this.tpl.isNpcIntera) this.itemCollider(user);
  }

  itemCollider(user: Character): void {
    // With 2 uses, the first touch leaves 1; the second leaves 0 and removes the item.
    if (this._interaNum > 0) {
      this.use(user);
      this._interaNum--;
    }
    if (this._interaNum <= 0) this._master.removeItem(this);
  }

  protected use(user: Character): void {
    const [first = 0, second = 0] = this.tpl.typeParam;
    if (this.tpl.type === ItemType.KNIVES) user.addKnife(first);
    else if (this.tpl.type === ItemType.KIND) user.changeKnife(first);
    else if (this.tpl.type === ItemType.BENEFIT) user.addBenefit(first, second);
    else if (this.tpl.type === ItemType.DOOR) this._master.leadTo(first);
  }
}
