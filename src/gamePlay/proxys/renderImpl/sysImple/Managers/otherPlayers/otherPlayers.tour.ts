/*
 * Opens each panel under its name, for a look at it without playing up to that point. Some entries
 * ask the game for their data; the others make it up and hand it over directly.
 */
import { CardTool, MyLogicData, SysRef, standBattle } from '#game';
import { FightRetPanel } from './FightRetPanel';
import { ReportPanel } from './ReportPanel';

export default {
  PartnerPanel: () => SysRef.othersManager.reqTargetInfo(1_800_001),
  FightField: () => standBattle(65502023, SysRef.fightField),
  FightRetPanel: () => {
    const simpleinfo = { myname: '欠一顿酒', lev: 60, headId: 1005, headframeid: 0 };
    const duel = { attonlyid: MyLogicData.roleOnlyId, taronlyid: 1, fightrecord: null, tardisplayinfo: { simpleinfo } };
    // Set before the panel opens, so that there is a duel with an opponent although none was
    // fought.
    SysRef.playerInter.fightInfo = [duel as never];
    FightRetPanel.getMe().showPanel({ win: true });
  },
  ReportPanel: () => ReportPanel.getMe().showPanel({ name: '欠一顿酒', onlyId: 1, vip: 0, level: 60, cp: 58_000 }),
  CardInfo: () => {
    const [card] = CardTool.getCards();
    const { equips = [], lev, insqua } = card.Data;
    const badges = [140031, 140032].map((baseId, i) => ({ baseId, onlyId: i + 1, expVal: 0, starVal: i, attr: [] }));
    const fates = [160201, 160204].map((baseId, cellIndex) => ({
      baseId,
      cellIndex,
      pos: 0,
      level: 4,
      onlyId: 1,
      expVal: 0,
    }));
    const known = { cardid: card.CardID, cardonlyid: 0, cardlev: lev, cardqualev: insqua, badges, fates };
    // The gear is the card's own, while badges and fates are made up. An onlyId other than 0 calls
    // for such a display.
    const display = { ...known, equips: equips as never[] };
    SysRef.cardInfo.showCard({ onlyId: 1, tpl: card.Tpl, display });
  },
};
