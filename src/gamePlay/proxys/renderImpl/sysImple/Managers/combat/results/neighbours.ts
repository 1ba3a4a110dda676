import type { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { neighboursOf } from '#src/gamePlay/proxys/renderImpl/sysImple/neighboursOf';
import type { Card } from '../../card/cardBase/Card';

/** Managers that results of battles speak to, as soon as there are such. */
interface Neighbours {
  readonly practiceTower?: {
    /** The player is at the top. */
    readonly maxFloor: boolean;
    readonly myInfo: { readonly topfloor: number } | null;
    isOpenDay(tip: boolean): boolean;
    reqChaNextStage(): void;
  };
  readonly lianyuPagoda?: {
    readonly maxFloor: boolean;
    readonly playerInfo: { readonly curfloor: number } | null;
    reqChaNextStage(): void;
  };
  readonly newCardFrame?: { readonly nyCSBoss?: { readonly _dmg: number } };
  readonly nianMonsterManager?: { readonly nianMonsterAct?: { getOneDamage(): number } };
  readonly fuRuiNianShouManager?: { readonly _fuRuiNianShouAct: { getOneDamage(): number } };
  readonly clanSecret?: { getDmg(): number };
  readonly zhuJueGongFa?: { isMaxExp(): boolean };
  readonly beStrong?: ManagerBase;
  readonly cardMain?: ManagerBase & { openCard(card: Card): void };
  readonly cardFormatManager?: ManagerBase & { openID?(type: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
