import { CardConvertBagBox } from '#classes';
import { Actions, Button, Dialog, FullList, ItemBox } from '#kit';

const hero = (
  <CardConvertBagBox width={126} height={158} mouseEnabled>
    <ItemBox name="ctn" side={126} />
    <picture name="imgConvert" skin="cell-selected" x={-6} y={-6} width={138} height={138} visible={false}>
      <picture skin="check-on" centerX={0} centerY={0} />
    </picture>
    <label name="labName" left={-4} right={-4} bottom={0} height={28} size="second" textAlign="center" />
  </CardConvertBagBox>
);

/** Heroes that can be given. */
export default (
  <Dialog title="选择英雄">
    <label var="labPlace" height={30} tone="soft" textAlign="center" />
    <box flow="column" width={430} height={520}>
      <FullList var="listCard" cell={hero} columns={3} selectEnabled />
    </box>
    <Actions>
      <Button var="btnSure" label="确定" />
    </Actions>
  </Dialog>
);
