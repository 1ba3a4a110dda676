/*
 * Brings the crystal's pages and dialogs into a state worth looking at, one entry per view. Page
 * entries go through open, which waits until the page's view exists, and then feed it data; dialog
 * entries get their instance from getMe and pass it values directly. Data enters as notices sent
 * through SysRef, so the views meet it the way they meet any other notice. Heroes made up by
 * lender are taken out again by the callback that it hands to afterwards.
 */
import { CardTool, SysRef } from '#game';
import { afterwards } from '#test/walk/afterwards';
import { pause } from '#test/walk/waiting';
import { LevStateCD } from './LevStateCD';
import { LevStateConsecrate } from './LevStateConsecrate';
import { LevStateRemove } from './LevStateRemove';
import { LevStateSuccess } from './LevStateSuccess';
import { LevStateUnlock } from './LevStateUnlock';
import { LevStateUnlockTpl } from './LevStateUnlockTpl';

const tell = (cmd: string, body: object): void => SysRef.sendNotice(cmd as never, body as never);

/** A hero that has ascended and three of its camp beside it, whom nobody has so soon. */
const lender = () => {
  const ids = [9_000_012, 9_000_013, 9_000_014, 9_000_015];
  const forms = [100313, 100112, 101213, 101113];
  const own = [100111, 101211, 101112].map((cardid, i) => ({ cardid, lev: 205 + i, insqua: 10, task: 0 }));
  for (const [i, cardonlyid] of ids.entries()) {
    // For the first id own[i - 1] is own[-1], which is undefined, so the lender has no former
    // self; 9_000_013 gets own[0], card 100111 at level 205.
    const cardinfo = { cardonlyid, cardid: forms[i], lev: 236, insqua: 11, task: 0, own: own[i - 1] };
    tell('3.46', { cardinfo });
  }
  const [used_card_id, ...beside] = ids;
  tell('28.186', {
    info: [{ camp: 0, used_card_id, shared_cards_site: 4, shared_cards_onlyid: beside, shared_cd: [] }],
    old: own.map(({ cardid, lev: level }, i) => ({ card_only_id: beside[i], level, cardid })),
  });
  // The resonance is emptied before the cards go, so it never names a card that has already been
  // removed.
  afterwards(() => {
    tell('28.186', { info: [], old: [] });
    tell('3.21', { cardonlyids: ids });
  });
  return CardTool.getCard(used_card_id)!;
};
/** Somebody who has come far: the resonance lifts whoever joins it to this. */
const grown = () => CardTool.getCards().toSorted((a, b) => b.Level - a.Level)[0];
const settle = (): Promise<void> => pause(500);

async function open(name: 'crystalLevel' | 'crystalBuff' | 'levState'): Promise<void> {
  const page = SysRef[name];
  page.openMe();
  // openMe isn't awaited, so this polls until the page is open and its view is there; what the
  // callers do next relies on both.
  while (!page.isOpen || !page.uiLoader?.view) await settle();
}

export default {
  CrystalLevel: async () => {
    await open('crystalLevel');
    const { bearers, outside } = SysRef.levelShareMaster.crystal;
    // Bearers can't stand in a place, and disOper rules out others. The first two left go to
    // places 0 and 1; with fewer heroes, fewer notices are sent.
    const free = outside.filter((card) => !bearers.includes(card) && !card.disOper());
    for (const [place, { OnlyID }] of free.slice(0, 2).entries())
      SysRef.sendRpcNotice('58.1', { type: 2, place, hero: OnlyID });
    await settle();
  },
  CrystalBuff: () => open('crystalBuff'),
  LevState: async () => {
    lender();
    await open('levState');
    await settle();
  },
  LevStateCD: () => LevStateCD.getMe().ResetCD(0, 0),
  LevStateConsecrate: () => LevStateConsecrate.getMe().setattribute(0, lender().OnlyID),
  LevStateRemove: async () => {
    const card = grown();
    LevStateRemove.getMe().setRemoveinfo(12, card.CardID, { card });
    await pause(500);
    const items = [637440, 206009, 140011].map((itemid) => ({ itemid, itemcount: 12 }));
    tell('58.4', { hero: card.OnlyID, items, deputies: 2, pet: 1901 });
  },
  LevStateSuccess: () => LevStateSuccess.getMe().showSuccess(grown().CardID, 12, grown()),
  LevStateUnlock: () => LevStateUnlock.getMe().setLockInfo(LevStateUnlockTpl.nextOf(0, 1)!),
};
