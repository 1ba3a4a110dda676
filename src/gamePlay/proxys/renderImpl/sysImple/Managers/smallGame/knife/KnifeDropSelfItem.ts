import type { Character } from './Character';
import type { KnifeField } from './KnifeField';
import { KnifeItem } from './KnifeItem';
import type { MGknifeBaseTpl } from './MGknifeBaseTpl';
import type { MGknifeItemTpl } from './MGknifeItemTpl';

/** The knife of somebody who fell: all of the finder's knives become such. */
export class KnifeDropSelfItem extends KnifeItem {
  constructor(
    tpl: MGknifeItemTpl,
    master: KnifeField,
    private readonly _knife: MGknifeBaseTpl,
  ) {
    super(tpl, master);
  }

  override touchedBy(user: Character): void {
    if (!user.isDying) this.itemCollider(user);
  }

  protected override use(user: Character): void {
    user.changeKnife(this._knife.id);
  }
}
