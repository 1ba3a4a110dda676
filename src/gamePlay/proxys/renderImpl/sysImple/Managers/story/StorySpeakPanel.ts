import { stage } from '#engine';
import { FeatureTool, ManagerBase, MyLogicData, QueryTools, UIStage } from '#game';
import { SimAPI } from '#src/simAPI/SimAPI';
import { zhandou2UI } from '#views';
import type { StoryTpl } from './StoryTpl';

const LEADING = 10;
/** A name on the upper edge of the card, and the words beside whoever speaks. */
const TAG = { y: -18, width: 156, height: 36, wrap: false };
const left = { tag: 244, words: 134, width: 410 };
const right = { tag: 310, words: 40, width: 330 };
/** The player, before there is a role. */
const NAMELESS = '你';

/** What somebody says in a story's battle. A tap anywhere goes on. */
export class StorySpeakPanel extends ManagerBase<zhandou2UI> {
  private _step: StoryTpl | null = null;
  private _callback: (() => void) | null = null;
  private _model: ReturnType<typeof FeatureTool.getUIModel> | null = null;

  constructor() {
    super(zhandou2UI, 'zhandou2', null, false);
  }

  speak(step: StoryTpl, callback: () => void): void {
    this._step = step;
    this._callback = callback;
    this.openMe();
  }

  /** Nobody waits for the end any more. */
  disposeMe(): void {
    this._callback = null;
    this.closeMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { strict4Close: true, noShield: true, noTween: true });
    _ui.imgShield.visible = true;
    _ui.labContent.leading = LEADING;
    Object.assign(_ui.labMyName, TAG, { x: left.tag });
    Object.assign(_ui.labFoeName, TAG, { x: right.tag });
  }

  protected override afterOpen(): void {
    const { _step, _ui } = this;
    if (!_step) return;
    const isFoe = _step.isFoe === 1;
    const row = QueryTools.getCretTpl(_step.fellowID);
    _ui.boxFoe.visible = isFoe;
    _ui.boxMe.visible = !isFoe;
    this._model?.destroy();
    // The player is in no table.
    const modelID = row?.sceneModel || _step.portRes.replace(/^\D+/, '');
    this._model = (isFoe ? _ui.boxFoeModel : _ui.boxMyModel).addChild(FeatureTool.getUIModel(modelID));
    this._model.gotoAndPlay(true, 'idle');
    (isFoe ? _ui.labFoeName : _ui.labMyName).text = `【${row?.name ?? (MyLogicData.name || NAMELESS)}】`;
    const { words, width } = isFoe ? right : left;
    Object.assign(_ui.labContent, { text: _step.words, x: words, width });
    SimAPI.combatTimer.clearAll(this);
    SimAPI.combatTimer.once(_step.lastTime, this, this._end);
    stage.on('click', this, this._end);
  }

  protected override afterClose(): void {
    SimAPI.combatTimer.clearAll(this);
    stage.off('click', this, this._end);
    this._model?.destroy();
    this._model = null;
    // Escape closes it as well: the battle goes on.
    this._end();
  }

  private _end(): void {
    SimAPI.combatTimer.clearAll(this);
    const done = this._callback;
    this._callback = null;
    done?.();
  }
}
