import { single } from '#src/kelto/framework/single';
import { ManagerBase } from './ManagerBase';
import { neighboursOf } from './neighboursOf';
import { tellClosed } from './reach';
import { SysRef } from './SysRef';

/** Actions above this open the function of the number left. */
const FUNCTIONS = 1000;
/** The field of trials. */
const TRIALS = 62;

/** Where an action leads as long as no panel has its function. */
const places: Readonly<Record<number, string>> = {
  5: 'autoHuntingManager',
  33: 'rankentranManager',
  88: 'bossPanel',
  104: 'jewCombMan',
  108: 'rechargeManager',
  132: 'worshipManager',
  133: 'krManager',
  134: 'wbInfoManager',
  141: 'limitManager',
  901: 'autoHuntingManager',
  902: 'quickHuntManager',
  903: 'cardBagManager',
  904: 'goldManager',
};

/** The panels of functions that no manager names as its own, or several. */
const owners: Readonly<Record<number, string>> = {
  33: 'zhujue',
  56: 'rechargeManager',
  92: 'cardFormatManager',
  96: 'conferGodManager',
  114: 'chipManager',
  141: 'zhuJueGongFa',
  167: 'rewardManager',
  174: 'limitManager',
  184: 'welfareManager',
  197: 'daoyunManager',
  217: 'petConstellationManager',
  220: 'awakeCombMan',
};

/** Players hear when there is nothing to open. */
function visit(target: ManagerBase | null | undefined): void {
  if (!target || target.isShut) tellClosed();
  else target.openFirstPage();
}

class Deeds extends Map<number, (value: string) => void> {}

/** Numbered ways to a feature, as tables and links give them. */
export class GameAction {
  /** Those that code names. */
  static readonly eActionID = {
    /** The card that lasts for ever. */
    zhongShenKa: 1185,
    trials: 47,
    /** The bell that calls heroes. */
    summonAdvance: 1026,
    /** The guild's auction. */
    auctionMan: 1206,
    /** The arts that go into battle with the main line-up. */
    zhujueDaoFaBuZhen: 105,
    /** Buildings of the war god's altar. */
    ranks: 33,
    ladderTops: 68,
    altarBoss: 88,
    ladderShop: 125,
    worship: 132,
    ladder: 133,
    /** Links in the chat. Only those of `linkActions` can be tapped. */
    sharedHeroes: 1,
    friendDuel: 100,
    sharedVideo: 101,
    sharedSeason: 102,
    shanHaiJingAssist: 103,
    teamArena: 148,
    /** A guild that calls for members. */
    guildCall: 150,
    yaoshouShare: 149,
    /** The pieces in the bag, of which heroes are made. */
    heroPieces: 905,
    guildDonation: 912,
    /** Where members of a guild help each other. */
    guildTalk: 913,
  };

  /** For actions that are about something given with them: a stored battle, a player who asks for help. */
  static bind(actionId: number, deed: (value: string) => void): void {
    single(Deeds).set(actionId, deed);
  }

  /** Whether anything happens. */
  static canDo(actionId: number): boolean {
    const isBound = single(Deeds).has(actionId) || places[actionId] in neighboursOf<object>();
    return isBound || GameAction.leadsTo(actionId - FUNCTIONS) !== null;
  }

  /** Whether it leads to a function that is still closed. */
  static isClosed(actionId: number): boolean {
    return actionId > FUNCTIONS && !SysRef.funcopenManager.panelCanOpen(actionId - FUNCTIONS, false);
  }

  /** What opens the function that it leads to, in words, where a label has them; empty once that is open. */
  static closedBy(actionId: number): string {
    return actionId > FUNCTIONS ? SysRef.funcopenManager.panelOpenDesc(actionId - FUNCTIONS) : '';
  }

  static doAction(actionId: number, { value = '' }: { readonly value?: string } = {}): void {
    const deed = single(Deeds).get(actionId);
    if (deed) {
      deed(value);
      return;
    }
    const funID = actionId === GameAction.eActionID.trials ? TRIALS : actionId - FUNCTIONS;
    if (GameAction.leadsTo(funID)) GameAction.open(funID);
    else visit(neighboursOf<Record<string, ManagerBase | undefined>>()[places[actionId]]);
  }

  /** The panel of a function; a message when there is none. */
  static open(funID: number): void {
    // These panels don't know it as their own, and would open before it does.
    if (owners[funID] && !SysRef.funcopenManager.panelCanOpen(funID)) return;
    visit(GameAction.leadsTo(funID));
  }

  /** Whose panel it is; null as long as there is none. */
  static leadsTo(funID: number): ManagerBase | null {
    const first = neighboursOf<Record<string, ManagerBase | undefined>>()[owners[funID]];
    if (first) return first;
    const managers = Object.values(SysRef).filter((field) => field instanceof ManagerBase);
    return managers.find(({ FUN_ID, uiClass }) => uiClass && FUN_ID === funID) ?? null;
  }
}
