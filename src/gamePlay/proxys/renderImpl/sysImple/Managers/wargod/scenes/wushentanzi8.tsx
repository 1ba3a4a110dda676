/*
 * Builds the sheet of the player's fights: a scrolling list whose cell shows two opponents side by
 * side and a button for the details, with a text for when it is empty.
 */
import { WgRecsBox } from '#classes';
import { Button, FullList, place, SmallSheet, whole } from '#kit';

/**
 * Each part's name ends in 1 or 2, so both halves share one layout. A half is at most 250 wide:
 * the first ends at 272, before the second starts at 280.
 */
const side = (n: 1 | 2, x: number) => [
  <picture name={`head${n}`} {...place(x + 8, 60, 56, 56)} />,
  <picture name={`border${n}`} skin="avatar-frame" {...place(x, 52, 72, 72)} />,
  <label name={`name${n}`} {...place(x + 80, 56, 170, 30)} size="second" bold />,
  <label name={`lev${n}`} {...place(x + 80, 86, 80, 28)} size="note" tone="soft" />,
  <label name={`pt${n}`} {...place(x + 160, 86, 60, 28)} size="note" />,
  <picture name={`res${n}`} {...place(x + 180, 84, 56, 56)} />,
];
const fight = (
  <WgRecsBox width={678} height={154}>
    <picture skin="row" {...whole} />
    <label name="imgGrade" {...place(24, 14, 300, 30)} bold />
    {side(1, 22)}
    {side(2, 280)}
    <Button name="detail" kind="mist" small {...place(546, 58, 114, 64)} label="详情" />
  </WgRecsBox>
);

/** The player's own fights. */
export default (
  <SmallSheet title="战报" height={1000}>
    <FullList empty="还没有上过武神坛" emptyVar="imgNil" ink="cat" var="listRecs" cell={fight} gapY={10} />
    <picture free var="imgArrow" skin="arrow-down" centerX={0} bottom={30} visible={false} />
  </SmallSheet>
);
