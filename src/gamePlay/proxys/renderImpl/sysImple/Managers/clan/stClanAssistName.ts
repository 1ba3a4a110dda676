/*
 * Rewrites an assistance message before it is used further, so that the helpers' names carry their
 * zone.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { stAssistanceSync } from '#netData';

/** Marks those who have helped with their servers. */
export class stClanAssistName implements ICmdCustomizer {
  customizeBody(body: stAssistanceSync): stAssistanceSync {
    const marked = <T extends { readonly yzname: string; readonly onlyid: unknown }>(helper: T): T => ({
      ...helper,
      yzname: StrTools.nameWithZone(helper.yzname, 0, String(helper.onlyid)),
    });
    // The outer `yzname` is a list of helpers, each with a `yzname` string of its own. Copies are
    // returned; the message stays as it came.
    return { ...body, data: body.data.map((each) => ({ ...each, yzname: each.yzname.map(marked) })) };
  }
}
