import type { Answer } from '#game';
import type { pbNianMonsterRecord, pbNianMonsterTask } from '#netData';
import { oneOf } from '#src/game/orv/render/sysTools/utils/oneOf';
import type { Event } from '../events/Event';
import { asList } from '../lists';
import type { Person, Player, Row } from '../Player';
import { isGone } from '../players/isGone';
import { lookOf } from '../players/look';
import { postOf } from '../players/Post';

/** `optype` of a request, and `rettype` of an answer. */
const Ask = { FIGHT: 0, DATA: 1, TASK: 2, DAMAGE: 3 } as const;
const Ret = { FIGHT: 0, DATA: 1, TASKS: 2, TIERS: 3, DAMAGE: 4 } as const;
const Refusal = { CLOSED: 1, TOO_FEW: 2, UNMET: 4, HAD: 5, NO_TEAM: 6 } as const;
/** What frightens a beast. */
const ITEM = 67320001; // 惊年兽用的道具
/** How many of it go off at once in a rage. */
const RAGE = 67320002; // 狂暴挑战一次用几个
/** Points of the pass for each. */
const POINTS = 67320003; // 惊年兽一次得的战令积分
const LUCK = 67320004; // 一个爆竹遇上机缘的机会，万分之几
const WHOLE = 10_000;
/** For whom a prize of its event is: the third number behind it. */
const Prize = { DROVE_AWAY: 1, LUCKY: 2 } as const;
/** Seconds after which others have frightened it once more. */
const PACE = 600;
/** The share of its life that they take each time. */
const FORCE = 0.012;
/** Shares of who drives it away. */
const DROVE_AWAY = 5;
/** Shares of who has hurt it most. */
const HURT_MOST = 3;
/** However weak it is, there is enough of it for everybody's best. */
const LEAST = 0.2;
const KEPT = 60;

type Level = Row<'mydb_nianshou_tbl'>;

interface Rules {
  readonly name: string;
  readonly answers: '16.83' | '16.102';
  /** Kind of its pass. */
  readonly pass: number;
  readonly levels: readonly Level[];
  readonly tiers: readonly Row<'mydb_nianshoushanghai_tbl'>[];
  /** What is done besides. */
  readonly tasks?: {
    readonly state: readonly pbNianMonsterTask[];
    drew(times: number): void;
    claim(id: number): number;
  };
}

/** All players of a server share it. */
interface Beast {
  readonly begin: number;
  level: number;
  life: number;
  struck: number;
  readonly hurt: Map<string, { readonly person: Person; harm: number }>;
  records: readonly pbNianMonsterRecord[];
}

/** A beast that everybody frightens together: when it has had enough it goes, and a stronger one comes. */
export class BeastHunt {
  private _harm = 0;
  private _claimed: number[] = [];

  constructor(
    private readonly _player: Player,
    private readonly _event: Event,
    private readonly _rules: Rules,
  ) {}

  /** All that the player has done to the beasts of this run. */
  get harm(): number {
    return this._harm;
  }

  /** Something can be claimed, or the player has what frightens it. */
  get waits(): boolean {
    return this._due.length > 0;
  }
  /** The player has something that frightens it. */
  get invites(): boolean {
    return this._player.count(this._player.setting(ITEM)) > 0;
  }

  /** The event ends: what was reached comes by mail. */
  over(): void {
    // Others went on until the end, and may have brought the player a prize.
    if (this._den.beast.begin === this._event.begintime) this._goOn(this._den.beast);
    const items = this._due.map((tier) => tier['奖励|s']).join('|');
    const title = this._event.name;
    const text = `《${title}》散场，你还有礼没领，随信送到。`;
    if (items) postOf(this._player).send(this._player, { title, text, items });
    this._harm = 0;
    this._claimed = [];
  }

  answer(
    request: { readonly [K in 'optype' | 'index' | 'damageindex']: number } & Record<'skip' | 'rage', boolean>,
  ): void {
    const { damageindex, index, optype, rage, skip } = request;
    if (!this._event.id) this._refuse(Refusal.CLOSED);
    else if (optype === Ask.FIGHT) this._fight(rage && skip ? this._player.setting(RAGE) : 1);
    else if (optype === Ask.DATA) this.tell();
    else if (optype === Ask.TASK) this._claimTask(index);
    else if (optype === Ask.DAMAGE) this._claim(damageindex);
  }

  /** How the beast stands. */
  tell(): void {
    if (!this._event.id) return;
    const { level, life, records } = this._beast;
    this._send({ rettype: Ret.DATA, ...this._own, nowhp: life, bosslevel: level, records: [...records] });
  }

  tellTasks(): void {
    this._send({ rettype: Ret.TASKS, task: this._own.task });
  }

  private get _own() {
    return { alldamage: this._harm, damagelog: [...this._claimed], task: [...(this._rules.tasks?.state ?? [])] };
  }

  private _send(body: Answer<'16.83'>): void {
    this._player.send(this._rules.answers, body);
  }

  private _refuse(errcode: number): void {
    this._send({ errcode });
  }

  // --- Claims
  private get _due(): Rules['tiers'] {
    return this._rules.tiers.filter(
      (tier) => this._harm >= Number(tier['伤害目标|f']) && !this._claimed.includes(tier['序号|d']),
    );
  }

  /** One tier, or all that were reached. */
  private _claim(id: number): void {
    const due = this._due.filter((tier) => !id || tier['序号|d'] === id);
    if (!due.length) {
      this._refuse(this._claimed.includes(id) ? Refusal.HAD : Refusal.UNMET);
      return;
    }
    this._claimed.push(...due.map((tier) => tier['序号|d']));
    this._player.award(due.map((tier) => tier['奖励|s']).join('|'));
    this._send({ rettype: Ret.TIERS, damagelog: [...this._claimed] });
  }

