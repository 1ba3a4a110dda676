import type { Int64 } from '#netData';
import { EmClanRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/EmClanRet';
import type { Person } from '../Player';
import { plain } from '../players/Post';
import type { Guild } from './Guild';
import type { Guilds } from './Guilds';
import { tellApplicants } from './messages';

/** As many guilds may one person ask at a time. */
const MOST = 5;

/** Who wants to come into which guild, and what its officers say to that. What was asked for is answered with an `EmClanRet`. */
export class Applications {
  constructor(private readonly _guilds: Guilds) {}

  apply(person: Person, id: number): number {
    const guild = this._guilds.all.get(id);
    if (this._guilds.of(person)) return EmClanRet.EmClanRet_EC_IS_MEMBER;
    if (!guild) return EmClanRet.EmClanRet_EC_INVALID_CLAN;
    if (guild.applicants.has(`${person.id}`)) return EmClanRet.EmClanRet_EC_REPEAT_APPLY;
    if (guild.members.size >= this._guilds.room(guild)) return EmClanRet.EmClanRet_EC_MEMBER_FULL;
    if (person.level < guild.rule.level) return EmClanRet.EmClanRet_EC_LEVEL_LIMIT;
    if (person.power < guild.rule.power) return EmClanRet.EmClanRet_EC_COMBAT;
    if (!guild.rule.asks) {
      this._guilds.admit(guild, person);
      return 0;
    }
    if (this._of(person.id).length >= MOST) return EmClanRet.EmClanRet_EC_APPLY_FULL;
    guild.applicants.set(`${person.id}`, this._guilds.world.now);
    this.tell(guild);
    return EmClanRet.EmClanRet_EC_APPLY_ISSUED_SUCC;
  }

  withdraw({ id }: Person, guildId: number): number {
    const guild = this._guilds.all.get(guildId);
    if (!guild?.applicants.delete(`${id}`)) return EmClanRet.EmClanRet_EC_APPLY_EXPRI;
    this.tell(guild);
    return EmClanRet.EmClanRet_EC_CANCEL_APPLY_SUCC;
  }

  /** An officer lets an applicant in, or sends them away. */
  decide(officer: Person, id: Int64, isWelcome: boolean): number {
    const guild = this._guilds.of(officer);
    if (!guild) return EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER;
    if (!guild.member(officer.id)!.position) return EmClanRet.EmClanRet_EC_ADD_MEMBER_POWER;
    const person = this._guilds.person(id);
    const home = person && this._guilds.of(person);
    // Another officer was faster.
    if (isWelcome && home === guild) return 0;
    if (isWelcome && home) return EmClanRet.EmClanRet_EC_ADD_OTHER;
    if (!person || !guild.applicants.has(`${id}`)) return EmClanRet.EmClanRet_EC_APPLY_EXPRI;
    if (isWelcome && guild.members.size >= this._guilds.room(guild)) return EmClanRet.EmClanRet_EC_CANT_ADD_FULL;
    if (isWelcome) {
      this._guilds.admit(guild, person);
      this._guilds.write(id, '宗门收下了你', `${plain(guild.name)}的山门为你开着。{br}进来坐，同门都在等你。`);
    } else {
      guild.applicants.delete(`${id}`);
      this._guilds.player(id)?.send('6.35', { ClanId: guild.id });
      this._guilds.write(
        id,
        '名帖退了回来',
        `${plain(guild.name)}这回没有收下你的名帖。{br}雾里灯火不止一处，再看看别家。`,
      );
    }
    this.tell(guild);
    return 0;
  }

  /** The guild is gone. */
  refuseAll(guild: Guild): void {
    for (const id of guild.applicants.keys()) {
      this._guilds.player(id)?.send('6.35', { ClanId: guild.id });
      this._guilds.write(
        id,
        '名帖退了回来',
        `${plain(guild.name)}散了，你的名帖没有人收了。{br}雾里灯火不止一处，再看看别家。`,
      );
    }
  }

  /** This person wants into no guild any more. */
  end(id: Int64): void {
    for (const guild of this._of(id)) {
      guild.applicants.delete(`${id}`);
      this.tell(guild);
    }
  }

  /** Its officers see who waits, and whoever has come by a position does so from now on. */
  tell(guild: Guild): void {
    for (const player of this._guilds.present(guild))
      if (guild.member(player.id)!.position) tellApplicants(this._guilds, player);
  }

  private _of(id: Int64): Guild[] {
    return [...this._guilds.all.values()].filter(({ applicants }) => applicants.has(`${id}`));
  }
}
