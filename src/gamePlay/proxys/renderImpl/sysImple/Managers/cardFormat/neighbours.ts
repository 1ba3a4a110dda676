import type { Sprite } from '#engine';
import type { stDispatchInfoSimple, stGuardianSpiritData } from '#netData';
import { neighboursOf } from '../../neighboursOf';
import type { Card } from '../card/cardBase/Card';
import type { ShownHero } from '../card/cardBase/CardInfo';
import type { CretRow } from '../card/cardBase/CretRow';
import type { ZhuJueDaofaTpl } from '../zhujue/ZhuJueDaofaTpl';
import type { AidedLineUps } from './AidedLineUps';
import type { DaoArts } from './StoredLineUps';

/** One of the main character's arts. */
interface OwnArt {
  readonly act: boolean;
  readonly tpl: ZhuJueDaofaTpl;
}
interface Choice {
  readonly man: AidedLineUps;
  readonly fmtType: number;
}

/** Keeps the battle array of a line-up. */
interface ArrayKeeper {
  setZhenfa(fmtType: number, type: number): void;
}

/** Keeps the plan of beauties of a line-up. */
interface PlanKeeper {
  setBeauty(fmtType: number, plan: number): void;
}

/** Whose relic is to be chosen, and what the other teams of its group carry. */
interface RelicChoice extends Choice {
  readonly index: number;
  readonly saveRelic: Readonly<Record<number, number>>;
  readonly types: readonly number[];
  readonly isSpe: boolean;
}

/** Features that line-ups speak to, as soon as there are such. */
interface Neighbours {
  readonly abysmMonPanel?: { addCard(card: Card, tip: boolean): boolean };
  readonly beautyChangePanel?: {
    showMe(choice: { readonly man: PlanKeeper; readonly fmtType: number; readonly beautyplanid: number }): void;
  };
  readonly beautyFormat?: { getBeautys(plan: number): readonly number[] };
  /** Who serves another hero as a deputy can't fight. */
  readonly cardFukushoGrid?: { isSISCard(onlyId: number): boolean };
  readonly cardInfo?: { showCard(hero: { onlyId: number; tpl: CretRow; display?: ShownHero }): void };
  readonly clanGuardian?: { getGuardianSpiritDataById(id: number): stGuardianSpiritData | null };
  readonly conferGodManager?: { isUnSet(card: Card): boolean };
  readonly domainManager?: { isFighting(onlyId: number): boolean; isFight(onlyId: number): boolean };
  readonly godCastSupport?: {
    getHireHrros(type: number): readonly stDispatchInfoSimple[];
    getHireArr(infos: readonly stDispatchInfoSimple[]): Card[];
  };
  readonly heroExpdManager?: { readonly isOpen: boolean; unregisterNotice(name: string): void };
  readonly pet?: { getPetByCard(onlyId: number): Parameters<Card['getPetCp']>[0] | null };
  readonly relicManager?: { readonly strongest: number };
  readonly relicOperPanel?: { open(choice: RelicChoice): void };
  readonly selectGuardianTip?: {
    isActGuardian(): boolean;
    isActGuardianByInfo(guardian: stGuardianSpiritData): boolean;
    open(choice: Choice): void;
    getGuardianShowData(guardian: object): Sprite['dataSource'];
  };
  readonly zhenFaPanel?: {
    open(choice: { readonly man: ArrayKeeper; readonly fmtType: number; readonly zhenFa: number }): void;
  };
  readonly zhujue?: { readonly _daofaInfo: Readonly<Record<number, OwnArt>> };
  readonly zhujueBuzhen?: {
    readonly _lockCondition: Readonly<Record<string, { readonly isLock: boolean } | undefined>>;
    resetLockCondition(): void;
    refreshData(arts: DaoArts, modelId: number): void;
    openWithInfo(editor: AidedLineUps, arts: DaoArts): void;
  };
  readonly zhujueSkin?: { readonly modelId: number };
}

export const neighbours = neighboursOf<Neighbours>();
