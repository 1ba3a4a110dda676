import type { stBaseItemInfo } from '#netData';
import type { Player } from '#sample';
import { asList, Hires, joinedPlaces, oneOf, placeOf, postOf } from '#sample';
import { EC_OTHERDAY, EC_SUCC_BUFF, ENDLESS_RANKING, knownWave } from '../EndlessCmd';

const ENDLESS = 0;
/** Of `AdvFmtType`. */
const LINE_UP = 0;
const WHOLE = 10_000;
/** The most waves that heroes win without their player. */
const ALONE = 40;

interface Run {
  /** The last wave won. */
  wave: number;
  /** Of the waves so far; the last one is for the next wave once it is chosen. */
  buffs: stBaseItemInfo[];
  offer: stBaseItemInfo[];
  isBlessed: boolean;
  /** The wave is played now. */
  isFighting: boolean;
  lives: ReadonlyMap<number, number>;
  /** On which it began. */
  readonly day: number;
  /** The heroes have gone on by themselves. */
  isLeft: boolean;
}

const pick = (pool: string): stBaseItemInfo => oneOf(asList(pool));

/** A player's run of the day: wave after wave, with a blessing for each. */
export class EndlessRun {
  private readonly _waves = this._player.table('mydb_wujinshilian_tbl');
  private readonly _ranks = this._player.table('mydb_wujinshilianjiangli_tbl');
  private readonly _prizelog: number[] = [];
  topwave = 0;
  private _daywave = 0;
  private _fighttimes = 0;
  private _run: Run | null = null;

  constructor(private readonly _player: Player) {}

  sync(): void {
    const ing = this._run && { wave: this._run.wave, buffs: this._run.buffs };
    this._player.send('13.4', {
      curwave: this._run?.wave ?? 0,
      topwave: this.topwave,
      daywave: this._daywave,
      prizelog: this._prizelog,
      fighttimes: this._fighttimes,
      ing,
    });
  }

  offer(): void {
    const next = this._run && this._waves[this._run.wave];
    if (!this._run || !next || this._run.isBlessed) return;
    if (!this._run.offer.length)
      this._run.offer = [next['增益buff池1|s'], next['增益buff池2|s'], next['增益buff池3|s']].map((pool) => pick(pool));
    this._tellLives();
    this._player.send('13.5', { buff: this._run.offer, nextIndex: this._run.wave + 1 });
  }

  /** Nobody came back before midnight: the heroes go on by themselves, with whichever blessing comes. */
  goOnAlone(): void {
    const now = this._run;
    // A wave that is being fought ends on the screen, and the run with it.
    if (!now || now.isFighting || now.isLeft || now.day === this._player.today) return;
    now.isLeft = true;
    for (let won = 0; won < ALONE && this._waves[now.wave]; won++) {
      const chosen = now.isBlessed && now.buffs.at(-1);
      now.isBlessed = false;
      const { lives, win } = this._battle(now, chosen || pick(this._waves[now.wave]['增益buff池1|s']));
      now.lives = lives;
      if (!win) return;
      this._advance(now);
    }
  }

  fight(): void {
    const now = this._run;
    const blessing = now?.buffs.at(-1);
    if (!now?.isBlessed || now.isFighting || !this._waves[now.wave] || !blessing) return;
    now.isFighting = true;
    const { lives, record } = this._battle(now, blessing);
    this._player.play(record, (won, givesUp) => {
      const win = won && !givesUp;
      // A new day has begun meanwhile, and has paid for this run.
      if (now !== this._run) return { result: { thecode: EC_OTHERDAY }, tell: () => this.sync() };
      now.isBlessed = now.isFighting = false;
      now.offer = [];
      now.lives = lives;
      if (win) this._advance(now);
      return win && now.wave < this._waves.length
        ? { result: { thecode: EC_SUCC_BUFF }, tell: () => this.sync() }
        : { items: this._end(), tell: () => this.sync() };
    });
  }

