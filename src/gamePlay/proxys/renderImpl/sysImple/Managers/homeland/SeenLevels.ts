import type { LocalStore } from '#engine';
import type { pbBuildingInfo } from '#netData';

/** The levels at which the player has last seen the buildings; this device remembers them. */
export class SeenLevels {
  private _levels: Record<number, number> | null = null;

  constructor(
    private readonly _store: Pick<LocalStore, 'get' | 'set'>,
    /** Of the role that plays: not known before the login. */
    private readonly _key: () => string,
  ) {}

  knows(type: number): boolean {
    return type in this._all;
  }

  of(type: number): number {
    return this._all[type] ?? 0;
  }

  see({ buildid, level }: Pick<pbBuildingInfo, 'buildid' | 'level'>): void {
    this._all[buildid] = level;
    this._store.set(this._key(), JSON.stringify(this._all));
  }

  private get _all(): Record<number, number> {
    this._levels ??= read(this._store.get(this._key()));
    return this._levels;
  }
}

function read(text: string | null): Record<number, number> {
  try {
    const levels: unknown = JSON.parse(text ?? '{}');
    return typeof levels === 'object' && levels ? { ...levels } : {};
  } catch {
    return {};
  }
}
