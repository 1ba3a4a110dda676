import { RelationCell1 } from '#classes';
import { Button, Cost, FullList, place, RedDot, SmallSheet, whole } from '#kit';
import { BondPet } from './_bond';

const star = (
  <RelationCell1 width={678} height={150}>
    <picture skin="row" {...whole} />
    <label name="star" {...place(24, 18, 70, 34)} size="name" bold tone="notice" />
    <label name="labDesc" {...place(96, 20, 560, 30)} size="second" tone="soft" />
    <label name="listDesc" {...place(24, 56, 470, 30)} size="second" bold tone="gain" />
    <Cost name="cost0" x={24} y={96} />
    <Cost name="cost1" x={260} y={96} />
    <label name="LabTip" {...place(24, 100, 470, 30)} size="second" tone="off" text="先养好它们，再点亮前一颗星" />
    <Button name="btnOper" kind="neutral" small {...place(506, 62, 150, 72)} />
    <RedDot quiet name="dot" right={16} top={56} />
  </RelationCell1>
);

/** A bond with all its stars. */
export default (
  <SmallSheet title="羁绊" height={1040}>
    <box name="boxPets" height={220} ground="ink">
      <panel {...whole} mouseEnabled={false}>
        <picture skin="ui/pet/petYard.webp" {...place(-36, -430, 750, 900)} />
      </panel>
      <picture skin="shade-foot" left={0} right={0} bottom={0} height={90} />
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} mouseThrough />
      <list
        centred
        var="listPet"
        cell={<BondPet ground="ink" />}
        {...place(127, 20, 292, 122)}
        scaleX={1.45}
        scaleY={1.45}
        columns={3}
        gapX={8}
      />
    </box>
    <FullList var="listRelation" cell={star} gapY={10} />
  </SmallSheet>
);
