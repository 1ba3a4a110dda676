import type { Answer } from '#game';
import type { Terms } from '../battleTypes';
import { robotRow } from '../game/robots';
import { lentId } from '../heroes/lentId';
import type { Person, Player } from '../Player';
import { daily } from '../players/daily';
import { ofEach } from '../players/ofEach';
import { plain, postOf } from '../players/Post';
import { relationsOf } from '../players/Relations';
import { mostLent } from './mostLent';

type Simple = NonNullable<NonNullable<Answer<'10.35'>['hires']>[number]>;
type Helper = NonNullable<Terms['joins']>[number];

interface Offer {
  readonly info: Simple;
  readonly hero: Helper;
  /** Robots have no use for thanks. */
  readonly lender?: Player;
}

/** Heroes that are offered in a day. */
const OFFERED = 12;
const MODES = ['无尽试炼', '蟠桃园'];

/** Heroes that players lend each other for a mode: one out, one in, for a day. */
export class Hires {
  private static readonly _all = ofEach((player) => MODES.map((_, fromType) => new Hires(player, fromType)));
  private readonly _today = daily(
    () => this._player.today,
    () => ({
      /** The hero that the player lends. */
      lent: 0,
      /** Who has taken it. */
      hirer: '',
      hired: null as Offer | null,
    }),
  );

  private constructor(
    private readonly _player: Player,
    /** 0 is the endless trial, 1 the peach garden. */
    private readonly _fromType: number,
  ) {}

  /** Whether heroes are lent for such a mode. */
  static has(fromType: number): boolean {
    return fromType in MODES;
  }

  static of(player: Player, fromType: number): Hires {
    return Hires._all(player)[fromType];
  }

  /** Who fights along today: goes into the terms of a battle. */
  get joins(): readonly Helper[] {
    const { hired } = this._today();
    return hired ? [hired.hero] : [];
  }

  /** Whose they are. */
  get lender(): Simple['onlyId'] {
    return this._today().hired?.info.onlyId;
  }

  lend(cardonlyid: number): void {
    const today = this._today();
    const { heroes } = this._player;
    // One that has become part of another hero is no longer out.
    if (heroes.has(today.lent) || !heroes.has(cardonlyid)) return;
    today.lent = cardonlyid;
    today.hirer = '';
  }

  /** False when somebody else was faster. */
  hire(onlyId: unknown, cardonlyid: number): boolean {
    const today = this._today();
    const { _player: player } = this;
    const offer = this._offers.find(({ info }) => `${info.onlyId}` === `${onlyId}` && info.cardonlyid === cardonlyid);
    if (today.hired || offer?.info.canHire === false) return true;
    if (!offer) return false;
    today.hired = offer;
    if (offer.lender) Hires.of(offer.lender, this._fromType)._taken(player);
    return true;
  }

  tell(): void {
    const { hired } = this._today();
    const { _fromType: fromType, _lentOut: lent } = this;
    const rest = this._offers.filter(({ info }) => info.onlyId !== hired?.info.onlyId);
    const hires = [...(hired ? [{ ...hired.info, hired: true }] : []), ...rest.map(({ info }) => info)];
    this._player.send('10.35', { fromType, dispatchs: lent ? [lent] : [], hires });
  }

  /** The hero that goes to others, with the name of whoever has it. */
  private get _lentOut(): Simple | null {
    const { _fromType: fromType, _player: player } = this;
    const { hirer: szName, lent } = this._today();
    const hero = player.heroes.get(lent);
    if (!hero) return null;
    const { cardid, cardonlyid, lev: cardLev } = player.lifted(hero);
    const scoreVal = player.powerOf(cardonlyid);
    return { szName, cardid, cardLev, cardonlyid, scoreVal, support: true, hashire: !!szName, fromType };
  }

  private _taken(by: Player): void {
    const { _player: player } = this;
    this._today().hirer = by.name;
    const info = this._lentOut;
    if (!info) return;
    player.send('13.14', { info });
    postOf(player).send(player, {
      title: '你的英雄去帮忙了',
      text: `${plain(by.name)}请走了你派出的英雄，今日在${MODES[this._fromType]}并肩作战。`,
    });
  }

  /** Friends come first, then who is near the player's own strength; robots lend what is still missing. */
  private get _offers(): readonly Offer[] {
    const { _player: player } = this;
    const relations = relationsOf(player);
    const far = ({ power }: Person): number => Math.abs(power - player.power);
    const isStrange = ({ id }: Person): number => (relations.areFriends(player, id) ? 0 : 1);
    const most = mostLent(player);
    const lenders = player.players
      .filter((each) => each !== player && !relations.avoid(player, each))
      .sort((a, b) => isStrange(a) - isStrange(b) || far(a) - far(b));
    const lent = lenders.flatMap((lender) => Hires.of(lender, this._fromType)._offer(most)).slice(0, OFFERED);
    const robots = player.robots.toSorted((a, b) => far(a) - far(b)).slice(0, OFFERED - lent.length);
    return [...lent, ...robots.flatMap((robot) => offerOf(robot, most))];
  }

  /** What others may hire of the player now. */
  private _offer(most: number): readonly Offer[] {
    const { _lentOut: lent, _player: lender } = this;
    const hero = lender.heroes.get(this._today().lent);
    if (!lent || !hero || lent.hashire) return [];
    const power = Number(lent.scoreVal);
    const info = { ...lent, onlyId: lender.id, szName: lender.name, support: false, canHire: power <= most };
    return [{ info, hero: { ...lender.lifted(hero), power }, lender }];
  }
}

function offerOf(robot: Person, most: number): readonly Offer[] {
  const { fighters, id: onlyId, name: szName, power } = robot;
  const [hero] = fighters;
  if (!hero) return [];
  const scoreVal = Math.round(power / fighters.length);
  const cardonlyid = lentId(robotRow(robot));
  const { cardid, lev: cardLev } = hero;
  const info = { onlyId, szName, cardid, cardLev, cardonlyid, scoreVal, canHire: scoreVal <= most };
  return [{ info, hero: { ...hero, cardonlyid, power: scoreVal } }];
}
