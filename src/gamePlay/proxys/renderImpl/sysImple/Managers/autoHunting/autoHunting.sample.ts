import type { Answer } from '#game';
import type { Person, Settled } from '#sample';
import { Chore, GOLD, HERO_EXPERIENCE, JADE, numbers, ROLE_EXPERIENCE, sample } from '#sample';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { AdventureOptType } from './AdventureOptType';
import {
  CARD_HUNTS,
  FREE_HUNTS,
  GATHERING,
  HuntTechnique,
  PERIOD,
  QUICK_HUNT,
  QUICK_HUNT_LEVEL,
  WHOLE,
} from './huntRules';

const ENERGY = 701009;
const EXPERIENCE = 701011;
const CARD = 209001;
const AD_CLAIMS = 545; // 巡泽每日看广告双倍领取的次数
/** Who shows a skin has all of its skills, and is so many times as strong as those whom it meets. */
const SHOW_RANK = 5;
const SHOW_LEAD = 2;

type Gains = readonly (readonly [item: number, count: number])[];

/** Hunts stage after stage: rewards gather with time, a beaten boss opens the next one. */
export default sample((player) => {
  const stages = player.table('mydb_maoxianfuben_tbl');
  const milestones = player.table('mydb_maoxianjieduanjiangli_tbl');
  const newcomers = player.table('mydb_maoxianxinshoujiangli_tbl');
  const prices = player.table('mydb_shuzhibianhua_tbl');
  const prizes = player.table('mydb_eleprize_tbl');
  const info = {
    curroundindex: Math.min(stages.length, player.done('stagePass') + 1),
    finishedroundindex: player.done('stagePass'),
    starttick: player.now,
    collectIndex: 0,
    newplayerprize: [] as number[],
    quickdaytimes: 0,
    quickdaytimesbuy: 0,
    quickcarddaytimeused: 0,
    ggtimeused: 0,
  };

  const vip = () => player.row('mydb_vipconfig_tbl', player.vip.level)!;
  const withBonus = (amount: number, rate: number) => Math.floor(amount * (1 + rate / WHOLE));
  const stage = () => stages[info.curroundindex - 1];
  const isReached = (row: { '需求关卡数|d': number }) => row['需求关卡数|d'] <= info.finishedroundindex;
  const sync = () => player.send('7.16', info);
  const give = (gains: Gains) => player.gain(gains.map((gain) => gain.join('_')).join('|'));
  const expdetail = (addexp: number) => ({ oldexp: player.count(ROLE_EXPERIENCE), addexp, oldlevel: player.level });

  /** Gives what a hunt of so many seconds brings, so many times. */
  const hunt = (opttype: number, totaltime: number, times = 1) => {
    const periods = Math.floor(totaltime / PERIOD) * times;
    const exp = withBonus(
      stage()['挂机经验结算|d'] * periods,
      vip()['时长累计经验加成|d'] +
        player.privilege(eTeQuanType.ETQT_GUAJI_EXP) +
        player.technique(eGongFaEffect.GFE_GUAJI_EXP),
    );
    const addheroexp = withBonus(stage()['挂机英雄经验结算|d'] * periods, player.technique(HuntTechnique.HERO_EXP));
    const goldRate = vip()['时长累计金币加成|d'] + player.technique(HuntTechnique.GOLD);
    const energy = Math.min(
      withBonus(stage()['挂机精力结算|d'] * periods, player.privilege(eTeQuanType.ETQT_ENERGY_RECOVERY_TIME)),
      vip()['寻宝精力上限|d'] + player.privilege(eTeQuanType.ETQT_ENERGY_STORAGE_LIMIT) - player.count(ENERGY),
    );
    const gains: Gains = [
      [GOLD, withBonus(stage()['挂机金币结算|d'] * periods, goldRate)],
      [ROLE_EXPERIENCE, exp],
      [EXPERIENCE, stage()['挂机阅历结算|d'] * periods],
      ...(energy > 0 ? [[ENERGY, energy] as const] : []),
    ];
    const detail = expdetail(exp);
    give([...gains, [HERO_EXPERIENCE, addheroexp]]);
    // Events hide tokens on the way.
    const found = player.gainsOf(() => player.did('huntMinutes', periods));
    return { opttype, totaltime, items: [...asItems(gains), ...found], expdetail: detail, addheroexp };
  };

  /** The code of a refusal, or 0 when the hunt is paid for. */
  const payQuickHunt = (isByCard: boolean): number => {
    if (isByCard) {
      if (info.quickcarddaytimeused >= CARD_HUNTS) return 14;
      if (!player.pay(`${CARD}_1`)) return 13;
      info.quickcarddaytimeused++;
    } else if (info.quickdaytimes < FREE_HUNTS + player.privilege(eTeQuanType.ETQT_QUICKFIGHTITMES))
      info.quickdaytimes++;
    else {
      if (info.quickdaytimesbuy >= vip()['快速战斗可购买次数|d']) return 1;
      if (!player.pay(`${JADE}_${prices[info.quickdaytimesbuy]['快速战斗次数购买价格|d']}`)) return 2;
      info.quickdaytimesbuy++;
    }
    return 0;
  };

  const operate = (opttype: number, param: number, useggtime: boolean): Answer<'7.15'> => {
    if (opttype === AdventureOptType.AOT_GETPRIZENOMAL) {
      const time = Math.min(player.now - info.starttick, GATHERING / 1000 + vip()['冒险额外累计时长|d']);
      if (time < PERIOD) return { thecode: 3, opttype };
      // A minute that has begun counts for the next time.
      info.starttick = player.now - (time % PERIOD);
      player.did('huntReward');
      const doubles = useggtime && info.ggtimeused < player.setting(AD_CLAIMS);
      if (doubles) info.ggtimeused++;
      return hunt(opttype, time, doubles ? 2 : 1);
    }
    if (opttype === AdventureOptType.AOT_GETPRIZEQUICK) {
      if (player.level < QUICK_HUNT_LEVEL) return { thecode: 8, opttype };
      const thecode = payQuickHunt(param === 1);
      if (thecode) return { thecode, opttype };
      player.did('quickHunt');
      return hunt(opttype, QUICK_HUNT / 1000);
    }
    if (opttype === AdventureOptType.AOT_STEPPRIZE) {
      const reached = milestones.filter(isReached);
      const open = reached.slice(info.collectIndex);
      for (const row of open) player.gain(row['奖励|s']);
      info.collectIndex = Math.max(info.collectIndex, reached.length);
      return { thecode: open.length ? 0 : 12, opttype };
    }
    if (opttype === AdventureOptType.AOT_NEWPLAYERPRIZE) {
      const row = newcomers.find((each) => each['序号|d'] === param);
      if (!row || info.newplayerprize.includes(param)) return { thecode: 12, opttype };
      if (!isReached(row)) return { thecode: 11, opttype };
      info.newplayerprize.push(param);
      player.gain(row['奖励|s']);
      return { opttype };
    }
    return { thecode: 8, opttype };
  };

  const challenge = () => {
    const refuse = (thecode: number) => player.send('7.15', { thecode, opttype: AdventureOptType.AOT_ELITEFIGHT });
    if (info.finishedroundindex === info.curroundindex) return refuse(4);
    if (player.level < stage()['开启挑战所需等级|d']) return refuse(6);
    if (!player.teams[0].infos.length) return refuse(16);
    const fought = stage();
    player.play(player.fight(fought['副本编号|d']), (win) => settle(fought, win));
    player.did('stageFight');
  };

  const settle = (fought: ReturnType<typeof stage>, win: boolean): Settled => {
    if (!win) player.did('stageLost');
    // Another battle for it may have been won before.
    if (!win || fought['序号|d'] <= info.finishedroundindex) return { result: { expdetail: expdetail(0) } };
    const prize = prizes.find((row) => row['通关奖励索引|d'] === fought['通关奖励索引|d'])?.['奖励预览|s'] ?? '';
    const gains = prize.split('|').map((gain) => gain.split('_').map(Number) as [number, number]);
    const isCurrency = ([item]: readonly [number, number]) => item > 701000;
    const detail = expdetail(gains.find(([item]) => item === ROLE_EXPERIENCE)?.[1] ?? 0);
    give(gains);
    info.finishedroundindex = fought['序号|d'];
    player.did('stagePass');
    info.curroundindex = Math.min(stages.length, info.finishedroundindex + 1);
    const items = asItems(gains.filter((gain) => !isCurrency(gain)));
    return { tell: sync, result: { expdetail: detail, res: asItems(gains.filter(isCurrency)), items } };
  };

  /** A hero that nobody needs to have, alone against those whom it can beat in some rounds. */
  const showing = (cardid: number, skin: number, insid: number): Person => {
    const foes = numbers(player.row('mydb_insgenmon_tbl', insid)?.['刷怪|s']).flatMap(
      ([id]) => player.row('mydb_monster_tbl', id) ?? [],
    );
    const lev = Math.max(...foes.map((foe) => foe['等级|d']));
    const power = SHOW_LEAD * foes.reduce((sum, foe) => sum + Number(foe['展示战力|d']), 0);
    const fighter = { cardid, cardonlyid: 1, lev, insqua: SHOW_RANK, postype: 0, bonus: { skin } };
    const { id, level, look, name } = player;
    return { id, name, level, look, power, fighters: [fighter] };
  };

  return {
    // What these stages have given was claimed long ago.
    begin: () => {
      info.collectIndex = milestones.filter(isReached).length;
      info.newplayerprize = newcomers.filter(isReached).map((row) => row['序号|d']);
    },
    login: sync,
    newDay: () => {
      Object.assign(info, { quickdaytimes: 0, quickdaytimesbuy: 0, quickcarddaytimeused: 0, ggtimeused: 0 });
      sync();
    },
    assists: (chore, all) => {
      if (chore === Chore.HUNT) {
        const got = operate(AdventureOptType.AOT_GETPRIZENOMAL, 0, false);
        if (got.thecode) return undefined;
        player.send('7.15', got);
      } else {
        const left = FREE_HUNTS + player.privilege(eTeQuanType.ETQT_QUICKFIGHTITMES) - info.quickdaytimes;
        const times = Math.min(left, all ? left : 1);
        if (chore !== Chore.QUICK_HUNTS || times <= 0) return undefined;
        info.quickdaytimes += times;
        player.did('quickHunt', times);
        player.send('7.15', hunt(AdventureOptType.AOT_GETPRIZEQUICK, (times * QUICK_HUNT) / 1000));
      }
      sync();
      return '';
    },
    '7.14': ({ opttype, param, useggtime }) => {
      if (opttype === AdventureOptType.AOT_ELITEFIGHT) return challenge();
      player.send('7.15', operate(opttype, param, useggtime));
      sync();
    },
    '7.37': ({ indexval }) => {
      const row = player.row('mydb_yulanzhandou_tbl', indexval);
      if (!row) return;
      const insid = row['预览副本|d'];
      const by = showing(Number(row['预览英雄|s']), row['展示模型|d'], insid);
      player.send('7.11', player.battle({ insid, by, isShow: true }).record);
    },
  };
});

const asItems = (gains: Gains) => gains.map(([itemid, itemcount]) => ({ itemid, itemcount }));
