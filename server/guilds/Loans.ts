import type { Int64, pbFormationTeam, pbFormationUnitDB, stDispatchInfoSimple } from '#netData';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import type { Guest, OwnLine } from '../battleTypes';
import { robotRow } from '../game/robots';
import { lentId } from '../heroes/lentId';
import { rankAt } from '../heroes/rankAt';
import { mostLent } from '../modes/mostLent';
import type { Person, Player } from '../Player';
import { daily } from '../players/daily';
import { ofEach } from '../players/ofEach';
import { plain, postOf } from '../players/Post';
import { relationsOf } from '../players/Relations';
import { guildsOf } from './Guilds';

/** Results of "30.18". */
export const LoanRet = {
  ERR_Success: 0,
  ERR_DispatchNum: 3,
  ERR_NoClan: 4,
  ERR_NoCard: 5,
  ERR_HireNum: 6,
  ERR_DispatchInfo: 7,
  ERR_SameHired: 8,
} as const;

/** What heroes are lent for: the divine pillar, or the corridor of the abyss. */
export const LoanMode = { PILLAR: 0, ABYSS: 1 } as const;
/** Robots that lend somebody. */
const OFFERED = 12;

type Offer = stDispatchInfoSimple;
/** Somebody to hire: what players are told, and how they fight. */
interface Loan {
  readonly offer: Offer;
  readonly guest: Guest;
}

/** Heroes that guild mates lend each other for a mode, for a day. */
export class Loans {
  private static readonly _all = ofEach((player) => Object.values(LoanMode).map((type) => new Loans(player, type)));
  private readonly _today = daily(
    () => this._player.today,
    () => ({
      /** Own heroes that others may hire. */
      lent: new Set<number>(),
      hired: [] as Loan[],
      /** How often somebody has thanked the player. */
      thanks: 0,
    }),
  );

  private constructor(
    private readonly _player: Player,
    readonly type: number,
  ) {}

  static of(player: Player, type: number): Loans {
    return Loans._all(player)[type];
  }

  /** What "30.19" tells of it. */
  get info() {
    const { hired, lent } = this._today();
    const simpleinfo = hired.map(({ offer }) => offer);
    const dispatchonlyid = [...lent].filter((id) => this._player.heroes.has(id));
    return { type: this.type, hirenum: hired.length, dispatchnum: lent.size, dispatchonlyid, simpleinfo };
  }

  /** What guild mates lend now. */
  get offers(): readonly Offer[] {
    return this._loans.map(({ offer }) => offer);
  }

  private get _loans(): readonly Loan[] {
    const { _player: player } = this;
    const guilds = guildsOf(player);
    const mates = [...(guilds.of(player)?.members.keys() ?? [])].flatMap((id) => guilds.person(id) ?? []);
    const others = mates.filter((mate) => mate !== player && !relationsOf(player).avoid(player, mate));
    const lent = others.flatMap((mate) => (isRobot(guilds, mate) ? [] : this._lentBy(mate as Player)));
    const robots = others.filter((mate) => isRobot(guilds, mate)).slice(0, OFFERED);
    return [...lent, ...robots.flatMap((robot) => this._offerOf(robot))];
  }

  lend(cardonlyid: number): number {
    const { lent } = this._today();
    const { _player: player, _row: row } = this;
    if (!guildsOf(player).of(player)) return LoanRet.ERR_NoClan;
    if (!player.heroes.has(cardonlyid)) return LoanRet.ERR_NoCard;
    if (lent.has(cardonlyid)) return LoanRet.ERR_SameHired;
    if (lent.size >= row['每日支援次数|d']) return LoanRet.ERR_DispatchNum;
    lent.add(cardonlyid);
    player.gain(row['支援英雄奖励|s']);
    return LoanRet.ERR_Success;
  }

