import type { MainIconStatus } from '#netData';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { ActivityMainTpl } from '../activity/ActivityMainTpl';
import { isTooYoungFor } from '../activity/BegunEvents';
import { getSubKey } from './getSubKey';

/** Which activities run now, as the server lists them. */
export class OpenActivities {
  infos: readonly MainIconStatus[] = [];
  private _byKey: Map<string, ActivityMainTpl[]> | null = null;

  /** All activities that a tab can stand for, running or not. */
  rowsOf(subKey: string): readonly ActivityMainTpl[] {
    this._byKey ??= groupByKey(TplTable.getTbl(ActivityMainTpl).getFlattenList());
    return this._byKey.get(subKey) ?? [];
  }

  isActivity(subKey: string): boolean {
    return this.rowsOf(subKey).length > 0;
  }

  /** The one that runs under this tab. */
  running(subKey: string): ActivityMainTpl | null {
    return this.rowsOf(subKey).findLast((row) => this.isRunning(row)) ?? null;
  }

  isRunning({ type, mainID }: ActivityMainTpl): boolean {
    return this.infos.some(({ mainid, subid }) => mainid === type && subid.includes(mainID));
  }

  /** Whether any of a main type runs; with `isNeedLevelLimited`, one that the player may see. */
  isTypeRunning(type: number, isNeedLevelLimited: boolean): boolean {
    const info = this.infos.find(({ mainid }) => mainid === type);
    if (!info || !isNeedLevelLimited) return !!info;
    const table = TplTable.getTbl(ActivityMainTpl);
    return info.subid.some((mainID) => {
      const row = table.getTplInfo(mainID);
      return !!row && !isTooYoungFor(row);
    });
  }
}

function groupByKey(rows: readonly ActivityMainTpl[]): Map<string, ActivityMainTpl[]> {
  const groups = new Map<string, ActivityMainTpl[]>();
  for (const row of rows) {
    const key = getSubKey(row.funId, row.subType);
    groups.set(key, [...(groups.get(key) ?? []), row]);
  }
  return groups;
}
