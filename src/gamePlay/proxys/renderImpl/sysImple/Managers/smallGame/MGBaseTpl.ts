import { MyLogicData, record, SendMsgTools, StrTools, TplTable, VCus } from '#game';

/** Games have resources of their own, by these names. */
const signs: Readonly<Record<number, string>> = { 1: 'pindao', 2: 'xiaofangkuai', 3: 'xiaoxiaole' };
const LEVEL = 1;
const NEEDS_LEVEL = 1547; // 达到&0&级解锁

/** A small game with levels. */
export class MGBaseTpl extends record('mydb_MiniGamebase', {
  gameId: '小游戏ID|d',
  name: '名称|s',
  icon: ['icon|s', VCus.addPngExt],
  sortId: '排序|d',
  /** A kind of condition and its value; none is always open. */
  unlockCondition: ['解锁条件|s', VCus.split2Int('_')],
  /** Seconds after a defeat. */
  cdTime: '失败冷却|d',
}) {
  get gameSign(): string {
    return signs[this.gameId] ?? '';
  }

  static getTplByGameId(gameId: number): MGBaseTpl | null {
    return TplTable.getTbl(MGBaseTpl).getFirstTplInfo({ gameId });
  }

  /** With `isTip` the player hears what is missing. */
  static getIsUnLock(gameId: number, isTip = false): boolean {
    const game = MGBaseTpl.getTplByGameId(gameId);
    if (!game) return false;
    const [type, value = 0] = game.unlockCondition;
    const isOpen = type !== LEVEL || MyLogicData.getLevel() >= value;
    if (!isOpen && isTip) SendMsgTools.message(StrTools.getLocalText(NEEDS_LEVEL, [value]));
    return isOpen;
  }
}
