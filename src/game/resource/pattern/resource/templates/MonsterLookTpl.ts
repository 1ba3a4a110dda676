import { record } from './record';

/** What monsters take from a hero. */
export class MonsterLookTpl extends record('mydb_cardobj_tbl', {
  id: '英雄ID|d',
  sceneModel: '战斗模型|d',
  star: '星级|d',
  showSkills: '展示技能|s',
  camp: '阵营|d',
  sound: '语音资源|s',
  job: '职业|d',
  uiModel: '展示模型|d',
  icon: '头像|s',
  skillPort: '技能底图资源|s',
  canBeatDown: '是否可以被击倒|d',
}) {}
