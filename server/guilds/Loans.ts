import type { Int64, pbFormationTeam, pbFormationUnitDB, stDispatchInfoSimple } from '#netData';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { plain, postOf } from '../players/Post';
import { relationsOf } from '../players/Relations';
import type { Guest, OwnLine, Person, Player } from '../sample';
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

/** Of robots' heroes, which have no ids of their own: no own hero reaches it. */
const FIRST_GUEST = 800_000_000;
/** The divine pillar. */
const PILLAR = 0;
/** Robots that lend somebody. */
const OFFERED = 12;
const LEVELS_A_RANK = 20;

type Offer = stDispatchInfoSimple;
/** Somebody to hire: what players are told, and how they fight. */
interface Loan {
  readonly offer: Offer;
  readonly guest: Guest;
}

/** Heroes that guild mates lend each other for a mode, for a day. */
export class Loans {
  private static readonly _all = new WeakMap<Player, Map<number, Loans>>();
  private _day = 0;
  /** Own heroes that others may hire, and how often the player has lent today. */
  private readonly _lent = new Set<number>();
  private _hired: readonly Loan[] = [];

  private constructor(
    private readonly _player: Player,
    /** 0 is the divine pillar, 1 the abyss. */
    readonly type: number,
  ) {}

  static of(player: Player, type: number): Loans {
    const all = Loans._all.get(player) ?? new Map<number, Loans>();
    Loans._all.set(player, all);
    const loans = all.get(type) ?? new Loans(player, type);
    all.set(type, loans);
    return loans;
  }

  /** What "30.19" tells of it. */
  get info() {
    this._turn();
    const { _hired, _lent, type } = this;
    const simpleinfo = _hired.map(({ offer }) => offer);
    return { type, hirenum: simpleinfo.length, dispatchnum: _lent.size, dispatchonlyid: [..._lent], simpleinfo };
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
    this._turn();
    const { _lent, _player: player, _row: row } = this;
    if (!guildsOf(player).of(player)) return LoanRet.ERR_NoClan;
    if (!player.heroes.has(cardonlyid)) return LoanRet.ERR_NoCard;
    if (_lent.has(cardonlyid)) return LoanRet.ERR_SameHired;
    if (_lent.size >= row['每日支援次数|d']) return LoanRet.ERR_DispatchNum;
    _lent.add(cardonlyid);
    player.gain(row['支援英雄奖励|s']);
    return LoanRet.ERR_Success;
  }

  hire(owner: Int64, cardonlyid: number): number {
    this._turn();
    const { _hired, _player: player, _row: row } = this;
    if (!guildsOf(player).of(player)) return LoanRet.ERR_NoClan;
    const isSame = ({ offer }: Loan): boolean => `${offer.playerid}` === `${owner}` && offer.cardonlyid === cardonlyid;
    if (_hired.some(isSame)) return LoanRet.ERR_SameHired;
    const more = this.type === PILLAR ? player.privilege(eTeQuanType.TAXIANTU_YUANZHU) : 0;
    if (_hired.length >= row['每日雇佣次数|d'] + more) return LoanRet.ERR_HireNum;
    const loan = this._loans.find(isSame);
    if (!loan) return LoanRet.ERR_DispatchInfo;
    this._hired = [..._hired, loan];
    const lender = guildsOf(player).player(owner);
    if (lender) Loans.of(lender, this.type)._thank(player);
    return LoanRet.ERR_Success;
  }

  /** Who was hired today, by the id that no own hero has. */
  get guests(): ReadonlyMap<number, Guest> {
    this._turn();
    return new Map(this._hired.map(({ guest }) => [guest.cardonlyid, guest]));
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

  /** As they are at home, with all that they wear. */
  private _lentBy(mate: Player): Loan[] {
    return [...Loans.of(mate, this.type).info.dispatchonlyid].flatMap((id) => {
      const own = mate.heroes.get(id);
      if (!own) return [];
      const hero = mate.lifted(own);
      const { cardid, cardonlyid, lev: cardlv } = hero;
      const offer = { ...nameOf(mate), cardid, cardlv, cardonlyid, fightscore: mate.powerOf(id), fashionid: 0 };
      return [{ offer, guest: { ...hero, bonus: mate.bonusOf(own), owner: mate.id } }];
    });
  }

  private _offerOf(robot: Person): Loan[] {
    const { _player: player } = this;
    const place = player.robots.findIndex(({ id }) => id === robot.id);
    // Guilds have more than one kind of hero to lend.
    const hero = robot.fighters[place % Math.max(1, robot.fighters.length)];
    if (!hero) return [];
    // Nobody is carried through a mode by a hero far above the own ones.
    const cardlv = Math.min(hero.lev, player.level);
    const lent = { ...hero, lev: cardlv, insqua: Math.floor(cardlv / LEVELS_A_RANK) };
    const fightscore = Math.round(player.strengthOf({ ...robot, power: 0, fighters: [lent] }));
    const cardonlyid = FIRST_GUEST + place;
    const { cardid } = hero;
    const offer = { ...nameOf(robot), cardid, cardlv, cardonlyid, fightscore, fashionid: 0 };
    return [{ offer, guest: { cardid, cardonlyid, lev: cardlv, insqua: lent.insqua, owner: robot.id } }];
  }

  private _thanks = 0;
  private _thank(who: Player): void {
    const row = this._row;
    if (this._thanks++ >= row['每日被雇佣可获得奖励次数|d']) return;
    postOf(who).send(this._player, {
      title: '同门支援',
      text: `${plain(who.name)}借走了你派出的英雄，托人捎来谢礼。`,
      items: row['被雇佣英雄奖励|s'],
    });
  }

  private _turn(): void {
    const { today } = this._player;
    if (this._day === today) return;
    this._day = today;
    this._thanks = 0;
    this._lent.clear();
    this._hired = [];
  }
}

const isRobot = (guilds: ReturnType<typeof guildsOf>, { id }: Person): boolean => guilds.isRobot(id);
const nameOf = ({ id, name }: Person) => ({ playerid: id, playername: name });
