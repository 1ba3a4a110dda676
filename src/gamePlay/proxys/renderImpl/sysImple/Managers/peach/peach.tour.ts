/*
 * Brings up each peach screen by its own entry, passing the first template row or fixed values
 * where it needs data. Only the sweeping entry waits, because it goes through another panel.
 */
import { SysRef, standBattle, TplTable } from '#game';
import { until } from '#test/walk/waiting';
import { PeachChaPanel } from './PeachChaPanel';
import { PeachRwdPanel } from './PeachRwdPanel';
import { PeachSupport } from './PeachSupport';
import { PeachTpl } from './PeachTpl';

const first = () => TplTable.getTbl(PeachTpl).getTplInfo(1)!;
const garden = { treeindex: 4, peachindex: 2, hightreelev: 4, daygotpeachcount: 1, stepprizeindex: 1, sweepcount: 5 };

export default {
  PeachChaPanel: () => PeachChaPanel.getMe().openPeach(first()),
  PeachField: () => standBattle(first().insId, SysRef.peachField),
  PeachRwdPanel: () => PeachRwdPanel.getMe().showPanel(garden),
  PeachSupport: () => PeachSupport.getMe().openByIndex(0),
  PeachSweeping: async () => {
    SysRef.peach.openMe();
    // The button belongs to the loaded view, so the click has to wait until the panel is open.
    await until(() => SysRef.peach.isOpen);
    SysRef.peach.uiLoader!.view!.btnSweeping.emit('click', null as never);
  },
};
