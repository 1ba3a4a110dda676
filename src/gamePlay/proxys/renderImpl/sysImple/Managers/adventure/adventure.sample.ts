import type { Player } from '#sample';
import { chancesIn, draw, event, oneOf, Peddler, postOf, randomBelow, Sale, sample, shortOf } from '#sample';
import { AdventureAsk } from './AdventureAsk';
import { AdventureEvents } from './AdventureEvents';
import { CELLS, canClaim, DICE, FREE_ROLLS, GOODS, SHOP_REFRESHES, TEN } from './adventureRules';

/** Windows of festivals. */
const FEST = 11;
const FEST_B = 45;
/** The board in them. */
const BOARD = 65;
const ON_SHELF = 4;
const packets = chancesIn('701002_10_50|701002_20_35|701002_50_12|701002_100_3');
const Refusal = {
  EC_NOOPEN: 1,
  EC_NODICE: 2,
  EC_HASDONE: 4,
  EC_ETC: 5,
  EC_PRIZEGOT: 6,
  EC_NOROUND: 7,
  EC_NOPACK: 8,
  EC_NOEVENT: 9,
  EC_NOPRIZE: 13,
  EC_NOREFRESH: 14,
} as const;
/** Of sales, as the board says it. */
const refusals: Readonly<Record<number, number>> = { [Sale.DONE]: 0, [Sale.SOLD_OUT]: 12, [Sale.TOO_DEAR]: 11 };
const MISSING = 10;
/** Foes on the way are weaker than the player by so much: nobody is meant to lose there. */
const MARGIN = 0.75;

interface Stone {
  readonly cellindex: number;
  readonly eventtype: number;
  readonly param1: number;
  bprocess: boolean;
}

const newBoard = (player: Player) => ({
  cell: 0,
  rounds: 0,
  claimed: [] as number[],
  stones: stonesOf(player),
});

/** Each round others bar the way, the stronger the further the player has come. */
function stonesOf(player: Player): Stone[] {
  const robots = player.table('mydb_qimiaorobot_tbl');
  const beaten = robots.filter((row) => row['战力|d'] <= MARGIN * player.power).length;
  const foe = (): number => Math.max(1, Math.min(robots.length, beaten - randomBelow(3)));
  return player.table('mydb_qimiaoshijian_tbl').map((row) => ({
    cellindex: row['格子序号|d'],
    eventtype: row['事件类型|d'],
    bprocess: row['事件类型|d'] === AdventureEvents.NONE,
    param1: row['事件类型|d'] === AdventureEvents.FIGHT ? foe() : 0,
  }));
}

