/*
 * Lays out a full-height page with a single list of waiting events. The panel catches touches that
 * the page itself lets through, and the list hangs on the page's edges, so a taller screen shows
 * more rows. An empty list has a line of text to show instead.
 */
import { ShanHaiJingChapterEventCell, ViewSwitcher } from '#classes';
import { FullList, Lead, place, whole } from '#kit';

/**
 * Shared by the three pictures of the icon box, which lie exactly over one another; one with a
 * place of its own would sit apart from the others.
 */
const face = place(0, 0, 104, 104);

const event = (
  <ShanHaiJingChapterEventCell width={678} height={140} mouseEnabled>
    <picture skin="row" {...whole} />
    <box name="imgIcon" {...place(18, 18, 104, 104)}>
      <ViewSwitcher />
      <picture name="1" skin="icon/boots_667180.png" {...face} />
      <picture name="2" skin="icon/hero_8024.png" {...face} />
      <picture name="3" skin="icon/scroll_66718114.png" {...face} />
    </box>
    <label name="labName" {...place(142, 18, 90, 36)} size="name" bold />
    <label name="labChapter" {...place(232, 18, 130, 36)} tone="soft" />
    <label name="labArea" {...place(362, 18, 140, 36)} tone="soft" />
    <label name="labDesc" {...place(142, 60, 500, 30)} size="second" />
    <Lead {...place(142, 94, 100, 28)} size="second" tone="soft" text="离开还有" />
    <label name="labCountDown" {...place(232, 94, 140, 28)} size="second" bold tone="notice" />
    <picture skin="btn-arrow" {...place(600, 40, 60, 60)} />
  </ShanHaiJingChapterEventCell>
);

/** Who waits in a chapter. */
export default (
  <box width={750} height={1334} top={0} bottom={0} mouseThrough>
    <picture skin="panel" left={0} right={0} top={130} bottom={96} mouseEnabled />
    <FullList
      var="listEvent"
      cell={event}
      selectEnabled
      gapY={12}
      left={36}
      right={36}
      top={164}
      bottom={130}
      empty="没有谁在等你，出去走走吧"
      ink="tea"
    />
  </box>
);
