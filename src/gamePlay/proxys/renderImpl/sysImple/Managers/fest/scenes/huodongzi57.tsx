/*
 * Fills the shared `ChestPage` with this event's pictures, its chest and its task row; the cell
 * classes wrapped around the parts differ from page to page, the layout does not.
 */
import { FestTombCell, FestTombRewardCell } from '#classes';
import type { Common } from '#kit';
import { Button, Claimed, place, RedDot } from '#kit';
import { ChestPage, chestParts, errand } from './_chests';

const Chest = (props: Common) => <FestTombRewardCell {...props}>{chestParts}</FestTombRewardCell>;

/**
 * `btnGoto`, `btnGet` and `imgHasGet` share one spot, so one at most may be visible at a time.
 */
const request = (
  <FestTombCell width={678} height={116} mouseEnabled>
    {errand({ words: 'labDesc', items: 'listItem', bar: 'bar', done: 'labPro' })}
    <Button name="btnGoto" kind="mist" small x={506} y={22} label="前往" />
    <Button name="btnGet" kind="gold" small x={506} y={22} label="领取" />
    <Claimed name="imgHasGet" {...place(506, 22, 150, 72)} />
    <RedDot name="tip" right={16} top={16} />
  </FestTombCell>
);

/** What the keeper of the tombs asks for. */
export default (
  <ChestPage
    art="ui/road/roadSnow.webp"
    print="ui/road/roadPaw.png"
    flip
    carried={[310, 206]}
    chest={Chest}
    task={request}
  />
);
