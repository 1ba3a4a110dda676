import type { moxingziyuanUI } from '#editorViews';
import type { Sprite, TextInput } from '#engine';
import { Tween, timer } from '#engine';
import { ResGetTools } from '#game';
import { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';

/** Ms to the middle of the field. */
const STEP = 300;

const partsOf = ({ text }: TextInput): string[] => text.trim().split('_');

/** Models in the twelve places of a battle. Inputs begin with side and place: "0_3" is ours, all other sides are theirs. */
export class FigureField {
  private readonly _myModels: (DollUnit | null)[] = Array(6).fill(null);
  private readonly _foeModels: (DollUnit | null)[] = Array(6).fill(null);

  constructor(private readonly _ui: moxingziyuanUI) {}

  /** "side_place_model" */
  checkAddModel(): void {
    const [side, place, id] = partsOf(this._ui.inputModel);
    const models = this._sideOf(side);
    const ctn = this._ui[`place${side === '0' ? 0 : 1}${place}` as 'place00'] as Sprite | undefined;
    if (!id || !ctn) return;
    models[Number(place)]?.destroy();
    const model = new DollUnit();
    model.resID = id;
    model.on('stopped', model, () => {
      Object.assign(model, { x: 0, y: 0 });
      model.changeMotion('idle', true);
    });
    models[Number(place)] = ctn.addChild(model);
  }

  /** "side_place_motion", and "_1" to step to the middle first; gives the ms that this takes. */
  checkDoAct(): number {
    const [side, place, motion, steps] = partsOf(this._ui.inputMotion);
    const model = this._sideOf(side)[Number(place)];
    if (!motion || !model?.parent) return 0;
    if (steps !== '1') {
      model.changeMotion(motion, false);
      return 0;
    }
    const { x, y } = this._ui.boxCenter.localToLocal(0, 0, model.parent);
    Tween.to(model, { x, y }, STEP);
    timer.once(STEP, model, model.changeMotion, [motion, false]);
    return STEP;
  }

  /** "side_place_effect", then its motion, then x and y */
  checkPlayEff(): void {
    const [side, place, id, motion, x, y] = partsOf(this._ui.inputEff);
    const ctn = this._sideOf(side)[Number(place)]?.parent;
    if (!id || !ctn) return;
    const effect = ResGetTools.playSkEffect(ctn, id, motion || 'texiao');
    if (effect && y) Object.assign(effect, { x: Number(x) || 0, y: Number(y) || 0 });
  }

  private _sideOf(side: string): (DollUnit | null)[] {
    return side === '0' ? this._myModels : this._foeModels;
  }
}
