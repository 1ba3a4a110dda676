import { CardTool, ContestResult, MyLogicData, ownDuelist } from '#game';

const hand = (power: number, from: number, count: number) => ({
  power,
  heroes: CardTool.getCards().slice(from, from + count),
});

export default {
  ContestResult: () =>
    ContestResult.getMe().show(
      {
        win: true,
        mine: ownDuelist(),
        theirs: { name: '欠一顿酒', power: 97_800, look: 1009 },
        moves: [
          { label: '名次', from: 128, to: 121, isRank: true },
          { label: '积分', from: 1862, to: 1890 },
        ],
        gains: [
          { dwBaseId: 701007, dwCount: 30 },
          { dwBaseId: 701001, dwCount: 3200 },
        ],
        bouts: [
          { number: 1, mine: hand(98_600, 0, 2), theirs: hand(97_800, 2, 2), win: true },
          { number: 2, mine: hand(91_200, 4, 4), theirs: hand(95_400, 8, 4), win: false },
          { number: 3, mine: hand(84_000, 0, 6), theirs: hand(80_100, 6, 6), win: true },
        ],
        record: null,
        words: `再得 6 分，${MyLogicData.name}就到松亭了`,
      },
      () => {},
    ),
};
