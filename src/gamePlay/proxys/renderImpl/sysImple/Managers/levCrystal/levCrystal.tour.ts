import { CardTool, SysRef } from '#game';
import { pause } from '#test/walk/waiting';
import { LevStateCD } from './LevStateCD';
import { LevStateConsecrate } from './LevStateConsecrate';
import { LevStateRemove } from './LevStateRemove';
import { LevStateSuccess } from './LevStateSuccess';
import { LevStateUnlock } from './LevStateUnlock';
import { LevStateUnlockTpl } from './LevStateUnlockTpl';

const hero = () =>
  CardTool.getCards()
    .filter(({ Camp, Star }) => Camp === 0 && Star >= 5)
    .sort((a, b) => b.Star - a.Star || b.Level - a.Level)[0];
/** Somebody who has come far: the resonance lifts whoever joins it to this. */
const grown = () => CardTool.getCards().toSorted((a, b) => b.Level - a.Level)[0];
const settle = (): Promise<void> => pause(500);

async function open(name: 'crystalLevel' | 'crystalBuff' | 'levState'): Promise<void> {
  const page = SysRef[name];
  page.openMe();
  while (!page.isOpen || !page.uiLoader?.view) await settle();
}

export default {
  CrystalLevel: async () => {
    await open('crystalLevel');
    const { bearers, outside } = SysRef.levelShareMaster.crystal;
    const free = outside.filter((card) => !bearers.includes(card) && !card.disOper());
    for (const [place, { OnlyID }] of free.slice(0, 2).entries())
      SysRef.sendRpcNotice('58.1', { type: 2, place, hero: OnlyID });
    await settle();
  },
  CrystalBuff: () => open('crystalBuff'),
  LevState: async () => {
    await open('levState');
    SysRef.levState.request(0, [hero().OnlyID]);
    await settle();
  },
  LevStateCD: () => LevStateCD.getMe().ResetCD(0, 0),
  LevStateConsecrate: () => LevStateConsecrate.getMe().setattribute(0, hero().OnlyID),
  LevStateRemove: async () => {
    const card = grown();
    LevStateRemove.getMe().setRemoveinfo(12, card.CardID, { card });
    await pause(500);
    const items = [637440, 206009, 140011].map((itemid) => ({ itemid, itemcount: 12 }));
    SysRef.sendNotice('58.4' as never, { hero: card.OnlyID, items, deputies: 2, pet: 1901 } as never);
  },
  LevStateSuccess: () => LevStateSuccess.getMe().showSuccess(grown().CardID, 12, grown()),
  LevStateUnlock: () => LevStateUnlock.getMe().setLockInfo(LevStateUnlockTpl.nextOf(0, 1)!),
};
