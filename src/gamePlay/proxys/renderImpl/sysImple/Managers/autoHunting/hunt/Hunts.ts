/*
 * Works out and pays what hunting brings, whether claimed after waiting, taken as a quick hunt or
 * run by the assistant. Each path first settles the right to hunt, then ends in one method that
 * turns seconds into full periods and gives the gains. The counters and the start of gathering
 * live in the shared stand; sending the new state is left to the caller.
 */
import type { Answer } from '#game';
import type { Player } from '#sample';
import { Chore, GOLD, HERO_EXPERIENCE, JADE, ROLE_EXPERIENCE } from '#sample';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { AdventureOptType } from '../AdventureOptType';
import {
  CARD_HUNTS,
  FREE_HUNTS,
  GATHERING,
  HuntTechnique,
  PERIOD,
  QUICK_HUNT,
  QUICK_HUNT_LEVEL,
  WHOLE,
} from '../huntRules';
import { HuntRefusal } from './HuntRefusal';
import type { Gains, HuntStand } from './HuntStand';

const ENERGY = 701009;
const EXPERIENCE = 701011;
const CARD = 209001;
const AD_CLAIMS = 545; // 巡泽每日看广告双倍领取的次数
/**
 * A rate equal to WHOLE doubles the amount; fractions are dropped.
 */
const withBonus = (amount: number, rate: number): number => Math.floor(amount * (1 + rate / WHOLE));
export const asItems = (gains: Gains) => gains.map(([itemid, itemcount]) => ({ itemid, itemcount }));

/** What hunts bring, by themselves or quickly. */
export class Hunts {
  private readonly _prices = this._player.table('mydb_shuzhibianhua_tbl');

  constructor(
    private readonly _player: Player,
    private readonly _stand: HuntStand,
  ) {}

  /** What has gathered since the last time. */
  collect(useggtime: boolean): Answer<'7.15'> {
    const player = this._player;
    const stand = this._stand;
    const opttype = AdventureOptType.AOT_GETPRIZENOMAL;
    // In seconds, and capped: what passes beyond the capacity of the chest is lost with the next
    // claim.
    const time = Math.min(player.now - stand.info.starttick, GATHERING / 1000 + this._vip()['冒险额外累计时长|d']);
    // Refused before starttick moves, so the waiting goes on.
    if (time < PERIOD) return { thecode: HuntRefusal.NOTHING_YET, opttype };
    // A minute that has begun counts for the next time.
    stand.info.starttick = player.now - (time % PERIOD);
    player.did('huntReward');
    // Once the day's doubled claims are used up, the claim still goes through, just undoubled.
    const doubles = useggtime && stand.info.ggtimeused < player.setting(AD_CLAIMS);
    if (doubles) stand.info.ggtimeused++;
    return this._hunt(opttype, time, doubles ? 2 : 1);
  }

  huntQuickly(isByCard: boolean): Answer<'7.15'> {
    const opttype = AdventureOptType.AOT_GETPRIZEQUICK;
    // The level is checked before payment, so this refusal takes nothing.
    if (this._player.level < QUICK_HUNT_LEVEL) return { thecode: HuntRefusal.CLOSED, opttype };
    const thecode = this._payQuickHunt(isByCard);
    if (thecode) return { thecode, opttype };
    this._player.did('quickHunt');
    return this._hunt(opttype, QUICK_HUNT / 1000);
  }

  /** Hunts for the player's assistant; false when there is nothing to do. */
  assist(chore: number, all: boolean): boolean {
    const player = this._player;
    if (chore === Chore.HUNT) {
      const got = this.collect(false);
      if (got.thecode) return false;
      player.send('7.15', got);
      return true;
    }
    const left = FREE_HUNTS + player.privilege(eTeQuanType.ETQT_QUICKFIGHTITMES) - this._stand.info.quickdaytimes;
    // With 3 free hunts left this is 3 for all and otherwise 1; bought hunts and cards are not
    // touched.
    const times = Math.min(left, all ? left : 1);
    if (chore !== Chore.QUICK_HUNTS || times <= 0) return false;
    this._stand.info.quickdaytimes += times;
    player.did('quickHunt', times);
    player.send('7.15', this._hunt(AdventureOptType.AOT_GETPRIZEQUICK, (times * QUICK_HUNT) / 1000));
    return true;
  }

