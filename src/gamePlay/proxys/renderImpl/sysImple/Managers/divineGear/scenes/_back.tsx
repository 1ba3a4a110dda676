import { ItemBox } from '#kit';

/** What comes back, each with its count. */
export const backList = (props: { var: string; width: number; columns: number }) => (
  <list cell={<ItemBox side={80} />} height={80} gapX={12} {...props} />
);
