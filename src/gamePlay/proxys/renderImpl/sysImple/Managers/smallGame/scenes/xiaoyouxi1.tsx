/*
 * Lays out the dialog that lists a small game's levels, each row with its rewards and a button to
 * begin.
 */
import { MGLevelSelectCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

/**
 * Two of these fill the reward list exactly: 80 + 10 + 80 = 170.
 */
const gift = (
  <box width={80} height={80}>
    <ItemBox name="ctn" side={80} />
  </box>
);

/**
 * Code reaches the parts by `name`, as the knife test does with `btnBox`, so renaming one breaks
 * its users. The button's label is only a start; it changes after a sweep.
 */
const level = (
  <MGLevelSelectCell width={580} height={140}>
    <picture skin="row" {...whole} />
    <label name="levelNum" {...place(24, 12, 300, 34)} size="name" bold />
    <label name="zhubo" {...place(330, 14, 70, 28)} size="second" tone="notice" text="热门" />
    <label name="labRwd" {...place(210, 92, 180, 28)} size="second" tone="soft" />
    <list name="listRwd" cell={gift} columns={2} rows={1} gapX={10} {...place(24, 50, 170, 80)} />
    <Button name="btnBox" kind="mist" small {...place(408, 36, 150, 72)} label="挑战" />
  </MGLevelSelectCell>
);

/** The levels of a small game. */
export default (
  <PlacedDialog width={700} height={980} titleVar="labTitle" title="小戏台">
    <list var="list" cell={level} scroll="vertical" gapY={12} x={60} top={96} bottom={70} width={580} />
  </PlacedDialog>
);
