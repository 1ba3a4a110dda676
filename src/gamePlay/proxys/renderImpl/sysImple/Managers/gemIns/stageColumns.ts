/** What the tables of both gem dungeons say of a stage. */
export const stageColumns = {
  index: '主键|d',
  chapter: '章节|d',
  pass: '关卡|d',
  passName: '关卡名称|s',
  insID: '副本id|d',
  firstRwd: '首通奖励|s',
  con1: '条件1|d',
  con1Type: '条件1判断|d',
  con1Parm: '条件1参数|d',
  showCon1: '展示条件1|s',
  showCon2: '展示条件2|s',
  recCP: '推荐战力|d',
} as const;
