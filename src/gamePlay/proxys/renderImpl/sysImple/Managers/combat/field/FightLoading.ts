/*
 * Covers the screen with a progress display while a batch of files loads, then hands control back
 * through a callback. `showPanel` stores the batch and its callbacks before it opens the panel,
 * because `afterOpen` reads those fields to start one request per URL. Each request reports to
 * `_ended`, which counts it, moves the bars and picks the callback when the last one is in.
 * Closing the panel lets go of its loader tasks.
 */
import { timer } from '#engine';
import { oneOf, randomBelow } from '#src/game/orv/render/sysTools/utils/oneOf';
import { StringTpl } from '#src/game/orv/render/sysTools/utils/StringTpl';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import type { ResType } from '#src/game/resource/loader/ResType';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { SkTplRef } from '#src/gamePlay/proxys/avatarImpl/role/SkTplRef';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { FightLoadingUI } from '#views';
import { BattlePanel } from '../results/BattlePanel';

type Resources = { readonly [T in ResType]?: readonly string[] };

const TIPS = 1038;
const PORTRAITS = 8;
/** A host without room for portraits. */
const SMALL_HOST = 7;

/** Covers the screen until files are there. Whoever opens it closes it. */
export class FightLoading extends BattlePanel<FightLoadingUI> {
  private _resDic: Resources = {};
  private _resNum = 0;
  private _resLoaded = 0;
  private _resLoadedError = 0;
  private _complete: () => void = () => {};
  private _errorCb: (() => void) | null = null;
  private _miniGameSign = '';

  constructor() {
    super(FightLoadingUI);
  }

  /** URLs by their kinds. With an `errHandler`, that runs instead when a file can't be had. */
  showPanel(
    resDic: Resources,
    sucHandler: () => void,
    parm: { readonly errHandler?: () => void } | null = null,
    miniGameSign = '',
  ): void {
    // What comes for an older one counts no more.
    LoaderTask.letGo(this);
    this._resDic = resDic;
    // Counts URLs, not kinds: two effects and one avatar give 3.
    this._resNum = Object.values(resDic).flat().length;
    this._resLoaded = this._resLoadedError = 0;
    this._complete = sucHandler;
    this._errorCb = parm?.errHandler ?? null;
    this._miniGameSign = miniGameSign;
    this.openMe();
  }

  protected override initPanel(): void {
    this._ui.imgLoadingFg.codeUI = true;
  }

  protected override afterOpen(): void {
    const { imgLoadingFg, labGameTips } = this._ui;
    this._showProgress(0);
    // The row's text holds several tips parted by `|`, of which one is shown; without the row the
    // label stays empty.
    labGameTips.text = oneOf(TplTable.getTbl(StringTpl).getTplInfo(TIPS)?.content.split('|') ?? ['']);
    imgLoadingFg.resID = `img_jiazairenwu${1 + randomBelow(PORTRAITS)}.png`;
    imgLoadingFg.visible = Number(GameArgs.args.miniGame) !== SMALL_HOST;
    for (const [kind, urls] of Object.entries(this._resDic)) for (const url of urls) this._load(kind as ResType, url);
    // With nothing to load, `_ended` is not reached, so success is reported from here, deferred
    // until the opening is through.
    if (this._resNum === 0) timer.callLater(this, this._complete);
  }

  protected override afterClose(): void {
    // From now on it belongs to whoever shows it.
    LoaderTask.letGo(this);
  }

  private _load(kind: ResType, url: string): void {
    const end = (failed: boolean) => (): void => this._ended(failed);
    if (kind === 'effect' || kind === 'avatar') {
      // This call gets a single callback, so effects and avatars do not add to the failed count.
      SkTplRef.refTpl(this, url, end(false));
      return;
    }
    // One has one request at a time.
    LoaderTask.getTask(kind, true, this._miniGameSign)?.runByUrl(
      url,
      end(false),
      {},
      { error: end(true), refer: this },
    );
  }

  /**
   * A failed file counts as ended too, so the batch still finishes. With 4 files, 3 loaded and 1
   * failed, the bars reach 4 / 4 = 1; then the error callback runs if there is one, otherwise the
   * success callback.
   */
  private _ended(failed: boolean): void {
    if (failed) this._resLoadedError++;
    else this._resLoaded++;
    const { _resLoaded, _resLoadedError, _resNum } = this;
    const ended = _resLoaded + _resLoadedError;
    this._showProgress(Math.min(1, ended / _resNum));
    if (ended < _resNum) return;
    if (_resLoadedError && this._errorCb) this._errorCb();
    else this._complete();
  }

  private _showProgress(value: number): void {
    this._ui.progLoading.value = this._ui.progSimLoading.value = value;
  }
}
