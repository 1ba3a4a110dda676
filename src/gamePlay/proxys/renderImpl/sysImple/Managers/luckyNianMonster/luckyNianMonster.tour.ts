/*
 * Lists, by class name, how to bring each window of the event onto the screen. Each entry opens
 * its window and hands it back, or leaves that to the call it returns. Parts of the hub go through
 * way, while the panels are opened directly with made-up or empty contents.
 */
import { NianMonsterTools, SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { FuRuiNianShouHuanGeSongZengRecordPanel } from './FuRuiNianShouHuanGeSongZengRecordPanel';
import { FuRuiNianShouRankPanel } from './FuRuiNianShouRankPanel';
import { FuRuiNianShouRecordPanel } from './FuRuiNianShouRecordPanel';

const { FURUINIANSHOU: TYPE } = NianMonsterTools.Type;
const FIGHT = 207;
const PASS = 27;
const STORE = 209;
const SIGN_IN = 211;
const GIFTS = 212;

/**
 * Returns an opener and does not open anything yet. The hub has to be open before
 * openViewBySubType is called; a sub type with no entry in id2Open gets the pass window.
 */
const way = (subType: number) => async () => {
  const { fuRuiNianShouManager: fair } = SysRef;
  await opened(fair);
  fair.openViewBySubType(subType);
  return fair.id2Open[75][subType] ?? fair._fuRuiNianShouKaoShang;
};

export default {
  FuRuiNianShouActFrameManager: () => SysRef.fuRuiNianShouManager.openMe(),
  FuRuiNianShouAct: way(FIGHT),
  FuRuiNianShouRewardManager: way(PASS),
  FuRuiNianShouJiFenManager: way(STORE),
  FuRuiNianShouQianDao: way(SIGN_IN),
  FuRuiNianShouHuanGeSongZeng: way(GIFTS),
  FuRuiNianShouActDamage: async () => {
    // The damage panel is opened over the fight window, so that one is awaited first.
    await opened(await way(FIGHT)());
    NianMonsterTools.openDamagePanel(TYPE, [1]);
    return SysRef.fuRuiNianShouManager._fuRuiNianShouDamage;
  },
  FuRuiNianShouRankPanel: () => {
    // Empty lists are enough to show the panel itself.
    NianMonsterTools.openRankPanel(TYPE, [], []);
    return FuRuiNianShouRankPanel.getMe();
  },
  FuRuiNianShouRecordPanel: () => {
    NianMonsterTools.openRecordPanel(TYPE, []);
    return FuRuiNianShouRecordPanel.getMe();
  },
  FuRuiNianShouHuanGeSongZengRecordPanel: () => {
    FuRuiNianShouHuanGeSongZengRecordPanel.getMe().open({
      log: ['鸣钟帖*2', '星砂*10', '凝星髓*1'].map((won) => ({ desc: `获得 ${won}` })),
    });
    return FuRuiNianShouHuanGeSongZengRecordPanel.getMe();
  },
  FuRuiNianShouField: () => standBattle(67342201, SysRef.fuRuiNianShouManager._fuRuiNianShouField),
};
