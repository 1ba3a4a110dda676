/*
 * Lets the player pick one skill for each skill line of a rune and hands the full set to a
 * callback. choose starts a round with empty lines, and chooseFor is the round whose callback
 * sends the first skills to the server. Picks go through setSelect, which also moves on to the
 * next open line, and _sure ends the round only when no line is left open.
 */
import type { AttrPair } from '#game';
import { ManagerBase, RuneSkillTpl, SendMsgTools, SkillTpl, SysRef, TplTable, UIStage } from '#game';
import { fuwen3UI } from '#views';
import type { Rune } from './Rune';
import { skillIn } from './runeGrowth';

/** A line without a choice. */
const INCOMPLETE = 2191; // 请为每一条选好目标

/** Chooses a skill for each line of a rune that is broken through. */
export class RuneSkill extends ManagerBase<fuwen3UI> {
  private _rune: Rune | null = null;
  /**
   * One entry per skill line, null while the line is open. The entries are the very objects of
   * tpl.skillLines, since isSelect compares by identity.
   */
  private _chosen: readonly (AttrPair | null)[] = [];
  /** The line that is chosen for. */
  private _line = 0;
  private _done: (skills: readonly AttrPair[]) => void = () => {};

  constructor() {
    super(fuwen3UI);
  }

  override get holdsEdits(): boolean {
    return this._chosen.some(Boolean);
  }

  /** It was broken through, and has no skills since. */
  static isDue({ onlyid, skills, tpl }: Rune): boolean {
    // The ID 0 belongs to made-up runes, for which no request could be sent.
    return tpl.broke > 0 && !skills.length && Number(onlyid) !== 0;
  }

  /** As requests name them. */
  static indexesOf(skills: readonly AttrPair[]): number[] {
    const rows = TplTable.getTbl(RuneSkillTpl);
    // A skill without a row is left out, so the result can be shorter than the input.
    return skills.flatMap(({ type: id, value: lev }) => rows.getFirstTplInfo({ id, lev })?.index ?? []);
  }

  /** Its first skills since it was broken through. */
  chooseFor(rune: Rune): void {
    this.choose(rune, (skills) => {
      // The wearer is looked up on confirmation, not when the panel opens, as the rune may have
      // changed hands in between.
      const cardonlyid = SysRef.runeManager.wearerOf(rune.onlyid)?.OnlyID ?? 0;
      this.sendRpcNotice('3.150', { cardonlyid, amuletonlyid: rune.onlyid, skillindex: RuneSkill.indexesOf(skills) });
    });
  }

  choose(rune: Rune, done: (skills: readonly AttrPair[]) => void): void {
    this._rune = rune;
    this._chosen = rune.tpl.skillLines.map(() => null);
    this._line = 0;
    this._done = done;
    this.openMe();
  }

  isSelect(skill: AttrPair): boolean {
    return this._chosen.includes(skill);
  }

  /** For the line at hand, or not any more. */
  setSelect(skill: AttrPair): void {
    const { _line: line } = this;
    const isNew = !this.isSelect(skill);
    this._chosen = this._chosen.map((old, i) => (i === line && isNew ? skill : old?.type === skill.type ? null : old));
    const free = this._chosen.indexOf(null);
    if (isNew && free >= 0) this._line = free;
    this._render();
  }

  protected override initManager(): void {
    this.followOpen({ runesChanged: this._closeIfGone });
  }

  protected override initPanel(): void {
    const { btnSure, listPlace } = this._ui;
    UIStage.getMe().setFree(this);
    listPlace.on('select', this, (line: number) => {
      // _render sets selectedIndex itself; a select for the current line is dropped, so drawing
      // can't set off another drawing.
      if (line < 0 || line === this._line) return;
      this._line = line;
      this._render();
    });
    btnSure.on('click', this, this._sure);
  }

  protected override afterOpen(): void {
    this._render();
  }

  /** Another rune may have eaten it. */
  private _closeIfGone(): void {
    if (this._rune && !SysRef.runeManager.find(this._rune.onlyid)) this.closeMe();
  }

  private _render(): void {
    const { _chosen: chosen, _line: line, _rune: rune, _ui } = this;
    if (!rune) return;
    const rowOf = (skill: AttrPair, i: number): SkillTpl | null => {
      const { dwBaseId, dwLevel } = skillIn(rune.tpl, i, skill);
      return SkillTpl.queryByIDNLevel(dwBaseId, dwLevel);
    };
    _ui.listPlace.array = chosen.map((skill, i) => ({ skill: skill && rowOf(skill, i) }));
    _ui.listPlace.selectedIndex = line;
    _ui.listSkill.array = rune.tpl.skillLines[line].flatMap((skill) => {
      const row = rowOf(skill, line);
      return row ? [{ skill: row, isChosen: this.isSelect(skill), toggle: () => this.setSelect(skill) }] : [];
    });
    _ui.btnSure.disabled = chosen.includes(null);
  }

  private _sure(): void {
    const skills = this._chosen.flatMap((skill) => skill ?? []);
    if (skills.length < this._chosen.length) {
      SendMsgTools.messageLocalText(INCOMPLETE);
      return;
    }
    // The skills were gathered before closing, and the callback runs last.
    this.closeMe();
    this._done(skills);
  }
}
