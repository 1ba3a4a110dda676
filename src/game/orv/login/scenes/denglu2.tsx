import { Button, Caption } from '#kit';
import { Backdrop, Title } from './_backdrop';
import { AgePicture, AgeTip, Agreement, Notices, Pass, Welcome } from './_dialogs';
import { Servers } from './_servers';

/** A round button with its word below it. */
const Side = ({
  name,
  skin,
  y,
  label,
}: {
  name: string;
  skin: `entry-${'mail' | 'friends' | 'settings'}`;
  y: number;
  label: string;
}) => (
  <Button var={name} skin={skin} x={648} y={y} width={84} height={84}>
    <Caption x={-16} y={80} width={116} height={28} size="second" text={label} />
  </Button>
);

export default (
  <box width={750} height={1334} top={0} bottom={0} ground="ink">
    <Backdrop />
    <Title />
    {/* As before and after it: beside it, a wide window shows the same. */}
    <picture skin="shade-foot" left={0} right={0} bottom={0} height={420} />
    <Side name="btnNotice" skin="entry-mail" y={30} label="公告" />
    <Side name="btnService" skin="entry-friends" y={150} label="客服" />
    <Side name="btnClearCache" skin="entry-settings" y={270} label="清理缓存" />
    <Side name="btnLogOut" skin="entry-settings" y={390} label="退出账号" />
    <Side name="btnHome" skin="entry-settings" y={510} label="返回" />
    <picture var="imgAgeTips" skin="card-dark" x={18} y={30} width={80} height={80} mouseEnabled>
      <label left={0} right={0} top={0} bottom={0} size="name" bold tone="notice" textAlign="center" text="12+" />
    </picture>

    <box bottom={0} left={0} right={0} height={430}>
      <picture var="boxServer" skin="card-dark" x={135} y={22} width={480} height={80} mouseEnabled>
        <picture var="imgState" skin="lamp-hot" x={30} centerY={0} width={28} height={28} />
        <label var="labServer" x={72} centerY={0} width={240} height={40} size="name" bold />
        <label
          var="labSelectOthers"
          right={30}
          centerY={0}
          width={120}
          height={72}
          tone="soft"
          size="second"
          textAlign="right"
          text="点击换区"
        />
      </picture>
      <Button
        var="btnEnterGame"
        kind="gold"
        x={195}
        y={132}
        width={360}
        height={96}
        labelSize="head"
        label="进入游戏"
      />
      <checkBox var="cAgree" skin="check" x={118} y={256} width={44} height={44} hitArea={[-14, -14, 72, 72]} />
      <richText
        var="labRights"
        x={174}
        y={264}
        width={520}
        height={28}
        size="second"
        text={
          '我已阅读并同意<span href="用户协议" style="color:#FFD16D">《用户协议》</span>与<span href="隐私政策" style="color:#FFD16D">《隐私政策》</span>'
        }
      />
      <Button var="imgRights" skin="btn-help" x={600} y={242} visible={false} />
      <label
        x={40}
        y={340}
        width={670}
        size="note"
        tone="soft"
        textAlign="center"
        text={
          '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。'
        }
      />
    </box>

    <Servers />
    <Notices />
    <Agreement />
    <Welcome />
    <AgeTip />
    <AgePicture />
    <Pass />
  </box>
);