  private _claimTask(id: number): void {
    const code = this._rules.tasks?.claim(id) ?? Refusal.UNMET;
    if (code) this._refuse(code === HAD_TASK ? Refusal.HAD : Refusal.UNMET);
    else this.tellTasks();
  }

  // --- The beast
  private get _beast(): Beast {
    const { _den: den, _event: event } = this;
    // The last one went when its festival ended.
    if (den.beast.begin !== event.begintime) den.beast = this._fresh();
    this._goOn(den.beast);
    return den.beast;
  }

  private get _den(): { beast: Beast } {
    return this._player.shared(`den of ${this._rules.name}`, () => ({ beast: this._fresh() }));
  }

  private _fresh(): Beast {
    const { begintime: begin } = this._event;
    return { begin, level: 1, life: lifeOf(this._rules.levels[0]), struck: begin, hurt: new Map(), records: [] };
  }

  private _rowOf({ level }: Beast): Level {
    return this._rules.levels[level - 1];
  }

  /** What others have done since somebody looked. */
  private _goOn(beast: Beast): void {
    const { now, robots } = this._player;
    const until = Math.min(now, this._event.endtime);
    while (beast.struck + PACE <= until) {
      beast.struck += PACE;
      const robot = oneOf(robots);
      if (robot)
        this._strike(beast, robot, Math.ceil(lifeOf(this._rowOf(beast)) * FORCE * (0.5 + Math.random())), beast.struck);
    }
  }

  /** Gives what the one who drives it away gets. */
  private _strike(beast: Beast, person: Person, harm: number, time: number): string {
    const all = (beast.hurt.get(`${person.id}`)?.harm ?? 0) + harm;
    beast.hurt.set(`${person.id}`, { person, harm: all });
    beast.life = Math.max(0, beast.life - harm);
    if (beast.life > 0) return '';
    const gift = this._rowOf(beast)['副本伤害奖励|s'];
    const [{ person: worst }] = [...beast.hurt.values()]
      .filter((each) => !isGone(each.person))
      .sort((a, b) => b.harm - a.harm);
    const own = [times(gift, DROVE_AWAY), this._promised(Prize.DROVE_AWAY)].filter(Boolean).join('|');
    const other = times(gift, HURT_MOST);
    beast.records = [
      this._record(beast, 1, worst, other, time),
      this._record(beast, 0, person, own, time),
      ...beast.records,
    ].slice(0, KEPT);
    const hero = this._player.players.find((each) => each === worst);
    if (hero)
      postOf(this._player).send(hero, {
        title: this._event.name,
        items: other,
        text: '它退走的时候，最怕的是你。这份礼是大伙儿推给你的。',
      });
    beast.level = Math.min(this._rules.levels.length, beast.level + 1);
    beast.life = lifeOf(this._rowOf(beast));
    beast.hurt.clear();
    return own;
  }

  /** What players are shown beside the gift for each challenge. */
  private _promised(kind: number): string {
    const prizes = this._event.items[0]?.['文字1|s'].split('|') ?? [];
    return prizes
      .map((prize) => prize.split('_'))
      .filter(([, , of]) => Number(of) === kind)
      .map(([item, count]) => `${item}_${count}`)
      .join('|');
  }

  private _record(
    { level: bosslevel }: Beast,
    type: number,
    person: Person,
    gift: string,
    time: number,
  ): pbNianMonsterRecord {
    const prize = asList(gift)
      .map(({ itemcount, itemid }) => `${itemid},${itemcount};`)
      .join('');
    const { frame: headframeid = 0, level, name } = person;
    return { bosslevel, type, time, prize, headid: lookOf(this._player, person), headframeid, level, name };
  }

  private _fight(count: number): void {
    const { _player: player, _rules: rules } = this;
    const hasTeam = player.teams.some(({ infos }) => infos.length > 0);
    if (!hasTeam || !player.pay(`${player.setting(ITEM)}_${count}`)) {
      this._refuse(hasTeam ? Refusal.TOO_FEW : Refusal.NO_TEAM);
      return;
    }
    const beast = this._beast;
    const row = this._rowOf(beast);
    const foeLives = new Map([[PLACE, Math.max(LEAST, beast.life / lifeOf(row))]]);
    const { harm, record } = player.battle({ insid: row['BOSSID|d'], foeLives });
    const done = harm * count;
    this._harm += done;
    const last = this._strike(beast, player, done, player.now);
    const luck = Array.from({ length: count }, () => Math.random() * WHOLE < player.setting(LUCK)).filter(Boolean);
    const found = luck.length ? times(this._promised(Prize.LUCKY), luck.length) : '';
    const prize = player.gain([times(row['副本伤害奖励|s'], count), last, found].filter(Boolean).join('|'));
    rules.tasks?.drew(count);
    player.did(`pass${rules.pass}`, count * player.setting(POINTS));
    this._send({ rettype: Ret.FIGHT, damagefight: done, prize, fightresult: record });
    this._send({ rettype: Ret.DAMAGE, ...this._own });
  }
}

/** Where it stands. */
const PLACE = 1;
/** Code of a task that was claimed before. */
const HAD_TASK = 2;

const lifeOf = (row: Level): number => Number(row['BOSS血量|s']);

const times = (items: string, count: number): string =>
  asList(items)
    .map(({ itemcount, itemid }) => `${itemid}_${Number(itemcount) * count}`)
    .join('|');
