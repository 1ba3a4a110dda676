/*
 * Maps panel names to functions that each bring up one rune panel with ready data, mostly a rune
 * that the helper finds in `allRune` by a fixed base id. `CardRune` asks for a rune to be worn
 * before it opens the hero, and the two reroll entries send a 3.87 request for the rune they have
 * just shown.
 */
import { CardPanel, CardTool, SysRef } from '#game';
import { RuneBagDerive } from './RuneBagDerive';
import { RuneBagPanel } from './RuneBagPanel';
import { RuneBreakPanel } from './RuneBreakPanel';
import { RuneChange } from './RuneChange';
import { RuneChangePanel } from './RuneChangePanel';
import { RuneIntensPanel } from './RuneIntensPanel';
import { RuneSkill } from './RuneSkill';

/**
 * Needs a rune of that base id in `allRune`. The `!` only quiets the type checker, so the result
 * can still be undefined, which is why `CardRune` tests it.
 */
const rune = (id: number) => SysRef.runeManager.allRune.find(({ dwBaseId }) => dwBaseId === id)!;

export default {
  CardRune: () => {
    const hero = CardTool.getCards().find(({ Level, Star }) => Level >= 40 && Star >= 6) ?? CardTool.getCards()[0];
    const best = rune(130401);
    if (best) SysRef.runeManager.sendRpcNotice('3.60', { amuletonlyid: best.onlyid, cardonlyid: hero.OnlyID, pos: 0 });
    CardPanel.getMe().openCard(hero);
    SysRef.cardRune.openMe();
  },
  RuneTips: () => SysRef.runeTips.open(rune(800011)),
  RuneBagPanel: () => RuneBagPanel.getMe().showMe({ cardonlyid: 0, pos: 0, rune: rune(130301) }),
  // The break panel serves as the picker, so ticks made in this list land in its choice.
  RuneBagDerive: () => RuneBagDerive.getMe().showMe(SysRef.runeManager.runeBag, RuneBreakPanel.getMe(), () => {}),
  RuneBreakPanel: () => RuneBreakPanel.getMe().showPanel(rune(130501)),
  RuneIntensPanel: () => RuneIntensPanel.getMe().showMe(rune(130301)),
  RuneChange: () => {
    RuneChange.getMe().showMe(rune(130501));
    SysRef.runeManager.sendRpcNotice('3.87', { amuletonlyid: rune(130501).onlyid, optype: 0, inbag: true });
  },
  RuneChangePanel: () => {
    RuneChangePanel.getMe().showMe(rune(800011));
    SysRef.runeManager.sendRpcNotice('3.87', { amuletonlyid: rune(800011).onlyid, optype: 3, inbag: true });
  },
  RuneSkill: () => RuneSkill.getMe().chooseFor(rune(800011)),
};
