import type { Sprite } from '#engine';

/** Runs the world map. */
export interface IMapProxy {
  /** Null until the player comes to the first map. */
  readonly screen: {
    /** Cells of the dead are free again. */
    readonly mapConfig: { handleCretRemove(tmpID: number): void };
    checkMove2MouseDir(): void;
    handleTweenCmd(body: unknown): void;
    getLayer(): Sprite;
  } | null;
  /** Puts a creature into a cell at once. */
  momentMove(body: { readonly wCurX: number; readonly wCurY: number; readonly dwTmpId: number }): void;
  update(): void;
  startSyncPos(): void;
  handleMove(body: unknown): void;
  handleNPCTalk(body: unknown): void;
  handleSpaceMove(body: unknown): void;
  handleSkillSpaceMove(body: unknown): void;
  handleLifeStateChange(body: unknown): void;
  clearMapPath(tmpID: unknown): void;
  move2TaskPos(body: unknown): void;
  createMaster(body: unknown): void;
  addCret(body: unknown, simple: boolean): void;
  handleMapInit(body: unknown): void;
  shake(body: unknown): void;
  removeCret(body: unknown): void;
  checkSendMove2Server(tmpID: unknown, pos: unknown): void;
  showWarFog(show: unknown): void;
  handleCretClick(body: unknown): void;
  handleRoleStopMove(): void;
}
