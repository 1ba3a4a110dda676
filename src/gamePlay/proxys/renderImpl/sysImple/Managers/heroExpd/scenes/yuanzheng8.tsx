import { place, Ribbon, whole } from '#kit';
import { BuffCard } from './_buff';

/** One of three talismans. */
export default (
  <box width={750} height={640} ground="ink">
    <label var="imgAdptBg" {...whole} mouseEnabled />
    <Ribbon text="选一只锦囊" top={0} mouseEnabled={false} />
    <list
      var="listBuffs"
      cell={<BuffCard width={232} height={430} />}
      columns={3}
      rows={1}
      gapX={7}
      selectEnabled
      {...place(20, 150, 710, 460)}
    />
  </box>
);
