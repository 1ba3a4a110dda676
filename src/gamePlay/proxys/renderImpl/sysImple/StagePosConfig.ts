import type { Point, Sprite, Tween } from '#engine';
import type { ManagerBase } from './ManagerBase';

/** How a panel is shown. */
export interface StagePosConfig {
  /** Where it is added; the float layer if not set. */
  uiStage?: Sprite | null;
  /** Takes no part in the closing of other panels, and has no shield. */
  fixUI?: boolean;
  /** Closes no others, and no others close it. */
  strict4Close?: boolean;
  noShield?: boolean;
  shieldAlpha?: number;
  uiShieldY?: number;
  /** Said by panels that open in place. All do, unless `easeIn` is set. */
  noTween?: boolean;
  easeIn?: boolean;
  easeOut?: boolean;
  /** Where a full-screen panel flies in from. */
  easeOffX?: number;
  easeOffY?: number;
  /** What the panel grows out of and shrinks into. */
  fromUI?: Sprite | null;
  /** Its place; where it stands at first if not set. */
  inPos?: Point;
  noCheckHideActEntrance?: boolean;
  /** The icon frame around it. */
  bottomViewId?: number;
}

/** The same as `UIStage` keeps it. */
export interface PanelState extends StagePosConfig {
  isOpen: boolean;
  cmder: ManagerBase | null;
  tween: Tween | null;
}
