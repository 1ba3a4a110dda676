import { GemBagBox } from '#classes';
import { Actions, Button, FullList, ItemBox, SmallSheet } from '#kit';

const cell = (
  <GemBagBox height={124} mouseEnabled>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <ItemBox name="ctn" side={100} x={14} y={12} />
    <label name="labName" x={132} y={14} width={200} height={32} size="name" bold />
    <label name="labScore" x={340} y={18} width={200} height={28} size="second" bold tone="notice" />
    <label name="labAttr" x={132} y={52} width={420} height={28} size="second" />
    <richText name="labSkill" x={132} y={82} width={420} height={30} size="second" mouseEnabled />
    <picture skin="check-off" right={30} y={36} width={48} height={48} />
    <picture name="chosen" skin="check-on" right={30} y={36} width={48} height={48} visible={false} />
    <label name="labTaken" right={14} y={88} width={80} height={28} size="second" bold textAlign="center" />
  </GemBagBox>
);

export default (
  <SmallSheet title="宝石列表" height={800}>
    <FullList var="listGem" cell={cell} gapY={12} empty="没有合适的宝石" />
    <Actions>
      <Button var="btnClose1" label="选好了" />
    </Actions>
  </SmallSheet>
);
