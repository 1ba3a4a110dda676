/*
 * Takes blows until its life is gone. Each accepted touch costs harm and changes the picture, and
 * the last one makes it drop what it holds and leave the field.
 */
import { Character } from './Character';
import { getHarm } from './clashes';
import type { KnifeField } from './KnifeField';
import type { MGknifeNpcTpl } from './MGknifeNpcTpl';
import { CharaType } from './MGknifeNpcTpl';

/** Something that breaks, and may hold something. */
export class MGKnifeStaticItem extends Character {
  private _hitNum = 0;

  constructor(tpl: MGknifeNpcTpl, field: KnifeField) {
    super('staticItem', tpl, field);
  }

  override get isFixed(): boolean {
    return true;
  }
  get picture(): string {
    // Hits past the last damaged picture keep that one: with 3 pictures, hit 5 still shows the
    // third.
    return this._hitNum ? this.tpl.getHitImgByNum(this._hitNum) : this.tpl.imgUrl;
  }

  /** Each new touch of a blade is a hit. */
  struckBy(attacker: Character | null): void {
    if (!attacker || attacker === this || !this.enabled || this.isDying) return;
    if (this.tpl.isImmune && attacker.type === CharaType.FIGHTER) return;
    this.attr.setDirectHarm(this.tpl.hitType, getHarm(attacker, this));
    this._hitNum++;
    this.master.show.hit(this, attacker);
    if (this.attr.isDie()) this.die();
  }

  /** It breaks at once. */
  override die(): void {
    // Must come first: `struckBy` ignores whoever is dying, so nothing is dropped twice.
    this.isDying = true;
    this.drop();
    this.fallen();
  }

  protected fallen(): void {
    this.master.remove(this);
  }
}
