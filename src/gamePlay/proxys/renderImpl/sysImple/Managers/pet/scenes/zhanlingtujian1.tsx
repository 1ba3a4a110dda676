/*
 * Lays out the sheet of a single bond: its pets stand in front of the yard picture, and below them
 * each star of the bond has a row. The pets' list is as wide as three guests with their gaps, 3 ×
 * 220 + 2 × 9 = 678, and is centred for bonds with fewer.
 */
import { BondGuest, RelationCell1 } from '#classes';
import { Button, Caption, Cost, FullList, place, RedDot, SmallSheet, stepWay, WAY, whole } from '#kit';
import { PetModel } from './_pet';

/**
 * One star of the bond. The strip left of WAY belongs to stepWay, so the row's picture starts
 * there. LabTip takes up the same place as the two costs, so the cell should show either the costs
 * or the tip. The button has no label here and needs one from the cell.
 */
const star = (
  <RelationCell1 width={678} height={150}>
    {stepWay({ height: 150 })}
    <picture skin="row" {...whole} left={WAY} />
    <label name="star" {...place(80, 18, 70, 34)} size="name" bold tone="notice" />
    <label name="labDesc" {...place(146, 20, 510, 30)} size="second" tone="soft" />
    <label name="listDesc" {...place(80, 56, 570, 30)} size="second" bold tone="gain" />
    <Cost name="cost0" x={80} y={96} />
    <Cost name="cost1" x={290} y={96} />
    <label name="LabTip" {...place(80, 100, 570, 30)} size="second" tone="off" text="先养好它们，再点亮前一颗星" />
    <Button name="btnOper" kind="neutral" small {...place(506, 68, 150, 72)} />
    <RedDot quiet name="dot" right={16} top={56} />
  </RelationCell1>
);

/** A pet of the bond, at home in its yard. */
const guest = (
  <BondGuest width={220} height={300}>
    <picture skin="ui/contest/spotOwn.webp" {...place(35, 188, 150, 64)} />
    <PetModel name="model" side={170} x={110} y={222} />
    <Caption name="labName" {...place(0, 254, 220, 28)} />
    <Caption name="labStar" {...place(0, 14, 220, 28)} size="second" tone="notice" />
  </BondGuest>
);

/** A bond with all its stars. */
export default (
  <SmallSheet title="羁绊" height={1076}>
    <box name="boxPets" height={300} ground="ink">
      <panel {...whole} mouseEnabled={false}>
        <picture skin="ui/pet/petYard.webp" {...place(-36, -400, 750, 900)} />
      </panel>
      <picture skin="shade-foot" left={0} right={0} bottom={0} height={90} />
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
      <list centred var="listPet" cell={guest} {...place(0, 0, 678, 300)} columns={3} gapX={9} />
    </box>
    <FullList var="listRelation" cell={star} gapY={10} />
  </SmallSheet>
);
