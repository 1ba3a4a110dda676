/*
 * Lays out the daily dungeon window: a row of tabs, a scrolling list of difficulties and a bar of
 * buttons at the bottom. The cells are built first as constants and handed to the lists, and the
 * difficulty cell nests the gift cell in a list of its own. Parts of a cell carry a name, parts of
 * the window a var.
 */
import { DailyInsCell, DailyInsTab, EditorImg } from '#classes';
import { Button, ItemBox, ModePlace, place, RedDot, whole } from '#kit';

/**
 * Five tabs of 130 with four gaps of 8 fill the 682 of tabIns, so width, gap and list change
 * together. The inner button takes no mouse, which leaves taps to the tab.
 */
const tab = (
  <DailyInsTab width={130} height={140} mouseEnabled ground="ink">
    <picture skin="card-dark" {...whole} />
    <EditorImg name="icon" {...place(29, 14, 72, 72)} />
    <button
      name="name"
      skin="subtab"
      {...place(5, 92, 120, 42)}
      labelSize="body"
      labelColors="#5A5A5A,#5A5A5A,#EDEEF0"
      mouseEnabled={false}
    />
    <picture name="reqbg" skin="lock" {...place(44, 30, 42, 42)} />
    <label name="reqlev" {...place(2, 98, 126, 30)} ground="paper" size="note" bold textAlign="center" />
    <RedDot quiet name="ball" />
  </DailyInsTab>
);

/**
 * Three of these with two gaps of 8 take 244, exactly the width of listRwd.
 */
const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

/**
 * As wide as listIns, 678. The check mark and the lock lie on the same spot, so showing both would
 * draw one over the other.
 */
const difficulty = (
  <DailyInsCell width={678} height={136} mouseEnabled>
    <picture skin="row" {...whole} />
    <label name="labName" {...place(26, 18, 300, 36)} size="name" bold />
    <label name="labNeed" {...place(26, 58, 330, 28)} size="second" />
    <label name="labCommend" {...place(26, 92, 120, 28)} size="second" bold tone="notice" text="推荐" />
    <label name="labGift" {...place(350, 14, 244, 26)} size="second" tone="soft" />
    <list name="listRwd" cell={gift} columns={3} rows={1} gapX={8} {...place(350, 44, 244, 76)} />
    <picture name="imgPass" skin="check-on" {...place(612, 46, 44, 44)} />
    <picture name="imgLock" skin="lock" {...place(612, 46, 44, 44)} />
  </DailyInsCell>
);

/** Daily dungeons: a door a day for each kind of thing. */
export default (
  <ModePlace title="每日试炼" picture="ui/common/market.webp">
    <list var="tabIns" cell={tab} columns={5} rows={1} gapX={8} selectEnabled {...place(34, 380, 682, 140)} />
    <picture skin="panel" left={0} right={0} top={540} bottom={0} mouseEnabled />
    <list
      var="listIns"
      cell={difficulty}
      scroll="vertical"
      selectEnabled
      gapY={10}
      x={36}
      top={572}
      bottom={166}
      width={678}
    />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={154} visible={false} />
    <box left={36} right={36} bottom={26} height={116} ground="paper">
      <richText var="htmlTime" {...place(0, 0, 400, 32)} />
      <Button var="btnFree" kind="mist" {...place(0, 36, 216, 80)} label="免费扫荡" />
      <Button var="btnAuto" kind="neutral" {...place(231, 36, 216, 80)} label="一键扫荡" />
      <Button var="btnChlg" {...place(462, 36, 216, 80)} label="挑战" hint="imgTipAll" />
    </box>
  </ModePlace>
);
