/** Results of saving a line-up whose heroes keep their life. */
export const pbSetFullDataFormationRet = {
  pbSetFullDataFormationRet_SUCC: 0,
  pbSetFullDataFormationRet_NOFTYPE: 1,
  pbSetFullDataFormationRet_InvalidPos: 2,
  pbSetFullDataFormationRet_NoCard: 4,
  pbSetFullDataFormationRet_Repeatedid: 6,
  pbSetFullDataFormationRet_SameBelong: 7,
  pbSetFullDataFormationRet_LevelLow: 8,
  pbSetFullDataFormationRet_Dead: 9,
  pbSetFullDataFormationRet_TooMany: 10,
  pbSetFullDataFormationRet_Empty: 27,
  pbSetFullDataFormationRet_LianJie: 30,
} as const;
