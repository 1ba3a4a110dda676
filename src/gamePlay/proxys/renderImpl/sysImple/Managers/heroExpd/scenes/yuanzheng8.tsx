import { place, whole } from '#kit';
import { BuffCard } from './_buff';

/** One of three talismans. */
export default (
  <box width={750} height={620} ground="ink">
    <label var="imgAdptBg" {...whole} mouseEnabled />
    <picture skin="ribbon" centerX={0} top={0} width={620} mouseEnabled={false}>
      <label {...whole} bottom={8} size="ribbon" brush textAlign="center" text="选一只锦囊" />
    </picture>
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
