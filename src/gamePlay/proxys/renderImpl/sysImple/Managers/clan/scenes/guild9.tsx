/*
 * Lays out the donation dialog: the guild's level on top, three kinds of donation, a line of rich
 * text, and buttons for the rules and for closing. Each kind is a ClanDonateBox showing what it
 * brings in contribution and funds, and what it costs.
 */
import { ClanDonateBox, CoinIcon, ViewSwitcher } from '#classes';
import { Button, Dialog, Row } from '#kit';

/**
 * One picture for each of the three kinds, in the order of the names `bg0` to `bg2`.
 */
const gifts = ['icon/coin_701001-8.png', 'icon/gem_701002-3.png', 'icon/chest_658262.png'];

/**
 * All three pictures lie on one spot beside a ViewSwitcher. Their names count from 0 here, unlike
 * the medals of the ranking, which count from 1. The cast is needed because `gifts` is inferred as
 * plain strings, which the skin's type doesn't accept.
 */
const kind = (
  <ClanDonateBox width={500} height={132}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <box name="baoxiang" x={18} y={22} width={88} height={88}>
      <ViewSwitcher />
      {gifts.map((skin, i) => (
        <picture name={`bg${i}`} skin={skin as `${string}/${string}`} x={0} y={0} width={88} height={88} />
      ))}
    </box>
    <label name="donateName" x={122} y={14} width={200} height={32} size="name" bold />
    <label x={122} y={50} width={52} height={26} size="second" tone="soft" text="贡献" />
    <label name="contri" x={174} y={50} width={60} height={26} size="second" tone="gain" bold />
    <label x={234} y={50} width={52} height={26} size="second" tone="soft" text="资金" />
    <label name="exp" x={286} y={50} width={60} height={26} size="second" tone="gain" bold />
    <box name="cost" x={122} y={84} width={160} height={34}>
      <picture name="imgIcon" skin="coin-gold" x={0} y={0} width={34} height={34}>
        <CoinIcon />
      </picture>
      <label name="val" x={42} y={3} width={110} height={30} bold />
    </box>
    <Button name="btnCon" kind="gold" small x={336} y={30} label="捐献" />
  </ClanDonateBox>
);

export default (
  <Dialog title="捐献">
    <Row width={500} gap={10}>
      <label width={100} tone="soft" text="宗门等级" />
      <label var="labLev" width={60} bold />
      <label var="labDesc" grow size="second" tone="soft" textAlign="right" />
    </Row>
    <list var="listType" width={500} cell={kind} rows={3} gapY={10} />
    <Row width={500} height={40}>
      <richText var="htmlDesc" grow height={30} />
    </Row>
    <Row width={500} gap={30} justify="center">
      <Button var="btnTip" kind="neutral" label="规则" />
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Row>
  </Dialog>
);
