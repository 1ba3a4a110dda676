import type { asList, Guild, Person, Player } from '#sample';
import { guildsOf, relationsOf } from '#sample';
import { ChatRoom, said } from '../ChatRoom';
import { ChatType } from '../ChatType';

const GONE = '你走之前，同门已替你凑齐了这些，一并寄来。';
const LATE = '昨日同门替你凑齐的东西，你没来得及取，都在这里了。';

export type Wanted = ReturnType<typeof asList>;

export interface Request {
  readonly by: Person;
  readonly day: number;
  readonly time: number;
  readonly info: Wanted;
  readonly helpers: Person[];
  isget: boolean;
}

export const listed = (info: Wanted): string => info.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|');

/** What members of the player's guild ask each other for. A request ends with its day. */
export class GuildRequests {
  private readonly _guilds = guildsOf(this._player);
  private readonly _relations = relationsOf(this._player);
  private readonly _room = this._player.shared('chatRoom', () => new ChatRoom(this._player));
  private readonly _needed = this._player.table('mydb_qiuyuan_tbl')[0]['需要援助次数|d'];

  constructor(private readonly _player: Player) {
    this._guilds.partings.set('requests', (guild, id) => this._part(guild, id));
    this._guilds.topics.set('requests', (guild) => this._topicOf(guild));
  }

  get today(): readonly Request[] {
    const guild = this._guilds.of(this._player);
    return guild ? this._todayIn(guild) : [];
  }

  find(id: Player['id']): Request | undefined {
    return this.today.find(({ by }) => `${by.id}` === `${id}`);
  }

  /** How many more have to help. */
  missing({ helpers }: Request): number {
    return Math.max(0, this._needed - helpers.length);
  }

  add(by: Person, info: Wanted): void {
    this.endOld();
    const board = this._boardOf(this._guilds.of(this._player)!);
    board.requests = [
      ...board.requests,
      { by, info, day: this._player.today, time: this._player.now, helpers: [], isget: false },
    ];
    this.tellAll();
  }

  /** What was brought together by the end of a day comes by mail. */
  endOld(): void {
    const guild = this._guilds.of(this._player);
    if (!guild) return;
    const board = this._boardOf(guild);
    const old = board.requests.filter(({ day }) => day !== this._player.today);
    board.requests = [...this.today];
    for (const request of old) this._mail(request, LATE);
  }

  tellAll(guild = this._guilds.of(this._player)): void {
    if (!guild) return;
    const entries = this._todayIn(guild).map(({ by, helpers, info, isget, time }) => ({
      by,
      data: { ...this._room.from(this._player, by), ...said(ChatType.GUILD, '', time) },
      info,
      isget,
      becount: helpers.length,
      yzname: helpers.map(({ id: onlyid, name: yzname }) => ({ onlyid, yzname })),
    }));
    for (const each of this._guilds.present(guild))
      each.send('6.152', {
        data: entries.flatMap(({ by, ...entry }) => (this._relations.avoid(each, by) ? [] : [entry])),
      });
  }

  private _boardOf(guild: Guild): { requests: readonly Request[] } {
    return guild.state('requests', () => ({ requests: [] }));
  }

  private _todayIn(guild: Guild): readonly Request[] {
    return this._boardOf(guild).requests.filter(({ day }) => day === this._player.today);
  }

  private _mail(request: Request, text: string): void {
    if (!request.isget && !this.missing(request))
      this._guilds.reward(request.by.id, listed(request.info), '同门互助', text);
  }

  /** Whoever leaves takes along what is complete; the rest ends. */
  private _part(guild: Guild, id: Player['id']): void {
    const board = this._boardOf(guild);
    const own = board.requests.find(({ by }) => `${by.id}` === `${id}`);
    if (!own) return;
    board.requests = board.requests.filter((request) => request !== own);
    this.tellAll(guild);
    this._mail(own, GONE);
  }

  /** What the guild's robots say about it. */
  private _topicOf(guild: Guild): string {
    const first = this._todayIn(guild).find((request) => this.missing(request));
    return first ? `${first.by.name}求的东西还差${this.missing(first)}个人搭手，路过的点一下` : '';
  }
}
