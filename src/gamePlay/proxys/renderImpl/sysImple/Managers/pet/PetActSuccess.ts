/*
 * Opens by itself when the server's list of pets has one that the list before lacked, or when
 * present is called. _heard compares the two lists, present stores the sign, and afterOpen draws
 * that pet at its current star. The sound started there is kept in _sound, so that closing can
 * stop it.
 */
import type { SoundChannel } from '#engine';
import { EventSoundRes, ManagerBase, ModelBox, ResGetTools, SysRef, turnBurst, UIStage } from '#game';
import { zhanling12UI } from '#views';
import type { OwnPet } from './Pets';
import { petSkills } from './petSkills';

const LIGHT = '50103';

/** Presents a pet that has just come. */
export class PetActSuccess extends ManagerBase<zhanling12UI> {
  /** Null until the player's first list: nobody in it is new. */
  private _known: ReadonlySet<number> | null = null;
  private _sign = 0;
  private _sound: SoundChannel | null = null;

  constructor() {
    super(zhanling12UI);
  }

  present(sign: number): void {
    this._sign = sign;
    this.openMe();
  }

  protected override initManager(): void {
    this.follow({ '13.66': ({ infos }) => this._heard(infos) });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const pet = SysRef.pet.getPetTpl(this._sign)[SysRef.pet.getCurStar(this._sign)];
    if (!pet) return;
    const { _ui } = this;
    _ui.labZhanLingName.text = pet.name;
    const model = _ui.boxPetModel.getComponent(ModelBox);
    model.show(pet.uiModel);
    model.act('start');
    turnBurst(_ui.imgBurst);
    _ui.listSkill.array = petSkills(pet);
    ResGetTools.playSkEffect(_ui.boxShine, LIGHT);
    this._sound = SysRef.soundCtrl.playEffectSound(EventSoundRes.STAR_UP, true);
  }

  protected override afterClose(): void {
    this._sound?.stop();
    this._sound = null;
  }

  /**
   * Each list replaces the known set before anything is presented. After a list of 1 and 2, one of
   * 1, 2 and 5 presents 5; if several are new, only the first of them is presented.
   */
  private _heard(pets: readonly OwnPet[]): void {
    const { _known: known } = this;
    this._known = new Set(pets.map(({ ntype }) => ntype));
    const fresh = known && pets.find(({ ntype }) => !known.has(ntype));
    if (fresh) this.present(fresh.ntype);
  }
}
