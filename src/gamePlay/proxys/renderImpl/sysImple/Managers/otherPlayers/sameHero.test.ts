import type { ShownHero } from '#game';
import { Card, CardPanel, CardTool, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { PartnerPanel } from './PartnerPanel';

/** The player's hero as somebody else sees it. */
function seen(game: Game): Card {
  SysRef.othersManager.reqTargetInfo(game.player.id);
  game.wait(200);
  const [{ display }] = game.shown(PartnerPanel.getMe()).listHero.array as readonly { display: ShownHero }[];
  PartnerPanel.getMe().closeMe();
  const { cardid, cardlev: lev, cardonlyid, cardqualev: insqua } = display;
  return new Card({ cardid, cardonlyid, lev, insqua, disInfo: display });
}

test('what a hero wears strengthens it as much in the eyes of others as in those of its owner', (game) => {
  const hero = CardTool.getCards().find(({ Sign, Star }) => Sign === 1011 && Star >= 13)!;
  game.player.updateHero({ cardonlyid: hero.OnlyID, lev: 100, insqua: 6, task: 3 });
  game.player.updateTeam(0, { infos: [{ cardonlyid: hero.OnlyID, postype: 0, belongtype: 0, fromonlyid: 0 }] });
  game.wait(300);
  const { fairyManager, grimoiresManager, starKingManager, starKingPage, szManager } = SysRef;
  starKingManager.sendRpcNotice('3.201', { type: 1, starid: 100 });
  game.wait(200);
  const pages = [szManager, grimoiresManager, fairyManager, starKingPage];
  for (const page of pages) {
    const [own, others] = [hero.Cp, seen(game).Cp];
    CardPanel.getMe().openCard(hero);
    game.tap(game.open(page).btnWearBest);
    game.wait(300);
    CardPanel.getMe().closeMe();
    expect(hero.Cp).toBeGreaterThan(own);
    expect([page.tab.label, Math.round(seen(game).Cp - others)]).toEqual([page.tab.label, Math.round(hero.Cp - own)]);
  }
});
