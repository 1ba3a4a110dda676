/*
 * Plays the server's part of the stone cutting. One number, `step`, holds a player's stone, with 0
 * for none; putting in and cutting both draw a new step through `next`, and an exchange pays out
 * and sets it back. The operations return 0 or a refusal code, which goes out as the answer to
 * "3.156".
 */
import { draw, event, JADE, postOf, sample } from '#sample';
import { AppraisalOper } from './AppraisalOper';

const TYPE = 27;
const STONES = 59;
const ORE = 670220;
/**
 * Code 3 has three meanings. The client tells them apart by which operation is being answered.
 */
const Ret = { CLOSED: 1, MISSING: 2, BUSY: 3, FULL: 3, SHORT: 3, TOP: 4 } as const;
/** Jade for a cut, by the step of the stone. */
const prices = [0, 150, 200, 240, 260, 480, 0];

/** Opens stones: each cut draws among what the stone is by now and all that is better. */
export default sample((player) => {
  const rows = player.table('mydb_jianbaohang_tbl');
  const top = rows.at(-1)!['序号|d'];
  let step = 0;
  const rewardOf = (): string => rows.find((row) => row['序号|d'] === step)?.['兑换奖励|s'] ?? '';
  const shop = event(player, TYPE, STONES, {
    waits: () => step === top,
    invites: () => player.count(ORE) > 0,
    // The stone was paid for.
    over: () => {
      const text = '鉴宝行收了摊。你留在桌上的石头，掌柜按最后一刀的成色折给了你。';
      // Sent before `step` is cleared, because `rewardOf` reads it.
      if (step) postOf(player).send(player, { title: '鉴宝行', text, items: rewardOf() });
      step = 0;
    },
  });
  const tell = (): void =>
    player.send('3.155', {
      kindex: step,
      ismax: step === top,
      stonenum: player.count(ORE),
      cutcost: prices[step] ?? 0,
    });
  const next = (): void => {
    // The present step takes part in the draw, so a cut can leave the stone as it is but can't
    // make it worse. At step 5 of 6 the draw is between 5 and 6.
    const better = rows.filter((row) => row['序号|d'] >= step);
    step = draw(
      better.map((row) => ({ item: row['序号|d'], count: 1, weight: row['概率（权值）|d'] })),
      Math.random(),
    ).item;
    // Sends the state before the caller's answer goes out; the client compares steps when that
    // answer arrives.
    tell();
  };

  const putIn = (): number => {
    if (!shop.id) return Ret.CLOSED;
    if (step) return Ret.BUSY;
    if (!player.pay(`${ORE}_1`)) return Ret.MISSING;
    next();
    player.did('appraise');
    return 0;
  };
  const exchange = (): number => {
    if (!shop.id) return Ret.CLOSED;
    // Read before `step` is reset, or there would be nothing to award.
    const goods = rewardOf();
    if (!goods) return Ret.MISSING;
    if (!player.hasRoomFor(goods)) return Ret.FULL;
    step = 0;
    player.award(goods);
    return 0;
  };
  const cut = (): number => {
    if (!shop.id) return Ret.CLOSED;
    if (!step) return Ret.MISSING;
    if (step === top) return Ret.TOP;
    // Paying comes last, so a refused cut costs nothing.
    if (!player.pay(`${JADE}_${prices[step]}`)) return Ret.SHORT;
    next();
    return 0;
  };

  return {
    opensWith: shop,
    login: tell,
    newDay: tell,
    '3.156': ({ querytype }) => {
      if (querytype === AppraisalOper.PUT_IN) player.send('3.157', { thecode: putIn() });
      else if (querytype === AppraisalOper.EXCHANGE) {
        player.send('3.158', { thecode: exchange() });
        tell();
      } else if (querytype === AppraisalOper.CUT) player.send('3.159', { thecode: cut() });
    },
  };
});
