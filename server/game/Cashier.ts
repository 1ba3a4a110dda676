import { postOf } from '../players/Post';
import { isAccountOf } from './isAccountOf';
import type { Order } from './Orders';
import type { Realm } from './Realm';
import type { Role } from './Role';

/** What anybody has of test money, in yuan. */
const TEST_MONEY = 100_000;
const VOUCHERS = { paid: 0, refused: 1 } as const;

/** Who can buy: those of one server or of all. */
interface Players extends Pick<Realm, 'rules' | 'start'> {
  readonly roles: readonly Role[];
}

/** Where a channel would take money: test money, and vouchers. What was paid for comes by the game server. */
export class Cashier {
  /** Fen, by the role's id. */
  private readonly _vouchers = new Map<string, number>();
  /** By the number that a channel knows them by. */
  private readonly _orders = new Map<string, { readonly role: Role; readonly order: Order }>();
  /** What payments were answered: one that arrives again is not charged again. */
  private readonly _answers = new Map<string, object>();

  constructor(private readonly _world: Players) {}

  /** What a player has, and the number of their order if they are about to pay for something. */
  balance(body: string): object {
    const { exts, goodsid, roleid } = JSON.parse(body);
    const role = this._roleOf(roleid);
    return { cmd: 1, balance: TEST_MONEY, order: role && this._open(role, goodsid, exts) };
  }

  pay(body: string): object {
    const { exts, goodsid, order, pays, roleid } = JSON.parse(body);
    if (!pays) return { body: '付款失败，没有扣款' };
    return this._once(order && `money ${roleid} ${order}`, () => ({
      body: this._deliver(order, { exts, goodsid, roleid }) ? '付款成功' : '这件商品现在买不到，没有扣款',
    }));
  }

  /** What was ordered under this number, or else what is for sale now. */
  private _deliver(number: unknown, { exts, goodsid, roleid }: Readonly<Record<string, unknown>>): boolean {
    const known = this._known(number, { goodsid, roleid });
    return known ? known.role.orders.settle(known.order) : this._sell(roleid, goodsid, exts);
  }

  /** Nobody pays by an order of somebody else. */
  private _known(number: unknown, { goodsid, roleid }: Readonly<Record<string, unknown>>) {
    const known = this._orders.get(`${number}`);
    const isTheirs = `${known?.role.id}` === `${roleid}` && `${known?.order.recharge}` === `${goodsid}`;
    return isTheirs ? known : undefined;
  }

  /** A channel asks for an order, which it then lets the player pay. */
  order(body: string): object {
    const { accountid, exts, goodsid, rolenameinfo, zoneid } = JSON.parse(body);
    const role = this._world.roles
      .filter(({ account }) => isAccountOf(account, `${accountid}`))
      .filter(({ zone }) => !zoneid || `${zone}` === `${zoneid}`)
      .find(({ name }) => name === rolenameinfo);
    const id = role && this._open(role, goodsid, exts);
    if (!id) return { code: 1, msg: '这件商品现在买不到' };
    const price = this._orders.get(id)!.order.price / 100;
    return { code: 0, order_id: id, product_id: `${goodsid}`, price, role_id: `${role.id}` };
  }

  /** The channel has the money: what it was for comes once, or vouchers of its price where other orders have taken all of it. */
  settle(body: string): object {
    const { order_id } = JSON.parse(body);
    const open = this._orders.get(`${order_id}`);
    if (!open) return { code: 1 };
    return this._once(`channel ${order_id}`, () => {
      if (!open.role.orders.settle(open.order)) this._refund(open.role, open.order.price / 100);
      return { code: 0 };
    });
  }

  private _refund(role: Role, yuan: number): void {
    this.grant(role.id, yuan);
    postOf(role).send(role, {
      title: '付款换成了代金券',
      text: `钱到的时候，那件商品已经卖完了。${yuan}元都换成了代金券，下次买东西时可以先用它付。`,
    });
  }

  /** Gives a player vouchers, in yuan. */
  grant(roleid: unknown, yuan: number): void {
    this._vouchers.set(`${roleid}`, this._quotaOf(roleid) + 100 * yuan);
  }

  voucher(body: string): object {
    const { exts, goodsid, order, roleid, type } = JSON.parse(body);
    const role = this._roleOf(roleid);
    if (type !== 'pay') {
      const number = role && goodsid ? this._open(role, goodsid, exts) : undefined;
      return { code: VOUCHERS.paid, quota: this._quotaOf(roleid), order: number };
    }
    return this._once(order && `vouchers ${roleid} ${order}`, () => {
      const price = this._known(order, { goodsid, roleid })?.order.price ?? this._priceOf(goodsid);
      return this._payByVouchers(roleid, price, () => this._deliver(order, { exts, goodsid, roleid }));
    });
  }

  private _payByVouchers(roleid: unknown, price: number | undefined, deliver: () => boolean): object {
    const quota = this._quotaOf(roleid);
    if (price === undefined || price > quota || !deliver()) return { code: VOUCHERS.refused, quota };
    this._vouchers.set(`${roleid}`, quota - price);
    return { code: VOUCHERS.paid, quota: quota - price };
  }

  private _once(order: string, answer: () => object): object {
    const known = this._answers.get(order) ?? answer();
    if (order) this._answers.set(order, known);
    return known;
  }

  private _quotaOf(roleid: unknown): number {
    return this._vouchers.get(`${roleid}`) ?? 100 * (this._world.start.vouchers ?? 0);
  }

  /** Fen. */
  private _priceOf(goodsid: unknown): number | undefined {
    return this._world.rules.book.row('mydb_recharge_tbl', Number(goodsid))?.['需要金额|d'];
  }

  private _sell(roleid: unknown, goodsid: unknown, exts: unknown): boolean {
    const role = this._roleOf(roleid);
    const order = role && this._place(role, goodsid, exts);
    return !!order && role.orders.settle(order);
  }

  /** Undefined when it isn't for sale. */
  private _open(role: Role, goodsid: unknown, exts: unknown): string | undefined {
    const order = this._place(role, goodsid, exts);
    if (!order) return undefined;
    const id = `${this._orders.size + 1}`;
    this._orders.set(id, { role, order });
    return id;
  }

  private _roleOf(roleid: unknown): Role | undefined {
    return this._world.roles.find(({ id }) => `${id}` === `${roleid}`);
  }

  private _place(role: Role, goodsid: unknown, exts: unknown): Order | null {
    if (!this._priceOf(goodsid)) return null;
    // Some channels put the role and its level before what the game says, and how it is paid after it.
    const said = `${exts ?? ''}`.split('|');
    return role.orders.place(Number(goodsid), said[0] === `${role.id}` ? said[2] : said[0]);
  }
}
