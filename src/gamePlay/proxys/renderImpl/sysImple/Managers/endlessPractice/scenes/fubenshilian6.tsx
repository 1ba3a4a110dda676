import { EndlessSuperRwdItem, RankRwdBox } from '#classes';
import { Button, ItemBox, PlacedDialog, Progress, place, RedDot, SubTabs, whole } from '#kit';

const gift = (
  <box width={76} height={76}>
    <ItemBox name="ctn" side={76} />
  </box>
);

/** Five stand beside the button. */
const small = (
  <box width={70} height={70}>
    <ItemBox name="ctn" side={70} />
  </box>
);

const first = (
  <EndlessSuperRwdItem width={580} height={190}>
    <picture skin="row" {...whole} />
    <label name="labDesc2" {...place(22, 14, 200, 32)} size="name" bold />
    <label name="labFloor" {...place(240, 16, 320, 30)} size="second" tone="soft" textAlign="right" />
    <list name="listRwd" cell={small} columns={5} rows={1} gapX={6} {...place(22, 58, 374, 70)} />
    <Progress name="prog" skin="progress-gold" {...place(22, 148, 300, 24)} />
    <label name="labDesc" {...place(336, 146, 90, 28)} size="second" bold />
    <Button name="btnGo1" kind="mist" small {...place(420, 72, 146, 72)} label="继续走" />
    <Button name="btnGo" kind="gold" small {...place(420, 72, 146, 72)} />
    <RedDot name="imgTip" right={10} top={66} />
  </EndlessSuperRwdItem>
);

const band = (
  <RankRwdBox width={580} height={110}>
    <picture skin="row" {...whole} />
    <picture name="imgRank" {...place(30, 25, 60, 60)} />
    <label name="labRank" {...place(8, 36, 124, 38)} size="name" bold textAlign="center" />
    <list name="listRwd" cell={gift} columns={5} rows={1} gapX={8} {...place(140, 17, 420, 76)} />
  </RankRwdBox>
);

/** What the endless trial gives. */
export default (
  <PlacedDialog width={700} height={1040} title="无尽之礼">
    <SubTabs var="tabRank" x={148} y={84} width={410} items={['首通', '排名', '每日']} />
    <label
      var="labTip"
      {...place(60, 164, 580, 28)}
      size="second"
      tone="soft"
      textAlign="center"
      text="每周一按名次发放"
    />
    <box x={60} top={200} bottom={64} width={580} mouseThrough>
      <list var="listSuper" {...whole} cell={first} scroll="vertical" gapY={10} />
      <box var="boxRwd" {...whole} visible={false}>
        <list var="listRwd" {...whole} cell={band} scroll="vertical" gapY={10} />
      </box>
    </box>
  </PlacedDialog>
);
