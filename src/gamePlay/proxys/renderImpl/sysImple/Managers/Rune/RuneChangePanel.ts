/*
 * Rerolls one part of a rune at a time: the tab decides whether skills, attributes or refinements
 * are compared, paid for and requested. With `checkWish` ticked, the player first sets a target
 * for each line, kept in `_wishes` by line number, and the request carries these targets and needs
 * a guide item. Wishes fit only the page they were made on, so a change of tab or tick drops them.
 * `RerollPanel` does the common work, and `render` here adds the wish part on top.
 */
import type { AttrPair, ResultLine } from '#game';
import {
  AttrType,
  GamePlayTpl,
  ItemTpl,
  MyLogicData,
  OptionPanel,
  QueryTools,
  SendMsgTools,
  SkillTpl,
  StrTools,
  Texts,
} from '#game';
import { fuwen1UI } from '#views';
import type { Reroll } from './RerollPanel';
import { RerollPanel } from './RerollPanel';
import type { Rune } from './Rune';
import { refinedWords } from './Rune';
import type { Refinement, RuneAttrTpl } from './RuneAttrTpl';
import { RuneOper } from './RuneOper';
import { RuneSkill } from './RuneSkill';
import { attrRollCostOf, rollCostOf } from './rollCosts';
import { attrIn, skillIn } from './runeGrowth';

/**
 * The values are the tab indexes, and `opers` is keyed by them.
 */
const Page = { SKILLS: 0, ATTRS: 1, REFINE: 2 } as const;
/** The item that guides a roll of attributes. */
const GUIDE = 573; // 符文定向洗属性用的道具
/** The item that guides a roll of skills. */
const SKILL_GUIDE = 675; // 符文定向洗技能用的道具
const INCOMPLETE = 2191; // 请为每一条选好目标
const NO_GUIDE = 2192;
const NOT_YET = 63604006; // 五阶真文才能精炼
const WISH = '想要的属性';

const opers = {
  [Page.SKILLS]: { roll: RuneOper.ROLL_SKILLS, save: RuneOper.SAVE_SKILLS, wish: RuneOper.SKILLS_TO },
  [Page.ATTRS]: { roll: RuneOper.ROLL_ATTRS, save: RuneOper.SAVE_ATTRS, wish: RuneOper.ATTRS_TO },
  [Page.REFINE]: { roll: RuneOper.REFINE, save: RuneOper.SAVE_REFINEMENT, wish: RuneOper.REFINE_TO },
} as const;

/** Rolls skills, attributes and refinements of a rune that is broken through, each by itself or to what is wished for. */
export class RuneChangePanel extends RerollPanel<fuwen1UI> {
  /** By line: an attribute, or a skill and its level. */
  private _wishes: readonly (AttrPair | null)[] = [];

  constructor() {
    super(fuwen1UI);
  }

  /**
   * The tick outlasts closing, as only `afterOpen` resets it, so it counts as an edit only while
   * the panel is open.
   */
  override get holdsEdits(): boolean {
    return super.holdsEdits || (this.isOpen && this._isWishing);
  }

  private get _page(): 0 | 1 | 2 {
    // An index below 0, with no tab selected, counts as the skills page.
    return Math.max(Page.SKILLS, this._ui.tabPage.selectedIndex) as 0 | 1 | 2;
  }
  private get _isWishing(): boolean {
    return this._ui.checkWish.selected;
  }

  protected override initManager(): void {
    // What was wished for has come: it stands beside the old, where it can be saved.
    this.followOpen({
      '3.88': ({ thecode }) => {
        if (!thecode) this._ui.checkWish.selected = false;
      },
    });
    super.initManager();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { checkWish, tabPage } = this._ui;
    tabPage.on('select', this, () => {
      checkWish.selected = false;
      this._forget();
    });
    checkWish.on('change', this, this._forget);
  }

  protected override afterOpen(): void {
    // Reset before `super.afterOpen`, so that nothing it draws can show the wishes made for an
    // earlier rune.
    this._ui.checkWish.selected = false;
    this._wishes = [];
    super.afterOpen();
  }

  private _forget(): void {
    this._wishes = [];
    this.render();
  }

  protected rerollOf({ attrs, refine, skills, tmpattrs, tmprefine, tmpskills, tpl }: Rune): Reroll {
    switch (this._page) {
      case Page.ATTRS:
        return {
          now: { attrs },
          later: { attrs: tmpattrs },
          counts: false,
          costs: attrRollCostOf(tpl),
        };
      case Page.REFINE:
        // `closed` gets its words when `refineArr` is empty; a filled `magicArr` alone doesn't
        // open the page.
        return {
          now: { refine },
          later: { refine: tmprefine },
          counts: false,
          costs: tpl.rollCost,
          closed: tpl.refineArr.length ? '' : StrTools.getLocalText(NOT_YET),
        };
      default:
        // Of the three pages only this one sets `counts`, and only while no wish is ticked.
        return {
          now: { skills },
          later: { skills: tmpskills },
          counts: !this._isWishing,
          costs: rollCostOf(tpl),
        };
    }
  }