/** The way around the marsh, on which both festivals play. */
export default sample((player) => {
  const cells = player.table('mydb_qimiaoshijian_tbl');
  const rewards = player.table('mydb_qimiaoquanshu_tbl');
  const peddler = new Peddler(player, GOODS);
  let board = newBoard(player);
  let rolls = 0;
  let refreshes = player.setting(SHOP_REFRESHES);
  let isFighting = false;

  const due = () => rewards.filter((row) => canClaim({ id: row['圈数|d'] }, board.rounds, board.claimed));
  const hasFree = (): boolean => rolls < player.setting(FREE_ROLLS);
  const here = (): Stone => board.stones[board.cell];

  const sync = (): void =>
    player.send('28.86', {
      curcellindex: board.cell + 1,
      finishedrounds: board.rounds,
      eventsinfo: board.stones,
      roundprizegot: board.claimed,
      daydicecount: rolls,
      refreshshopcount: refreshes,
    });
  const tellGoods = (): void => player.send('4.38', { nType: GOODS, goods: peddler.list() });
  const answer = (opttype: number, errcode = 0, param1 = 0, isNewRound = false): void =>
    player.send('28.85', {
      opttype,
      errcode,
      param1,
      eventtype: here().eventtype,
      curcellindex: board.cell + 1,
      finishedrounds: board.rounds,
      celleventDetail: here(),
      bFinishedRound: isNewRound,
      // What lay on the way was picked up.
      newmapevents:
        opttype === AdventureAsk.EOT_DICE || opttype === AdventureAsk.EOT_DICETEN || isNewRound ? board.stones : [],
      daydicecount: rolls,
      refreshshopcount: refreshes,
    });

  const bringGoods = (): void => {
    peddler.leave();
    peddler.bring(ON_SHELF);
    tellGoods();
  };

  /** One throw: how far, and whether it closed a round. */
  const step = (): { readonly points: number; readonly isNewRound: boolean } => {
    const points = 1 + randomBelow(6);
    const isNewRound = board.cell + points >= CELLS;
    board.cell = (board.cell + points) % CELLS;
    if (isNewRound) {
      board.rounds++;
      board.stones = stonesOf(player);
    }
    if (here().eventtype === AdventureEvents.SHOP) bringGoods();
    return { points, isNewRound };
  };

  /** What lies on a stone; '' if it is nothing to take. */
  const giftOn = ({ cellindex, eventtype }: Stone): string => {
    const row = cells[cellindex - 1];
    if (eventtype === AdventureEvents.ITEM) return row['固定道具奖励|s'];
    if (eventtype === AdventureEvents.REDPACK) {
      const { count, item } = draw(packets, Math.random());
      return `${item}_${count}`;
    }
    const choices = eventtype === AdventureEvents.BOX ? row['奖励预览|s'].split('|') : [];
    return oneOf(choices) ?? '';
  };

  const fight = (stone: Stone): void => {
    const row = player.table('mydb_qimiaorobot_tbl')[stone.param1 - 1];
    if (!row || isFighting) {
      answer(AdventureAsk.EOT_PROCESSEVENT, Refusal.EC_ETC);
      return;
    }
    isFighting = true;
    player.play(player.fight(row['副本id|d']), (win) => {
      isFighting = false;
      const items = win && !stone.bprocess ? row['奖励|s'] : '';
      if (win) stone.bprocess = true;
      return { items, tell: () => answer(AdventureAsk.EOT_PROCESSEVENT) };
    });
  };

  /** Whoever rolls on takes along what still lies where they stand. */
  const pickUp = (): string => {
    const stone = here();
    const gift = stone.bprocess ? '' : giftOn(stone);
    if (gift) stone.bprocess = true;
    return gift;
  };

  const roll = (): void => {
    // A stone with a die still leads on for nothing.
    if (here().eventtype === AdventureEvents.DICE && !here().bprocess) {
      handle();
      return;
    }
    if (!hasFree() && !player.pay(`${DICE}_1`)) {
      answer(AdventureAsk.EOT_DICE, Refusal.EC_NODICE);
      return;
    }
    const found = pickUp();
    if (found) player.send('28.43', { infos: player.gain(found) });
    rolls++;
    const { isNewRound, points } = step();
    answer(AdventureAsk.EOT_DICE, 0, points, isNewRound);
  };

  /** Whatever lies on the way is picked up, and whoever bars it is fought at once. The last stone is left to the player. */
  const rollTen = (): void => {
    if (!player.pay(`${DICE}_${TEN}`)) {
      answer(AdventureAsk.EOT_DICETEN, Refusal.EC_NODICE);
      return;
    }
    const gains = [pickUp()];
    let lost = 0;
    let isNewRound = false;
    // A stone with a die still leads on for nothing.
    const isOnDie = here().eventtype === AdventureEvents.DICE && !here().bprocess;
    if (isOnDie) here().bprocess = true;
    for (let left = TEN + Number(isOnDie); left > 0; left--) {
      isNewRound = step().isNewRound || isNewRound;
      const stone = here();
      if (left === 1) break;
      if (stone.eventtype === AdventureEvents.DICE) left++;
      const foe = player.table('mydb_qimiaorobot_tbl')[stone.param1 - 1];
      const isWon = !foe || player.battle({ insid: foe['副本id|d'] }).win;
      if (!isWon) lost++;
      else gains.push(foe?.['奖励|s'] ?? giftOn(stone));
      stone.bprocess = true;
    }
    const items = gains.filter(Boolean).join('|');
    if (items) player.send('28.43', { infos: player.gain(items) });
    answer(AdventureAsk.EOT_DICETEN, 0, lost, isNewRound);
  };

  const handle = (): void => {
    const stone = here();
    const { eventtype } = stone;
    if (stone.bprocess) answer(AdventureAsk.EOT_PROCESSEVENT, eventtype ? Refusal.EC_HASDONE : Refusal.EC_NOEVENT);
    else if (eventtype === AdventureEvents.FIGHT) fight(stone);
    else if (eventtype === AdventureEvents.DICE) {
      stone.bprocess = true;
      const { isNewRound, points } = step();
      answer(AdventureAsk.EOT_PROCESSEVENT, 0, points, isNewRound);
    } else {
      const gift = giftOn(stone);
      if (!gift) {
        answer(AdventureAsk.EOT_PROCESSEVENT, Refusal.EC_NOEVENT);
        return;
      }
      if (!player.hasRoomFor(gift)) {
        answer(AdventureAsk.EOT_PROCESSEVENT, Refusal.EC_NOPACK);
        return;
      }
      stone.bprocess = true;
      const infos = player.gain(gift);
      answer(AdventureAsk.EOT_PROCESSEVENT);
      // The player has seen the thing that lay there, and takes it.
      if (eventtype !== AdventureEvents.ITEM) player.send('28.43', { infos });
    }
  };

  const claim = (rounds: number): void => {
    const row = rewards.find((each) => each['圈数|d'] === rounds);
    let code = 0;
    if (!row) code = Refusal.EC_NOPRIZE;
    else if (board.claimed.includes(rounds)) code = Refusal.EC_PRIZEGOT;
    else if (rounds > board.rounds) code = Refusal.EC_NOROUND;
    else if (!player.hasRoomFor(row['奖励|s'])) code = Refusal.EC_NOPACK;
    if (row && !code) {
      board.claimed.push(rounds);
      player.send('28.43', { infos: player.gain(row['奖励|s']) });
    }
    answer(AdventureAsk.EOT_GETROUNDPRIZE, code, rounds);
  };

  const buy = (id: number): void => {
    const { code, items } = peddler.sell(id);
    if (code === Sale.DONE) {
      tellGoods();
      player.send('28.43', { infos: chancesIn(items).map(({ count, item }) => ({ itemid: item, itemcount: count })) });
    }
    answer(AdventureAsk.EOT_BUYSHOP, refusals[code] ?? MISSING);
  };

  const refresh = (): void => {
    const code = refreshes > 0 ? 0 : Refusal.EC_NOREFRESH;
    if (!code) {
      refreshes--;
      bringGoods();
    }
    answer(AdventureAsk.EOT_REFRESHSHOP, code);
  };

  /** What was reached comes by mail, and the next festival begins at the jetty. */
  const over = (): void => {
    const items = [...due().map((row) => row['奖励|s']), pickUp()].filter(Boolean);
    const text = '这一趟绕泽结束了，还没领的随信送到。';
    if (items.length) postOf(player).send(player, { title: '绕泽一圈', text, items: items.join('|') });
    board = newBoard(player);
    peddler.leave();
    sync();
    tellGoods();
  };
  const waits = (): boolean => hasFree() || refreshes > 0 || player.count(DICE) > 0 || due().length > 0;
  const festivals = [FEST, FEST_B].map((type) => event(player, type, BOARD, { waits, over }));

  return {
    opensWith: festivals,
    login: () => {
      sync();
      tellGoods();
    },
    newDay: () => {
      rolls = 0;
      refreshes = player.setting(SHOP_REFRESHES);
      sync();
    },
    '28.84': ({ opttype, param1 }) => {
      const acts: Readonly<Record<number, () => void>> = {
        [AdventureAsk.EOT_DICE]: roll,
        [AdventureAsk.EOT_PROCESSEVENT]: handle,
        [AdventureAsk.EOT_GETROUNDPRIZE]: () => claim(shortOf(param1)),
        [AdventureAsk.EOT_DICETEN]: rollTen,
        [AdventureAsk.EOT_REFRESHSHOP]: refresh,
        [AdventureAsk.EOT_BUYSHOP]: () => buy(Number(param1)),
        [AdventureAsk.EOT_DROPSHOP]: () => {
          peddler.leave();
          answer(AdventureAsk.EOT_DROPSHOP);
        },
      };
      const act = acts[opttype];
      if (!festivals.some(({ id }) => id)) answer(opttype, Refusal.EC_NOOPEN);
      else if (act) act();
      else answer(opttype, Refusal.EC_ETC);
    },
  };
});
