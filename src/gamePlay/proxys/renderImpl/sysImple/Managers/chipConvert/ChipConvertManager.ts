/*
 * Runs the exchange page, where an outcome is asked for, shown, and then kept or given up. Buttons
 * only send "28.127"; what the page shows changes when "28.128" arrives and _synced stores the
 * result and its kind. The chosen antique is not stored here but in chipManager.ChipConvertId,
 * which ChipConvertBag writes too. The page has three states, drawn by renderPanel: nothing
 * chosen, chosen without a result, and a result that waits for a decision.
 */
import { timer } from '#engine';
import type { ItemEntry, Reply } from '#game';
import {
  ActivityImpl,
  ActivityType,
  CardCamp,
  CardJob,
  CardTableGift,
  GamePlayTpl,
  IntroPanel,
  ItemTpl,
  leadToMissing,
  packsOf,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  turnInto,
} from '#game';
import { xianshizi12UI } from '#views';
import { ChipConvertBag } from './ChipConvertBag';
import { ChipConvertOper } from './ChipConvertOper';
import { ChipConvertTpl } from './ChipConvertTpl';
import type { Antique } from './neighbours';
import { neighbours } from './neighbours';

const CONVERT = 97;
/** Global parameter: the item that a plain exchange costs. */
const PRICE = 598; // 古玩普通转换用的道具
/** Global parameter: how many of it. */
const PRICES = 599; // 古玩普通转换用几个道具
const PACKS = 472; // 古玩礼包
const BUSY = 474; // 正在兑换，请稍候
const ANY = 475; // 通用
const RULES = 1158; // 1. 放入一件古玩，换来另一件同样稀有的。 2. 普通兑换只收没有强化过的古玩；…
const CHANGED = 50028;
/**
 * Ms after a result appears in which _request refuses to send anything.
 */
const SHOWS = 600;
/** A sync that leaves the player's choice alone. */
const KEEPS_CHOICE = 2;

/** An antique is given for another one, if the player likes what comes. */
export class ChipConvertManager extends ActivityImpl<xianshizi12UI> {
  /** What came: an antique, or a find that nobody has looked at; 0 is nothing. */
  private _chipConvertId2 = 0;
  /**
   * Kind of the exchange that was synced last: true keeps the level and shows the result openly,
   * false brings a find that stays unseen.
   */
  private _ishigh = true;
  /** The result appears. */
  private _isConver = false;

  constructor() {
    super(ActivityType.LIMIT, CONVERT, SysRef.limitManager, xianshizi12UI);
  }

