/*
 * Shows a rune's name, score, attributes, skills and description, with the buttons that fit where
 * the rune lies. `open` turns a bare item into a rune first; `renderInfo` then fills the view from
 * `_info` and leaves the buttons to `_showButtons`. The flags given to `open` decide which buttons
 * appear, so `_again` passes them on when it reopens the tip after a change. Each button but
 * `btnSkill` closes the tip before it acts.
 */
import type { Sprite } from '#engine';
import type { GridItem } from '#game';
import { CardTool, linesOf, MyLogicData, onInk, RDBinder, StrTools, SysRef, showHead, Texts, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { fuwentipsUI } from '#views';
import type { Rune } from './Rune';
import { gainsOf, linesOfRefine, plainRune } from './Rune';
import { RuneBagPanel } from './RuneBagPanel';
import { RuneChange } from './RuneChange';
import { RuneChangePanel } from './RuneChangePanel';
import { RuneSkillPanel } from './RuneSkillPanel';
import { rollCostOf } from './rollCosts';
import { stepFor } from './runeSteps';

/** A reroll can be paid. */
const REROLL_DOT = 237;
const REPLACE = 1185; // 替换

/** Explains a rune, and offers what can be done with it where it lies. */
export class RuneTips extends TipsBase<fuwentipsUI, Rune> {
  constructor() {
    super(fuwentipsUI);
  }

  /** One that is only an item so far is explained as it comes. */
  override open(
    item: Rune | GridItem,
    attachObj: Sprite | null = null,
    oper = true,
    takeOff = false,
    hide = false,
  ): void {
    // `isRune` tells a real rune from a grid item, which is looked up by its `dwBaseId`. When that
    // finds no rune, nothing opens.
    const rune = 'isRune' in item ? item : plainRune(item.dwBaseId);
    if (rune) super.open(rune, attachObj, oper, takeOff, hide);
  }

  /** One that was chosen to be forged. */
  openChosen(rune: Rune): void {
    this.open(rune, null, true, true);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ runesChanged: this._again, petRefresh: this._again });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    RDBinder.bindRD(_ui.imgTipRoll, REROLL_DOT);
    // Wraps a click that leaves the tip. The rune is read before `closeMe`, so the action gets the
    // one that was on show whatever closing does to `_info`.
    const leave = (act: (rune: Rune) => void) => (): void => {
      const { _info: rune } = this;
      this.closeMe();
      act(rune);
    };
    _ui.btnSkill.on('click', this, () => RuneSkillPanel.getMe().openMe());
    _ui.btnAct.on(
      'click',
      this,
      leave((rune) => {
        // A rune that nobody wears is passed on with 0 for the hero.
        const cardonlyid = SysRef.runeManager.wearerOf(rune.onlyid)?.OnlyID ?? 0;
        RuneBagPanel.getMe().showMe({ cardonlyid, pos: rune.pos, rune });
      }),
    );
    _ui.btnRoll.on(
      'click',
      this,
      leave((rune) => (rune.tpl.broke ? RuneChangePanel.getMe() : RuneChange.getMe()).showMe(rune)),
    );
    // One button with two uses: a rune chosen for forging is handed back to the forge, a worn one
    // is taken off its hero.
    _ui.btnMelt.on(
      'click',
      this,
      leave((rune) => (this._takeOff ? SysRef.runeForge.settingFruit(rune, true) : this._takeOffHero(rune))),
    );
    _ui.btnCom.on(
      'click',
      this,
      leave((rune) => stepFor(rune).go()),
    );
  }

  protected override renderInfo(): void {
    const { _info: rune, _ui } = this;
    const { attrs, baseInfo, lev, skills, tpl } = rune;
    showHead(_ui, rune, `${baseInfo.name}${lev ? `+${lev}` : ''}`);
    _ui.labCp.text = `评分 ${groupDigits(tpl.score)}`;
    for (const [list, own] of [
      [_ui.listAttr, linesOf(attrs)],
      [_ui.listInten, linesOf(gainsOf(rune))],
      [_ui.listRefine, linesOfRefine(rune)],
    ] as const) {
      list.array = own;
      // The parent holds the list together with its surroundings, so an empty list hides the whole
      // section.
      list.parent!.visible = own.length > 0;
      this.fit(list);
    }
    _ui.listSkill.array = skills;
    _ui.boxSkill.visible = skills.length > 0;
    this.fit(_ui.listSkill);
    _ui.labDesc.innerHTML = onInk(baseInfo.desc, 20);
    this._showButtons(rune);
  }

  private _showButtons(rune: Rune): void {
    const { _takeOff: isChosen, _ui } = this;
    const { runeManager } = SysRef;
    const isWorn = !isChosen && runeManager.wearerOf(rune.onlyid) !== null;
    // The bag is asked only when the rune isn't worn. A rune found in neither place gets no
    // buttons at all, as `boxOper` needs `isOwn`.
    const isOwn = isWorn || runeManager.exitBag(rune.onlyid);
    const step = stepFor(rune);
    const shown = {
      btnMelt: isWorn || isChosen,
      btnRoll: !isChosen && rune.tpl.attrLines.length > 0,
      btnAct: isWorn,
      // What only feeds others isn't forged.
      btnCom: !isChosen && !rune.tpl.isExp,
    };
    // The keys of `shown` are also the names of the buttons in the view, so both must change
    // together.
    for (const [name, visible] of Object.entries(shown)) _ui[name as keyof typeof shown].visible = visible;
    _ui.btnMelt.label = StrTools.getLocalText(Texts.TAKE_OFF);
    _ui.btnAct.label = StrTools.getLocalText(REPLACE);
    _ui.btnCom.label = step.label;
    _ui.imgTipCom.visible = step.dot ?? false;
    // Only the first rune of the bag is compared, so this relies on the bag being sorted by
    // falling quality. With a 4 in front, a rune of quality 3 gets the dot and one of quality 4
    // doesn't; an empty bag counts as 0.
    _ui.imgTipAct.visible = (runeManager.runeBag[0]?.tpl.quality ?? 0) > rune.tpl.quality;
    RDBinder.invite(this, REROLL_DOT, isWorn && !MyLogicData.isNotEnough(rollCostOf(rune.tpl)));
    // The last condition hides the box when none of its buttons would show.
    _ui.boxOper.visible =
      this._canOper && !this._hide && isOwn && !CardTool.hideBtn && Object.values(shown).includes(true);
  }

  private _takeOffHero({ onlyid }: Rune): void {
    const wearer = SysRef.runeManager.wearerOf(onlyid);
    // The wearer is looked up again at the click, and nothing is sent if the rune has come off
    // meanwhile.
    if (wearer) this.sendRpcNotice('3.77', { amuletonlyid: onlyid, cardonlyid: wearer.OnlyID });
  }

  /** As it is now; it closes when the rune is gone. */
  private _again(): void {
    const { _info: rune } = this;
    // A rune without an id of its own can't be looked up again, so its tip stays as it is instead
    // of closing.
    if (!Number(rune.onlyid)) return;
    const now = SysRef.runeManager.find(rune.onlyid);
    if (now) this.open(now, null, this._canOper, this._takeOff, this._hide);
    else this.closeMe();
  }
}
