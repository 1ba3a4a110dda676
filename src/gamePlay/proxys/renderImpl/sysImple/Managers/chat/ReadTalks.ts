import { localStore } from '#engine';
import { MyLogicData } from '#game';
import type { Int64 } from '#netData';

const READ = 'chatRead';
/** Talks that the device remembers. */
const MOST = 30;

/** The latest line of each private talk that the player has read, also before this start: the server tells the last ones again. */
export class ReadTalks {
  has(partner: Int64, sendTime: number): boolean {
    return this._talks.some(([id, time]) => id === `${partner}` && time >= sendTime);
  }

  read(partner: Int64, sendTime: number): void {
    if (this.has(partner, sendTime)) return;
    const others = this._talks.filter(([id]) => id !== `${partner}`);
    localStore.setJSON(this._key, [...others, [`${partner}`, sendTime]].slice(-MOST));
  }

  private get _key(): string {
    return `${READ}_${MyLogicData.roleOnlyId}`;
  }

  private get _talks(): readonly (readonly [id: string, time: number])[] {
    const kept = localStore.getJSON(this._key);
    return Array.isArray(kept) ? (kept.filter(Array.isArray) as [string, number][]) : [];
  }
}