  /**
   * True only while an antique is chosen and no result waits. With a result the choice is held by
   * the exchange itself, not just by this page.
   */
  override get holdsEdits(): boolean {
    return !this._chipConvertId2 && this._antique !== null;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.127': ({ errcode, operate }) => {
        SendMsgTools.msgByOper('28.127', errcode);
        // The state that follows takes it off its pedestal.
        const result = ItemTpl.queryByID(this._chipConvertId2);
        if (!errcode && operate === ChipConvertOper.OP_CONFIRM && result) SendMsgTools.message(`换成了${result.name}`);
      },
      '28.128': this._synced,
    });
    this.followOpen({ itemCmdUpdateBagItem: this.updataInfo, rechargechanged: this.checkTip });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.btnNormal.on('click', this, () => this._request(ChipConvertOper.OP_QUERY, false));
    _ui.btnHigh.on('click', this, () => this._request(ChipConvertOper.OP_QUERY, true));
    _ui.btnKeep.on('click', this, () => this._request(ChipConvertOper.OP_CONFIRM));
    _ui.btnCancel.on('click', this, () => this._request(ChipConvertOper.OP_CANCEL));
    for (const button of [_ui.btnBag, _ui.boxSource]) button.on('click', this, this._choose);
    _ui.boxTarget.on('click', this, () => this.onClick(1));
    _ui.btnGift.on('click', this, () =>
      CardTableGift.getMe().showPanel(packsOf(this._subTpls), false, StrTools.getLocalText(PACKS)),
    );
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterClose(): void {
    // A choice without a result is dropped with the page, so the antique is not held for nothing.
    // With a result it has to stay, as the decision is still due.
    if (!this._chipConvertId2) this._source = 0;
  }

  /** Explains what was given (0), or what has come (1). */
  onClick(type: number): void {
    const { _antique: antique } = this;
    if (!antique) return;
    const id = type ? this._chipConvertId2 : antique.dwBaseId;
    // An unseen find is not explained, since that would give away what it is. The new antique is
    // shown at the old one's level, because this kind of exchange keeps it.
    if (id && (this._ishigh || !type)) neighbours.chipTips?.openInfo(id, antique.chipInfo.level);
  }

  updataInfo(): void {
    if (this.isOpen) this.renderPanel();
  }

  protected override renderPanel(): void {
    const { _antique: antique, _chipConvertId2: result, _ishigh: isHigh, _ui } = this;
    const level = antique?.chipInfo.level ?? 0;
    this._draw(0, antique?.dwBaseId ?? 0, level);
    this._draw(1, result, isHigh ? level : 0);
    // Both lists use the level of the old antique, so the lines differ only by what the antiques
    // are.
    const linesOf = (id: number) => neighbours.chipManager?.linesOf(id, level) ?? [];
    _ui.listOld.array = antique ? linesOf(antique.dwBaseId) : [];
    _ui.listNew.array = result && isHigh ? linesOf(result) : [];
    _ui.btnBag.visible = !antique;
    _ui.boxRoll.visible = !!antique && !result;
    _ui.boxDone.visible = result > 0;
    // What was raised only goes with its levels.
    _ui.boxNormal.visible = level === 0;
    // Raised antiques lose the plain button, so the other one moves to the middle: in a parent 678
    // wide, a box of 290 goes to (678 - 290) / 2 = 194. At level 0 it returns to its place in the
    // scene.
    _ui.boxHigh.x = level ? (_ui.boxHigh.parent!.width - _ui.boxHigh.width) / 2 : Number(_ui.boxHigh.ui.x);
    _ui.costNormal.setItem(this._price);
    // Without an antique the old cost may stay, as boxRoll is hidden then.
    if (antique) _ui.costHigh.setItem(antique.chipTpl.costRwd);
    _ui.btnGift.visible = packsOf(this._subTpls).length > 0;
  }

  protected override checkTip(): void {
    this.lightPacks(
      this._ui.imgTipGift,
      packsOf(this._subTpls).map(({ id }) => id),
    );
  }

  /**
   * Draws one side, 0 for the old antique and 1 for the result. Id 0 means empty: side 0 then
   * shows its plus sign, side 1 three question marks.
   */
  private _draw(side: 0 | 1, id: number, level: number): void {
    const { _ui } = this;
    const add = _ui[`imgAdd${side}`];
    const art = _ui[`imgThing${side}`];
    const name = _ui[`labName${side}`];
    const whom = _ui[`labWhom${side}`];
    const row = id ? ItemTpl.queryByID(id) : null;
    add.visible = !row && !side;
    art.visible = !!row;
    // An id without art of its own gives an empty string, hence || and not ??, so that the item's
    // icon steps in.
    art.resID = row ? `${ChipConvertTpl.artOf(id) || row.icon}.png` : '';
    // Nobody has looked at what a plain exchange brings.
    const owners = side && !this._ishigh ? null : neighbours.chipManager?.ownersOf(id, level);
    const camp = owners ? `${CardCamp.getName3(owners.camp)}：` : '';
    name.text = row ? `${camp}${row.name}${level ? `+${level}` : ''}` : side ? '？？？' : '';
    whom.text = !row ? '' : owners ? CardJob.getName(owners.job) || StrTools.getLocalText(ANY) : '打开才知道它认谁';
  }

  private get _price(): ItemEntry {
    return { dwBaseId: GamePlayTpl.queryValueByID(PRICE), dwCount: GamePlayTpl.queryValueByID(PRICES) };
  }

  // --- What is given
  private get _source(): number {
    return neighbours.chipManager?.ChipConvertId ?? 0;
  }
  private set _source(onlyid: number) {
    if (neighbours.chipManager) neighbours.chipManager.ChipConvertId = onlyid;
  }
  private get _antique(): Antique | null {
    // Looked up anew at each read, so an antique that can no longer be exchanged turns into null.
    // The ids go through Number because onlyid may come as a string or bigint, which would never
    // be === to a number.
    const all = neighbours.chipManager?.canConvertBag() ?? [];
    return all.find(({ chipInfo }) => Number(chipInfo.onlyid) === this._source) ?? null;
  }
  private _choose(): void {
    // While a result waits, a tap only explains the old antique. The picker stays shut, so the
    // choice can't change under a pending result.
    if (this._chipConvertId2) this.onClick(0);
    else ChipConvertBag.getMe().choose(() => this.updataInfo());
  }

  private _request(operate: number, ishigh = false): void {
    if (this._isConver) SendMsgTools.messageLocalText(BUSY);
    else {
      const price = ishigh ? this._antique?.chipTpl.costRwd : this._price;
      // Only a query costs something, so keeping and cancelling skip this. A high exchange without
      // an antique has no price to check either.
      if (price && operate === ChipConvertOper.OP_QUERY) leadToMissing([price]);
      this.sendRpcNotice('28.127', { gdonlyid: this._source, operate, ishigh });
    }
  }

  /**
   * Takes over the state that the server tells. With ver 1, gdonlyid 77 and a result, 77 becomes
   * the choice and the result is drawn; after keeping, ver 1 with zeros clears both. Cancelling
   * sends ver 2 with zeros: the result goes, but an open page keeps its antique for another try.
   */
  private _synced({ gdonlyid, ishigh, newgd, ver }: Reply<'28.128'>): void {
    if (ver !== KEEPS_CHOICE) this._source = gdonlyid;
    // What held it may have ended while the line was down.
    else if (!newgd && !this.isOpen) this._source = 0;
    this._chipConvertId2 = newgd;
    this._ishigh = ishigh;
    if (!this.isOpen) return;
    this.renderPanel();
    // The effect needs an open page and both antiques, so a cleared state is drawn without it.
    // _isConver is set only past this point, where the timer that resets it is sure to be started.
    if (!newgd || !gdonlyid) return;
    this._isConver = true;
    ResGetTools.playSkEffect(this._ui.boxEff, CHANGED, 'texiao');
    turnInto(this._ui.imgThing0, this._ui.imgThing1);
    timer.once(SHOWS, this, () => {
      this._isConver = false;
    });
  }
}
