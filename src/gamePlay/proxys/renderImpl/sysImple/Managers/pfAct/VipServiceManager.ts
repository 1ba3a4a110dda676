import type { ItemEntry } from '#game';
import { ItemTool, ManagerBase, SendMsgTools, SysRef } from '#game';
import type { stWechatSync } from '#netData';

declare module '#game' {
  interface LocalNotices {
    /** What the player has done or claimed on the channel has changed. */
    perksChanged: null;
  }
}

/** A reward of a channel's perks, as the server knows it. */
interface Perk {
  readonly id: number;
  readonly fun: number;
  readonly index: number;
}

/** Claims rewards of the channel's perks, and knows which the player has had. */
export class VipServiceManager extends ManagerBase {
  private _state: stWechatSync | null = null;

  protected override initManager(): void {
    this.follow({
      '28.95': ({ errcode }) => errcode && SendMsgTools.msgByOper('28.95', errcode),
      '28.96': (state) => {
        this._state = state;
        SysRef.sendCall('perksChanged', null);
      },
    });
  }

  /** With a count it adds so many invitations; without one it claims the reward. */
  sendOper({ fun: type, index: order }: Omit<Perk, 'id'>, addtimes = 0): void {
    SysRef.earned.send('28.95', { type, order, addtimes });
  }

  itemsOf(tpl: { readonly rwd: string } | null): readonly ItemEntry[] {
    return ItemTool.splitAsItems(tpl?.rwd ?? '');
  }

  rwdGot(id: number): boolean {
    return this.rwdGotNum(id) > 0;
  }
  rwdGotNum(id: number): number {
    return this._state?.log.find(({ key }) => Number(key) === id)?.get ?? 0;
  }
  get todayShareNum(): number {
    return this._state?.daytimes ?? 0;
  }
  /** All times that the player has invited others. */
  get totalShareNum(): number {
    return this._state?.alltimes ?? 0;
  }
}
