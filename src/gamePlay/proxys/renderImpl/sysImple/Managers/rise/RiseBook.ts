import type { AttrEntry, SkillEntry } from '#game';
import { AttrType, CardRiseTpl, CardStarTask, CardTool, CardTpl, TplTable } from '#game';

/** How far a hero has come: its form, and which steps of the form's realm it has done. */
interface Ascent {
  readonly cardID: number;
  /** Bit i: the step at i is done. */
  readonly task: number;
}

/** The steps of all heroes that ascend. */
export class RiseBook {
  private _steps: ReadonlyMap<number, readonly CardRiseTpl[]> | null = null;

  /** In their order; none for heroes that don't ascend. */
  stepsOf(cardID: number): readonly CardRiseTpl[] {
    this._steps ??= group(TplTable.getTbl(CardRiseTpl).getFlattenList());
    return this._steps.get(cardID) ?? [];
  }

  /** What all steps so far have given, those of lower realms included. The star tasks of this realm count as such. */
  attrsOf(ascent: Ascent): AttrEntry[] {
    const here = this._doneHere(ascent).map(({ riseAttr }) => riseAttr);
    const before = this._doneBefore(ascent).flatMap(({ attr, fixAttr, riseAttr }) => [attr, fixAttr, riseAttr]);
    return AttrType.combineAttrs(
      [],
      [...here, ...before].flatMap((text) => AttrType.splitAsPair(text)),
    );
  }

  /** Its immortal art, as the last step has left it. */
  skillOf(ascent: Ascent): SkillEntry | null {
    const done = [...this._doneBefore(ascent), ...this._doneHere(ascent)].at(-1);
    const [dwBaseId, dwLevel] = (done?.riseSkill ?? '').split('_').map(Number);
    return dwBaseId ? { dwBaseId, dwLevel } : null;
  }

  private _doneHere({ cardID, task }: Ascent): CardStarTask[] {
    return tasksOf(this.stepsOf(cardID).filter(({ taskLev }) => (task >> (taskLev - 1)) & 1));
  }
  private _doneBefore({ cardID }: Ascent): CardStarTask[] {
    const { sign = 0, star = 0 } = CardTpl.queryByID(cardID) ?? {};
    if (star <= CardTool.riseStar) return [];
    const lower = CardTpl.queryBySign(sign).filter((form) => form.star >= CardTool.riseStar && form.star < star);
    return tasksOf(lower.flatMap(({ id }) => this.stepsOf(id)));
  }
}

const tasksOf = (steps: readonly CardRiseTpl[]): CardStarTask[] =>
  steps.flatMap(({ task }) => CardStarTask.queryByID(task) ?? []);

function group(rows: readonly CardRiseTpl[]): Map<number, CardRiseTpl[]> {
  const steps = new Map<number, CardRiseTpl[]>();
  for (const row of rows) steps.set(row.cardID, [...(steps.get(row.cardID) ?? []), row]);
  for (const list of steps.values()) list.sort((a, b) => a.taskLev - b.taskLev);
  return steps;
}
