import { ColumnTip, Power, TipTitle } from '#scenes/_columnTip';
import attrCell from '#scenes/attrCell';

export default (
  <ColumnTip>
    <Power />
    <TipTitle var="labBase" text="基础属性" />
    <list var="listBaseAttr" cell={attrCell} columns={2} gapX={12} gapY={4} width={508} height={72} />
    <TipTitle var="labOther" text="其他属性" />
    <list var="listAttr" scroll="vertical" cell={attrCell} columns={2} gapX={12} gapY={4} width={508} height={148} />
    <label var="labNone" width={508} height={34} tone="off" textAlign="center" text="暂无属性加成" />
    <label var="labDesc" width={508} height={30} size="second" tone="soft" textAlign="center" />
  </ColumnTip>
);
