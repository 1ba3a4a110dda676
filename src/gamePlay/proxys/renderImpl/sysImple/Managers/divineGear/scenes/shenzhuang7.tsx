import { Actions, Button, FullList, pickCell, SmallSheet } from '#kit';

export default (
  <SmallSheet title="选择材料" height={620}>
    <FullList
      var="listPiece"
      cell={pickCell}
      columns={6}
      gapX={15}
      gapY={12}
      empty="背包里没有同品同星的神装"
      selectEnabled
      way={{ var: 'btnWay', label: '去哪里找' }}
    />
    <Actions>
      <Button var="btnDone" label="选好了" />
    </Actions>
  </SmallSheet>
);
