/*
 * Opens the panels of the charms one by one, each entry first bringing about the state its panel
 * needs. The entries take whatever hero and charms the player has, and expect at least one that
 * can eat others.
 */
import { CardPanel, CardTool, SysRef } from '#game';
import { pause } from '#test/walk/waiting';
import { DivinationManager, DivineAct } from './DivinationManager';
import { DivineFuseGift } from './divine/divineFuse/DivineFuseGift';
import { FateDevourTip } from './FateDevourTip';
import { FateEquipTip } from './FateEquipTip';
import { FateTips } from './FateTips';
import { FateUpPanel } from './FateUpPanel';

/**
 * Sorted as a copy, so the order of the cards themselves is left alone.
 */
const hero = () => [...CardTool.getCards()].sort((a, b) => b.Star - a.Star)[0];
const bag = () => SysRef.fateManager.store.bag;
const eater = () => [...bag(), ...SysRef.fateManager.store.worn].find(FateDevourTip.canEat)!;
const wear = async () => {
  const [best] = SysRef.fateManager.choicesOf(hero(), 0);
  // Skipped if the hero wears something already, so a second visit puts nothing more on.
  if (best && !hero().Fates.length) SysRef.fateManager.reqtTakeOn(best.item.onlyId, 0, hero().OnlyID);
  await pause(300);
};

export default {
  FateManager: async () => {
    await wear();
    CardPanel.getMe().openCard(hero());
    SysRef.fateManager.openMe();
  },
  FateTips: () => FateTips.getMe().open(eater()),
  FateEquipTip: async () => {
    await wear();
    FateEquipTip.getMe().openCharm(SysRef.fateManager.store.worn[0]);
  },
  FateDevourTip: () => FateDevourTip.getMe().openCharm(eater()),
  FateUpPanel: () => {
    const charm = bag().find(({ baseId }) => baseId === 160201 || baseId === 160204)!;
    // Imitates a notice with the charm at level 10, which saves feeding it first.
    SysRef.sendNotice('3.68' as never, { infos: [{ ...charm, level: 10, expVal: 4000 }] } as never);
    FateUpPanel.getMe().open(charm);
  },
  DivinationManager: () => {
    // Draws first, so that the table has something to show.
    SysRef.sendRpcNotice('3.65', { opttype: DivineAct.CRAZY, itempos: [] });
    DivinationManager.getMe().openMe();
  },
  DivineFuseGift: () => DivineFuseGift.getMe().Show(bag(), () => {}),
};
