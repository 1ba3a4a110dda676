import type { Player } from '#sample';

const Perk = { DONE: 0, MISSING: 2, GOT: 3, FULL: 4, TOO_FEW: 5, LIMIT: 7 } as const;
const INVITATIONS = 2;
/** Goals of the window for invitations stand above this. */
const GOALS = 100;
/** Goals for the invitations of a day. */
const TODAY = 101;
const MOST_A_DAY = 5;

/** Friends whom a player has invited, and what channels give once. */
export class Invitations {
  /** How often each was claimed. */
  private readonly _perks = new Map<number, number>();
  private _invitedToday = 0;
  private _invited = 0;

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('28.96', {
      daytimes: this._invitedToday,
      alltimes: this._invited,
      log: [...this._perks].map(([key, get]) => ({ key, get })),
    });
  }

  claim(type: number, order: number): number {
    const perk = this._perkOf(type, order);
    if (!perk) return Perk.MISSING;
    const had = this._perks.get(perk.key) ?? 0;
    if (had >= perk.most) return Perk.GOT;
    if (!perk.isReached) return Perk.TOO_FEW;
    this._perks.set(perk.key, had + 1);
    this._player.award(perk.items);
    return Perk.DONE;
  }

  /** Of the day's invitations: reached, and not claimed. */
  dueGoals(): string[] {
    return this._player.table('mydb_yaoqingyouli_tbl').flatMap((row) => {
      const goal = this._perkOf(TODAY, row['序号|d']);
      return goal?.isReached && !this._perks.has(goal.key) ? [goal.items] : [];
    });
  }

  /** What friends who came add to every hero. */
  get attrs(): string | undefined {
    const rows = this._player.table('mydb_yaoqingshuxing_tbl');
    return rows.findLast((row) => row['人数|d'] <= this._invited)?.['属性|s'];
  }

  startDay(): void {
    this._invitedToday = 0;
    for (const key of this._perks.keys()) if (Math.floor(key / 1000) === TODAY) this._perks.delete(key);
  }

  invite(): number {
    if (this._invitedToday >= MOST_A_DAY) return Perk.LIMIT;
    this._invitedToday++;
    this._invited++;
    this._player.allStrengthChanged();
    return Perk.DONE;
  }

  /** A perk, or a goal for invitations: its key, its reward, how often it can be had and whether it is reached. */
  private _perkOf(type: number, order: number) {
    if (type > GOALS) {
      const goal = this._player.row('mydb_yaoqingyouli_tbl', order);
      if (goal?.['类型|d'] !== type - GOALS) return undefined;
      const count = type === TODAY ? this._invitedToday : this._invited;
      return { key: 1000 * type + order, items: goal['奖励内容|s'], most: 1, isReached: count >= goal['邀请次数|d'] };
    }
    const row = this._player.rowWith('mydb_wechat_tbl', { '功能|d': type, '类型|d': order });
    if (!row) return undefined;
    const isInvitation = type === INVITATIONS;
    const most = isInvitation ? 1 : Math.max(1, row['累计邀请次数|d']);
    const isReached = !isInvitation || this._invited >= row['累计邀请次数|d'];
    return { key: row['序号|d'], items: row['对应奖励|s'], most, isReached };
  }
}
