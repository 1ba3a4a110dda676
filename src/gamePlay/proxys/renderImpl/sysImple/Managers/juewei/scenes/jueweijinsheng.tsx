/*
 * Lays out the notice of a new rank: the old emblem small on the left, an arrow, the new one
 * larger on the right, and below them the attributes and the gift of the track. JueweiUpTip fills
 * whatever has a var, and hides labReward if there is no gift. The sky lies in a panel without
 * mouse.
 */
import { Arrives, AttrCellB, EditorImg } from '#classes';
import { Overlay, place, Ribbon } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Rows are 36 high with a gap of 6, so three fill the 120 of listAttr: 3 * 36 + 2 * 6.
 */
const attr = (
  <AttrCellB width={300} height={36} ground="ink">
    <label name="labName" {...place(0, 0, 90, 36)} tone="soft" textAlign="right" />
    <label name="labAttr" {...place(100, 0, 90, 36)} bold />
    <label name="labAddAttr" {...place(196, 0, 104, 36)} bold tone="gain" />
  </AttrCellB>
);

/** The player has a higher rank. */
export default (
  <Overlay ground="ink" mouseThrough={false} mouseEnabled>
    <picture skin="band" left={0} right={0} y={330} height={776} />
    <panel {...place(0, 332, 750, 460)} mouseEnabled={false}>
      <picture skin="ui/rise/risenSky.webp" {...place(-10, -100, 760, 560)} />
    </panel>
    <Ribbon text="爵位晋升" y={250} />
    <EditorImg var="imgOld" {...place(110, 470, 130, 130)} />
    <label var="labOld" {...place(60, 676, 230, 40)} size="name" outline="dark" textAlign="center" />
    <picture skin="btn-arrow" {...place(282, 512, 48, 48)} />
    <EditorImg var="imgNew" {...place(390, 410, 220, 220)}>
      <Arrives />
    </EditorImg>
    <label var="labNew" {...place(340, 664, 320, 60)} size="big" brush tone="title" outline="dark" textAlign="center" />
    <list var="listAttr" cell={attr} {...place(225, 784, 300, 120)} gapY={6} />
    <label var="labReward" {...place(75, 916, 600, 30)} outline="dark" textAlign="center" text="境界赏里多了" />
    <list var="listReward" cell={itemCell} {...place(325, 950, 100, 100)} columns={1} />
    <label left={0} right={0} y={1066} height={30} size="second" tone="soft" textAlign="center" text="点击任意处继续" />
  </Overlay>
);
