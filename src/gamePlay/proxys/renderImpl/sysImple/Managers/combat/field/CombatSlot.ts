import type { Sprite } from '#engine';
import type { pbStatusChangeDetail } from '#netData';
import type { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';

/** The figure in a slot. */
interface SlotModel extends Sprite {
  readonly bodyHeight: number;
  /** `getMotionT` gives the ms that a motion takes as it is played; 0 for one that the figure lacks. */
  readonly doll: { getMotionT(motion: string): number };
}

/** What the field asks of a place on it: `CombatStage`. */
export interface CombatSlot extends Sprite {
  /** The part that moves. */
  readonly root: Sprite;
  readonly modelStage: Sprite;
  readonly model: SlotModel | null;
  readonly cret: Cret | null;
  readonly isFoe: boolean;
  readonly isRising: boolean;
  index: number;
  /** Revivals that are announced and not shown yet. */
  reliveLater: number;
  checkInit(isFoe: boolean, isHero?: boolean): void;
  attachCret(cret: Cret, hideHud?: boolean): void;
  removeCret(): void;
  /** Makes its fighter larger. Its name shows above it after so many ms. */
  showBoss(isAlone?: boolean, nameAfter?: number): void;
  /** The name of an art takes its place. */
  hideName(): void;
  /** The battle is over: its fighter stays, or lies where it fell, without its life. */
  restCret(lies?: boolean): void;
  attachStatus(status: pbStatusChangeDetail): void;
  deleteStatus(statusId: number): void;
  changeStateRound(statusId: number, rounds: number): void;
  refreshHPNFury(forbidTween?: boolean): void;
  /** Moves the root to another layer, at the same place on the screen. */
  changeRootLayer(layer: Sprite): void;
  /** Brings the root back to its own layer and place. */
  recoverStagePos(): void;
}

/** That of a main character: `ZhuJueCombatStage`. */
export interface RelicSlot extends CombatSlot {
  enterScene(): void;
}
