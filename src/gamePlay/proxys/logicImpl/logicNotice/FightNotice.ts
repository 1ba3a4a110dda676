/** Commands of fights on the map. */
export const FightNotice = {
  LOGIC_AUTO_HUNTING_SETTING_BACK: 'cpp_0x0714',
  REQ_USE_SKILL: '7.4',
  CLEAR_SKILL_CD: '7.2',
  RET_ATTACK: '7.5',
  SYNC_SKILL_USE: '7.7',
  INFO_STATE_ATTACH: '7.8',
  UPDATE_TARGET_STATES: '7.11',
  INFO_DELETE_STATE: '7.13',
  LOGIC_SET_TARGET: 'lockTarget',
  LOGIC_QUICK_ITEM_PRESS: 'logicQuickItemPress',
  LOGIC_ATUO_ASIST_CHANGE: 'autoAsistChange',
  LOGIC_START_AUTO_HUNTING: 'logicStartAutoHunting',
  LOGIC_PK_MODE_INIT: 'cpp_0x0241',
  LOGIC_PK_MODE_CHANGE: 'cpp_0x0922',
} as const;
