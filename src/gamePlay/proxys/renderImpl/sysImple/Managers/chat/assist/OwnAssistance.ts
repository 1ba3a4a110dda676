import type { Player } from '#sample';
import { asList, guildsOf, oneOf, relationsOf } from '#sample';
import type { GuildRequests, Wanted } from './GuildRequests';
import { listed } from './GuildRequests';

/** Why nothing can be asked for, claimed or given. */
const Refusal = { NO_GUILD: 1, ASKED: 2, ITEMS: 3, NOT_YET: 4, GONE: 5, HELPED: 6, TIRED: 7 } as const;
/** Of the things to ask for, with the level of VIP that opens them. */
const pools = [
  ['基础奖池|s', null],
  ['碎片奖池|s', '奖池开启条件|d'],
  ['异兽碎片奖池|s', '异兽奖池开启条件|d'],
] as const;

/** What a player asks their guild for, and how they help others. */
export class OwnAssistance {
  private readonly _guilds = guildsOf(this._player);
  private readonly _rules = this._player.table('mydb_qiuyuan_tbl')[0];
  /** How often today. */
  private _helped = 0;
  /** The day of the last request: another guild doesn't bring a second one. */
  private _asked = -1;
  private _home = this._guilds.of(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _requests: GuildRequests,
  ) {}

  tell(): void {
    this._player.send('6.153', {
      isassistance: this._requests.find(this._player.id)?.isget ?? this._asked === this._player.today,
      nowcount: this._rules['每人可援助次数|d'] - this._helped,
    });
  }

  startDay(): void {
    this._helped = 0;
    this._requests.endOld();
    this.tell();
    this._requests.tellAll();
  }

  /** Another guild has other requests. */
  follow(): void {
    const guild = this._guilds.of(this._player);
    if (guild === this._home) return;
    this._home = guild;
    this.tell();
    if (guild) this._requests.tellAll();
    else this._player.send('6.152', { data: [] });
  }

  ask(info: Wanted): number {
    const { today } = this._player;
    if (!this._guilds.of(this._player)) return Refusal.NO_GUILD;
    if (this._asked === today) return Refusal.ASKED;
    if (!this._mayHave(info)) return Refusal.ITEMS;
    this._asked = today;
    this._requests.add(this._player, info);
    return 0;
  }

  claim(): number {
    if (!this._guilds.of(this._player)) return Refusal.NO_GUILD;
    const own = this._requests.find(this._player.id);
    if (!own || own.isget || this._requests.missing(own)) return Refusal.NOT_YET;
    own.isget = true;
    this._player.award(listed(own.info));
    this.tell();
    this._requests.tellAll();
    return 0;
  }

  help(id: Player['id']): number {
    const player = this._player;
    if (!this._guilds.of(player)) return Refusal.NO_GUILD;
    const request = this._requests.find(id);
    if (!request || request.by.id === player.id || relationsOf(player).avoid(player, request.by)) return Refusal.GONE;
    if (!this._requests.missing(request)) return Refusal.GONE;
    if (request.helpers.some((each) => each.id === player.id)) return Refusal.HELPED;
    if (this._helped >= this._rules['每人可援助次数|d']) return Refusal.TIRED;
    this._helped++;
    request.helpers.push(player);
    player.did('guildAssist');
    player.award(listed([oneOf(asList(this._rules['援助奖励库|s']))]));
    this.tell();
    this._requests.tellAll();
    return 0;
  }

  /** One thing out of each pool that is open, as the pool has it. */
  private _mayHave(info: Wanted): boolean {
    const open = pools
      .filter(([, vip]) => !vip || this._player.vip.level >= this._rules[vip])
      .map(([pool]) => asList(this._rules[pool]));
    const places = info.map(({ itemcount, itemid }) =>
      open.findIndex((pool) => pool.some((one) => one.itemid === itemid && one.itemcount === Number(itemcount))),
    );
    return places.length > 0 && !places.includes(-1) && new Set(places).size === places.length;
  }
}
