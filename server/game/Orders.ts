import type { Answers, Lack, Pledge } from '../Answers';
import { postOf } from '../players/Post';
import { fenOf } from '../shops/fenOf';
import type { Role } from './Role';
import type { Samples } from './Samples';

/** What somebody has tapped for, and what they saw then. */
export interface Order {
  /** Its row of "mydb_recharge_tbl". */
  readonly recharge: number;
  /** What the client said of it. */
  readonly exts: string;
  /** Fen; a later price is none of its business. */
  readonly price: number;
  /** Server seconds. */
  readonly time: number;
  readonly pledges: Pledges;
  readonly day: Day;
}

/** One on which something was ordered. */
interface Day {
  /** What it has left behind, once it is over. */
  lacks: readonly Lack[] | null;
  /** Fen that came after it. */
  late: number;
}

/** What is sold only for a while, by who sells it. */
type Pledges = ReadonlyMap<Answers, Pledge>;

/** All that a player buys for money, which may come long after the tap: what was shown then is what comes. */
export class Orders {
  /** By row, when each was paid, and until when it was sold. */
  private readonly _paid = new Map<number, { readonly time: number; readonly until: number }[]>();
  private _today: Day | null = null;

  constructor(
    private readonly _role: Role,
    private readonly _samples: Samples,
  ) {}

  /** Null when it isn't for sale. */
  pledgesOf(recharge: number, exts = ''): Pledges | null {
    const pledges = new Map<Answers, Pledge>();
    for (const sample of this._samples.with('sells')) {
      const pledge = sample.sells?.(recharge, exts);
      if (!pledge) return null;
      if (pledge !== true) pledges.set(sample, pledge);
    }
    return pledges;
  }

  /** Null when it isn't for sale. */
  place(recharge: number, exts = ''): Order | null {
    // Just after midnight the new day sells.
    this._role.turnDay();
    const pledges = this.pledgesOf(recharge, exts);
    if (!pledges) return null;
    this._today ??= { lacks: null, late: 0 };
    return { recharge, exts, price: fenOf(this._role, recharge), time: this._role.now, pledges, day: this._today };
  }

  /** What was ordered on it and is still to be paid counts for it. */
  endDay(): void {
    if (this._today) this._today.lacks = this._samples.with('lacks').flatMap((sample) => sample.lacks?.() ?? []);
    this._today = null;
  }

  /** Its money has come. False when nothing is left of it: others were paid for meanwhile. */
  settle(order: Order): boolean {
    const { exts, pledges, recharge, time } = order;
    const { _role: role } = this;
    role.turnDay();
    const goods = [...pledges.values()].filter(({ items }) => items);
    const { left = 1, until = 0 } = goods[0] ?? { left: 0 };
    const isOver = [...pledges.values()].some((pledge) => pledge.until <= role.now);
    // Its row may have gone meanwhile.
    const isInTime = !isOver && fenOf(role, recharge) > 0 && this.pledgesOf(recharge, exts) !== null;
    const paid = this._paid.get(recharge) ?? [];
    const others = paid.filter((each) => each.time >= time && each.until === until).length;
    if (!isInTime && others >= left) return false;
    this._paid.set(recharge, [...paid, { until, time: role.now }]);
    this.deliver(recharge, exts, time, isInTime ? new Map() : pledges);
    const items = [...(isInTime ? [] : goods.map((pledge) => pledge.items)), ...this._reachedBy(order)];
    if (items.length) this._send(recharge, items.join('|'));
    return true;
  }

  /** Together with what came late before. */
  private _reachedBy({ day, price }: Order): string[] {
    if (!day.lacks) return [];
    const before = day.late;
    day.late += price;
    return day.lacks.filter(({ fen }) => fen > before && fen <= day.late).map(({ items }) => items);
  }

  /** Tells all who have to do with it, but for those whose pledge is over. */
  deliver(recharge: number, exts = '', time = this._role.now, over: Pledges = new Map()): void {
    // Who pays in another app has often lost the line meanwhile.
    this._role.unseen.during(() => {
      for (const sample of this._samples.with('paid'))
        if (!over.has(sample)) this._samples.tellOne(sample, 'paid', recharge, exts, time);
    });
    this._role.reckon();
  }

  private _send(recharge: number, items: string): void {
    const name = this._role.row('mydb_recharge_tbl', recharge)?.['备注|s'];
    const text = `《${name}》的钱来晚了一步。按你付款那会儿算，该有的随信送到。`;
    postOf(this._role).send(this._role, { title: '晚到的付款', text, items });
  }
}
