/*
 * Fills a tip with a grimoire's head, attributes, skills and description, and shows the buttons
 * that apply to it. Each button closes the tip first, then sends a request through the manager or
 * opens the panel for the next step. The same tip serves books that the player does not own, so
 * the row of buttons depends on finding the book in the manager's bag.
 */
import type { SkillTpl } from '#game';
import { CardTool, linesOf, onInk, ReturnsPanel, StrTools, SysRef, showHead, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { modianxiangqingUI } from '#views';
import type { Grimoire } from './Grimoire';
import { ownSkills, pairSkills, readGrimoire } from './Grimoire';
import { GrimoiresCmd } from './GrimoiresCmd';
import { GrimoiresUpLevelPanel } from './GrimoiresUpLevelPanel';

const SUPPORTS = 2026; // 辅助魔典
const LEADS = 2027; // 主魔典
const worded = ({ name }: SkillTpl, does: string): string => `{c:#FFD16D ${name}}{br}${does}`;

/** Explains a grimoire, and offers what can be done with it. */
export class GrimoiresTips extends TipsBase<modianxiangqingUI, Grimoire> {
  constructor() {
    super(modianxiangqingUI);
  }

  /** One on a shelf or among gifts. */
  openItem(id: number): void {
    // A level 1 book made up for display, worn by nobody. If the tables have no row for it,
    // nothing opens.
    const book = readGrimoire({ id, lev: 1, onlyid: 0, cardonlyid: 0, cardpos: 0 });
    if (book) this.open(book);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnOff, btnReset, btnUpLevel } = this._ui;
    // The book is read at the moment of the tap, so listeners attached once act on whichever book
    // the tip holds then.
    const leave = (go: (book: Grimoire) => void) => (): void => {
      this.closeMe();
      go(this._info);
    };
    btnOff.on(
      'click',
      this,
      leave(({ cardpos, onlyid }) =>
        SysRef.grimoiresManager.operate(GrimoiresCmd.GRIMOIRES_OPERATE_EQUIP, onlyid, { cardonlyid: 0, cardpos }),
      ),
    );
    btnReset.on('click', this, leave(askReset));
    btnUpLevel.on(
      'click',
      this,
      leave((book) => GrimoiresUpLevelPanel.getMe().open(book)),
    );
  }

  protected override renderInfo(): void {
    const { _info: book, _ui } = this;
    const { grimoiresTpl: tpl } = book;
    showHead(_ui, book);
    // A type other than 0 is the leading kind, 0 the supporting one.
    _ui.labRole.text = `${StrTools.toStr(tpl.type ? LEADS : SUPPORTS)} · ${tpl.level}级`;
    _ui.labCp.text = `评分 ${groupDigits(tpl.cp)}`;
    _ui.listAttr.array = linesOf(tpl.attr);
    this.fit(_ui.listAttr);
    const [own] = ownSkills(tpl);
    const [pair] = pairSkills(tpl);
    // The first skill of each list is shown. At level 1 there is no own skill yet and offDesc
    // takes its place; the pair skill adds a second paragraph when the row has one.
    const skills = [own ? worded(own, tpl.skillDesc) : tpl.offDesc, ...(pair ? [worded(pair, pair.effDesc)] : [])];
    _ui.labSkill.innerHTML = onInk(skills.join('{br}{br}'), 20);
    this.fit(_ui.labSkill);
    _ui.labDesc.innerHTML = onInk(book.baseInfo.desc, 20);
    this.fit(_ui.labDesc);
    // Here 0 in cardonlyid means that no hero wears it, so there is nothing to take off.
    _ui.btnOff.visible = book.cardonlyid > 0;
    _ui.btnReset.visible = tpl.resetItem.length > 0;
    _ui.btnUpLevel.visible = tpl.costCnt > 0;
    _ui.imgTipUp.visible = GrimoiresUpLevelPanel.checkTip(book);
    const isOwn = SysRef.grimoiresManager.find(book.onlyid) !== null;
    const buttons = [_ui.btnOff, _ui.btnReset, _ui.btnUpLevel];
    // All conditions must hold: the tip allows operations, the book is the player's, at least one
    // button applies, and for a worn book the opened hero may be changed. A free book skips that
    // last check, so one with a costCnt of 5 still shows its upgrade button.
    _ui.boxOper.visible =
      this._canOper &&
      isOwn &&
      buttons.some(({ visible }) => visible) &&
      (!book.cardonlyid || CardTool.openCardCanOper());
  }
}

/** It forgets what it has read: all copies come back. */
export function askReset({ baseInfo, grimoiresTpl, onlyid }: Grimoire): void {
  const words = `《${baseInfo.name}》会回到1级，读过的都还给你：`;
  // The reset request goes out from the callback handed to the panel, not when the question is
  // opened.
  ReturnsPanel.getMe().ask({ title: '重置魔典', act: '重置', words, items: grimoiresTpl.resetItem }, () =>
    SysRef.grimoiresManager.operate(GrimoiresCmd.GRIMOIRES_OPERATE_RESET, onlyid),
  );
}
