import type { Person, Player } from '#sample';
import { asList, guildsOf, oneOf } from '#sample';
import type { GuildRequests, Request } from './GuildRequests';

/** Seconds after which one of them helps somebody. */
const HELP = 15;
/** Seconds between two requests of theirs. */
const ASK = 60;
/** So many ask at a time. */
const ASKERS = 2;

/** Robots of the player's guild help others, and ask for things themselves. */
export class HelpfulRobots {
  private readonly _guilds = guildsOf(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _requests: GuildRequests,
  ) {}

  /** Whoever of the guild hears the clock first lets them act. */
  live(): void {
    const { now, robots } = this._player;
    const guild = this._guilds.of(this._player);
    if (!guild) return;
    const next = guild.state('helpful robots', () => ({ help: now + HELP, ask: 0 }));
    if (now < next.help) return;
    next.help = now + HELP;
    const members = robots.filter(({ id }) => guild.member(id));
    const open = this._requests.today.filter((request) => this._requests.missing(request));
    this._help(members, open);
    if (now < next.ask) return;
    next.ask = now + ASK;
    this._ask(members, open);
  }

  private _help(robots: readonly Person[], open: readonly Request[]): void {
    const helperOf = ({ by, helpers }: Request): Person | undefined =>
      robots.find((each) => each !== by && !helpers.includes(each));
    const waiting = open.filter(helperOf);
    // Players come first. When a robot asks, the others keep a place for a player.
    const request =
      waiting.find(({ by }) => !this._guilds.isRobot(by.id)) ??
      waiting.find(
        (each) => this._requests.missing(each) > 1 || each.helpers.some(({ id }) => !this._guilds.isRobot(id)),
      );
    if (!request) return;
    request.helpers.push(helperOf(request)!);
    this._requests.tellAll();
  }

  private _ask(robots: readonly Person[], open: readonly Request[]): void {
    const askers = robots.filter(({ id }) => !this._requests.find(id));
    const asking = open.filter(({ by }) => this._guilds.isRobot(by.id));
    const [rules] = this._player.table('mydb_qiuyuan_tbl');
    if (askers.length && asking.length < ASKERS)
      this._requests.add(oneOf(askers), [oneOf(asList(rules['基础奖池|s']))]);
  }
}
