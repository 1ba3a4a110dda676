import type { pbPassTaskGroup, pbPassTaskValue } from '#netData';
import { claimPlace } from '#src/game/orv/render/sysTools/utils/claims';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { TimeZLTpl } from './TimeZLTpl';

export interface PassTask {
  readonly tpl: TimeZLTpl;
  /** Its progress; null for none. */
  readonly ins: pbPassTaskValue | null;
  readonly isDone: boolean;
  readonly hasGot: boolean;
}

/** Tasks of a pass, as the server tells of them: a group for the day, one for the week. */
export class PassTasks {
  private readonly _groups = new Map<number, pbPassTaskGroup>();

  constructor(private readonly _mainId: () => number) {}

  set(groups: readonly pbPassTaskGroup[]): void {
    this._groups.clear();
    for (const group of groups) this._groups.set(group.type, group);
  }

  /** Single tasks have gone on. */
  update(groups: readonly pbPassTaskGroup[]): void {
    for (const { got, info, type } of groups) {
      const group = this._groups.get(type);
      if (!group) continue;
      const others = group.info.filter(({ trigger }) => !info.some((each) => each.trigger === trigger));
      this._groups.set(type, { ...group, info: [...others, ...info], got: [...new Set([...group.got, ...got])] });
    }
  }

  get types(): readonly number[] {
    return [...this._groups.keys()];
  }

  got(type: number, taskID: number): boolean {
    return this._groups.get(type)?.got.includes(taskID) ?? false;
  }

  /** Those to claim, then those to do, then those claimed; each by what they ask. */
  of(type: number): readonly PassTask[] {
    const group = this._groups.get(type);
    if (!group) return [];
    const { list } = TplTable.getTbl(TimeZLTpl).getTplInfo(0, { mainid: this._mainId(), type, round: group.round });
    const tasks = list.map((tpl) => {
      const ins = group.info.find(({ trigger }) => trigger === tpl.reqType) ?? null;
      return { tpl, ins, isDone: Number(ins?.num ?? 0) >= tpl.value, hasGot: this.got(type, tpl.taskID) };
    });
    return tasks.sort((a, b) => placeOf(a) - placeOf(b) || a.tpl.value - b.tpl.value);
  }
}

const placeOf = ({ hasGot, isDone }: PassTask): number => claimPlace({ canGet: isDone, hasGet: hasGot });
