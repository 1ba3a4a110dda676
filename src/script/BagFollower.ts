import type { INoticeFollower } from '../game/orv/render/INoticeFollower';
import { NoticeWatcher } from '../game/orv/render/NoticeWatcher';
import { OrvRender } from '../game/orv/render/OrvRender';
import { WealthType } from '../gamePlay/proxys/logicImpl/types/WealthType';

const CALLS = ['updateBagWealth', 'itemCmdUpdateBagItem'] as const;
/** Ends each login, which tells of everything at once. */
const LOGGED_IN = '2.47';

/** Tells when the player has more or less of one item or currency. */
export class BagFollower implements INoticeFollower {
  private readonly _watchers = CALLS.map((name) => new NoticeWatcher(this, name));

  constructor(private readonly _changed: () => void) {}

  watch(id: number): void {
    // Of a currency's item the player has as much as of the currency.
    const coin = WealthType.isResItem(id);
    for (const watcher of this._watchers) {
      watcher.clear();
      watcher.add(id);
      if (coin) watcher.add(coin.id);
    }
  }

  start(): void {
    for (const name of CALLS) OrvRender.proxy?.registerCall(name, this);
    OrvRender.proxy?.registerNotice(LOGGED_IN, this);
  }

  stop(): void {
    for (const name of CALLS) OrvRender.proxy?.unregisterCall(name, this);
    OrvRender.proxy?.unregisterNotice(LOGGED_IN, this);
  }

  exeNotice(): void {
    this._changed();
  }

  getNoticeWatcher(name: string): NoticeWatcher | null {
    return this._watchers.find(({ cmd }) => cmd === name) ?? null;
  }

  getNoticeList(): string[] {
    return [];
  }

  getCallList(): string[] {
    return [];
  }
}