  protected request(rune: Rune, save: boolean) {
    const { roll, save: saves, wish } = opers[this._page];
    // Saving comes first, so it needs neither wishes nor a guide, even with the tick set.
    if (save) return { optype: saves };
    if (!this._isWishing) return { optype: roll };
    // Drops the gaps, so the length tells how many lines have a target. With two lines, `[null,
    // x]` leaves one and is refused.
    const wishes = this._wishes.flatMap((each) => each ?? []);
    if (!wishes.length || wishes.length < this._linesOf(rune).length) {
      SendMsgTools.messageLocalText(INCOMPLETE);
      return null;
    }
    if (MyLogicData.isNotEnough([{ id: this._guide, count: 1 }], NO_GUIDE)) return null;
    const isSkills = this._page === Page.SKILLS;
    // Skills go out as the indexes that `RuneSkill` works out, the others as attribute types.
    // Since every line is filled by now, the order is that of the lines.
    return { optype: wish, customAttrIndex: isSkills ? RuneSkill.indexesOf(wishes) : wishes.map(({ type }) => type) };
  }

  protected override render(): void {
    const { _rune: rune, _ui } = this;
    // Tabs and tick can call this before there is a rune to show.
    if (!rune) return;
    super.render();
    _ui.icnGuide.dataSource = { dwBaseId: this._guide, dwCount: 1 };
    _ui.labGuide.text = `${ItemTpl.queryByID(this._guide)?.name} ${QueryTools.getItemCountByID(this._guide)}/1`;
    _ui.boxWish.visible = this._isWishing;
    _ui.boxPairs.visible = !this._isWishing;
    // Must follow `super.render`, whose buttons it changes: a wish has nothing to save yet, so the
    // roll button takes the middle alone.
    if (this._isWishing) {
      _ui.btnSave.visible = false;
      _ui.btnRoll.x = _ui.btnRoll.parent!.width / 2;
    }
    _ui.listWish.array = this._linesOf(rune).map((line, i) => {
      // Undefined for each line right after `_forget`, which leaves an empty array.
      const wish = this._wishes[i];
      return {
        old: this._oldAt(rune, i),
        wish: wish ? this._words(rune, wish, i) : '',
        choose: () => this._choose(rune, line, i),
      };
    });
  }

  private get _guide(): number {
    // 573 and 675 are ids of game settings, and the value found there is the id of the item.
    return GamePlayTpl.queryValueByID(this._page === Page.SKILLS ? SKILL_GUIDE : GUIDE);
  }

  /** What each line can be. */
  private _linesOf({ tpl }: Rune): readonly (readonly AttrPair[])[] {
    if (this._page === Page.SKILLS) return tpl.skillLines;
    if (this._page === Page.ATTRS) return tpl.attrLines.map((line) => line.map((attr) => attrIn(tpl, attr)));
    // An empty pool makes no line, so a kind with only one of the two pools has one line to fill.
    return [tpl.refineArr, tpl.magicArr].filter(({ length }) => length).map(bestOfEach);
  }

  private _oldAt({ attrs, refine, skills, tpl }: Rune, line: number): string {
    const skill = skills[line];
    if (this._page === Page.SKILLS) return skill ? skillWords(skill.dwBaseId, skill.dwLevel) : '';
    // Matched by position: what was rolled at an index belongs to the line with that index.
    const attr = (this._page === Page.ATTRS ? attrs : refine)[line];
    return attr ? attrWords(attr, tpl) : '';
  }

  private _words({ tpl }: Rune, wish: AttrPair, line: number): string {
    if (this._page !== Page.SKILLS) return attrWords(wish, tpl);
    const { dwBaseId, dwLevel } = skillIn(tpl, line, wish);
    return skillWords(dwBaseId, dwLevel);
  }

  private _choose(rune: Rune, line: readonly AttrPair[], i: number): void {
    if (this._page === Page.SKILLS) {
      // `RuneSkill` returns the skills for all lines at once, which replace the whole of
      // `_wishes`; the other pages set one line at a time.
      RuneSkill.getMe().choose(rune, (skills) => this._wish(skills));
      return;
    }
    // Filled up with null to one entry for each line, because `with` throws for an index past the
    // end. With two lines and no wishes yet, choosing for the second gives `[null, wish]`.
    const lines = this._linesOf(rune).map((_, at) => this._wishes[at] ?? null);
    OptionPanel.getMe().choose(
      WISH,
      line.map((attr) => asLine(attr, rune.tpl)),
      (index) => this._wish(lines.with(i, line[index])),
    );
  }

  private _wish(wishes: readonly (AttrPair | null)[]): void {
    this._wishes = wishes;
    // The choice may come back after this panel has closed; `afterOpen` then throws it away.
    if (this.isOpen) this.render();
  }
}

/** Each type once, as high as it gets. */
const bestOfEach = (pool: readonly Refinement[]): Refinement[] => {
  const best = new Map<number, Refinement>();
  // Values of 100, 300 and 200 for one type leave the 300. An entry of 0 or less is never taken,
  // and types keep the order in which they first got an entry.
  for (const entry of pool) if (entry.value > (best.get(entry.type)?.value ?? 0)) best.set(entry.type, entry);
  return [...best.values()];
};

const asLine = (attr: AttrPair, tpl: RuneAttrTpl): ResultLine => ({
  key: attr.type,
  name: AttrType.toName(attr.type, false),
  value: attr.value,
  words: refinedWords(tpl, attr),
});
const attrWords = (attr: AttrPair, tpl: RuneAttrTpl): string =>
  `${AttrType.toName(attr.type, false)} ${refinedWords(tpl, attr)}`;
const skillWords = (id: number, level: number): string =>
  `${SkillTpl.queryByIDNLevel(id, level)?.name} ${StrTools.getLocalText(Texts.LEVEL, [level])}`;
