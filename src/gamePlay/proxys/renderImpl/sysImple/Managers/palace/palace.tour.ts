/*
 * Opens each window of the palace with enough in it to make a picture. The default export maps a
 * window's name to a function that opens it, with heroes taken from the player's own cards through
 * `hero`. Managers go through `open`, which waits for the view, because filling a page needs its
 * view to be there. Both recovery entries share `openRecovery`, and the confirmation goes one step
 * further by waiting for the server's items.
 */
import type { ManagerBase } from '#game';
import { CardTool, ItemTool, QueryTools, SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { BackPrevTip1 } from './BackPrevTip1';
import { BackPrevTip2 } from './BackPrevTip2';
import { CardBackManager } from './CardBackManager';
import { CardRecoveryBag } from './CardRecoveryBag';
import { CardRecoveryManager } from './CardRecoveryManager';
import { CardTranBag } from './CardTranBag';
import { CardTranRetPanel } from './CardTranRetPanel';
import { CardTranReturn } from './CardTranReturn';
import { CardTrans } from './CardTrans';
import { heroesOf } from './palaceHeroes';
import { firstForms, sources, targetsOf } from './transferRules';
import { yingxiongchongshen } from './yingxiongchongshen';

/** One that has grown and fights nowhere; any grown one when earlier pictures have given all of those something to do. */
const hero = () => {
  // Levels from 21 up count as grown. With none of them, `hero` gives undefined.
  const grown = CardTool.getCards().filter(({ Level }) => Level > 20);
  return grown.find((card) => !card.disOper()) ?? grown[0];
};

/** Its window loads first. */
async function open(page: ManagerBase): Promise<void> {
  page.openMe();
  // Being open isn't enough: the view may still be loading, and callers use it right after this.
  await until(() => page.isOpen && page.uiLoader?.view);
}

/** With a hero chosen: what comes back of it is on the way. */
async function openRecovery() {
  const page = CardRecoveryManager.getMe();
  await open(page);
  // Who fights can't go back.
  const free = CardTool.getCards().filter((card) => !card.disOper());
  // Seven stars or more come first, then six, then whatever `hero` finds, which may be a busy one.
  const card = free.find(({ Star }) => Star > 6) ?? free.find(({ Star }) => Star > 5) ?? hero();
  page.refreshShowRecoveryCard(card);
  // The answer isn't awaited here, so the list of items may still be empty when this function
  // returns.
  SysRef.sendRpcNotice('3.233', { cardonlyid: card.OnlyID });
  return { card, view: page.uiLoader!.view! };
}

export default {
  BackPrevTip1: () => BackPrevTip1.getMe().open({ items: SysRef.cardBackMan.getBackItem([hero().OnlyID]) }),
  BackPrevTip2: () =>
    BackPrevTip2.getMe().open({ items: SysRef.cardBackMan.getBackItem([hero().OnlyID]), title: '回退', countdown: 9 }),
  CardBackManager: async () => {
    const page = CardBackManager.getMe();
    await open(page);
    // Drawn once empty and again after the heroes are added, so the picture shows them as chosen.
    page.renderPanel();
    for (const { OnlyID } of CardTool.getCards()
      .filter((card) => !card.disOper())
      .slice(0, 3))
      page.addBack(OnlyID);
    page.renderPanel();
  },
  CardReborn: () => {
    // Items are written as id_count and separated by bars, so the last one is 45 of item 206006.
    const reward = ItemTool.splitAsItems('701013_230000|701001_180000|701012_1800|206006_45');
    SysRef.cardReborn.open({ card: hero(), reward });
  },
  CardResolve: () => SysRef.cardResolve.open(CardTool.getCards().find((card) => SysRef.cardResolve.isResolve(card))!),
  CardRecoveryBag: () =>
    CardRecoveryBag.getMe().open(
      0,
      ({ Star }) => Star > 4,
      () => {},
    ),
  CardRecoveryConfirm: async () => {
    const { card, view } = await openRecovery();
    // The confirmation takes its items from this list, so it has to wait until the answer has
    // filled it.
    await until(() => view.listItems.array.length > 0);
    const items = view.listItems.array.map((item) => QueryTools.readItemTemplate({ ...item }));
    CardRecoveryManager.getMe().confirm(0, card, items);
  },
  // `void` throws the card and view away, so that this entry gives back nothing.
  CardRecoveryManager: async () => void (await openRecovery()),
  CardTrans: async () => {
    const page = CardTrans.getMe();
    await open(page);
    // Takes the first free source. The targets on the next line depend on it, so the two can't
    // change places.
    [page.tranCard] = sources().filter((card) => !card.disOper());
    [page.tarCard] = targetsOf(page.tranCard);
    page.renderPanel();
  },
  CardTranBag: () =>
    CardTranBag.getMe().showPanel(
      () => heroesOf(sources(), 0, 'transfer'),
      976,
      () => true,
    ),
  CardTranRetPanel: () => CardTranRetPanel.getMe().showPanel(hero()),
  CardTranReturn: () => CardTranReturn.getMe().showPanel([hero().OnlyID], firstForms(hero(), 1), () => {}),
  yingxiongchongshen: async () => {
    const page = yingxiongchongshen.getMe();
    await open(page);
    page.updateListFunction(hero());
  },
};
