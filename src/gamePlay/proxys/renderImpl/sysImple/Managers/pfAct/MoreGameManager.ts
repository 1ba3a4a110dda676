/*
 * Shows a drawer in the city with games that the channel's software lists, and opens a game or a
 * picture when one is tapped. Nothing happens until the software confirms that it supports
 * getMoreGames; _isThere then lets the panel open, and map changes open and close it. The list is
 * requested once the panel is built. Unfolding and tapping are reported to the software, again
 * after asking for support.
 */
import { localStore, Tween } from '#engine';
import { ManagerBase, MapActType, MapSwitchTool, UIStage } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { PlatForm } from '#src/game/orv/login/business/PlatForm';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { callSoftware } from '#src/pf/callSoftware';
import { PfApi } from '#src/pf/PfApi';
import { wechat9UI } from '#views';

/** A game of the channel's, as its software tells it. */
export interface OtherGame {
  readonly name?: string;
  readonly icon?: string;
  /** '' leads there, "1" shows a picture. */
  readonly jumptype?: string;
  readonly jumpappid?: string;
  readonly jumppath?: string;
  readonly previewimg?: string;
  readonly cgid?: string;
}

const EXPANDED = 'moregame.expanded';
const SELECTED = 'moregame.selected';
const MOST = 15;
const SLIDE = 1500;
const OK = 200;
/** Below the icons of the city. */
const BELOW_CENTRE = 190;

/** A drawer at the side of the city with other games of the channel. */
export class MoreGameManager extends ManagerBase<wechat9UI> {
  private _isThere = false;

  constructor() {
    super(wechat9UI);
  }

  protected override initManager(): void {
    this.follow({ '2.47': () => this.checkAvailable(), uiMapChange: this._mapChanged });
  }

  checkAvailable(): void {
    if (PlatForm.curPF !== PlatForm.Hib_WX) return;
    this._ifSupported('getMoreGames', () => {
      // Must come before openMe, since beforeOpen reads it and would refuse.
      this._isThere = true;
      this.openMe();
    });
  }
  override beforeOpen(): boolean {
    return this._isThere;
  }

  private _mapChanged(): void {
    if (!this._isThere) return;
    if (isInTown()) this.openMe();
    else this.closeMe();
  }

  private _call(name: string, request: Readonly<Record<string, unknown>>): void {
    callSoftware(LoginInfo.pfSDK, name, request);
  }
  private _ifSupported(apiName: string, success: () => void): void {
    // The empty fail means that an unsupported call is passed over silently.
    this._call('isSupport', { apiName, success, fail() {} });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { uiStage: OrvRender.myMain, fixUI: true, noTween: true });
    // _toggle slides the drawer by x, so centerX gets no number that could hold it in place.
    Object.assign(_ui, { centerX: Number.NaN, centerY: BELOW_CENTRE, x: this._folded });
    _ui.btnExpand.on('click', this, this._toggle);
    _ui.listGame.on('select', this, (index) => this._select(index));
    const callback = ({ status, data }: { status?: number; data?: readonly OtherGame[] }): void => {
      // A reply with another status, or without data, empties the list.
      _ui.listGame.array = status === OK ? (data ?? []) : [];
    };
    this._call('getMoreGames', { page: 0, count: MOST, callback });
  }

  private get _folded(): number {
    // Keeps a strip as wide as the button in sight: a panel 600 wide with a button of 50 folds to
    // -550.
    return this._ui.btnExpand.width - this._ui.width;
  }

  private _toggle(): void {
    const { _ui } = this;
    // The position alone wouldn't do: while the drawer slides out, x is still below 0, and a tap
    // then has to fold it again. The button's selected state tells the direction.
    const unfolds = _ui.x < 0 && !_ui.btnExpand.selected;
    _ui.btnExpand.selected = unfolds;
    // A slide still running would go on pulling x towards the other end.
    Tween.clearAll(_ui);
    Tween.to(_ui, { x: unfolds ? 0 : this._folded }, SLIDE);
    if (unfolds) this._tell('unfoldMoreGamesClick', EXPANDED);
  }

  private _select(index: number): void {
    const { listGame } = this._ui;
    const game = listGame.array[index];
    if (!game) return;
    // The same one can be tapped again.
    listGame.selectedIndex = -1;
    // A missing jumptype counts as '' and so opens the game. A type other than '' and 1 leads
    // nowhere but is still reported.
    const { cgid, jumpappid = '', jumppath = '', jumptype = '', previewimg = '' } = game;
    if (jumptype === '') PfApi.getMe().openOtherGame(jumpappid, jumppath);
    else if (jumptype === '1') PfApi.getMe().previewPicture(previewimg);
    this._tell('clickMoreGamesSIngle', SELECTED, { cgid });
  }

  /** The channel counts each device once. */
  private _tell(apiName: string, mark: string, about: object = {}): void {
    // Read here and not in the callback: the mark is set below, and a support answer that comes
    // later would find it and report 0 for the first time, too.
    const uv = localStore.get(mark) ? 0 : 1;
    this._ifSupported(apiName, () => this._call(apiName, { uv, ...about, callback() {} }));
    localStore.set(mark, '1');
  }
}

/** No map at all is the city, too. */
const isInTown = (): boolean => [0, MapActType.MAIN_TOWN].includes(MapSwitchTool.mapActID);
