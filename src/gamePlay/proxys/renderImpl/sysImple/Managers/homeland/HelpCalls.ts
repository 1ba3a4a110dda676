import type { Int64, pbBuildingInfo } from '#netData';
import type { Player } from '#sample';
import { FRIENDSHIP, guildsOf, ofEach } from '#sample';

/** Somebody of the guild builds, and asks the others for a hand. */
interface Call {
  readonly id: Int64;
  readonly name: string;
  readonly buildid: number;
  readonly level: number;
  readonly helpers: Set<string>;
  /** What it was made for is done. */
  readonly isOver?: () => boolean;
  /** What help does; nothing for robots. */
  readonly helped?: () => void;
}

/** So much friendship comes with each help. */
const EACH = 20;
/** Global parameter: the most of a day. */
const MOST_A_DAY = 1354; // 推荐付费道具的最高英雄等级；也是家园互助每日得情谊的上限
const MOST_HELPERS = 3;
/** Seconds after which robots of the guild come. */
const COME = [15, 60, 150];
const ROBOT_CALLS = 4;

/** The calls for help of a guild, as one of its members sees them. */
export class HelpCalls {
  static readonly of = ofEach((player) => new HelpCalls(player));

  /** Today's. */
  asked = 0;
  gained = 0;
  private _coming: readonly { readonly at: number; readonly call: Call; readonly robot: string }[] = [];
  /** What the player has seen of the calls of their guild. */
  private _told = '';

  private constructor(private readonly _player: Player) {}

  get isMember(): boolean {
    return !!this._guild;
  }

  newDay(): void {
    this.asked = this.gained = 0;
  }

  ask({ buildid, level }: pbBuildingInfo, isOver: () => boolean, helped: () => void): void {
    const { _guild: guild, _player: player } = this;
    if (!guild) return;
    this.asked++;
    // Whoever leaves the guild asks it for nothing more.
    const isGone = (): boolean => isOver() || this._guild !== guild;
    const call: Call = { id: player.id, name: player.name, buildid, level, helpers: new Set(), isOver: isGone, helped };
    this._calls.push(call);
    const coming = this._robots.slice(0, COME.length).map((robot, i) => ({ at: player.now + COME[i], call, robot }));
    this._coming = [...this._coming, ...coming];
    for (const member of guildsOf(player).present(guild)) HelpCalls.of(member).tell();
  }

  /** Answers all calls, and gives what that brings: nothing more once they have helped enough. Null when nobody calls. */
  helpAll(): string | null {
    const due = this._open;
    for (const call of due) help(call, `${this._player.id}`);
    this.tell();
    if (!due.length) return null;
    const gain = Math.min(this._player.setting(MOST_A_DAY) - this.gained, due.length * EACH);
    if (gain <= 0) return '';
    this.gained += gain;
    return `${FRIENDSHIP}_${gain}`;
  }

  passes(): void {
    const { now } = this._player;
    const due = this._coming.filter(({ at }) => at <= now);
    this._coming = this._coming.filter(({ at }) => at > now);
    for (const { call, robot } of due) help(call, robot);
    // They have joined a guild or left it, or others have helped meanwhile.
    if (JSON.stringify(this._shown) !== this._told) this.tell();
  }

  tell(): void {
    const data = this._shown;
    this._told = JSON.stringify(data);
    this._player.send('6.154', { data, offline: [] });
  }

  private get _shown() {
    return this._open.map(({ buildid, helpers, id, level, name }) => ({
      onlyid: id,
      name,
      buildid,
      level,
      helpcount: helpers.size,
    }));
  }
  private get _guild() {
    return guildsOf(this._player).of(this._player);
  }
  private get _robots(): string[] {
    const guilds = guildsOf(this._player);
    return [...(this._guild?.members.keys() ?? [])].filter((id) => guilds.isRobot(id));
  }

  /** Today's, of the whole guild. Some robots build every day. */
  private get _calls(): Call[] {
    const { today } = this._player;
    const board = this._guild?.state('homeCalls', () => ({ day: 0, calls: [] as Call[] }));
    if (!board) return [];
    if (board.day !== today) {
      const robots = this._robots;
      board.day = today;
      board.calls = robots.slice(0, ROBOT_CALLS).flatMap((_, i) => {
        const robot = guildsOf(this._player).person(robots[(today * ROBOT_CALLS + i) % robots.length]);
        if (!robot) return [];
        const { id, level, name } = robot;
        return [{ id, name, buildid: i, level: 1 + (level % 10), helpers: new Set<string>() }];
      });
    }
    return board.calls;
  }

  /** Those that the player can still answer. */
  private get _open(): Call[] {
    const own = `${this._player.id}`;
    return this._calls.filter((call) => `${call.id}` !== own && canHelp(call, own));
  }
}

const canHelp = ({ helpers, isOver }: Call, who: string): boolean =>
  helpers.size < MOST_HELPERS && !helpers.has(who) && !isOver?.();

function help(call: Call, who: string): void {
  if (!canHelp(call, who)) return;
  call.helpers.add(who);
  call.helped?.();
}
