import type { Point, Sprite } from '#engine';

/** Runs the actors on the map. */
export interface IAvatarProxy {
  handleLogicCommand(cmd: string, body: unknown, type?: unknown): void;
  update(): void;
  /** The player's role stands elsewhere. */
  mapChange(body: object): void;
  addDropItem(drop: { readonly bFreshDrop: boolean; readonly item: object }): void;
  getDropItem(id: number): Sprite | null;
  removeDropItem(body: { readonly id: number }): void;
  // Roles go by the ids that they have on this map. Those that aren't there have no place.
  getRole(id: number): Sprite | null;
  /** The cell that it stands in. */
  getRoleGridPoint(id: number): Point | null;
  getRolePixPoint(id: number): Point | null;
  /** Of the player's role. */
  getMasterGridPoint(): Point | null;
  getMasterPixPoint(): Point | null;
  roleIsMoving(id: number): boolean;
  /** It may start to walk now. */
  roleCanMove(id: number): boolean;
  /** It walks to that cell already. */
  cretSameDest(cell: Readonly<Point>, id: number): boolean;
  /** Ms that a motion of the player's role takes. */
  getMasterMotionCycleTime(motion: string): number;
  /** 0 is up, then clockwise in steps of 45 degrees. */
  RoleChangeDir(id: number, dir: number): void;
  // --- For scenes on the map
  /** By `AvatarHideType`. */
  hideSomething(kind: { readonly type: number; readonly bHide: boolean }): void;
  roleGoToAndPlay(id: number, loop: boolean, motion: string): void;
  roleChat(words: { readonly dwTmpId: number; readonly message: string }): void;
}
