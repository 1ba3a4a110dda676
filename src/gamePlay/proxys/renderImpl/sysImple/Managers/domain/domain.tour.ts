/*
 * Gives a function for each screen of the land that puts it up for a walk through the game. Some
 * ask by message and let the answer open the panel, others open it directly with data at hand.
 * Screens that need a held cell call settle first.
 */
import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import { AvoidPanel } from './AvoidPanel';
import { DomainChaPanel } from './DomainChaPanel';
import { DomainFormat } from './DomainFormat';
import { DomainGift } from './DomainGift';
import { DomainInfoTpl } from './DomainInfoTpl';
import { DomainListPanel } from './DomainListPanel';
import { DomainTreasure } from './DomainTreasure';
import { DomainTypePanel } from './DomainTypePanel';
import { MyDomainPanel } from './MyDomainPanel';

const AREA = 3;
/**
 * param1 stays 0, so a challenge sent this way is meant for a free cell and is refused where
 * somebody sits.
 */
const ask = (opttype: number, cellindex = 0): void =>
  SysRef.sendRpcNotice('31.59', { opttype, areatype: AREA, cellindex, param1: 0 });

/** Three heroes take a cell; its battle isn't shown. */
async function settle(): Promise<void> {
  const { domainField, domainManager } = SysRef;
  domainField.resultOnly = true;
  // Whoever holds a cell already keeps it, so a second screen that needs one doesn't fight again.
  if (!domainManager.allDomain?.infos.length) {
    const heroes = SysRef.cardBagManager.getCardsOfCamp(1).slice(0, 3);
    SysRef.sendRpcNotice('7.4', {
      formationtype: 3,
      setinfos: heroes.map(({ OnlyID: cardonlyid }, cardpos) => ({ cardonlyid, cardpos })),
    });
    // The line-up has to be stored before this, since the challenge fights with the stored one.
    ask(2, 1);
    // The cell arrives with a later message, so nothing may go on before it is there.
    await until(() => domainManager.allDomain?.infos.length);
    await pause(500);
  }
}

export default {
  DomainField: () => standBattle(68515030, SysRef.domainField),
  DomainFormat: () => DomainFormat.getMe().open4Fmt(3, [...SysRef.cardBagManager.getCardsOfCamp(1)]),
  DomainTypePanel: () => DomainTypePanel.getMe().openByCamp(1),
  DomainListPanel: async () => {
    await settle();
    ask(5);
    await opened(DomainListPanel.getMe());
  },
  DomainChaPanel: () => ask(6, 3),
  MyDomainPanel: async () => {
    await settle();
    MyDomainPanel.getMe().showMe(SysRef.domainManager.allDomain);
  },
  DomainTreasure: () => DomainTreasure.getMe().refresh(SysRef.domainManager.myInfo!),
  AvoidPanel: () => AvoidPanel.getMe().openMe(),
  DomainGift: () => DomainGift.getMe().showPanel(),
  freeCell: () => DomainChaPanel.getMe().showMe({ isnull: true, data: DomainInfoTpl.queryByTypeNPos(AREA, 1)! }),
};
