/*
 * Plays the server's side of the treasure box for sample data. Requests open a box, draw it again,
 * take its gifts or raise its quality, and the limits and costs come from the table row of the
 * current quality. What was drawn waits in `gifts` until it is taken or posted; while it waits,
 * the box can be neither opened nor raised. Both ways out go through `empty`, which also puts the
 * quality back to 1.
 */
import { asList, event, fenOf, JADE, postOf, sample } from '#sample';

const TYPE = 63;
const BOX = 145;
const PACKS = 146;
const STAR = 701172;
const Ret = {
  CLOSED: 1,
  NO_JADE: 2,
  HIGHEST: 3,
  PENDING: 4,
  RAISED: 5,
  TAKEN: 6,
  NO_RESET: 7,
  REDRAWN: 8,
  OPENED: 9,
  NO_BOX: 10,
  NO_STARS: 11,
} as const;
/** Gifts of a box, out of those that its quality can hold. */
const GIFTS = 3;
/** Yuan, of what the recharge table counts in. */
const FEN = 100;

/** The treasure box: raised by stars, opened a few times a day. */
export default sample((player) => {
  const rows = player.table('mydb_fengshenbaoxiang_tbl');
  const box = event(player, TYPE, BOX, {
    over: () => {
      if (gifts.length) postOf(player).gatherUnclaimed(player, box.name, empty());
    },
  });
  // Yuan paid today. The packs read it through `count`, so a new day must reset it here.
  let paid = 0;
  const packs = event(player, TYPE, PACKS, { count: () => paid });
  const state = { quality: 1, GetNums: 0, resetNums: 0 };
  let gifts: string[] = [];
  /** The day whose box was opened last. */
  let opened = 0;
  const row = () => rows.find((each) => each['品质|d'] === state.quality)!;
  const infos = () => asList(gifts.join('|'));
  const tell = () => player.send('28.219', { ...state, infos: infos() });
  const answer = (ErrorCode: number): void => {
    player.send('28.216', { ErrorCode, quality: state.quality, infos: infos() });
    if (ErrorCode === Ret.TAKEN) tell();
  };
  const draw = (): void => {
    gifts = row()
      ['奖励预览|s'].split('|')
      .map((gift) => ({ gift, at: Math.random() }))
      .sort((a, b) => a.at - b.at)
      .slice(0, GIFTS)
      .map(({ gift }) => gift);
  };
  const refusal = (): number => (box.id ? 0 : Ret.CLOSED);
  /** Gives what was drawn. */
  const empty = (): string => {
    const items = gifts.join('|');
    gifts = [];
    // One of yesterday that waited is none of today's.
    const GetNums = state.GetNums + Number(opened === player.today);
    Object.assign(state, { quality: 1, GetNums, resetNums: 0 });
    return items;
  };
  return {
    opensWith: box,
    login: tell,
    newDay: () => {
      // Quality and waiting gifts outlive midnight; the count of boxes and the payments don't.
      paid = state.GetNums = 0;
      tell();
    },
    lacks: () => packs.lacks().map(({ count, items }) => ({ fen: count * FEN, items })),
    paid: (recharge, _, ordered) => {
      // A payment ordered before midnight but booked after it adds nothing to today.
      if (ordered >= player.beginOf(player.today)) paid += fenOf(player, recharge) / FEN;
    },
    '28.213': () => {
      if (refusal()) return answer(refusal());
      if (gifts.length) return answer(Ret.PENDING);
      if (state.GetNums >= row()['抽取次数限制|d']) return answer(Ret.NO_BOX);
      opened = player.today;
      draw();
      answer(Ret.OPENED);
    },
    '28.214': () => {
      if (!gifts.length || state.resetNums >= row()['每档宝箱重置次数|d']) return answer(Ret.NO_RESET);
      // Takes just the amount from the table's `item_count` text: for a count of 50 the player
      // pays 50 jade.
      if (!player.pay(`${JADE}_${row()['重新抽奖道具|s'].split('_')[1]}`)) return answer(Ret.NO_JADE);
      state.resetNums++;
      draw();
      answer(Ret.REDRAWN);
    },
    '28.215': () => {
      if (!gifts.length) return;
      player.award(empty());
      answer(Ret.TAKEN);
    },
    '28.217': () => {
      if (refusal()) return answer(refusal());
      if (gifts.length) return answer(Ret.PENDING);
      if (!row()['下一品质|d']) return answer(Ret.HIGHEST);
      // Payment is the last check, so a refusal costs no stars. The price is that of the quality
      // being left, since `row()` changes with the next line.
      if (!player.pay(`${STAR}_${row()['品质所需星星数量|d']}`)) return answer(Ret.NO_STARS);
      state.quality = row()['下一品质|d'];
      answer(Ret.RAISED);
    },
  };
});
