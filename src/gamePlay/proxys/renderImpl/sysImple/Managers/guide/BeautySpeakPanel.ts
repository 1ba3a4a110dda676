import { Box, Picture, Rectangle, RichText, Tween } from '#engine';
import { ManagerBase, StrTools, SysRef, UIStage } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { zhushouUI } from '#views';
import { Speaker } from './Speaker';

const GAP = 10;
const PADDING = 34;
const COLOR = '#55322f';

/** Something said before. */
export class BeautySpeakCell extends Box {
  private readonly _ground = this.addChild(new Picture());
  private readonly _words = this.addChild(new RichText());

  setContent(words: string, width: number): void {
    Object.assign(this._words, { x: PADDING, y: PADDING / 2, width: width - 2 * PADDING });
    this._words.innerHTML = StrTools.formatHTML(words, COLOR, 22);
    this.height = this._words.textHeight + PADDING;
    Object.assign(this._ground, { skin: 'ui/kit/card.png', sizeGrid: '24,24,24,24', width, height: this.height });
  }
}

/** An assistant talks, and the earlier words stay below the newest. */
export class BeautySpeakPanel extends ManagerBase<zhushouUI> {
  private _curWords = '';
  /** Newest first. */
  private _pastWords: readonly string[] = [];
  private _restY = 0;
  private _speaker: Speaker | null = null;

  constructor() {
    super(zhushouUI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage: OrvRender.myAlert });
    const { boxCurWords, boxInfo } = this._ui;
    // New words come down out of its upper edge.
    boxInfo.clip = new Rectangle(0, 0, boxInfo.width, boxInfo.height);
    this._restY = boxCurWords.y;
    this._speaker = new Speaker(this._ui.boxModel, this._ui.labSpeaker);
    this._ui.on('click', this, () => SysRef.guideManager.checkPassSpeakProg());
  }

  speak(words: string): void {
    if (this._curWords) this._pastWords = [this._curWords, ...this._pastWords];
    this._curWords = words;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  clearWords(): void {
    this._curWords = '';
    this._pastWords = [];
    if (this.uiLoader?.view) this._clearPast();
  }

  protected override afterOpen(): void {
    this._speaker?.show('', '');
    this._render();
  }

  protected override afterClose(): void {
    this._speaker?.leave();
  }

  private _render(): void {
    const { boxCurWords, boxPastWords, imgCurWords, labCurWords } = this._ui;
    labCurWords.innerHTML = StrTools.formatHTML(this._curWords, COLOR, 24);
    labCurWords.height = labCurWords.textHeight;
    imgCurWords.height = labCurWords.height + labCurWords.y + PADDING;
    boxCurWords.height = imgCurWords.y + imgCurWords.height;
    boxPastWords.y = this._restY + boxCurWords.height + GAP;
    boxCurWords.y = this._restY - boxCurWords.height;
    Tween.to(boxCurWords, { y: this._restY }, 300, { coverBefore: true });
    this._clearPast();
    let y = 0;
    for (const words of this._pastWords) {
      const cell = boxPastWords.addChild(new BeautySpeakCell());
      cell.setContent(words, boxPastWords.width);
      cell.y = y - cell.height;
      Tween.to(cell, { y }, 200);
      y += cell.height + GAP;
    }
  }

  private _clearPast(): void {
    for (const cell of [...this._ui.boxPastWords.children]) cell.destroy();
  }
}
