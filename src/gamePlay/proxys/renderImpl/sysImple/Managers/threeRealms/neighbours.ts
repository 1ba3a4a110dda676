/*
 * Declares which members of other managers the code around it may use, and exports one typed
 * access to them. Its imports are types except for `neighboursOf`, so naming a manager here
 * doesn't load that manager's module.
 */
import type { Label, Sprite } from '#engine';
import type { Int64 } from '#netData';
import type { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import type { ThreeRealmsFortTpl } from './forts/ThreeRealmsFortTpl';
import type { Entry, Stronghold, TeamFormation } from './messages';

/** A fort as the map knows it. */
interface KnownFort {
  readonly fortId: number;
  readonly tpl: ThreeRealmsFortTpl;
  /**
   * Partial, so any field may be missing and readers need a fallback.
   */
  readonly info: Partial<Stronghold>;
}

interface Neighbours {
  readonly actEntranceManager: ManagerBase & {
    checkFuncSpriteVis(): void;
    /**
     * Both the loader and its `view` can be null, so check each before touching the sprites and
     * labels.
     */
    readonly uiLoader: {
      readonly view:
        | (Record<'sanjieTimeImage' | 'sanjieTimePracticeImage', Sprite> &
            Record<'labTiemr' | 'labTiemrPractice', Label>)
        | null;
    } | null;
  };
  readonly myClanData: {
    /**
     * `RaceDays` takes 0 as having no guild, and compares the four numbers below with the
     * conditions for signing up.
     */
    readonly ClanId: number;
    readonly ClanLev: number;
    readonly nowNum: number;
    readonly GuildTaskValPerWeek: number;
    readonly AvScore: number;
    isMaster(): boolean;
  };
  /** The map of forts. */
  readonly threeRealmsMap?: ManagerBase & {
    readonly isWatched: boolean;
    readonly isGameOver: boolean;
    /** The forts of the player's guild. */
    readonly ownForts: ReadonlyMap<number, KnownFort>;
    getProtectForts(): readonly number[];
    openPanel(entry: Entry): void;
    resetGameOverState(): void;
    clearOperateTeamCall(): void;
    /** From a replay, as the player has left it. */
    comeBack(): void;
  };
  /**
   * Optional like the map and the video manager: call them through `?.`.
   */
  readonly upcomingManager?: {
    setBeginTimeByFunc(funID: number, stage: number, time: number): void;
    setSeasons(funID: number, midnights: readonly number[]): void;
  };
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}

export const neighbours = neighboursOf<Neighbours>();
/**
 * Passed on so that users of `neighbours` can import the type from here too.
 */
export type { TeamFormation };
