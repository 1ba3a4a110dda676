import { record } from '#game';

/** What the assistant can do for the player. */
export class PluginTpl extends record('mydb_neigua_tbl', {
  index: '索引|d',
  id: '功能ID|d',
  name: '功能名称|s',
  /** Of the first action and of the one for all; "0" or a blank is none. */
  script1: '功能描述1|s',
  script2: '功能描述2|s',
  typ: '功能类型|d',
}) {}