  hire(owner: Int64, cardonlyid: number): number {
    const { hired } = this._today();
    const { _player: player, _row: row } = this;
    if (!guildsOf(player).of(player)) return LoanRet.ERR_NoClan;
    const isSame = ({ offer }: Loan): boolean => `${offer.playerid}` === `${owner}` && offer.cardonlyid === cardonlyid;
    if (hired.some(isSame)) return LoanRet.ERR_SameHired;
    const more = this.type === LoanMode.PILLAR ? player.privilege(eTeQuanType.TAXIANTU_YUANZHU) : 0;
    if (hired.length >= row['每日雇佣次数|d'] + more) return LoanRet.ERR_HireNum;
    const loan = this._loans.find(isSame);
    if (!loan) return LoanRet.ERR_DispatchInfo;
    hired.push(loan);
    const lender = guildsOf(player).player(owner);
    if (lender) Loans.of(lender, this.type)._thank(player);
    return LoanRet.ERR_Success;
  }

  /** Who was hired today, by the id that no own hero has. */
  get guests(): ReadonlyMap<number, Guest> {
    return new Map(this._today().hired.map(({ guest }) => [guest.cardonlyid, guest]));
  }

  /** A stored line-up with those who were hired for it: goes into the terms of a battle. */
  lineOf(team: pbFormationTeam): OwnLine {
    return { ...team, godweapons: team.godweapons ?? undefined, guests: this.guests };
  }

  /** The form of a hero in a line-up, own or hired; 0 when nobody has it. */
  formOf({ cardonlyid, fromonlyid }: Pick<pbFormationUnitDB, 'cardonlyid' | 'fromonlyid'>): number {
    const hero = Number(fromonlyid) ? this.guests.get(cardonlyid) : this._player.heroes.get(cardonlyid);
    return hero?.cardid ?? 0;
  }

  private get _row() {
    return this._player.table('mydb_yingxiongzhiyuan_tbl').find((row) => row['类型|d'] === this.type)!;
  }

  /** As they are at home, with all that they wear. Who is too strong for the player's own heroes holds back. */
  private _lentBy(mate: Player): Loan[] {
    const most = mostLent(this._player);
    return [...Loans.of(mate, this.type).info.dispatchonlyid].flatMap((id) => {
      const home = mate.heroes.get(id);
      if (!home) return [];
      const hero = mate.lifted(home);
      const { cardid, cardonlyid, lev: cardlv } = hero;
      const own = mate.powerOf(id);
      const fightscore = Math.min(own, most);
      const offer = { ...nameOf(mate), cardid, cardlv, cardonlyid, fightscore, fashionid: 0 };
      return [
        { offer, guest: { ...hero, bonus: mate.bonusOf(home), ...(own > most && { power: most }), owner: mate.id } },
      ];
    });
  }

  private _offerOf(robot: Person): Loan[] {
    const { _player: player } = this;
    const place = robotRow(robot);
    // Guilds have more than one kind of hero to lend.
    const hero = robot.fighters[place % Math.max(1, robot.fighters.length)];
    if (!hero) return [];
    // Nobody is carried through a mode by a hero far above the own ones.
    const cardlv = Math.min(hero.lev, player.level);
    const lent = { ...hero, lev: cardlv, insqua: rankAt(cardlv) };
    const fightscore = Math.round(player.strengthOf({ ...robot, power: 0, fighters: [lent] }));
    const cardonlyid = lentId(place);
    const { cardid } = hero;
    const offer = { ...nameOf(robot), cardid, cardlv, cardonlyid, fightscore, fashionid: 0 };
    return [{ offer, guest: { cardid, cardonlyid, lev: cardlv, insqua: lent.insqua, owner: robot.id } }];
  }

  private _thank(who: Player): void {
    const row = this._row;
    if (this._today().thanks++ >= row['每日被雇佣可获得奖励次数|d']) return;
    postOf(who).send(this._player, {
      title: '同门支援',
      text: `${plain(who.name)}借走了你派出的英雄，托人捎来谢礼。`,
      items: row['被雇佣英雄奖励|s'],
    });
  }
}

const isRobot = (guilds: ReturnType<typeof guildsOf>, { id }: Person): boolean => guilds.isRobot(id);
const nameOf = ({ id, name }: Person) => ({ playerid: id, playername: name });
