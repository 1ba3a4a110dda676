import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Cities with a chat channel of their own. */
export class CityChatTpl extends record('mydb_tongshengtalk', {
  id: '序号|d',
  province: '省份名称|s',
  provinceID: '省份ID|d', // Idle: both are known by their names.
  city: '城市名称|s',
  cityID: '城市ID|d', // Idle: both are known by their names.
}) {}
