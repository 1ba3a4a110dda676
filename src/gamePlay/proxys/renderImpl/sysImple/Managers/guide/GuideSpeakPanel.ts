import { stage } from '#engine';
import { ManagerBase, SysRef, UIStage } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { zhandou2UI } from '#views';
import { Speaker } from './Speaker';

const LEADING = 10;
const CARD_HEIGHT = 162;

/** What somebody tells in a guide; a tap anywhere goes on. */
export class GuideSpeakPanel extends ManagerBase<zhandou2UI> {
  private _words = '';
  private _modelID: string | number = '';
  private _speakerName = '';
  private _speaker: Speaker | null = null;

  constructor() {
    super(zhandou2UI);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const config = { uiStage: OrvRender.myTips, strict4Close: true, noTween: true };
    UIStage.getMe().setStagePosConfig(_ui, config);
    _ui.labContent.leading = LEADING;
    _ui.boxMe.visible = true;
    _ui.boxFoe.visible = false;
    this._speaker = new Speaker(_ui.boxMyModel, _ui.labMyName);
  }

  speak(words: string, modelID: string | number = '', speaker = ''): void {
    this._words = words;
    this._modelID = modelID;
    this._speakerName = speaker;
    this.openMe();
  }

  protected override afterOpen(): void {
    const { labContent } = this._ui;
    labContent.text = this._words;
    labContent.y = (CARD_HEIGHT - labContent.textHeight) / 2;
    this._speaker!.show(this._modelID, this._speakerName);
    stage.on('click', this, this._pass);
  }

  protected override afterClose(): void {
    stage.off('click', this, this._pass);
    this._speaker?.leave();
  }

  private _pass(): void {
    SysRef.guideManager.checkPassSpeakProg();
  }
}
