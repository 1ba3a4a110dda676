import { FitsList, ListNullShow, ViewSwitcher, YBPayRankListBox } from '#classes';
import { Button, RankedRow } from '#kit';

const WIDTH = 610;
/** Titles by the names of their pictures. */
const titles = {
  'tx_cjcs|tx_cjcs.png': '乾坤榜',
  'tx_mjxb.png': '寻宝榜',
  'tx_bsb.png': '宝石榜',
  'tx_ybb.png': '异宝榜',
  'tx_ycb.png': '妖兽巢榜',
  'tx_lcb.png': '灵宠榜',
  'tx_fwb.png': '符文榜',
  'tx_jxb.png': '绝学榜',
  'tx_czb.png': '充值榜',
  'tx_xfb.png': '消费榜',
  'tx_xhyl|tx_dscs': '对联榜',
};

/** All places of an event's ranking. */
export default (
  <box width={730} height={1160}>
    <FitsList />
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <picture skin="title-label" centerX={0} top={0} width={280} height={66}>
      <box var="imgDesc" width={280} height={66}>
        <ViewSwitcher />
        {Object.entries(titles).map(([name, text]) => (
          <label name={name} width={280} height={66} size="title" brush textAlign="center" text={text} />
        ))}
      </box>
    </picture>
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
    <richText var="labDesc" x={60} y={88} width={WIDTH} height={30} />
    <ListNullShow
      var="listRank"
      x={60}
      top={120}
      bottom={190}
      width={WIDTH}
      scroll="vertical"
      gapY={8}
      cell={<RankedRow as={YBPayRankListBox} isBrief score="labValue" width={WIDTH} />}
    />
    <picture skin="row-selected" x={60} bottom={76} width={WIDTH} height={100}>
      <label
        var="myClanRank"
        x={4}
        centerY={0}
        width={88}
        height={36}
        size="name"
        bold
        tone="gain"
        textAlign="center"
      />
      <box var="imgRank" x={20} y={22} width={56} height={56}>
        <ViewSwitcher />
        <picture name="1" skin="rank-1" width={56} height={56} />
        <picture name="2" skin="rank-2" width={56} height={56} />
        <picture name="3" skin="rank-3" width={56} height={56} />
      </box>
      <picture var="imgMyHead" x={104} y={18} width={64} height={64} />
      <picture var="imgMyFrame" skin="avatar-frame" x={97} y={11} width={78} height={78} />
      <label var="myClanName" x={190} centerY={0} width={230} height={36} size="name" bold />
      <label
        var="myClanScore"
        right={22}
        centerY={0}
        width={180}
        height={36}
        size="name"
        bold
        tone="notice"
        textAlign="right"
      />
    </picture>
  </box>
);
