import { HomeLandUpgradeSeepdCell } from '#classes';
import { Button, ItemBox, PlacedDialog, whole } from '#kit';
import { Houses } from './_houses';

const card = (
  <HomeLandUpgradeSeepdCell width={500} height={112}>
    <picture skin="row" {...whole} />
    <ItemBox name="ctn" side={88} x={14} y={12} />
    <label name="name" x={116} y={12} width={250} height={32} size="name" bold />
    <richText name="desc" x={116} y={48} width={252} height={54} wrap />
    <Button name="use" kind="neutral" small x={374} y={20} width={112} label="使用" />
    <Button name="leave" kind="mist" small x={374} y={20} width={112} label="获取" />
  </HomeLandUpgradeSeepdCell>
);

/** Shortens building by cards. */
export default (
  <PlacedDialog width={640} height={1040} title="加速">
    <Houses var="buildImgBox" x={60} y={92} width={170} height={170} />
    <label var="buildName" x={246} y={104} width={220} height={40} size="head" bold />
    <label var="buildLevel" x={470} y={108} width={100} height={34} size="name" bold tone="notice" textAlign="right" />
    <richText var="builddesc" x={246} y={152} width={324} height={56} size="second" wrap />
    <richText var="nextHtml" x={246} y={214} width={324} height={56} size="second" wrap text="下一级：" />
    <picture skin="card-parchment" x={66} y={284} width={508} height={76}>
      <label x={24} y={22} width={160} height={32} tone="soft" text="还要" />
      <label var="time" x={150} y={18} width={332} height={40} size="head" bold tone="notice" textAlign="right" />
    </picture>
    <list var="cardList" cell={card} x={70} y={376} width={500} height={484} gapY={12} scroll="vertical" />
    <Button var="method" kind="neutral" x={90} y={880} label="用哪些" />
    <Button var="speed" x={330} y={880} label="一次加满" />
    <Button var="free" kind="gold" x={330} y={880} label="立即完工" />
  </PlacedDialog>
);
