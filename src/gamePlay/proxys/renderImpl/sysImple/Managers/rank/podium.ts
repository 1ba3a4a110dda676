import type { TopEntry } from '#game';
import type { Int64, stSimpleDisplayInfo } from '#netData';
import type { Top } from './RankRoleBox';

/** What somebody on a plinth looks like. */
export type Look = Partial<Pick<stSimpleDisplayInfo, 'bodyId' | 'titleId'>>;

/** Somebody who stands on a plinth, with the name and value of their row. */
export const topOf = (
  row: (Pick<Top, 'szName' | 'value' | 'botid'> & { readonly id: Int64 }) | undefined,
  look: Look | undefined,
): (Top & TopEntry) | null =>
  row
    ? {
        szName: row.szName,
        name: row.szName,
        onlyId: row.id,
        botid: row.botid,
        value: row.value,
        bodyId: look?.bodyId,
        titleId: look?.titleId,
      }
    : null;
