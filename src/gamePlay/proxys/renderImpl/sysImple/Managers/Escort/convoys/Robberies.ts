import type { Person, Player } from '#sample';
import { contestField, guildsOf, isPlayer, oneOf } from '#sample';
import { pbEscortQueryOpt_ErrorCode as Code } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbEscortQueryOpt_ErrorCode';
import { MapActType } from '../../Others/MapActType';
import type { Convoy } from '../ConvoyRoad';
import { EscortOpt, HELPED, RecType, Setting, TRIED } from '../escortRules';
import type { EscortDay } from './EscortDay';
import type { RoadNews } from './RoadNews';

const ACT = MapActType.ESCORT;
/** How much of a helper's power counts when robots attack. */
const HELP = 0.5;
/** What robots lack against a convoy. */
const LESS = 0.8;
/** From how many of its equals they come. */
const RAIDERS = 20;

/** Who lies in wait for convoys: the player for others, and robots for theirs. */
export class Robberies {
  private readonly _guilds = guildsOf(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _day: EscortDay,
    private readonly _news: RoadNews,
  ) {}

  rob(targetonlyid: Person['id']) {
    const player = this._player;
    const convoy = this._day.road.find(targetonlyid);
    const errcode = this._refusalOf(convoy);
    const opttype = EscortOpt.EOT_ROB;
    if (!convoy || errcode) {
      player.send('31.119', { opttype, errcode, targetonlyid });
      return;
    }
    const { goods, helper, owner: against } = convoy;
    const { record, win } = player.battle({
      insid: contestField(ACT),
      against,
      foeStatuses: helper ? [HELPED] : [],
    });
    // Only those who get something have used up one of the day.
    if (win) {
      this._day.today.robberies++;
      player.gain(goods['掠夺奖励|s']);
    }
    this._note(convoy, player, win);
    player.send('31.119', { opttype, errcode, targetonlyid, fightresult: record });
  }

  /** Robots that have lain in wait for the player's convoy since somebody looked. */
  meetRaiders() {
    const player = this._player;
    const convoy = this._day.convoy;
    while (convoy?.raids.length && convoy.raids[0] <= Math.min(player.now, convoy.ends)) {
      const [at, ...later] = convoy.raids;
      convoy.raids = later;
      const guild = this._guilds.of(player);
      const raiders = player.robots
        .filter((robot) => !convoy.robbers.has(`${robot.id}`) && (!guild || this._guilds.of(robot) !== guild))
        .sort((a, b) => Math.abs(a.power - player.power) - Math.abs(b.power - player.power))
        .slice(0, RAIDERS);
      const raider = oneOf(raiders);
      if (!raider || convoy.robbed >= player.setting(Setting.ROBBED)) continue;
      const defence = player.power + HELP * (convoy.helper?.power ?? 0);
      const force = LESS * raider.power;
      this._note(convoy, raider, Math.random() * (force + defence) < force, Math.floor(at));
    }
  }

  private _note(convoy: Convoy, robber: Person, win: boolean, rectime = this._player.now) {
    const { goods, owner } = convoy;
    const report = { rectime, quality: goods['任务品质|d'] };
    const [defence, attack] = win
      ? [RecType.DEFENSEFAIL, RecType.LOOTSUCCESS]
      : [RecType.DEFENSESUCCESS, RecType.LOOTFAIL];
    this._day.road.note(owner, { ...report, rectype: defence, other: robber, loss: convoy.loss });
    this._day.road.note(robber, { ...report, rectype: attack, other: owner });
    convoy.robbers.add(`${robber.id}`);
    if (win) convoy.robbed++;
    if (!isPlayer(owner)) return;
    this._day.road.unread.add(owner.id);
    owner.send('31.125');
    owner.send('31.120', { playeronlyid: owner.id, infos: [this._news.summaryOf(convoy)] });
  }

  private _refusalOf(convoy: Convoy | undefined): number {
    const player = this._player;
    if (!convoy || convoy.owner === player) return Code.EC_NOTARGET;
    const guild = this._guilds.of(player);
    if (guild && guild === this._guilds.of(convoy.owner)) return Code.EC_SAMECLAN;
    if (convoy.ends <= player.now) return Code.EC_ESCORTEND;
    if (convoy.robbers.has(`${player.id}`)) return TRIED;
    if (convoy.robbed >= player.setting(Setting.ROBBED)) return Code.EC_MAXROBCOUNT;
    const most = player.setting(Setting.ROBBERIES) + this._day.moreRobberies;
    if (this._day.today.robberies >= most) return Code.EC_NOROBCOUNT;
    return player.teams[0].infos.length ? Code.EC_SUCC : Code.EC_FIGHTERROR;
  }
}
