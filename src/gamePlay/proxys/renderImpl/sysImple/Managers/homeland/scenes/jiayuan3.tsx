import { HomeLandSelectCardCell, ViewSwitcher } from '#classes';
import { Button, FullList, ItemBox, PlacedDialog, whole } from '#kit';
import { PetFace, workplace } from './_worker';

const candidate = (
  <HomeLandSelectCardCell width={560} height={124}>
    <picture skin="row" {...whole} />
    <ItemBox name="card" side={100} x={14} y={12} />
    <PetFace name="pet" side={100} x={14} y={12} />
    <label name="cardName" x={130} y={14} width={170} height={32} size="name" bold />
    <picture name="buildTypeBg" skin="badge" x={296} y={14} width={116} height={32}>
      <label name="buildType" {...whole} top={3} size="note" ground="ink" textAlign="center" />
    </picture>
    <label name="buff" x={130} y={50} width={90} height={32} size="name" bold tone="gain" />
    <richText name="desc" x={130} y={86} width={290} height={28} />
    <Button name="upBth" kind="neutral" small x={424} y={26} width={120} label="入驻" />
    <Button name="belowBth" kind="neutral" small x={424} y={26} width={120} label="召回" />
    <Button name="change" kind="mist" small x={424} y={26} width={120} label="调来" />
  </HomeLandSelectCardCell>
);

/** Chooses who works in a building. */
export default (
  <PlacedDialog width={700} height={1120} title="帮手">
    <box var="headline" x={70} y={84} width={560} height={36}>
      <ViewSwitcher />
      <label name="1" {...whole} tone="soft" textAlign="center" text="这里要灵宠来帮忙" />
      <label name="2" {...whole} tone="soft" textAlign="center" text="这里要英雄来帮忙" />
    </box>
    <list var="listCard" cell={workplace(88)} columns={6} x={71} y={140} width={558} height={120} gapX={6} />
    <FullList
      var="cardList"
      cell={candidate}
      x={70}
      y={296}
      width={560}
      height={744}
      gapY={12}
      empty="先收留一只灵宠，它会来帮忙"
      emptyVar="tip"
      way={{ var: 'btnFind', label: '去收留' }}
      ink="tea"
    />
  </PlacedDialog>
);
