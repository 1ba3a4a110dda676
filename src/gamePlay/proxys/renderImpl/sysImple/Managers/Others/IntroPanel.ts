import { Point, stage } from '#engine';
import { replaceParm } from '#src/game/orv/render/sysTools/utils/description';
import { StringTpl } from '#src/game/orv/render/sysTools/utils/StringTpl';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { tishiUI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

type Values = readonly (string | number)[];

const MAX_HEIGHT = 600;
/** What the frame takes, around the text and around the panel's background. */
const FRAME = 100;
const GROUND = 80;

/** Explains the rules of something. It is as high as its text, up to a limit that taller phones raise; longer texts scroll. */
export class IntroPanel extends ManagerBase<tishiUI> {
  private _introID = 0;
  private _contentText = '';
  private _rwd: Values = [];
  private _maxHeight = MAX_HEIGHT;

  constructor() {
    super(tishiUI);
  }

  /** A row of the long texts; `rwd` takes the places of "{0}", "{1}" … */
  showIntro(introID: number, rwd: Values | null = null, maxHeight = MAX_HEIGHT): void {
    this._show({ _introID: introID, _rwd: rwd ?? [], _maxHeight: maxHeight });
  }

  showIntroByText(text: string, rwd: Values | null = null): void {
    this._show({ _contentText: text, _rwd: rwd ?? [], _maxHeight: MAX_HEIGHT });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override preOpen(): void {
    const { _ui } = this;
    const { htmlCotent, imgBg, pIntro } = _ui;
    htmlCotent.innerHTML = `${StrTools.formatHTML(this._text)}<br>`;
    htmlCotent.height = htmlCotent.textHeight;
    pIntro.height = Math.min(this._maxHeight + stage.height - stage.designHeight, htmlCotent.textHeight);
    pIntro.vScrollBar.value = 0;
    _ui.height = pIntro.height + FRAME;
    imgBg.height = pIntro.height + GROUND;
    UIStage.getMe().setStagePosConfig(_ui, { inPos: new Point(_ui.x, (stage.height - _ui.height) / 2) });
  }

  protected override afterClose(): void {
    this._introID = 0;
    this._contentText = '';
    this._rwd = [];
  }

  private get _text(): string {
    const { _contentText, _introID, _rwd } = this;
    const text = _introID ? (TplTable.getTbl(StringTpl).getTplInfo(_introID)?.content ?? '') : _contentText;
    return _rwd.length ? replaceParm(text, _rwd, '{}') : text;
  }

  private _show(what: object): void {
    this.closeMe();
    Object.assign(this, what);
    this.openMe();
  }
}
