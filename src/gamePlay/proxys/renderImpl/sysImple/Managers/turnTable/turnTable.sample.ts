import type { Person, Player } from '#sample';
import { draw, isUnlocked, JADE, postOf, sample, takeOne } from '#sample';
import { needs, RAREST, WheelAsk, wheelChances } from './wheelRules';

const TYPES = [0, 1, 2] as const;
const FUNCTION = 45;
const Refusal = { CLOSED: 1, TOO_FEW: 2, CLAIMED: 4 } as const;
const POINTS = 701031;
/** Seconds until the slots are filled anew for free. */
const REST = 8 * 3600;
/** Luck that each turn brings. */
const LUCK = 10;
/** Points that each turn brings, by wheel. */
const EARNED = [10, 20, 20];
const MANY = 10;
const SLOTS = 8;
const LOG = 40;

interface Win {
  readonly zhuanpantype: number;
  /** They may take another name, and somebody else theirs. */
  readonly who: Pick<Person, 'name'>;
  readonly itemid: number;
  readonly timelog: number;
}

/** What everybody won, the latest last. Robots were here before. */
const winsOf = (player: Player): Win[] =>
  player.shared('wheel', () => {
    const rows = player.table('mydb_zhuanpanwupin_tbl');
    return TYPES.flatMap((zhuanpantype) => {
      const prizes = rows.filter((row) => row['类型|d'] === zhuanpantype);
      return player.robots.slice(0, 4).map((who, i) => {
        const itemid = Number(prizes[i]['道具|s'].split('_')[0]);
        return { zhuanpantype, who, itemid, timelog: player.now - 600 * (i + 1) };
      });
    });
  });

/** A wheel of one player. */
class Wheel {
  /** Places of the table, by slot. */
  private _order: number[] = [];
  private _isRareWon = false;
  freeAt = 0;
  luck = 0;
  boxes = 0;

  constructor(
    private readonly _player: Player,
    readonly type: (typeof TYPES)[number],
  ) {
    this.fill();
  }

  get band() {
    const rows = this._player.table('mydb_zhuanpanwupin_tbl').filter((row) => row['类型|d'] === this.type);
    const level = rows.find((row) => row['等级|d'] >= this._player.level)?.['等级|d'] ?? rows.at(-1)!['等级|d'];
    return rows.filter((row) => row['等级|d'] === level).sort((a, b) => a['位置|d'] - b['位置|d']);
  }

  fill(): void {
    const rest = Array.from({ length: SLOTS }, (_, i) => i);
    this._order = Array.from({ length: SLOTS }, () => takeOne(rest));
    this._isRareWon = false;
  }

  /** "209102_1" */
  turn(): string {
    const odds = this._player.table('mydb_zhuanpanjiangliyulan_tbl').filter((row) => row['类型|d'] === this.type);
    const chances = wheelChances(
      this.band.map((row) => row['道具|s']),
      odds.map((row) => row['概率|d']),
      this._isRareWon,
    );
    const prize = draw(chances, Math.random());
    if (prize === chances[RAREST]) this._isRareWon = true;
    this.luck += LUCK;
    return `${prize.item}_${prize.count}`;
  }

  get info() {
    const { band } = this;
    const items = this._order.map((place) => {
      const [itemid, intemcount] = band[place]['道具|s'].split('_').map(Number);
      return { itemid, intemcount, limit: place === RAREST && this._isRareWon };
    });
    const addfreetime = this.freeAt > this._player.now ? this.freeAt : 0;
    return {
      zhuanpantype: this.type,
      zhuanpans: { items, addfreetime, luckpoint: this.luck, luckboxstate: this.boxes },
    };
  }
}

