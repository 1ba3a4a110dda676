/*
 * Plays the server's part of the card flip: it keeps the round, the chosen prize, the open cards
 * and the stock of great prizes, and answers 28.120 by act. Each act returns a code, 0 for
 * success; the code goes out first, and after a success the whole state follows as 28.121. A round
 * runs from a choice through flips to the great prize, and only then can the next begin.
 */
import type { Chance } from '#sample';
import { chancesIn, event, oneOf, sample } from '#sample';
import { FlipOperation, FlipRet } from './FlipOperation';

const TYPE = 37;
const FLIP = 89;
const CARDS = 12;

/** Twelve cards a round: one is the great prize that the player has chosen. */
export default sample((player) => {
  const rounds = player.table('mydb_zixuanfanpai_tbl');
  let round = 1;
  let big: Chance | null = null;
  let isWon = false;
  /** What lies open, by its place. */
  const open = new Map<number, Chance>();
  /** What lies face down besides the great prize. */
  let rest: Chance[] = [];
  /** Great prizes that are gone, by round and item. */
  const gone = new Map<string, number>();
  const cards = event(player, TYPE, FLIP, {
    waits: () => isWon && !!next(),
    over: () => {
      round = 1;
      gone.clear();
      begin();
    },
  });
  const rowOf = (number: number) => rounds.find((row) => row['轮次|d'] === number);
  /** The third number says how many there are. */
  const prizesOf = (number: number): Chance[] => chancesIn(rowOf(number)?.['可选大奖奖池|s'] ?? '');
  // The weight of a great prize serves as its stock: a weight of 3 with one gone leaves 2.
  const leftOf = (number: number, { item, weight }: Chance): number => weight - (gone.get(`${number}_${item}`) ?? 0);
  function begin(): void {
    big = null;
    isWon = false;
    open.clear();
    rest = chancesIn(rowOf(round)?.['一般奖池|s'] ?? '').slice(0, CARDS - 1);
  }
  begin();

  const itemOf = ({ count: itemcount, item: itemid }: Chance) => ({ itemid, itemcount });
  // In the pool `index` is the card's place, but in `existprize` it is the number left.
  const tell = (): void =>
    player.send('28.121', {
      round,
      bigprize: big ? itemOf(big) : null,
      prizepool: [...open].map(([index, prize]) => ({ index, round, prize: itemOf(prize) })),
      existprize: rounds.flatMap(({ '轮次|d': number }) =>
        prizesOf(number).map((prize) => ({ round: number, prize: itemOf(prize), index: leftOf(number, prize) })),
      ),
    });

  const choose = (item: number): number => {
    const prize = prizesOf(round).find((each) => each.item === item);
    // The choice may still change after some cards are turned, up to the moment when the great
    // prize is out.
    if (isWon) return FlipRet.ER_GET;
    if (!prize) return FlipRet.ER_EXIST;
    if (leftOf(round, prize) < 1) return FlipRet.ER_EXHAUSTED;
    big = prize;
    return FlipRet.ER_SUCC;
  };
  const flip = (index: number): number => {
    if (!big) return FlipRet.ER_EXIST;
    if (!Number.isInteger(index) || index < 0 || index >= CARDS || open.has(index)) return FlipRet.ER_READY;
    // Payment comes after the other checks, so that a refused flip costs nothing.
    if (!player.pay(rowOf(round)!['单次翻牌消耗道具|s'])) return FlipRet.ER_ITEM;
    // Once the great prize is out, the remaining cards can still be turned for ordinary prizes.
    const hidden = isWon ? rest : [big, ...rest];
    const prize = oneOf(hidden);
    open.set(index, prize);
    if (prize === big) {
      isWon = true;
      const key = `${round}_${big.item}`;
      gone.set(key, (gone.get(key) ?? 0) + 1);
    } else rest = rest.filter((each) => each !== prize);
    player.gain(`${prize.item}_${prize.count}`);
    return FlipRet.ER_SUCC;
  };
  /** After the last round the first comes again, as far as there are prizes left. */
  const next = (): number | undefined => {
    const numbers = rounds.map((row) => row['轮次|d']);
    // With rows 1 to 4 and round 2 the order is 3, 4, 1, 2, so the present round is tried last.
    return [...numbers.slice(round), ...numbers.slice(0, round)].find((number) =>
      prizesOf(number).some((prize) => leftOf(number, prize) > 0),
    );
  };
  const goOn = (): number => {
    if (!isWon) return FlipRet.ER_ROUND;
    const following = next();
    if (!following) return FlipRet.ER_EXHAUSTED;
    round = following;
    // Deals from the row of `round`, which must therefore be set first.
    begin();
    return FlipRet.ER_SUCC;
  };

  return {
    opensWith: cards,
    login: tell,
    newDay: tell,
    '28.120': ({ bigprize, index, optype }) => {
      const act = {
        [FlipOperation.OP_CONFIRM]: () => choose(bigprize?.itemid ?? 0),
        [FlipOperation.OP_LOTTERY]: () => flip(index),
      };
      const run = optype === FlipOperation.OP_CONTINUE ? goOn : act[optype as 0 | 1];
      if (!run) return;
      const errcode = cards.id ? run() : FlipRet.ER_OPEN;
      const won = errcode === FlipRet.ER_SUCC && optype === FlipOperation.OP_LOTTERY ? open.get(index) : undefined;
      player.send('28.120', { optype, errcode, index, ...(won && { lotteryret: itemOf(won) }) });
      // Sent after the answer, so that the card is already turning when the new state arrives.
      if (!errcode) tell();
    },
  };
});
