import { CoinIcon, HomeLandFindCell, ModelBox } from '#classes';
import {
  Button,
  Caption,
  Choice,
  Cost,
  FootSheet,
  ItemBox,
  Overlay,
  Progress,
  RedDot,
  Sight,
  TitlePlate,
  WordButton,
  whole,
} from '#kit';
import { Houses } from './_houses';
import { workplace } from './_worker';

const SHEET = 708;

/** So near to each other that taller phones still show all of them. */
const workers = [
  [190, 564],
  [560, 564],
  [260, 592],
  [490, 592],
  [330, 610],
  [420, 610],
] as const;

/** A word with its value, and a button that explains it. */
const Line = ({
  x,
  word,
  value,
  more,
  icon,
}: {
  x: number;
  word: string;
  value: string;
  more: string;
  icon?: string;
}) => (
  <box x={x} y={20} width={320} height={76}>
    <label x={0} y={2} width={230} height={28} size="second" tone="soft" text={word} />
    {icon && (
      <picture var={icon} skin="coin-gold" x={0} y={34} width={38} height={38}>
        <CoinIcon />
      </picture>
    )}
    <label var={value} x={icon ? 46 : 0} y={36} width={190} height={34} size="name" bold />
    <Button var={more} skin="btn-help" x={244} y={2} width={60} height={60} hitArea={[-6, -6, 72, 72]} />
  </box>
);

const find = (
  <HomeLandFindCell width={84} height={84}>
    <ItemBox name="item" side={84} />
  </HomeLandFindCell>
);

/** One building from near: those who work there stand before it, what it makes and its next level are below. */
export default (
  <Overlay decoration="无" mouseThrough={false} mouseEnabled>
    <label bgColor="#14423C" {...whole} />
    <Sight sheet={SHEET}>
      <picture var="bg" skin="ui/homeland/homeSite.webp" x={0} y={0} width={750} height={640} />
      <Houses var="architecture" x={165} y={124} width={420} height={420} mouseThrough />
      <box var="imgEff" x={375} y={330} width={1} height={1} mouseThrough />
      <box var="boxWorkers" x={0} y={0} width={750} height={640} mouseThrough>
        {workers.map(([x, y], i) => (
          <box name={`worker${i}`} x={x} y={y} width={1} height={1} scaleX={0.66} scaleY={0.66} mouseThrough>
            <ModelBox flip={x > 375} />
          </box>
        ))}
      </box>
    </Sight>
    <picture skin="shade-top" x={0} y={0} width={750} height={150} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate x={215} y={26} width={320} height={66} var="buildName" />
    <box ground="ink">
      <Caption var="buildLevel" x={275} y={96} width={200} height={34} size="name" />
    </box>
    <WordButton var="privilege" x={660} y={112} label="特权" />
    <WordButton var="starTower" x={660} y={196} label="观星" dot="starTowerTip" />
    <WordButton var="btnPetEgg" x={660} y={196} label="兽蛋" dot="imgTipPetEgg">
      <RedDot var="imgPetEggTip" />
      <Caption var="labPetEggNum" x={6} y={52} width={60} height={24} size="note" />
    </WordButton>
    <box var="boxPetEggOutIntro" x={18} y={196} width={72} height={100} mouseThrough ground="ink">
      <WordButton var="btnPetEggOutIntro" x={0} y={0} label="概率" />
      <Caption var="hboxLabPetEgglv" x={-10} y={74} width={92} height={24} size="note" />
    </box>

    <FootSheet high={SHEET}>
      <picture var="boxInfo" skin="card" x={36} y={30} width={678} height={110}>
        <Line x={26} word="每分钟产出" value="outPutHtml" icon="outPutIcon" more="buff" />
        <box var="timeGroup" x={350} y={0} width={320} height={110}>
          <Line x={0} word="已经攒了" value="time" more="btnOutIntro" />
        </box>
      </picture>
      <picture var="buildTipBg" skin="card" x={36} y={160} width={678} height={170} visible={false}>
        <richText var="htmlDesc" x={28} y={28} width={622} height={110} size="name" wrap />
      </picture>
      <label var="buildTip" x={44} y={150} width={660} height={30} size="second" tone="soft" />
      <list var="listCard" cell={workplace()} columns={6} x={44} y={196} width={664} height={140} gapX={8} />
      <picture var="consumeGroup" skin="card-parchment" x={36} y={350} width={678} height={236}>
        <box var="nonUpgradeBox" {...whole}>
          <label var="labNext" x={30} y={22} width={360} height={34} size="name" bold />
          <label var="costTime" x={330} y={24} width={242} height={30} textAlign="right" tone="notice" bold />
          <Button var="outputTime" skin="btn-help" x={590} y={8} width={60} height={60} hitArea={[-6, -6, 72, 72]} />
          <label var="labGain" x={30} y={62} width={540} height={30} size="second" tone="soft" />
          <Cost named var="costUpgrade" x={30} y={108} width={220} />
          <label var="labLack" x={30} y={166} width={380} height={56} size="second" tone="lack" wrap />
          <box var="boxUseItems" x={24} y={154} width={300} height={72}>
            <Choice var="useItems" label="用加速道具" />
          </box>
          <Button var="btnChange" x={430} y={132} width={220} label="升级" />
        </box>
        <box var="upgradeBox" {...whole} visible={false}>
          <label x={30} y={22} width={240} height={34} size="name" bold text="正在营造" />
          <label
            var="consumeTime"
            x={330}
            y={22}
            width={320}
            height={34}
            size="name"
            bold
            tone="notice"
            textAlign="right"
          />
          <Progress var="barBuild" x={30} y={72} width={618} />
          <label var="labFriend" x={30} y={104} width={618} height={30} size="second" tone="soft" />
          <Button var="friend" kind="neutral" x={116} y={140} label="请同门帮忙" />
          <Button var="speed" x={346} y={140} label="加速" />
          <Button var="free" kind="gold" x={346} y={140} label="立即完工" />
        </box>
        <label
          var="imgMax"
          visible={false}
          x={30}
          y={100}
          width={618}
          height={40}
          size="name"
          bold
          textAlign="center"
          text="已经盖到最好"
        />
      </picture>
      <box var="listRwdBox" x={36} y={600} width={678} height={84}>
        <label x={8} y={26} width={120} height={30} size="second" tone="soft" text="偶尔发现" />
        <list var="listRwd" cell={find} columns={6} x={116} y={0} width={556} height={84} gapX={10} />
      </box>
    </FootSheet>
    <box var="boxFengshen" left={0} right={0} top={0} bottom={0} mouseThrough visible={false} />
  </Overlay>
);
