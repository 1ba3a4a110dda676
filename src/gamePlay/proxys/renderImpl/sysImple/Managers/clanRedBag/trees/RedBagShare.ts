import type { Player } from '#sample';
import { dateOf, guildsOf, Position } from '#sample';
import { ClanRedBagType } from '../ClanRedBagType';
import type { RedBagTrees } from './RedBagTrees';

/** Red packets that are given for something. */
export const Welfare = { JOINED: 8, DILIGENT: 9, RISEN: 10, NEW_YEAR: 11 } as const;
/** Days of the year on which all light a lamp. */
const NEW_YEAR = 7;
const DAY = 86400;

/** Packets that a player can send. */
export class RedBagShare {
  private readonly _guilds = guildsOf(this._player);
  private readonly _tiers = this._player.table('mydb_guildhongbao_tbl');
  /** Today's, by tier. */
  readonly sent = new Map<number, number>();
  /** Welfare packets that were used up; those for the guild's levels are its own. */
  readonly used = new Map<number, number>();
  /** Days without a break, the last of them, and whole weeks of them. */
  private _diligence = 0;
  private _lastDiligent = 0;
  private _diligentWeeks = 0;
  /** The year in which the player has lit a lamp. */
  litYear = 0;
  /** Fen. */
  paid = 0;
  /** The packets that the player can send, as the client knows them. */
  shownWelfare = '';

  constructor(
    private readonly _player: Player,
    private readonly _trees: RedBagTrees,
  ) {}

  /** Seven days of work without a break bring a packet. */
  work(): void {
    const { today } = this._player;
    if (this._lastDiligent === today) return;
    this._diligence = this._lastDiligent === today - 1 ? this._diligence + 1 : 1;
    this._lastDiligent = today;
    if (this._diligence % 7 === 0) this._diligentWeeks++;
  }

  welfareOf(tier: number): number {
    const player = this._player;
    const guild = this._guilds.of(player);
    const own = guild?.member(player.id);
    if (
      !guild ||
      !own ||
      this._tiers.find((each) => each['序号|d'] === tier)?.['红包类型|d'] !== ClanRedBagType.WELFARE
    )
      return 0;
    if (tier === Welfare.NEW_YEAR) {
      const date = dateOf(player.now);
      const isTime = date.getUTCMonth() === 0 && date.getUTCDate() <= NEW_YEAR;
      return Number(isTime && this.litYear !== date.getUTCFullYear());
    }
    if (tier === Welfare.RISEN)
      return own.position === Position.MASTER ? guild.level - 1 - this._trees.treeOf(guild).risen : 0;
    const earned = tier === Welfare.JOINED ? Number(player.now - own.joined >= 3 * DAY) : this._diligentWeeks;
    return Math.max(0, earned - (this.used.get(tier) ?? 0));
  }

  countsOf(tier: number) {
    return {
      redpackindex: tier,
      delivertimes: this.sent.get(tier) ?? 0,
      usagetimes: this.welfareOf(tier),
    };
  }

  get welfare(): string {
    return this._tiers.map((tier) => this.welfareOf(tier['序号|d'])).join();
  }

  tellOwn() {
    this.shownWelfare = this.welfare;
    this._player.send('6.121', {
      infos: this._tiers.map((tier) => this.countsOf(tier['序号|d'])),
      rmbs: this._tiers
        .filter((tier) => tier['红包类型|d'] === ClanRedBagType.RECHARGE)
        .map((tier) => ({ itemid: tier['序号|d'], itemcount: this.paid })),
    });
  }
}
