import type { moxingziyuanUI } from '#editorViews';
import type { Holds, TextInput } from '#engine';
import { ClipBoard, SendMsgTools, SkillTpl, SysRef } from '#game';
import type { Argument, Row } from './skillRow';
import { argumentsOf, asTable, copyOf, write } from './skillRow';
import { trialOf } from './trialOf';

/** Changes the rows of skills in memory: all battles use them until the game is loaded again. */
export class SkillBench {
  /** By level. */
  private _curSkillTpls: Readonly<Record<string, SkillTpl>> | null = null;
  /** By skill, the level that was changed first, as it was. */
  private readonly _origSkillTplDic = new Map<number, Row>();

  constructor(private readonly _ui: moxingziyuanUI) {
    _ui.listSkillArgs.onRender(this, this._follow);
  }

  loadSkillTpl(): void {
    const { iSkillID, iptSkillLv } = this._ui;
    if (!iSkillID.text) {
      SendMsgTools.message('先输入技能id');
      return;
    }
    const rows = SkillTpl.queryByID(Number(iSkillID.text));
    if (!rows) {
      SendMsgTools.message('无法查到技能信息，确认id是否正确');
      return;
    }
    const row = this._levelOf(rows, iptSkillLv.text);
    if (!row) return;
    this._curSkillTpls = rows;
    this._show(row);
  }

  /** False when there is nothing to change. */
  modSkill(): boolean {
    const row = this._row;
    if (!row) return false;
    if (!this._origSkillTplDic.has(row.id)) this._origSkillTplDic.set(row.id, copyOf(row));
    for (const argument of this._arguments) write(row, argument);
    SendMsgTools.message('技能参数已修改');
    return true;
  }

  resetSkill(): void {
    const rows = this._curSkillTpls;
    if (!rows) {
      SendMsgTools.message('需先加载技能表数据');
      return;
    }
    const id = Number(this._ui.labSkillID.text);
    const original = this._origSkillTplDic.get(id);
    if (!original) {
      SendMsgTools.message('未修改过技能，无需重置');
      return;
    }
    const row = rows[original.level];
    for (const argument of argumentsOf(original)) write(row, argument);
    this._origSkillTplDic.delete(id);
    this._ui.iptSkillLv.text = `${row.level}`;
    this._show(row);
    SendMsgTools.message('技能参数已重置');
  }

  /** What differs from the table, to be pasted there. */
  copySkill(): void {
    const row = this._row;
    if (row) ClipBoard.getMe().copy(asTable(row, this._arguments));
  }

  /** In a battle of its own, with what stands in the fields. The editor comes back after it. */
  playSkill(): void {
    const row = this._row;
    if (row && this.modSkill()) SysRef.combatChlgManager.handleChlgCombat(trialOf(row), true);
  }

  private get _arguments(): readonly Argument[] {
    return this._ui.listSkillArgs.array as readonly Argument[];
  }

  /** The level that is asked for, of the skill that is shown. */
  private get _row(): SkillTpl | null {
    if (this._curSkillTpls) return this._levelOf(this._curSkillTpls, this._ui.iptSkillLv.text);
    SendMsgTools.message('需先加载技能表数据');
    return null;
  }

  private _levelOf(rows: Readonly<Record<string, SkillTpl>>, level: string): SkillTpl | null {
    if (!Object.hasOwn(rows, level)) SendMsgTools.message(`这技能有${level}级?`);
    return rows[level] ?? null;
  }

  private _show(row: SkillTpl): void {
    const { labSkillID, labSkillName, listSkillArgs } = this._ui;
    labSkillID.text = `${row.id}`;
    labSkillName.text = `${row.name} ${row.level}级`;
    listSkillArgs.array = argumentsOf(row);
  }

  /** What is typed stays when its cell shows something else. */
  private _follow(cell: Holds<{ readonly value: TextInput }>, index: number): void {
    const input = cell.nodes.value;
    const argument = this._arguments[index];
    input.off('change', this);
    input.on('change', this, () => {
      argument.value = input.text;
    });
  }
}
