import { eGongFaEffect, eTeQuanType, MyLogicData, SysRef, VIPTpl } from '#game';
import { WHOLE } from './huntRules';
import { neighbours } from './neighbours';

/** What divine weapons add, as their feature numbers it. */
const Weapon = { GOLD: 1, HERO_EXP: 2, EXP: 3 } as const;

const ofWeapons = (kind: number): number => (neighbours.weaponStoreMan?.getSpecialAddByType(kind) ?? 0) / WHOLE;
const ofVip = (rate: 'huntExpRate' | 'huntGoldRate'): number =>
  (VIPTpl.queryByLev(MyLogicData.VipLev)?.[rate] ?? 0) / WHOLE;

/** How many times the yield of a stage the player's hunts bring. */
export const huntRates = {
  exp: () => {
    const privilege = SysRef.spMallManager.getValueByType(eTeQuanType.ETQT_GUAJI_EXP) / WHOLE;
    const technique = neighbours.zhuJueGongFa?.getSpAddByType(eGongFaEffect.GFE_GUAJI_EXP) ?? 0;
    return 1 + ofVip('huntExpRate') + privilege + technique + ofWeapons(Weapon.EXP);
  },
  gold: () => 1 + ofVip('huntGoldRate') + ofWeapons(Weapon.GOLD),
  energy: () => 1 + SysRef.spMallManager.getValueByType(eTeQuanType.ETQT_ENERGY_RECOVERY_TIME) / WHOLE,
  heroExp: () => 1 + ofWeapons(Weapon.HERO_EXP),
};
