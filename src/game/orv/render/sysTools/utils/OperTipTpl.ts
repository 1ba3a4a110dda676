import { record } from '#src/game/resource/pattern/resource/templates/record';

/** What a result says to the player, by command, "_" and code. */
export class OperTipTpl extends record('mydb_tishipiaozi_tbl', { id: '命令_结果码|s', content: '内容|s' }) {}
