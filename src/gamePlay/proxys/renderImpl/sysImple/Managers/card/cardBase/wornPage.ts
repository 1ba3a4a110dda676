import type { stMingwenPage } from '#netData';

/** A page of inscriptions that somebody else's hero wears: its cells tell which kinds they are, not whose. */
export const wornPage = (page: stMingwenPage) => ({
  ...page,
  baseid: page.onlyIds.map(({ itemcount }) => Number(itemcount)),
});