/** Luck is counted for a week. Boxes that it has opened and nobody took come by mail. */
export default sample((player) => {
  const boxes = player.table('mydb_zhuanpanjifen_tbl');
  const wheels = TYPES.map((type) => new Wheel(player, type));
  const isReady = (row: (typeof boxes)[number]): boolean => {
    const wheel = wheels[row['类型|d']];
    return wheel.luck >= row['幸运值|d'] && ((wheel.boxes >> row['索引|d']) & 1) === 0;
  };
  let { renames } = player;
  const refuse = (thecode: number) => player.send('2.45', { thecode });
  const tellWins = (to: Player = player) =>
    to.send('2.50', { infos: winsOf(player).map(({ who, ...win }) => ({ ...win, name: who.name })) });

  const turn = (wheel: Wheel, isSingle: boolean) => {
    const [row] = wheel.band;
    if (!isSingle && player.vip.level < row['多抽vip限制|d']) return refuse(Refusal.CLOSED);
    if (!player.pay(row[isSingle ? '单次消耗|s' : '多次消耗|s'])) return refuse(Refusal.TOO_FEW);
    const times = isSingle ? 1 : MANY;
    const won = Array.from({ length: times }, () => wheel.turn());
    const wins = winsOf(player);
    for (const item of won)
      wins.push({
        zhuanpantype: wheel.type,
        who: player,
        itemid: Number(item.split('_')[0]),
        timelog: player.now,
      });
    wins.splice(0, wins.length - LOG * TYPES.length);
    player.gain(`${POINTS}_${EARNED[wheel.type] * times}`);
    player.did('wheel', times);
    player.send('2.45', { thetype: isSingle ? 0 : 1, gotitems: won.flatMap((item) => player.gain(item)) });
    for (const other of player.players) if (other.isOnline) tellWins(other);
    player.send('2.46', { thepoint: player.count(POINTS) });
    player.send('2.43', wheel.info);
  };

  const refresh = (wheel: Wheel, agreed: number) => {
    const isFree = wheel.freeAt <= player.now;
    // It was meant as free: the client learns the price, and asks.
    if (!isFree && !agreed) return player.send('2.43', wheel.info);
    if (!isFree && !player.pay(`${JADE}_${wheel.band[0]['刷新消耗元宝|d']}`)) return refuse(Refusal.TOO_FEW);
    if (isFree) wheel.freeAt = player.now + REST;
    wheel.fill();
    player.send('2.43', wheel.info);
  };

  const open = (wheel: Wheel, parm: number) => {
    const row = boxes.find((each) => each['前端索引|d'] === parm && each['类型|d'] === wheel.type);
    if (!row || !isReady(row)) return refuse(Refusal.CLAIMED);
    wheel.boxes |= 1 << row['索引|d'];
    player.award(row['道具|s']);
    player.send('2.43', wheel.info);
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      player.send('2.42', { infos: wheels.map(({ info }) => info) });
      player.send('2.46', { thepoint: player.count(POINTS) });
      tellWins();
    },
    // Whoever takes the name has won none of it.
    ends: () => {
      const wins = winsOf(player);
      wins.splice(0, wins.length, ...wins.filter(({ who }) => who !== player));
    },
    newDay: (isNewWeek) => {
      if (!isNewWeek) return;
      const items = boxes.filter(isReady).map((row) => row['道具|s']);
      if (items.length)
        postOf(player).send(player, {
          title: '转轮',
          text: '上周的手气箱还没打开，随信送到。',
          items: items.join('|'),
        });
      for (const wheel of wheels) {
        [wheel.luck, wheel.boxes] = [0, 0];
        player.send('2.43', wheel.info);
      }
    },
    // Prizes grow with the player.
    did: (what) => {
      if (what === 'roleLevel') for (const wheel of wheels) player.send('2.43', wheel.info);
    },
    passes: () => {
      // By its name the client knows what the player has won.
      if (renames !== player.renames) tellWins();
      renames = player.renames;
      for (const wheel of wheels.filter(({ freeAt }) => freeAt && freeAt <= player.now)) {
        wheel.freeAt = 0;
        player.send('2.43', wheel.info);
      }
    },
    '2.44': ({ parm1, querytype, zhuanpantype }) => {
      const wheel = wheels[zhuanpantype];
      if (!wheel || !isUnlocked(player, needs[wheel.type] || FUNCTION)) return refuse(Refusal.CLOSED);
      if (querytype === WheelAsk.TURN) turn(wheel, parm1 === 1);
      else if (querytype === WheelAsk.REFRESH) refresh(wheel, parm1);
      else if (querytype === WheelAsk.LUCK_BOX) open(wheel, parm1);
    },
  };
});
