import type { PointerInput } from '#engine';
import { Button, localStore, Tween, timer } from '#engine';
import {
  CardSkillTips,
  CardTool,
  HeldResult,
  ItemGetPanel,
  ManagerBase,
  MyLogicData,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { zhaohuan2UI } from '#views';
import { askToKeepDay } from './askToKeep';
import { BellRinging } from './BellRinging';
import type { DrawRequest } from './DrawRequest';
import { drawAgain, drawAgainFromList } from './drawAgain';
import type { Draws } from './drawPrice';
import { FreeSummonRetPanel } from './FreeSummonRetPanel';
import { HeroEntrance } from './HeroEntrance';
import { HundredRetPanel } from './HundredRetPanel';
import { loadReveal } from './loadReveal';
import { neighbours } from './neighbours';
import { ResultBox } from './ResultBox';
import type { DrawResult, RevealEntry } from './RevealEntry';
import { isGrand, readResult, SHOW_QUA } from './RevealEntry';
import { SummonType } from './SummonType';

/** What closing the reveal tells the draw that opened it. */
interface CloseParams {
  /** The kind of draw. */
  readonly type?: number;
  readonly closeFun?: (...args: readonly unknown[]) => void;
  readonly closeObj?: object;
  closeArgs?: readonly unknown[];
}

/** Which draw it was, where that matters for what follows the reveal. */
interface ShownDraw {
  readonly freeType?: number;
  readonly isSingle?: boolean;
  /** What the same costs again: the outcome is then listed with it. */
  readonly cost?: DrawRequest | null;
  readonly hundredType?: number;
  readonly close?: CloseParams | null;
}

const STEP = 50;
const GUIDE = 1000;
const LAST_GUIDED = 2;
/** A hundred draws that can be made again. */
const REPEATED = 1000;

/** What was drawn appears: the bell rings, the rare ones step out of the mist one by one, then all are listed. */
export class CardAniPanel extends ManagerBase<zhaohuan2UI> {
  private _entries: readonly RevealEntry[] = [];
  private _isSingle = false;
  private _freeType = 0;
  private _cost: DrawRequest | null = null;
  private _hundredType = 0;
  private _close: CloseParams | null = null;
  private _parts: { readonly bell: BellRinging; readonly hero: HeroEntrance; readonly results: ResultBox } | null =
    null;
  /** Heroes that still step out. */
  private _waiting: RevealEntry[] = [];
  private _isPaused = false;
  /** Until all have been seen. */
  private readonly _result = new HeldResult('bell');

  constructor() {
    super(zhaohuan2UI);
  }

  /** A result that comes while it is open starts it anew. */
  showPanel(result: DrawResult, draw: ShownDraw = {}): void {
    const { close = null, cost = null, freeType = 0, hundredType = 0, isSingle = false } = draw;
    const entries = readResult(result);
    if (!entries.length) return;
    this._entries = entries;
    this._freeType = freeType;
    this._isSingle = isSingle;
    this._cost = cost;
    this._hundredType = hundredType;
    this._close = close;
    // Others wait at the server until the player takes them.
    if (!freeType && !hundredType && !close) this._result.hold(entries);
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(_ui, { strict4Close: true, noShield: false, noTween: true });
    this._parts = { bell: new BellRinging(_ui), hero: new HeroEntrance(_ui), results: new ResultBox(_ui) };
    _ui.btnSkip.on('click', this, this._skipAll);
    _ui.btnAgain.on('click', this, this.closeMe);
    _ui.boxFlip.on('click', this, this._leave);
    _ui.btnSure.on('click', this, this._drawAgain);
    _ui.talentSkill.on('click', this, this._explainTalent);
    _ui.on('click', this, this._tapped);
  }

  protected override afterOpen(): void {
    const { _entries, _parts, _ui } = this;
    if (!_parts) return;
    loadReveal(this);
    // Nothing covers the reveal.
    neighbours.noticeManager.pause = true;
    SendMsgTools.pause = true;
    this._stop();
    _parts.results.hide();
    Tween.clearAll(_ui.imgShield);
    _ui.imgShield.alpha = 0;
    Tween.to(_ui.imgShield, { alpha: 1 }, 1000);
    _ui.btnSkip.visible = true;
    this._waiting = _entries.filter(isGrand);
    const best = Math.max(0, ...this._waiting.map(({ tpl }) => tpl.quality));
    const isWorthy = _entries.some(({ tpl }) => tpl.quality >= SHOW_QUA);
    const { type = -1 } = SysRef.summonManager.againInfo;
    if (!this._freeType && !this._hundredType && SysRef.summonManager.isSkipped(type)) this._goOn();
    else _parts.bell.play(best, isWorthy, () => this._goOn());
  }

  protected override openFailed(): void {
    this.afterClose();
  }

  protected override afterClose(): void {
    const isUnseen = this._result.isHeld;
    this._result.show();
    this._stop();
    SendMsgTools.pause = false;
    neighbours.noticeManager.pause = false;
    // Elsewhere nobody knows whom it speaks of.
    neighbours.guideManager?.removeGuide(GUIDE);
    UIStage.getMe().click = true;
    const { closeArgs = [], closeFun, closeObj } = this._close ?? {};
    this._close = null;
    if (closeFun && closeObj) closeFun.apply(closeObj, [...closeArgs]);
    // Who goes back before the end still sees what came.
    if (isUnseen) ItemGetPanel.showPanel(this._entries);
  }

  /** Heroes that the player may still leave aren't among the others yet. */
  private _metOf(entry: RevealEntry): number {
    const sign = entry.hero?.sign ?? 0;
    const drawn = this._entries.filter(({ hero, tpl }) => hero?.sign === sign && !tpl.isPatch);
    const owned = CardTool.getCardsBySign(sign).length;
    const isPreview = !!this._freeType || !!this._hundredType;
    const before = isPreview ? owned : Math.max(0, owned - drawn.length);
    return before + drawn.indexOf(entry) + 1;
  }

  private _stop(): void {
    timer.clear(this, this._goOn);
    this._isPaused = false;
    this._parts?.bell.stop();
    this._parts?.hero.hide();
  }

  /** The next hero, or the end. */
  private _goOn(): void {
    const next = this._waiting.shift();
    if (!next) {
      this._finish();
      return;
    }
    this._isPaused = true;
    this._parts?.hero.show(next, this._metOf(next));
  }

  private _tapped({ target }: PointerInput): void {
    if (!this._parts || target.name === 'imgIcon' || target.name === 'icon') return;
    if (this._parts.bell.isPlaying) this._parts.bell.finish();
    else if (this._isPaused) {
      UIStage.getMe().click = true;
      this._isPaused = false;
      this._parts.hero.hide();
      timer.once(STEP, this, this._goOn);
    }
  }

  /** A tap beside the buttons. Hasty ones were meant for the heroes before. */
  private _leave({ target }: PointerInput): void {
    if (!(target instanceof Button) && this._parts?.results.isSeen) this.closeMe();
  }

  private _skipAll(): void {
    this._waiting = [];
    this._stop();
    this._goOn();
  }

  private _finish(): void {
    this._result.show();
    this._ui.btnSkip.visible = false;
    this._showOutcome(this._isSingle ? 1 : 10);
    SendMsgTools.pause = false;
    this._guide();
  }

  /** Some draws have a panel of their own for what was drawn. */
  private _showOutcome(draws: Draws): void {
    const { _close, _cost, _entries, _freeType } = this;
    if (_freeType) this._handOver(() => FreeSummonRetPanel.getMe().showPanel(_entries, { type: _freeType }));
    else if (this._hundredType) this._showHundred(this._hundredType);
    else if (_close?.type) {
      if (_close.type === SummonType.QIANCHOUZIXUAN) this._parts?.results.show(_entries, 10, false);
    } else if (_cost) this._handOver(() => this._listItems(_cost, draws));
    else this._parts?.results.show(_entries, draws, SysRef.summonManager.againInfo.type !== undefined);
  }

  /** Nothing is left to see here. */
  private _handOver(open: () => void): void {
    this.closeMe();
    open();
  }

  private _listItems({ cnt = 0, id = 0, price = 0, srcType = 0 }: DrawRequest, draws: Draws): void {
    const label = StrTools.getLocalText(draws === 1 ? Texts.DRAW_AGAIN : 406 /* 再抽十次 */);
    const isPaidByItem = !srcType || (id && QueryTools.getItemCountByID(id) >= cnt);
    const next = isPaidByItem ? { id, amount: cnt } : { id: srcType, amount: price };
    const again = (): void => drawAgainFromList(() => this.closeMe());
    ItemGetPanel.getMe().showPanel(this._entries, { callBack: again, btnDesc: label, price: next });
  }

  private _showHundred(thetype: number): void {
    const { getLocalText } = StrTools;
    const { hundredcigarettes: hundred } = neighbours;
    const panel = HundredRetPanel.getMe();
    const isRepeated = thetype === REPEATED;
    const keep = (): void => hundred.keep(thetype);
    panel.showPanel(this._entries, {
      type: this._freeType,
      desc: getLocalText(Texts.CLAIM),
      callBack: isRepeated ? keep : () => askToKeepDay(keep),
      btnDesc: getLocalText(isRepeated ? 2436 /* 再鸣钟一次 */ : Texts.CONFIRM),
      closeCall: isRepeated ? () => hundred.draw(thetype) : () => panel.closeMe(),
    });
  }

  private _drawAgain(): void {
    if (SysRef.summonManager.againInfo.type !== SummonType.QIANCHOUZIXUAN) {
      drawAgain();
      return;
    }
    if (this._close) this._close.closeArgs = [{ goOn: true }];
    const thousand = neighbours.qianchouFrame?.qianchouManager;
    if (thousand?.isOpen) thousand.openChouKa();
  }

  private _explainTalent(event: PointerInput): void {
    event.stopPropagation();
    const card = this._parts?.hero.talent;
    if (card) CardSkillTips.getMe().open({ showSkillCard: card, star: card.Star, sign: card.Sign });
  }

  /** Once for each new player. */
  private _guide(): void {
    if (MyLogicData.getLevel() > LAST_GUIDED) return;
    const key = `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.CardAniPanelYinDao`;
    if (localStore.get(key)) return;
    localStore.set(key, '1');
    neighbours.guideManager?.pushGuide(GUIDE);
    // The guide has its own in the same corner.
    this._ui.btnSkip.visible = false;
  }
}
