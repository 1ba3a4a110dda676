import { RelationCell1 } from '#classes';
import { Button, Cost, FullList, place, RedDot, SmallSheet, whole } from '#kit';
import { bondPet } from './_bond';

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
    <RedDot name="dot" right={16} top={56} />
  </RelationCell1>
);

/** A bond with all its stars. */
export default (
  <SmallSheet title="羁绊" height={1040}>
    <box name="boxPets" height={122}>
      <list var="listPet" cell={bondPet} centerX={0} top={0} width={292} height={122} columns={3} gapX={8} />
    </box>
    <FullList var="listRelation" cell={star} gapY={10} />
  </SmallSheet>
);
