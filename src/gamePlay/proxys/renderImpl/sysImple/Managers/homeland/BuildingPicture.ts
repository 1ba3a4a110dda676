/*
 * Fills the places before a building with the models of its workers, and makes the building swell
 * for a moment when it has risen.
 */
import { Tween } from '#engine';
import { Card, ModelBox, ResGetTools } from '#game';
import type { jiayuan2UI } from '#views';
import type { PetView } from './neighbours';

const EFFECT = 1012;
/** Its side. */
const SIZE = 420;
/** Its corner. */
const X = 165;
const Y = 124;

/** A building from near, with those who work there before it. */
export class BuildingPicture {
  constructor(private readonly _ui: jiayuan2UI) {}

  show(workers: readonly (Card | PetView)[]): void {
    for (const [i, place] of this._ui.boxWorkers.children.entries()) {
      const worker = workers[i];
      place.visible = !!worker;
      if (worker) place.getComponent(ModelBox)!.show(worker instanceof Card ? worker.panelModel : worker.uiModel);
    }
  }

  /** It has risen. */
  celebrate(): void {
    const { architecture, imgEff } = this._ui;
    const complete = (): void => {
      Tween.to(architecture, { x: X, y: Y, scaleX: 1, scaleY: 1 }, 240);
    };
    Tween.clearAll(architecture);
    // Grows to 1.1 around the middle of its foot: it gets 42 wider, so x goes back by 21 to 144,
    // and 42 higher, so y goes up to 82.
    Tween.to(architecture, { x: X - SIZE * 0.05, y: Y - SIZE * 0.1, scaleX: 1.1, scaleY: 1.1 }, 160, { complete });
    ResGetTools.playSkEffect(imgEff, EFFECT);
  }
}
