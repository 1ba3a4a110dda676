import type { TopEntry } from '#game';
import type { Int64, stSimpleDisplayInfo } from '#netData';
import type { Top } from './RankRoleBox';

/** What somebody on a plinth looks like. */
export type Look = Partial<Pick<stSimpleDisplayInfo, 'bodyId' | 'titleId'>>;

/** Somebody who stands on a plinth, with the name and value of their row. */
export const topOf = (
  row: { readonly szName: string; readonly id: Int64; readonly value: string } | undefined,
  look: Look | undefined,
): (Top & TopEntry) | null =>
  row
    ? {
        szName: row.szName,
        name: row.szName,
        onlyId: row.id,
        value: row.value,
        bodyId: look?.bodyId,
        titleId: look?.titleId,
      }
    : null;
