import type { Person, Player } from '#sample';
import { guildsOf, JADE, relationsOf } from '#sample';
import { pbEscortQueryOpt_ErrorCode as Code } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbEscortQueryOpt_ErrorCode';
import { broughtOf, chanceOfBetter, FUNCTION, minutesOf, Setting, WHOLE } from '../escortRules';
import type { EscortDay } from './EscortDay';
import { Effect } from './EscortDay';
import type { Robberies } from './Robberies';

/** Robots that may lie in wait for a convoy. */
const RAIDS = 2;

const amounts = (items: string) =>
  items.split('|').map((item) => {
    const [dwBaseId, dwCount] = item.split('_').map(Number);
    return { dwBaseId, dwCount };
  });

/** A convoy from its goods to its arrival. */
export class Convoys {
  private readonly _guilds = guildsOf(this._player);

  constructor(
    private readonly _player: Player,
    private readonly _day: EscortDay,
    private readonly _robberies: Robberies,
  ) {}

  refresh(toBest: boolean): number {
    const day = this._day;
    const best = day.rows.length;
    if (day.convoy) return Code.EC_ESCORTING;
    if (day.grade >= best) return Code.EC_MAXQUA;
    const price = toBest
      ? this._player.setting(Setting.GRADE) * (best - day.grade)
      : this._player.setting(Setting.REFRESH);
    if (!this._player.pay(`${JADE}_${price}`)) return Code.EC_NOYB;
    if (toBest) day.grade = best;
    else if (Math.random() < chanceOfBetter(day.grade, day.effectOf(Effect.LUCK))) day.grade++;
    return Code.EC_SUCC;
  }

  depart(helperId: Person['id']): number {
    const player = this._player;
    const day = this._day;
    if (day.convoy) return Code.EC_ESCORTING;
    if (day.today.sent >= player.setting(Setting.CONVOYS)) return Code.EC_NODAILYTIMES;
    const helper = Number(helperId) ? this._helperOf(helperId) : undefined;
    if (typeof helper === 'number') return helper;
    const goods = day.rows.find((row) => row['任务品质|d'] === day.grade);
    if (!goods) return Code.EC_WRONGQUA;
    const seconds = Math.round(goods['任务时间|d'] * (1 + day.effectOf(Effect.TIME) / WHOLE));
    const ends = player.now + seconds;
    day.road.send({
      owner: player,
      goods,
      helper,
      ends,
      robbed: 0,
      multiple: (day.effectOf(Effect.REWARD) || WHOLE) / WHOLE,
      loss: day.effectOf(Effect.LOSS),
      robbers: new Set(),
      raids: Array.from({ length: RAIDS }, () => player.now + Math.random() * 2 * seconds).sort((a, b) => a - b),
    });
    if (helper) this._guilds.helping.set(`${helper.id}`, ends);
    day.today.sent++;
    day.grade = 1;
    player.did('convoy');
    day.tell();
    return Code.EC_SUCC;
  }

  hurry(): number {
    const player = this._player;
    const convoy = this._day.convoy;
    if (!convoy) return Code.EC_NOESCORTING;
    const left = convoy.ends - player.now;
    if (left <= 0) return Code.EC_ESCORTDONE;
    if (!player.pay(`${JADE}_${player.setting(Setting.MINUTE) * minutesOf(1000 * left)}`)) return Code.EC_NOYB;
    if (convoy.helper) this._guilds.helping.delete(`${convoy.helper.id}`);
    convoy.ends = player.now - 1;
    this._day.tell();
    return Code.EC_SUCC;
  }

  unload(): number {
    const player = this._player;
    this._robberies.meetRaiders();
    const convoy = this._day.convoy;
    if (!convoy) return Code.EC_NOESCORTING;
    if (convoy.ends > player.now) return Code.EC_ESCORTNODONE;
    const { goods, loss, multiple, robbed } = convoy;
    const brought = broughtOf(amounts(goods['任务奖励|s']), amounts(goods['掠夺奖励|s']), multiple, robbed, loss);
    this._day.road.remove(player);
    const infos = player.gain(
      brought.flatMap(({ dwBaseId, dwCount }) => (dwCount ? `${dwBaseId}_${dwCount}` : [])).join('|'),
    );
    player.send('28.43', { infos });
    this._day.tell();
    return Code.EC_SUCC;
  }

  leave() {
    const { helper } = this._day.convoy ?? {};
    if (helper) this._guilds.helping.delete(`${helper.id}`);
    this._day.road.remove(this._player);
  }

  private _helperOf(id: Person['id']): Person | number {
    const player = this._player;
    const helper = this._guilds.person(id);
    if (!helper || helper.id === player.id) return Code.EC_WRONGASSIST;
    const guild = this._guilds.of(player);
    if (!guild || this._guilds.of(helper) !== guild) return Code.EC_DIFFCLAN;
    if (helper.level < this._needed) return Code.EC_WRONGASSIST;
    // Those who avoid each other have no time for each other.
    const isBusy = (this._guilds.helping.get(`${id}`) ?? 0) > player.now || relationsOf(player).avoid(player, helper);
    return isBusy ? Code.EC_ASSISTBUSY : helper;
  }

  private get _needed(): number {
    return this._player.row('mydb_FunctionOpen_tbl', FUNCTION)?.['开启等级|d'] ?? 0;
  }
}
