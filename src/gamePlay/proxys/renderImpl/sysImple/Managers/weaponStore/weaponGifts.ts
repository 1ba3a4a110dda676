import { GamePlayTpl, NetUtils, RmbTpl, StrTools, SysRef } from '#game';
import { WeaponStoreCardRecoveryGift } from './WeaponStoreCardRecoveryGift';

const PACKS = 812; // 神兵阁的礼包（在说明里）
const TITLE = 1476; // 神兵礼包

function packs(): readonly RmbTpl[] {
  const ids = GamePlayTpl.queryDescByID(PACKS);
  if (!ids) NetUtils.submitErrorInfo(`报错日志 : WeaponStoreManager-openGift-desc为空: ${PACKS}`);
  return RmbTpl.listOf(ids);
}

/** The paid packs of the hall, with keys and fire. */
export function openGift(refresh = false): void {
  WeaponStoreCardRecoveryGift.getMe().showPanel(packs(), refresh, StrTools.getLocalText(TITLE));
}

/** One of them costs nothing. */
export const hasFreeGift = (): boolean => packs().some(({ id }) => SysRef.activityMan.getRechargeTip(id));
