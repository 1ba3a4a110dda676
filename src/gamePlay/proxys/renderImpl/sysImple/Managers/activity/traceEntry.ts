/*
 * Logs one line about an activity that opens, and nothing outside debug mode.
 */
import { Framework } from '#src/kelto/framework/Framework';
import { ActivityMainTpl } from './ActivityMainTpl';

/** While debugging, the console names the rows behind each activity that opens. */
export function traceEntry(type: number, subType: number, entry: number): void {
  if (!Framework.getMe().isDebug) return;
  // An entry without a row is still logged, with function id -1 and hook 0, instead of throwing
  // here.
  const { funId = -1, hook = 0 } = ActivityMainTpl.queryByID(entry) ?? {};
  const host = ActivityMainTpl.queryByID(hook);
  const parts = [`打开的活动主条目:${entry}`, `活动的功能ID:${funId}`, `活动类型:${type}`, `活动子类型:${subType}`];
  if (host) parts.push(`活动主标签(主条目):${hook}`, `活动主标签-活动名字：${host.name}`);
  else parts.push(`活动主标签:${hook}`);
  console.log(parts.join(' '));
}
