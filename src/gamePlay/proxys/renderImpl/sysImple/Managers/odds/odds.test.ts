import type { View } from '#engine';
import type { ActFrameManager, ManagerBase, OddsButton } from '#game';
import { ItemTpl, OddsPanel, SysRef } from '#game';
import { expect, test } from '#test';

type DrawView = View & { readonly btnOdds: OddsButton };

test('each draw that costs something tells its odds, and they are whole', (game) => {
  const draws: readonly (readonly [ActFrameManager, window: number, subType: number])[] = [
    [SysRef.goldEggManager, 10, 30],
    [SysRef.ybLottery, 16, 2],
    [SysRef.zenSpiritWorldManager, 54, 129],
    [SysRef.relicSkinLottery, 51, 124],
    [SysRef.astrologyAct, 46, 104],
    [SysRef.petOptional, 56, 138],
    [SysRef.optionSummon, 12, 42],
    [SysRef.qianchouFrame, 73, 194],
    [SysRef.festActManager, 11, 101],
    [SysRef.appraisalNewManager, 27, 59],
    [SysRef.limitManager, 2, 49],
    [SysRef.limitManager, 2, 72],
    [SysRef.limitManager, 2, 197],
  ];
  for (const [frame, window, subType] of draws) {
    frame.jumpToBottomView(window, subType);
    const { btnOdds } = game.shown(frame.id2Open[window][subType] as unknown as ManagerBase<DrawView>);
    game.tap(btnOdds);
    const prizes = game.shown(OddsPanel.getMe()).listOdds.array;
    const sum = prizes.reduce((all, { rate }) => all + Number.parseFloat(rate), 0);
    const isNamed = prizes.every(({ dwBaseId }) => ItemTpl.queryByID(dwBaseId)?.name);
    expect([`${window}_${subType}`, Math.round(sum), isNamed]).toEqual([`${window}_${subType}`, 100, true]);
    OddsPanel.getMe().closeMe();
  }
});
