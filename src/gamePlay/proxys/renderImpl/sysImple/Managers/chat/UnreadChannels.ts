import { localStore } from '#engine';
import { MyLogicData } from '#game';
import type { ChatLine } from './ChatLine';
import { ChatType } from './ChatType';

const { CITY, COUNTRY_WAR, CS, GUILD, WORLD } = ChatType;
/** Those that tell of new lines, in the order in which they are looked through. */
const TOLD: readonly number[] = [GUILD, WORLD, CITY, CS, COUNTRY_WAR];
const SEEN = 'chatTipTime';

/** Channels on which something was said since the player last looked, also before this login. */
export class UnreadChannels {
  private readonly _marked = new Set<number>();

  /** Of those that the player may read. */
  first(mayRead: (channel: number) => boolean): number | null {
    return TOLD.find((channel) => this._marked.has(channel) && mayRead(channel)) ?? null;
  }

  has(channel: number): boolean {
    return this._marked.has(channel);
  }

  mark(channel: number, sendTime: number): void {
    if (TOLD.includes(channel) && this._isNew(channel, sendTime)) this._marked.add(channel);
  }

  /** Lines of somebody whom the player avoids are gone: where no other one is new, there is nothing to tell. */
  check(linesOf: (channel: number) => readonly ChatLine[]): void {
    for (const channel of this._marked)
      if (!linesOf(channel).some(({ dwSendTime }) => this._isNew(channel, dwSendTime))) this._marked.delete(channel);
  }

  /** Nothing of it is there any more. */
  forget(channel: number): void {
    this._marked.delete(channel);
  }

  /** The player looks at it, or has until now. */
  see(channel: number): void {
    this._marked.delete(channel);
    if (TOLD.includes(channel)) localStore.setJSON(this._key, { ...this._seen, [channel]: MyLogicData.data.srvSysSec });
  }

  private _isNew(channel: number, sendTime: number): boolean {
    return sendTime > (this._seen[channel] ?? 0);
  }

  private get _key(): string {
    return `${SEEN}_${MyLogicData.roleOnlyId}`;
  }

  private get _seen(): Readonly<Record<number, number>> {
    return (localStore.getJSON(this._key) as Record<number, number> | null) ?? {};
  }
}
