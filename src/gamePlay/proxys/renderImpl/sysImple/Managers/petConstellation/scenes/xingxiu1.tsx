import { PetConstellationChangeBox } from '#classes';
import type { Common } from '#kit';
import { Button, FullList, place, SmallSheet, whole } from '#kit';
import { Constellation } from './_constellation';

const change = (props: Common = {}) => (
  <PetConstellationChangeBox width={678} height={132} {...props}>
    <picture skin="row" {...whole} />
    <Constellation name="boxXingxiu" bare x={16} y={14} mouseEnabled />
    <label name="labName" {...place(136, 14, 190, 34)} size="name" bold />
    <label name="labPeopCurr" {...place(330, 14, 40, 34)} size="second" bold textAlign="right" />
    <label name="labPeopMax" {...place(372, 14, 90, 34)} size="second" tone="soft" />
    <richText name="htmlDesc" {...place(136, 54, 370, 66)} size="second" wrap />
    <Button name="btnChange" kind="neutral" small label="戴上" x={520} y={30} width={140} />
    <Button name="btnDisc" kind="neutral" small label="卸下" x={520} y={30} width={140} />
  </PetConstellationChangeBox>
);

/** Which constellation stands in a box. */
export default (
  <SmallSheet title="选择星宿" height={900}>
    <box grow>
      {change({ var: 'boxCurrXingxiu' })}
      <FullList
        empty="没有放得下的星宿"
        way={{ var: 'btnLight', label: '去点亮' }}
        emptyVar="imgNil"
        var="listChange"
        cell={change()}
        left={0}
        right={0}
        top={0}
        bottom={0}
        gapY={10}
      />
    </box>
  </SmallSheet>
);
