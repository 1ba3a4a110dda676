/** Results of saving a group of line-ups. */
export const pbSetSpecialFormationRet = {
  pbSetSpecialFormationRet_SUCC: 0,
  pbSetSpecialFormationRet_SAME: 1,
  pbSetSpecialFormationRet_SAMEHERO: 2,
  pbSetSpecialFormationRet_TEAMCOUNT: 3,
  pbSetSpecialFormationRet_TEAMDETAILCOUNT: 4,
  pbSetSpecialFormationRet_REPEATGW: 5,
  pbSetSpecialFormationRet_NOCARD: 6,
  pbSetSpecialFormationRet_HIDENUM: 7,
  pbSetSpecialFormationRet_LEASTONE: 8,
  pbSetSpecialFormationRet_MAXTWO: 9,
  pbSetSpecialFormationRet_ERRPARM: 10,
  pbSetSpecialFormationRet_TOOMANY: 11,
  pbSetSpecialFormationRet_LEASTTWO: 12,
  pbSetSpecialFormationRet_SAMEHERO2: 13,
  pbSetSpecialFormationRet_RESTS: 14,
} as const;
