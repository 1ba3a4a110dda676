import type { Guild, Player } from '#sample';
import { contestField, guildsOf, heraldOf, News } from '#sample';
import { MapActType } from '../../Others/MapActType';
import { CHALLENGES, REFUSALS, STRENGTH } from '../battleRules';
import type { BattleDays } from './BattleDays';
import type { GuildLeague } from './GuildLeague';
import type { LeagueNews } from './LeagueNews';

const ACT = MapActType.CLAN_BATTLE;
/** Results of what members do here. */
export const Ret = { NONE_LEFT: 6, WRONG_STAR: 7, WRONG_TARGET: 8, NO_GUILD: 9, LIKED: 15, NOTHING: 16 } as const;
const MERIT = 701144;
/** What the guild's level of strength adds to the defence of its members, in ten thousandths. */
const DEFENCE = 5;
const FIRM = 3400;
const PER_LEVEL = 600;

/** What a player does in the battles of their guild. */
export class LeagueFighter {
  private readonly _guilds = guildsOf(this._player);
  /** The day on which the player last paid respect to a champion. */
  private _liked = -1;
  /** The guild of which the player last heard. */
  private _home: Guild | undefined;
  /** Until when robots had fought when the player last heard of it. */
  private _heard = 0;

  constructor(
    private readonly _player: Player,
    private readonly _days: BattleDays,
    private readonly _league: GuildLeague,
    private readonly _news: LeagueNews,
  ) {}

  fight(guild: Guild, place: number, star: number): number {
    const player = this._player;
    const league = this._league;
    const news = this._news;
    const { NONE_LEFT, WRONG_STAR, WRONG_TARGET } = Ret;
    const side = league.battle().sides.get(guild.id);
    const reason = news.reasonOf(guild);
    if (reason || !side) return REFUSALS[reason];
    const { foe } = side;
    const target = league.battle().sides.get(foe.id)?.places[place - 1]?.person;
    if (!target) return WRONG_TARGET;
    if (!STRENGTH[star - 1]) return WRONG_STAR;
    if (league.meritOf(player, guild).count >= CHALLENGES) return NONE_LEFT;
    const { fighters, id, level, name, power } = target;
    const against = { fighters, id, level, name, power: Math.round(power * STRENGTH[star - 1]) };
    const bonus = { attrs: `${DEFENCE}_${FIRM + PER_LEVEL * news.strengthOf(guild)}` };
    const { record, win } = player.battle({ insid: contestField(ACT), against, bonus });
    const before = league.meritOf(player, guild).merit;
    const [{ id: fought }] = player.lastFights;
    league.note(league.battle(), side, place, { attacker: player, star: win ? star : 0, id: fought, time: player.now });
    player.did('guildBattle');
    const gained = league.meritOf(player, guild).merit - before;
    player.play(record, () => {
      // The others see what they have lost, even if the player's line has.
      for (const side of [guild, foe]) for (const each of this._guilds.present(side)) news.tell(each);
      return {
        items: gained ? `${MERIT}_${gained}` : '',
        tell: () => {
          // Somebody may have sent the player away meanwhile.
          if (this._guilds.of(player) === guild) news.enter(guild);
        },
      };
    });
    return 0;
  }

  like(season: number): number {
    const player = this._player;
    const champion = this._league.state.winners.find((each) => each.season === season);
    if (!champion) return Ret.NOTHING;
    if (this._liked === player.today) return Ret.LIKED;
    this._liked = player.today;
    champion.likes++;
    player.award(champion.gift);
    this._news.tell(player);
    return 0;
  }

  goOn() {
    const player = this._player;
    const today = this._league.battle();
    if (this._days.isHeld) {
      const guild = this._guilds.of(player);
      // Who has joined today stays at home.
      if (guild && !this._news.reasonOf(guild)) heraldOf(player).announce(News.GUILD_BATTLE_BEGINS);
      this._league.robotsFight(today, player.now);
    } else if (this._days.isOver && this._league.end(today))
      for (const each of player.players) if (each.isOnline) this._news.tell(each);
    if (today.robots === this._heard) return;
    this._heard = today.robots;
    this._news.tell(player);
  }

  /** Whoever has another guild hears of its battles. */
  comeHome() {
    const home = this._guilds.of(this._player);
    if (home === this._home) return;
    this._home = home;
    this._news.tell(this._player);
  }
}
