/*
 * Looks up weapons by id or by piece, turns them into names of pictures and effects, and decides
 * whether a box is open. It keeps no state: the player's level, the day and what was spent are
 * read at each call, so an answer holds only for that moment.
 */
import { MyLogicData, QualityType, SendMsgTools, SysRef, Texts } from '#game';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreTreasureTpl } from './WeaponStoreTreasureTpl';

/**
 * A text id for `messageLocalText`. `BOX_EFFECTS` has the same number, but is the base of effect
 * names, so the two must not be merged.
 */
const LEVEL = 64018000; // &0&级后可以开启这个兵匣
const SPENT = 64018001; // 培养神兵再用去&0&份淬兵火，就能开启这个兵匣
/** Effects around the boxes 1 to 4, and around awakened weapons of each quality. */
const BOX_EFFECTS = 64018000;
const AWAKE_EFFECTS = 64018010;

/** Pictures of weapons and boxes, and which boxes are open to the player. */
export class WeaponStoreTools {
  static getShenbingInfoById(id: number): WeaponStoreBasicsTpl | null {
    return WeaponStoreBasicsTpl.queryByID(id);
  }

  static getShenbingInfoByPieceId(pieceId: number): WeaponStoreBasicsTpl | null {
    return WeaponStoreBasicsTpl.all.find((weapon) => weapon.pieceId === pieceId) ?? null;
  }

  static getShenbingIconByPieceId(pieceId: number): string {
    const weapon = WeaponStoreTools.getShenbingInfoByPieceId(pieceId);
    return weapon ? `${weapon.icon}.png` : '';
  }

  /** Items begin with white, weapons with green. */
  static getShenbingQualBg(quality: number): string {
    // Weapon quality 1 is thus drawn with the item background 2.
    return QualityType.getGridBg(quality + 1);
  }

  static getBoxEffByIndex(box: number): string {
    return `${BOX_EFFECTS + box}`;
  }

  static getAwakeEffByQuality(quality: number): string {
    return `${AWAKE_EFFECTS + quality}`;
  }

  /** With `tell`, the player hears why not. */
  static isOpenBox(box: WeaponStoreTreasureTpl, spent: number, tell = false): boolean {
    // All four conditions must hold. If several fail, one message is sent, in the order locked,
    // day, level, spending. With 500 needed and 420 spent, the last one tells of the missing 80.
    const { costCnt, locked, openday, roleLvl } = box;
    const isLow = MyLogicData.getLevel() < roleLvl;
    const isEarly = MyLogicData.data.openSrvDay < openday;
    if (!locked && !isLow && !isEarly && spent >= costCnt) return true;
    if (!tell) return false;
    if (locked) SendMsgTools.messageLocalText(Texts.COMING_SOON);
    else if (isEarly) SendMsgTools.messageLocalText(Texts.OPENS_ON_DAY, [openday]);
    else if (isLow) SendMsgTools.messageLocalText(LEVEL, [roleLvl]);
    else SendMsgTools.messageLocalText(SPENT, [costCnt - spent]);
    return false;
  }

  static getShenbingBoxState(box: number): boolean {
    // Boxes count from 1 and rows from 0, so the table must be in box order. A number without a
    // row counts as closed.
    const row = WeaponStoreTreasureTpl.all[box - 1];
    return !!row && WeaponStoreTools.isOpenBox(row, SysRef.weaponStoreMan.spent);
  }
}