  /** What a run of the day before has brought, when nobody came back. */
  payDay(): void {
    const wave = this._run?.wave ?? 0;
    const items = this._end();
    if (items) {
      this._player.send('13.49', { wave, items: asList(items) });
      postOf(this._player).send(this._player, {
        title: '无尽试炼每日奖励',
        text: `你没有回来，他们自己接着走，走到了第${wave}波。昨日的奖励随信送到。`,
        items,
      });
    }
  }

  payWeek(): void {
    const place = placeOf(this._player, ENDLESS_RANKING);
    const prize = place > 0 && this._ranks.find((row) => row['id|d'] >= place);
    if (prize)
      postOf(this._player).send(this._player, {
        title: '无尽试炼每周排名奖励',
        text: `上一周你在无尽试炼排第${place}名。路还长，今日再走。`,
        items: prize['排名奖励|s'].replaceAll(',', '_').replaceAll(';', '|'),
      });
  }

  startDay(): void {
    this._fighttimes = this._daywave = 0;
    this.sync();
  }

  enter(): void {
    this._begin();
    this.sync();
    if (this._run?.isBlessed) this._player.send('13.7', { wave: this._run.wave + 1, buffs: this._run.buffs });
    else this.offer();
  }

  choose(buffid: number): void {
    const blessing = this._run?.offer.find(({ itemid }) => itemid === buffid);
    if (!this._run || this._run.isBlessed || !blessing) return;
    this._run.buffs = [...this._run.buffs, blessing];
    this._run.isBlessed = true;
    this._player.send('13.7', { wave: this._run.wave + 1, buffs: this._run.buffs });
  }

  /** For the first time that a wave was won. */
  claim(index: number): void {
    const prize = this._waves[index - 1]?.['首通奖励|s'];
    if (!prize || index > this.topwave || this._prizelog.includes(index)) return;
    this._prizelog.push(index);
    this._player.award(prize);
    this.sync();
  }

  /** What the run has left of the lives of those who fight, with the helper of the day. */
  private _tellLives(): void {
    const player = this._player;
    const { joins, lender } = Hires.of(player, ENDLESS);
    const own = player.teams[0].infos.flatMap(({ cardonlyid, postype }) => {
      const hero = player.heroes.get(cardonlyid);
      return hero ? [{ ...player.lifted(hero), postype, owner: player.id }] : [];
    });
    const places = joinedPlaces(new Map(own.map(({ lev, postype }) => [postype, lev])), joins.length);
    const guests = joins.map((hero, i) => ({ ...hero, postype: places[i], owner: lender }));
    player.send('7.5', {
      formationType: LINE_UP,
      cardinfos: [...own.filter(({ postype }) => !places.includes(postype)), ...guests].map(
        ({ cardid, cardonlyid, insqua: cardqualev, lev: cardlev, owner: playeronlyid, postype: cardpos }) => {
          const curhp = Math.ceil((this._run?.lives.get(cardonlyid) ?? 1) * WHOLE);
          return { playeronlyid, cardpos, curhp, cardinfo: { cardonlyid, cardid, cardlev, cardqualev } };
        },
      ),
    });
  }

  /** The day's reward for how far the run came. */
  private _end(): string {
    const wave = this._run?.wave ?? 0;
    this._run = null;
    return this._waves[wave - 1]?.['每日奖励|s'] ?? '';
  }

  private _begin(): void {
    if (this._run || this._fighttimes > 0) return;
    this._fighttimes++;
    // What was easy before isn't fought again.
    const wave = knownWave(this.topwave);
    this._daywave = wave;
    this._run = {
      wave,
      buffs: [],
      offer: [],
      isBlessed: false,
      isFighting: false,
      lives: new Map(),
      day: this._player.today,
      isLeft: false,
    };
  }

  private _battle({ lives, wave }: Run, { itemcount, itemid }: stBaseItemInfo) {
    return this._player.battle({
      insid: this._waves[wave]['副本id|d'],
      lives,
      joins: Hires.of(this._player, ENDLESS).joins,
      statuses: [[itemid, Number(itemcount)]],
    });
  }

  private _advance(now: Run): void {
    now.wave++;
    this._daywave = Math.max(this._daywave, now.wave);
    this.topwave = Math.max(this.topwave, now.wave);
  }
}
