/*
 * Carries out what a player does in a guild race, from signing up and bringing teams to marching,
 * reviving, feeding, marking forts and giving orders. march, revive and eat return a Ret code,
 * with 0 for success; signUp, muster and order report refusals through the entry, and mark drops
 * unfit input silently. Where an action costs items, payment is the last check, so no other
 * refusal takes anything from the player.
 */
import type { Asked } from '#game';
import type { Guild, Player } from '#sample';
import { medicineOf } from '../races/raceRules';
import { SectRaceStatus } from '../races/SectRaceStatus';
import { asksForOption, returnsIn } from '../seasons/seasonRules';
import { ThreeRealmsSeason } from '../seasons/ThreeRealmsSeason';
import type { Battlefield } from './Battlefield';
import { giveOrder } from './orders';
import type { RaceEntry } from './RaceEntry';
import { Ret } from './RaceEntry';
import type { RealmNews } from './RealmNews';
import type { Member, Sect } from './Sect';
import { keepLines, linesOf } from './setTeams';
import type { Team } from './Team';

const NO_MARK = 0;

/** What a player does for their guild on the map. */
export class RaceDeeds {
  constructor(
    private readonly _player: Player,
    private readonly _entry: RaceEntry,
    private readonly _news: RealmNews,
  ) {}

  signUp() {
    const entry = this._entry;
    entry.league.turn();
    const guild = entry.guilds.of(this._player);
    if (!guild) return;
    const { race, status } = entry.league.standingOf(guild);
    if (status !== SectRaceStatus.SRS_NOT_RACE || !entry.league.takesSignUps(race) || !this._meets(guild, race)) {
      entry.result(Ret.NO_SIGN_UP);
      return;
    }
    // Comes before tell, which reads the standing afresh and so reports the one after this
    // sign-up.
    entry.league.signUp(guild);
    this._player.send('5.2');
    this._news.tell();
  }

  /** The player's teams come to the map. */
  muster(field: Battlefield, sect: Sect, formations: Asked<'5.15'>['formations'], option: number): void {
    const player = this._player;
    if (field.isLate(sect, player)) {
      this._entry.result(Ret.TOO_LATE);
      return;
    }
    const lines = linesOf(player, formations, field.race['编队数量|d']);
    // The option counts only in seasons that ask for one; there 0 or 4 is refused, while elsewhere
    // whatever was sent passes and is stored.
    const isChosen = !asksForOption(field.season.feature) || (option >= 1 && option <= 3);
    if (!lines || !isChosen) {
      this._entry.result(Ret.WRONG_TEAMS);
      return;
    }
    // sect.member adds a player it does not know yet, so this waits for the checks; earlier, a
    // refused player would still become a member.
    const own = sect.member(player);
    own.option = option;
    field.muster(own, lines);
    keepLines(player, lines);
    player.did('mapWar');
    this._entry.enter(field);
  }

  /**
   * Teams are checked and sent one after another, so a code for the third team leaves the first
   * two on the march. Indexes without a team are skipped, and the result is 0 even if that leaves
   * none.
   */
  march(field: Battlefield, sect: Sect, member: Member, fortId: number, teams: readonly number[]) {
    const fort = field.forts.get(fortId);
    if (!fort || !field.isInReach(sect, fort)) return Ret.OUT_OF_REACH;
    if (field.now < field.opens) return Ret.NOT_YET;
    // The set drops repeated indexes, so no team is checked again after its own order to march.
    for (const index of new Set(teams)) {
      const team = member.teams[index];
      if (!team) continue;
      if (!team.fort) return Ret.NO_HOME;
      if (team.isDead || team.isMoving || team.isFighting) return Ret.BUSY;
      if (team.fort === fortId) return Ret.THERE;
      if (team.stamina < field.costOf(member)) return Ret.TIRED;
      field.march(team, fort);
    }
    return 0;
  }

