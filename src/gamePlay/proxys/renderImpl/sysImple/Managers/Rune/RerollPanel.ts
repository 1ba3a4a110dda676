/*
 * Shows what a rune has beside what was rolled for it, and asks the server to roll again or to
 * save the result. Subclasses tell through rerollOf what is old, new and to be paid, and through
 * request what to ask for. Both buttons end in _send, which changes nothing here: the notices that
 * follow lead to _again, which looks the rune up by its id and renders it. The tick of checkItem
 * is shared state, read for the display and for the request alike.
 */
import type { Box, Button, CheckBox, Label, Picture, ProgressBar, View } from '#engine';
import { Tween, timer } from '#engine';
import type { CostHtml, IconGrid, ItemEntry, ResultLine, ResultPair, ResultRow } from '#game';
import {
  EventSoundRes,
  IntroPanel,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  pairsOf,
  QueryTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { Roll, Rune } from './Rune';
import { linesOfRefine, linesOfRoll, worthOf } from './Rune';
import type { RuneOper } from './RuneOper';

/** What `reforge` brings into a view. */
type RerollView = View & {
  readonly icnRune: IconGrid;
  readonly labName: Label;
  readonly labOld: Label;
  readonly labNew: Label;
  readonly labHint: Label;
  readonly imgFlash: Picture;
  readonly listPairs: { array: readonly ResultPair[]; readonly cells: readonly ResultRow[] };
  readonly boxSuper: Box;
  readonly boxItem: Box;
  readonly checkItem: CheckBox;
  readonly icnItem: IconGrid;
  readonly labItem: Label;
  readonly labLeft: Label;
  readonly barSuper: ProgressBar;
  readonly labSuper: Label;
  readonly cost0: CostHtml;
  readonly cost1: CostHtml;
  readonly btnRoll: Button;
  readonly btnSave: Button;
  readonly btnTip: Button;
};

/** Old and new, as far as the page at hand changes them. */
export interface Reroll {
  readonly now: Partial<Roll>;
  readonly later: Partial<Roll>;
  readonly costs: readonly ItemEntry[];
  /** It brings the next super one closer. */
  readonly counts: boolean;
  /** Why it can't be rolled yet. */
  readonly closed?: string;
}

interface Request {
  readonly optype: RuneOper;
  readonly customAttrIndex?: readonly number[];
}

const RULES = 1012; // 1. 重洗会给出新的属性和技能，旧的先留着，保存后才替换。 2. 同一等阶的符文…
/** Ms between two rolls. */
const PAUSE = 1000;
/** Ms in which the light of a new result goes out. */
const FLASH = 500;
const LEFT = 63604003; // 再洗&0&次必为超级重洗
const SURE = 63604004; // 这一次必为超级重洗
const HINT = 63604005; // 洗出来再决定留不留
const POWER = 2145; // 战力
const ENOUGH = '#147558';
const SHORT = '#C42424';

/**
 * Attributes and refinements go together as the first argument of worthOf, skills as the second; a
 * part that is left out counts as empty.
 */
const partOf = ({ attrs = [], refine = [], skills = [] }: Partial<Roll>) => [[...attrs, ...refine], skills] as const;

/**
 * The whole rune is passed because the lines of refinements need its tpl.
 */
const linesIn = ({ tpl }: Rune, { attrs = [], refine = [], skills = [] }: Partial<Roll>): ResultLine[] => [
  ...linesOfRoll(attrs, skills),
  ...linesOfRefine({ refine, tpl }),
];

/** Rolls a rune again. What it has stays until the player saves what was rolled. */
export abstract class RerollPanel<V extends RerollView> extends ManagerBase<V> {
  /**
   * Null before the first showMe, and again once the rune can't be found.
   */
  protected _rune: Rune | null = null;
  /** A result has come in: its rows appear one by one. */
  private _isFresh = false;

  /**
   * Only a ticked item counts as an edit. isOpen comes first, so the view isn't read while the
   * panel is closed.
   */
  override get holdsEdits(): boolean {
    return this.isOpen && this._ui.checkItem.selected;
  }

  protected abstract rerollOf(rune: Rune): Reroll;
  /** Null when something is missing, of which the player was told. */
  protected abstract request(rune: Rune, save: boolean): Request | null;

  showMe(rune: Rune): void {
    // Set before opening, since afterOpen closes the panel again when there is no rune.
    this._rune = rune;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({
      runesChanged: this._again,
      petRefresh: this._again,
      itemCmdUpdateBagItem: this.render,
      '3.88': ({ thecode }) => {
        // Any code but 0 ends here, without the sound and without rows that light up.
        if (thecode) return;
        SysRef.soundCtrl.playEffectSound(EventSoundRes.FUNCTION_UP, true);
        // Must come before _again, as render uses the flag up.
        this._isFresh = true;
        this._again();
      },
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnSave.on('click', this, () => this._send(true));
    _ui.btnRoll.on('click', this, () => {
      // The button is locked for PAUSE even if _send then sends nothing, for instance because the
      // price can't be paid. Saving has no such lock.
      _ui.btnRoll.disabled = true;
      timer.once(PAUSE, this, () => {
        _ui.btnRoll.disabled = false;
      });
      this._send(false);
    });
    _ui.icnRune.isFun = true;
    _ui.icnRune.clickFunc(() => this._rune && SysRef.runeTips.open(this._rune, null, false));
    _ui.checkItem.on('change', this, this._useItem);
  }

  protected override afterOpen(): void {
    // A tick doesn't outlast its opening, so the item is never used up by a choice from last time.
    this._ui.checkItem.selected = false;
    this._again();
  }

  protected render(): void {
    const { _rune: rune, _ui } = this;
    if (!rune) return;
    _ui.icnRune.dataSource = rune;
    _ui.labName.text = `${rune.baseInfo.name}${rune.lev ? `+${rune.lev}` : ''}`;
    const { closed = '', costs, counts, later, now } = this.rerollOf(rune);
    const old = partOf(now);
    const next = partOf(later);
    // One entry among attributes, refinements or skills is enough for a result that can be saved.
    const has = next.some(({ length }) => length > 0);
    _ui.listPairs.array = pairsOf(linesIn(rune, now), linesIn(rune, later));
    // The rows must have their data before they are revealed. The flag is cleared right after, or
    // each change in the bag would play the light again.
    if (this._isFresh) this._reveal();
    this._isFresh = false;
    this._showPower(worthOf(...old), has ? worthOf(...next) : null);
    // Comes after _showPower, which writes the same label: the reason for being closed has to win.
    if (closed) _ui.labHint.text = closed;
    _ui.btnRoll.visible = !closed;
    _ui.btnSave.visible = has;
    // With a result to save, the button returns to the x in its ui; alone, it moves to half its
    // parent's width.
    _ui.btnRoll.x = has ? Number(_ui.btnRoll.ui.x) : _ui.btnRoll.parent!.width / 2;
    // There are two places for a price: with one cost the second is hidden, and a third cost would
    // not be shown.
    for (const i of [0, 1] as const) {
      _ui[`cost${i}`].visible = i < costs.length;
      if (costs[i]) _ui[`cost${i}`].setItem(costs[i]);
    }
    _ui.boxSuper.visible = counts && rune.tpl.superCnt > 0;
    this._showSuper(rune);
  }

  /** The new half lights up, then its rows come. */
  private _reveal(): void {
    const { imgFlash, listPairs } = this._ui;
    imgFlash.alpha = 1;
    Tween.to(imgFlash, { alpha: 0 }, FLASH, { coverBefore: true });
    for (const [i, row] of listPairs.cells.entries()) row.reveal(i);
  }

  private _showPower(old: number, next: number | null): void {
    const { _ui } = this;
    // The sign is written apart from the digits: 1200 before and 1150 now give -50, shown as a
    // minus and the digits of 50. The 0 for a missing result is never shown, as the hint takes its
    // place.
    const more = Math.round((next ?? 0) - old);
    _ui.labOld.text = groupDigits(old);
    _ui.labNew.text = next === null ? '？' : groupDigits(next);
    const [hint, power] = [HINT, POWER].map((id) => StrTools.getLocalText(id));
    _ui.labHint.text = next === null ? hint : `${power} ${more < 0 ? '-' : '+'}${groupDigits(Math.abs(more))}`;
  }

  private _showSuper({ tpl }: Rune): void {
    const { _ui } = this;
    const { dwBaseId, dwCount } = tpl.superitem;
    const held = QueryTools.getItemCountByID(dwBaseId);
    // The count is asked for by tpl.lev, so runes with the same lev share it.
    const count = SysRef.runeManager.getValByQua(tpl.lev);
    // Has to come before isSure is read, so that the bar, the texts and the next request agree.
    // With 0 held of 1 the tick goes, and the gathered count shows again.
    if (held < dwCount) _ui.checkItem.selected = false;
    const isSure = _ui.checkItem.selected;
    _ui.boxItem.visible = dwBaseId > 0;
    if (dwBaseId) _ui.icnItem.dataSource = { dwBaseId, dwCount: 1 };
    _ui.labItem.text = `${ItemTpl.queryByID(dwBaseId)?.name} ${held}/${dwCount}`;
    _ui.labItem.color = held < dwCount ? SHORT : ENOUGH;
    // A count of 3 with superCnt 15 gives a bar of 0.2, the text 3/15 and 12 rolls left. The cap
    // keeps the bar full should the count go beyond.
    _ui.barSuper.value = isSure ? 1 : Math.min(1, count / tpl.superCnt);
    _ui.labSuper.text = isSure ? '' : `${count}/${tpl.superCnt}`;
    _ui.labLeft.text = isSure ? StrTools.getLocalText(SURE) : StrTools.getLocalText(LEFT, [tpl.superCnt - count]);
  }

  private _useItem(): void {
    const { checkItem } = this._ui;
    const { superitem } = this._rune?.tpl ?? {};
    // A tick without enough of the item is taken back. If that fires change again, the handler
    // finds no tick and only redraws.
    if (checkItem.selected && superitem && MyLogicData.isNotEnough([superitem], Texts.NOT_ENOUGH_ITEMS))
      checkItem.selected = false;
    if (this._rune) this._showSuper(this._rune);
  }

  private _send(save: boolean): void {
    const { _rune: rune, _ui } = this;
    if (!rune) return;
    const { costs, counts } = this.rerollOf(rune);
    const asked = this.request(rune, save);
    // Saving costs nothing, so the price is checked for a roll only. request was asked first, so
    // the player hears of a missing choice before a missing price.
    if (!asked || (!save && MyLogicData.isNotEnough(costs, true))) return;
    const { runeManager } = SysRef;
    // cardonlyid is 0 for a rune that nobody wears. The super item goes along only with a roll
    // that counts towards a super one, never with a save.
    this.sendRpcNotice('3.87', {
      optype: asked.optype,
      customAttrIndex: [...(asked.customAttrIndex ?? [])],
      inbag: runeManager.exitBag(rune.onlyid),
      cardonlyid: runeManager.wearerOf(rune.onlyid)?.OnlyID ?? 0,
      amuletonlyid: rune.onlyid,
      usesuperitem: !save && counts && _ui.checkItem.selected,
    });
  }

  /** As it is now; closed when the rune is gone. */
  private _again(): void {
    this._rune = this._rune && SysRef.runeManager.find(this._rune.onlyid);
    if (this._rune) this.render();
    else this.closeMe();
  }
}
