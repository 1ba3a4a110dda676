/*
 * Draws one character and reads its state anew on each `update`; nothing flows back to the
 * character. The constructor sets what depends on the template, while `update` moves the figure
 * and matches its pictures to the knives of the ring. `playKnifeHitEff` and `beaten` are short
 * effects beside that. When the character is first seen dying, the fall plays once.
 */
import { Ease, Picture, Tween } from '#engine';
import { ModelBox, ResGetTools } from '#game';
import { KnifeCharacterUI } from '#views';
import type { Character } from './Character';
import { MOST_SHOWN } from './KnifeRing';
import { MGKnifeStaticItem } from './MGKnifeStaticItem';
import { CharaType } from './MGknifeNpcTpl';

/** Figures, by the radius of their body. */
const SIZE = 0.016;
/**
 * Ms, fewer than the 450 of play that `Character.die` lets pass before `fallen`.
 */
const FALLS = 400;
const GONE = '1013';

/** Somebody on the field, with their knives. */
export class CharacterView {
  readonly ui = new KnifeCharacterUI();
  private readonly _knives: Picture[] = [];
  private _fullEff = '';
  /**
   * Whether the fall was started here; the character's own `isDying` stays true, so it can't tell.
   */
  private _isDying = false;
  private readonly _life: number;

  constructor(readonly character: Character) {
    const { ui } = this;
    const { colliderR, hp, model } = character.tpl;
    this._life = hp;
    ui.imgItem.visible = character instanceof MGKnifeStaticItem;
    ui.boxChara.visible = model > 0;
    ui.boxModel.scaleY = colliderR * SIZE;
    ui.boxModel.scaleX = ui.boxModel.scaleY;
    ui.barOwn.visible = character.type === CharaType.PLAYER;
    ui.barFoe.visible = model > 0 && !ui.barOwn.visible;
    if (model) ui.boxModel.getComponent(ModelBox).show(model);
  }

  /** As it is now. */
  update(): void {
    const { character, ui } = this;
    ui.x = character.x;
    ui.y = character.y;
    // Who stands further down stands before the others.
    ui.zOrder = Math.round(character.y / 8);
    if (character instanceof MGKnifeStaticItem) ui.imgItem.skin = `icon/${character.picture}.png`;
    // Standing still keeps the side last faced; the sign alone flips the figure, and `scaleY`
    // gives its size.
    if (character.heading) ui.boxModel.scaleX = Math.sign(character.heading) * ui.boxModel.scaleY;
    ui.barOwn.value = ui.barFoe.value = character.attr.hp / this._life;
    // Brings up the bar of things without a model once they have lost health. A dying one is left
    // out, or the bar hidden by `_fall` would come back.
    if (ui.barFoe.value < 1 && !character.isDying) ui.barFoe.visible = !ui.barOwn.visible;
    ui.knifeNum.text = character.knifeCount ? `${character.knifeCount}` : '';
    this._showKnives();
    if (character.isDying && !this._isDying) this._fall();
  }

  playKnifeHitEff(effID: string): void {
    ResGetTools.playSkEffect(this.ui.boxHitEff, effID, 'texiao');
  }

  beaten(): void {
    const struck = this.character instanceof MGKnifeStaticItem ? this.ui.imgItem : this.ui.boxChara;
    // A fade still running from the last blow would go on changing `alpha`.
    Tween.clearAll(struck);
    struck.alpha = 0.35;
    Tween.to(struck, { alpha: 1 }, 180);
  }

  private _showKnives(): void {
    const { boxKnife } = this.ui;
    const { knifeTpl, ring } = this.character;
    const { shown } = ring;
    // Pictures are reused by position, so only the difference in number is destroyed or created.
    while (this._knives.length > shown.length) this._knives.pop()!.destroy();
    while (this._knives.length < shown.length) this._knives.push(boxKnife.addChild(knifePicture()));
    const skin = knifeTpl ? `icon/${knifeTpl.resId}.png` : '';
    for (const [i, { rotation, x, y }] of shown.entries())
      Object.assign(this._knives[i], { skin, x, y, rotation: rotation + UPRIGHT });
    this._playMaxKnife();
  }

  private _playMaxKnife(): void {
    const { boxKnifeFullEff } = this.ui;
    const { knifeCount, knifeTpl } = this.character;
    const effect = knifeCount >= MOST_SHOWN ? (knifeTpl?.fullEff ?? '') : '';
    // Reached on each update; without this the effect would start over every time.
    if (effect === this._fullEff) return;
    this._fullEff = effect;
    for (const child of [...boxKnifeFullEff.children]) child.destroy();
    // The scale is in ten-thousandths: 12000 gives 1.2.
    boxKnifeFullEff.scaleX = boxKnifeFullEff.scaleY = (knifeTpl?.fullEffScale ?? 0) / 10_000;
    ResGetTools.playSkEffect(boxKnifeFullEff, effect, 'texiao', true);
  }

  private _fall(): void {
    const { barFoe, barOwn, boxChara, boxHitEff, boxKnife, knifeNum } = this.ui;
    this._isDying = true;
    barFoe.visible = barOwn.visible = knifeNum.visible = false;
    Tween.to(boxKnife, { alpha: 0 }, FALLS / 2);
    // A fade left by `beaten` would bring `alpha` back towards 1 during the fall.
    Tween.clearAll(boxChara);
    Tween.to(boxChara, { alpha: 0, scaleX: 1.2, scaleY: 0.4 }, FALLS, { ease: Ease.quintOut });
    ResGetTools.playSkEffect(boxHitEff, GONE);
  }
}

const SIDE = 72;
/** Knives lie aslant in their pictures. */
const UPRIGHT = -45;

export function knifePicture(): Picture {
  return Object.assign(new Picture(), { width: SIDE, height: SIDE, pivotX: SIDE / 2, pivotY: SIDE / 2 });
}
export { UPRIGHT };
