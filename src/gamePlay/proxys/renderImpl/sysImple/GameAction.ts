import type { Sprite } from '#engine';
import { single } from '#src/kelto/framework/single';
import { ManagerBase } from './ManagerBase';
import { neighboursOf } from './neighboursOf';
import { tellClosed } from './reach';
import { SysRef } from './SysRef';
import { UIStage } from './UIStage';

/** Actions above this open the function of the number left. */
const FUNCTIONS = 1000;

/** Where actions below it lead. */
const places: Readonly<Record<number, string>> = {
  5: 'autoHuntingManager',
  33: 'rankentranManager',
  47: 'trainingManager',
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
function visit(target: ManagerBase | null, funID: number): boolean {
  // These panels don't know it as their own, and would open before it does.
  if (owners[funID] && !SysRef.funcopenManager.panelCanOpen(funID)) return false;
  if (target && !target.isShut) return target.openFirstPage();
  tellClosed();
  return false;
}

interface Deed {
  /** False when nothing comes of it; then it says why. */
  readonly run: (value: string) => unknown;
  /** Why nothing would come of it now; '' when something would. */
  readonly closedBy: (value: string) => string;
}

class Deeds extends Map<number, Deed> {}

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
  static bind(actionId: number, run: Deed['run'], closedBy: Deed['closedBy'] = () => ''): void {
    single(Deeds).set(actionId, { run, closedBy });
  }

  /** Whether anything happens. */
  static canDo(actionId: number): boolean {
    return single(Deeds).has(actionId) || GameAction._targetOf(actionId) !== null;
  }

  /** Why it leads nowhere now, in words where a label has them; '' when it does. */
  static closedBy(actionId: number, value = ''): string {
    const locked = SysRef.funcopenManager.panelOpenDesc(actionId - FUNCTIONS);
    const deed = single(Deeds).get(actionId);
    return locked || (deed ? deed.closedBy(value) : (GameAction._targetOf(actionId)?.whyClosed ?? ''));
  }

  /** The button of a way is grey while that leads nowhere: a tap tells why. 0 is no way. */
  static showWay(button: Sprite, actionId: number): void {
    button.gray = actionId > 0 && GameAction.closedBy(actionId) !== '';
  }

  /** Whether anything opens or happens; players hear why not. What opens closes the windows that it takes the place of. */
  static doAction(actionId: number, { value = '' }: { readonly value?: string } = {}): boolean {
    const deed = single(Deeds).get(actionId);
    return UIStage.getMe().follow(() =>
      deed ? deed.run(value) !== false : visit(GameAction._targetOf(actionId), actionId - FUNCTIONS),
    );
  }

  /** The panel of a function; a message when there is none. */
  static open(funID: number): boolean {
    return UIStage.getMe().follow(() => visit(GameAction.leadsTo(funID), funID));
  }

  /** Whose panel it is; null as long as there is none. */
  static leadsTo(funID: number): ManagerBase | null {
    const first = neighboursOf<Record<string, ManagerBase | undefined>>()[owners[funID]];
    if (first) return first;
    const managers = Object.values(SysRef).filter((field) => field instanceof ManagerBase);
    return managers.find(({ FUN_ID, uiClass }) => uiClass && FUN_ID === funID) ?? null;
  }

  private static _targetOf(actionId: number): ManagerBase | null {
    const place = neighboursOf<Record<string, ManagerBase | undefined>>()[places[actionId]];
    return place ?? GameAction.leadsTo(actionId - FUNCTIONS);
  }
}
