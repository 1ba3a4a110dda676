/*
 * Brings up the windows of battles one by one, filled with made-up data. Each key of the exported
 * object is paired with a function that opens one view; those that need fighters on the field
 * first await a standing battle. The fighters, their blows and the record above the object serve
 * only the statistics.
 */
import type { CombatFieldBase, FightRecord } from '#game';
import {
  BuffListPanel,
  ChlgFailPanel,
  ChlgRwdPanel,
  ChlgSucPanel,
  ChlgSucRetPanel,
  CombatStatisticsPanel,
  FightLoading,
  ItemTool,
  StateChange,
  StatusTpl,
  SysRef,
  standBattle,
} from '#game';
import { stay } from '#test/walk/stay';
import { CombatBuffPanel } from './statistics/CombatBuffPanel';

const STAGE = 1003;
const TOWER = 49;
/** What lies on the fighters some rounds later. */
const BEFALLS = [1001, 1002, 1101, 1003, 1102, 1201];
const gains = (text: string) => ItemTool.splitAsItems(text);

/** Four heroes against two monsters, each with one blow. */
const fighters = [100105, 100405, 200305, 301205, 1000001, 1000003].map((cardid, i) => ({
  cardid,
  tmpid: i + 1,
  cardpos: i % 4,
  isplayerteam: i < 4,
}));
/**
 * The first four strike tmpid 5, the two others strike tmpid 1. Dividing by tmpid gives each a
 * different amount: -9000, -4500, -3000, -2250, -1800 and -1500.
 */
const actions = fighters.map(({ isplayerteam, tmpid }) => ({
  tmpid,
  castskills: {
    targets: [{ maineffect: { tmpid: isplayerteam ? 5 : 1, changehp: -9000 / tmpid }, specialeffects: [] }],
  },
}));
/**
 * The cast goes through unknown, so the compiler stays silent if the statistics come to read a
 * field that is not set here.
 */
const record = {
  attackername: '守钟人',
  targetname: '浅滩',
  beautys: [],
  leftgs: [],
  rightgs: [],
  leftvip: [],
  rightvip: [],
  carobjs: fighters,
  backobjs: [],
  rounds: [{ statuseffects: [], allaction: { actions } }],
} as unknown as FightRecord;

export default {
  BuffListPanel: () =>
    BuffListPanel.getMe().showBuffs(
      [1001, 1002, 1101].map((id) => ({ templateInfo: StatusTpl.queryByIDNLevel(id), dwRestRound: 2 })),
    ),
  ChlgFailPanel: async () => {
    await standBattle(STAGE, SysRef.stageField as CombatFieldBase);
    ChlgFailPanel.getMe().showPanel(1, STAGE);
  },
  ChlgRwdPanel: () => {
    const rwds = gains('701001_830|701013_990|206015_3|110011_1|209102_2');
    ChlgRwdPanel.getMe().showPanel({ rwds }, TOWER, false, STAGE);
    stay(ChlgRwdPanel.getMe());
  },
  ChlgSucPanel: () => {
    ChlgSucPanel.getMe().showInfo(23, 300, 900, gains('701001_830|701013_990|206015_3|110011_1'), STAGE);
    stay(ChlgSucPanel.getMe());
  },
  ChlgSucRetPanel: () => {
    ChlgSucRetPanel.getMe().showInfo(23, 300, 0, [], STAGE);
    stay(ChlgSucRetPanel.getMe());
  },
  CombatBuffPanel: async () => {
    const field = SysRef.stageField as CombatFieldBase;
    await standBattle(STAGE, field);
    // The Set keeps an entry found under two keys from getting its statuses twice; entries without
    // a cret drop out.
    const crets = [...new Set(Object.values(field.stageDic))].flatMap(({ cret }) => (cret ? [cret] : []));
    // The start moves with i % 3 and the count with i % 4: fighter 0 gets 1001, fighter 1 gets
    // 1002 and 1101, fighter 3 the first four. The slice ends at 6 at most, the length of the
    // list.
    for (const [i, cret] of crets.entries())
      for (const dwStatusId of BEFALLS.slice(i % 3, (i % 3) + 1 + (i % 4)))
        cret.attachState({ dwStatusId, dwLevel: 1, changetype: StateChange.SCT_ADD, statusplies: 1 + (i % 3) });
    field.uiLoader!.view!.labRound.text = '4/15';
    CombatBuffPanel.getMe().openMe();
  },
  CombatInfoManager: () => void SysRef.funEntranceManager.changeUI2CombatMode(),
  CombatStatisticsPanel: () => CombatStatisticsPanel.getMe().showStatistics(record),
  FightLoading: () => FightLoading.getMe().showPanel({}, () => {}),
};
