/** What a season can change, as `ThreeRealmsTools.affectViewBySeasonId` is asked for it. */
export const ThreeRealmsActSign = {
  FB_SEA_NAME: 'fortBoxSeasonBoxShow',
  FORT_LIFE_VALUE: 'fortLifeValue',
  FORT_FORCE_VALUE: 'fortForceValue',
  FORT_PROJECT_VALUE: 'fortProjectValue',
  TAKE_ICON: 'takeIcon',
  TAKE_LABEL: 'takeLabel',
  MOVE_SPEED_VALUE: 'moveSpeedValue',
  STAM_COST_VALUE: 'stamCostValue',
  CHANGE_FORT_TPL: 'changeFortTpl',
  FREE_FUHUO_COUNT_VALUE: 'freeFuhuoCountValue',
} as const;