  revive(field: Battlefield, team: Team, member: Member): number {
    const { race } = field;
    if (!team.isDead) return Ret.BUSY;
    if (!team.fighters.length || !returnsIn(field.season, member.option) || member.revived >= race['复活次数|d'])
      return Ret.NO_REVIVAL;
    if (!member.sect.birth) return Ret.NO_HOME;
    // Negative while free revivals last. With 3 free, a base of 10 and a step of 5, the third
    // revival gives -1 and costs nothing, the fourth gives 0 and costs 10, the fifth costs 15. The
    // count belongs to the member, so all their teams share it.
    const paid = member.revived - race['免费复活次数|d'];
    const price = race['复活基础消耗数量|d'] + paid * race['复活消耗累进|d'];
    if (paid >= 0 && !this._player.pay(`${race['复活消耗道具|d']}_${price}`)) return Ret.NO_LAMP;
    // Raised only once paid for, and before the message, which carries the new count.
    member.revived++;
    field.revive(team);
    this._player.send('5.12', { teamID: team.index, reviveCount: member.revived });
    return 0;
  }

  eat(field: Battlefield, team: Team, { sect }: Member): number {
    const { cost, item, stamina } = medicineOf(field.race['道具恢复体力|s']);
    if (!field.fortsOf(sect).length) return Ret.NO_FORT;
    // A team at or above its starting stamina is refused before payment, so no food is spent on
    // it.
    if (team.stamina >= field.race['初始体力|d']) return Ret.BUSY;
    if (!this._player.pay(`${item}_${cost}`)) return Ret.NO_FOOD;
    field.refresh(team, stamina);
    this._player.send('5.29', { teamID: team.index });
    return 0;
  }

  /** "1_1|2_2": how many marks of each kind there can be. The oldest makes room. */
  mark(field: Battlefield, sect: Sect, fort: number, type: number) {
    const most = new Map(
      field.race['标记信息|s'].split('|').map((pair) => pair.split('_').map(Number) as [number, number]),
    );
    if (!field.forts.has(fort) || (type !== NO_MARK && !most.has(type))) return;
    const gone = [fort];
    // Removing the fort's old mark first keeps it out of the count below and lets the new one go
    // to the end of the map, whose insertion order serves as age.
    sect.marks.delete(fort);
    const same = [...sect.marks].filter(([, each]) => each.type === type).map(([id]) => id);
    // With two marks of type 2 allowed and forts 5 and 8 bearing it, marking fort 9 gives 2 + 1 -
    // 2 = 1, so the oldest, fort 5, goes. Type 0 only clears the fort.
    if (type) gone.push(...same.slice(0, Math.max(0, same.length + 1 - most.get(type)!)));
    for (const id of gone) sect.marks.delete(id);
    if (type) sect.marks.set(fort, { type, time: field.now });
    // Read after the changes, so the marked fort shows its new type and those that made room show
    // 0.
    const markInfo = gone.map((strongholdID) => {
      const now = sect.marks.get(strongholdID);
      return { strongholdID, markType: now?.type ?? NO_MARK, markTime: now?.time ?? 0 };
    });
    field.tell('5.11', { markInfo }, (watcher) => field.sectOf(watcher) === sect);
  }

  /** An order of the master to the whole guild, in the season that knows them. */
  order(field: Battlefield, sect: Sect, skillID: number): void {
    const { feature } = field.season;
    const options = this._player.row('mydb_sanjieSeasonbase_tbl', feature)?.['特殊参数|s'] ?? '';
    if (feature !== ThreeRealmsSeason.SEASON_6) return;
    if (!this._entry.isMaster(sect.guild)) this._entry.result(Ret.NOT_MASTER);
    else if (giveOrder(field, sect, skillID, options)) {
      const usedSkillData = { skillID, time: field.now };
      field.tell('5.32', { skillID, usedSkillData }, (watcher) => field.sectOf(watcher) === sect);
    } else this._entry.result(Ret.BUSY);
  }

  /** "1_3|2_8": what the guild must have, by the ids of conditions. */
  private _meets(guild: Guild, race: number): boolean {
    const { members, level, weekActivity } = guild;
    const power = Math.floor(this._entry.guilds.powerOf(guild) / Math.max(1, members.size));
    // The position is the condition id; the leading 0 fills the unused id 0. Power is the average
    // per member, rounded down.
    const own = [0, level, members.size, weekActivity, power];
    const text = this._entry.league.rowOf(race)['报名条件|s'];
    // Every pair must hold: "1_3|2_8" refuses a guild of level 5 with 7 members. An id beyond the
    // list compares undefined and fails, while an empty text admits everyone.
    return !text || text.split('|').every((pair) => own[Number(pair.split('_')[0])] >= Number(pair.split('_')[1]));
  }
}
