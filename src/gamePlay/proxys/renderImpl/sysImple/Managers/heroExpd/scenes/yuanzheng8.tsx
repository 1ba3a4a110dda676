import { place, Ribbon, whole } from '#kit';
import { BuffCard } from './_buff';

/** One of three talismans. */
export default (
  <box width={750} height={620} ground="ink">
    <label var="imgAdptBg" {...whole} mouseEnabled />
    <Ribbon text="选一只锦囊" top={0} mouseEnabled={false} />
    <list
      var="listBuffs"
      cell={<BuffCard />}
      columns={3}
      rows={1}
      gapX={36}
      selectEnabled
      {...place(60, 160, 630, 400)}
    />
  </box>
);
