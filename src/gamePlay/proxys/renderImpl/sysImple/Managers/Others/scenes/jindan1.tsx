/*
 * Shows a rich text with a grid of possible items under it. The grid lies in a scrolling panel, so
 * it can grow beyond the visible height.
 */
import { IconBox } from '#classes';
import { Button, ItemBox } from '#kit';

/**
 * Five cells of 112 with four gaps of 15 fill the 620 of the grid, so a wider cell needs a smaller
 * gap or fewer columns.
 */
const cell = (
  <IconBox width={112} height={132}>
    <ItemBox name="ctn" side={112} />
  </IconBox>
);

/** The client moves the head and the grid to below the text. */
export default (
  <box width={700} height={960}>
    <picture skin="panel" left={0} right={0} top={20} bottom={0} />
    <richText var="htmlCotent" x={40} y={60} width={620} height={200} size="name" wrap />
    <label var="headline1" x={40} y={265} width={620} size="head" bold textAlign="center" text="可能获得" />
    <panel var="pIntro" x={40} y={320} width={620} height={580} scroll="vertical">
      <list var="listRate" x={0} y={0} width={620} height={580} columns={5} gapX={15} gapY={8} cell={cell} />
    </panel>
    <Button var="btnClose" skin="btn-close" x={640} y={-10} />
  </box>
);
