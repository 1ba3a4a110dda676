import { record } from '#game';

/** A ranking of all servers. */
export class CrossServerRankTpl extends record('mydb_CrossSvr_wuLin', {
  id: 'Index|d',
  name: '名称|s',
  type: '排行榜类型|d',
  resTime: '刷新时间|d',
  limit: '上榜条件|d',
  num: '入榜人数|d',
  index: '排行榜总类型|d',
  show: '是否显示在排行榜界面|d',
  pic: '列表展示图|s',
}) {}
