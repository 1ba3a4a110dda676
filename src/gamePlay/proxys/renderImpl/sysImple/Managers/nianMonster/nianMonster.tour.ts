/*
 * Gives for each view of the event a function that opens it and returns what was opened. Tabs are
 * reached by jumping to them; dialogs wait until the beast's tab stands open and are then filled
 * with invented data, so that they show something without a hunt having taken place.
 */
import { NianMonsterRankPanel, NianMonsterRecordPanel, NianMonsterTools, SysRef, standBattle, tiersOf } from '#game';
import { opened } from '#test/walk/opened';

const TYPE = 49;
const BEAST = 113;
const TASKS = 115;
const STORE = 116;
const PACKS = 206;
const RANKING = 67320001;

/**
 * Returns a function instead of jumping at once, so nothing opens until the entry is called.
 */
const tab = (subType: number) => () => {
  SysRef.nianMonsterManager.jumpToBottomView(TYPE, subType);
  return SysRef.nianMonsterManager.id2Open[TYPE][subType];
};
/**
 * Level and time are the same for each record, which lets types 0 and 1 stand together as the two
 * heroes of one beast.
 */
const record = (type: number, name: string, headid: number) => ({
  bosslevel: 1,
  type,
  time: 1_700_000_000,
  prize: '209102,2;701001,8000;',
  headid,
  headframeid: 1,
  level: 52,
  name,
});

export default {
  NianMonsterAct: tab(BEAST),
  NianMonsterTask: tab(TASKS),
  NianMonsterScoreStoreManager: tab(STORE),
  NianMonsterBaseGift: tab(PACKS),
  NianMonsterDamage: async () => {
    await opened(tab(BEAST)());
    NianMonsterTools.openDamagePanel(0, [1]);
    return SysRef.nianMonsterManager.nianMonsterDamage;
  },
  NianMonsterRecordPanel: async () => {
    await opened(tab(BEAST)());
    NianMonsterTools.openRecordPanel(0, [record(0, '苇间客', 1), record(1, '听潮人', 2)]);
    return NianMonsterRecordPanel.getMe();
  },
  NianMonsterRankPanel: async () => {
    await opened(tab(BEAST)());
    // No ranks are passed, only the prize tiers of this ranking.
    NianMonsterRankPanel.getMe().openPanel([], tiersOf(RANKING));
    return NianMonsterRankPanel.getMe();
  },
  NianMonsterField: () => standBattle(67320201, SysRef.nianMonsterManager.nianMonsterField),
};