  private _vip() {
    return this._player.row('mydb_vipconfig_tbl', this._player.vip.level)!;
  }

  /** Gives what a hunt of so many seconds brings, so many times. */
  private _hunt(opttype: number, totaltime: number, times = 1) {
    const player = this._player;
    const stand = this._stand;
    // Rounded down before doubling: 90 seconds with a period of 60 make 2 doubled periods, not 3.
    const periods = Math.floor(totaltime / PERIOD) * times;
    // The rates are summed and applied once, so two of a tenth give 20 percent, not 21.
    const exp = withBonus(
      stand.stage()['挂机经验结算|d'] * periods,
      this._vip()['时长累计经验加成|d'] +
        player.privilege(eTeQuanType.ETQT_GUAJI_EXP) +
        player.technique(eGongFaEffect.GFE_GUAJI_EXP),
    );
    const addheroexp = withBonus(
      stand.stage()['挂机英雄经验结算|d'] * periods,
      player.technique(HuntTechnique.HERO_EXP),
    );
    const goldRate = this._vip()['时长累计金币加成|d'] + player.technique(HuntTechnique.GOLD);
    // Energy is given just up to the player's limit. For who is full this is zero or less, and
    // then the entry is left out while the other gains stay.
    const energy = Math.min(
      withBonus(stand.stage()['挂机精力结算|d'] * periods, player.privilege(eTeQuanType.ETQT_ENERGY_RECOVERY_TIME)),
      this._vip()['寻宝精力上限|d'] + player.privilege(eTeQuanType.ETQT_ENERGY_STORAGE_LIMIT) - player.count(ENERGY),
    );
    const gains: Gains = [
      [GOLD, withBonus(stand.stage()['挂机金币结算|d'] * periods, goldRate)],
      [ROLE_EXPERIENCE, exp],
      [EXPERIENCE, stand.stage()['挂机阅历结算|d'] * periods],
      ...(energy > 0 ? [[ENERGY, energy] as const] : []),
    ];
    const detail = stand.expdetail(exp);
    // The experience detail above is taken before this, while the old values still stand. Hero
    // experience is given here but reported as addheroexp, not among the items.
    stand.give([...gains, [HERO_EXPERIENCE, addheroexp]]);
    // Events hide tokens on the way.
    const found = player.gainsOf(() => player.did('huntMinutes', periods));
    return { opttype, totaltime, items: [...asItems(gains), ...found], expdetail: detail, addheroexp };
  }

  /** The code of a refusal, or 0 when the hunt is paid for. */
  private _payQuickHunt(isByCard: boolean): number {
    const stand = this._stand;
    if (isByCard) {
      if (stand.info.quickcarddaytimeused >= CARD_HUNTS) return HuntRefusal.CARDS_USED;
      if (!this._player.pay(`${CARD}_1`)) return HuntRefusal.NO_CARD;
      stand.info.quickcarddaytimeused++;
    } else if (stand.info.quickdaytimes < FREE_HUNTS + this._player.privilege(eTeQuanType.ETQT_QUICKFIGHTITMES))
      stand.info.quickdaytimes++;
    else {
      if (stand.info.quickdaytimesbuy >= this._vip()['快速战斗可购买次数|d']) return HuntRefusal.NO_HUNTS;
      // The number already bought today picks the price, so the first one costs what row 0 says.
      // The counter rises after payment, so who cannot pay loses no chance.
      if (!this._player.pay(`${JADE}_${this._prices[stand.info.quickdaytimesbuy]['快速战斗次数购买价格|d']}`))
        return HuntRefusal.TOO_DEAR;
      stand.info.quickdaytimesbuy++;
    }
    return 0;
  }
}
