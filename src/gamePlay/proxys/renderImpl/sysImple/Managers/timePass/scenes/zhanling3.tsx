import { CoinIcon, ZLTaskCell } from '#classes';
import { Button, ItemBox, ListRow, PassPanel, RedDot, SubTabs } from '#kit';

const task = (
  <ListRow
    as={ZLTaskCell}
    picture={<ItemBox name="ctn" side={100} />}
    title="labName"
    note="labDesc"
    action={<Button name="btnOper" small width={150} label="前往" />}
  >
    <picture free name="imgGot" skin="check-on" x={78} y={10} width={40} height={40} visible={false} />
    <RedDot name="imgTip" right={14} top={14} />
  </ListRow>
);

const tabs = [
  { label: '奖励', dot: 'imgTipRwd' },
  { label: '每日', dot: 'imgTipDaily' },
  { label: '每周', dot: 'imgTipWeekly' },
];

export default (
  <PassPanel
    list="listRwd"
    buy="btnActive"
    more={
      <box left={0} right={0} top={0} bottom={0} mouseThrough>
        <picture var="imgPoint" skin="coin-jade" x={180} y={442} width={40} height={40}>
          <CoinIcon />
        </picture>
        <Button var="btnBuyPoints" skin="btn-plus" x={176} y={482} width={52} height={52} />
        <SubTabs var="tabContentType" x={30} y={374} width={410} items={tabs} />
        <list var="listTask" x={36} width={678} top={570} bottom={24} scroll="vertical" gapY={12} cell={task} />
      </box>
    }
  />
);
