/*
 * Lays out the harvest dialog: a card for the own land on top, and under it a scrolling list with
 * one row for each cell held elsewhere. The own land has its own collect button, while each row
 * carries a pair to give up or collect. With no cells the list shows its empty text and a button
 * that leads to the areas. The panel at the top cuts a strip 146 high out of the valley picture,
 * which is shifted up by 360.
 */
import { IconBox, MyDomainCell } from '#classes';
import { Button, FullList, ItemBox, PlacedDialog, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { yieldCell } from './_yield';

/**
 * A smaller hero than in the challenge dialog: six at 72 with gaps of 6 take 462 of the 470 that
 * the row gives them.
 */
const face = (
  <IconBox width={72} height={72}>
    <ItemBox name="ctn" side={72} />
  </IconBox>
);

/**
 * One held cell. Its parts go by name because the list repeats them; a var would be claimed by
 * each row. Two rows with their gap take 652 of the list's 670, so a third has to be scrolled to.
 * The arrow sits right under the item list, which ends at 268.
 */
const cell = (
  <MyDomainCell width={590} height={320}>
    <picture skin="row" {...whole} />
    <label name="name" {...place(22, 14, 230, 40)} size="name" bold />
    <label {...place(256, 18, 60, 32)} size="second" tone="soft" textAlign="right" text="战力" />
    <label name="cp" {...place(322, 16, 110, 34)} bold tone="notice" />
    <label name="time" {...place(436, 16, 134, 34)} bold textAlign="right" />
    <list name="card" cell={face} columns={6} rows={1} gapX={6} {...place(20, 56, 470, 72)} />
    <label {...place(22, 138, 80, 32)} size="second" tone="soft" text="每分钟" />
    <list name="rwd" cell={yieldCell} columns={3} rows={1} gapX={10} {...place(106, 136, 400, 36)} />
    <list name="item" cell={rewardCell} scroll="horizontal" rows={1} gapX={10} {...place(20, 180, 380, 88)} />
    <picture name="tipNext" skin="arrow-down" {...place(196, 268, 30, 30)} visible={false} />
    <Button name="btnCancel" kind="neutral" small {...place(420, 172, 150, 60)} label="放弃" />
    <Button name="btnRwd" kind="gold" small {...place(420, 240, 150, 60)} label="收取" />
  </MyDomainCell>
);

/** All that works for the player. */
export default (
  <PlacedDialog width={710} height={1140} title="收成">
    <picture skin="card" {...place(60, 92, 590, 270)} />
    <panel {...place(68, 100, 574, 146)} mouseThrough>
      <picture skin="ui/modes/veinValley.webp" {...place(0, -360, 574, 1021)} />
    </panel>
    <picture var="imgSpring" skin="ui/modes/veinSpring0.webp" {...place(276, 112, 158, 130)} />
    <picture skin="shade-top" {...place(68, 100, 574, 60)} />
    <label var="labName" {...place(82, 104, 300, 40)} ground="ink" size="name" bold outline="dark" />
    <label
      var="labTime"
      {...place(440, 106, 188, 36)}
      ground="ink"
      bold
      tone="notice"
      outline="dark"
      textAlign="right"
    />
    <list var="listRwd" cell={rewardCell} scroll="horizontal" rows={1} gapX={12} {...place(82, 152, 546, 88)} />
    <picture var="imgTipNext" skin="arrow-down" {...place(600, 240, 30, 30)} visible={false} />
    <label {...place(82, 254, 200, 30)} size="second" tone="soft" text="每分钟产出" />
    <list var="listItem" cell={yieldCell} columns={3} rows={1} gapX={6} {...place(82, 290, 372, 36)} />
    <Button var="btnGetRwd" kind="gold" small {...place(478, 276, 150, 60)} label="收取" />
    <FullList
      var="listDomain"
      cell={cell}
      gapY={12}
      {...place(60, 380, 590, 670)}
      empty="外面还没有你的地"
      ink="tea"
      way={{ var: 'btnExplore', label: '去各族地界' }}
    />
    <picture var="imgTipDown" skin="arrow-down" centerX={0} y={1060} visible={false} />
  </PlacedDialog>
);
