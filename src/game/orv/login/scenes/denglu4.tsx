import { DarkensSides } from '#classes';
import { Button } from '#kit';
import { Backdrop, Title } from './_backdrop';
/** What shows while the game loads. */
export default (
  <box width={750} height={1334} top={0} bottom={0} ground="ink">
    <Backdrop />
    <Title />
    <picture skin="shade-foot" left={0} right={0} bottom={0} height={420}>
      <DarkensSides />
    </picture>
    <progressBar skin="progress-gold" var="proLoading" value={0} left={95} right={95} bottom={208} />
    <label var="labLoading" left={40} right={40} bottom={244} textAlign="center" outline="dark" />
    <label var="labTip" left={40} right={40} bottom={150} size="second" tone="soft" textAlign="center" />
    <Button var="btnLogin" kind="gold" centerX={0} bottom={300} width={300} label="登录" visible={false} />
    <label
      var="labMature"
      left={40}
      right={40}
      bottom={40}
      size="note"
      tone="soft"
      textAlign="center"
      text={
        '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。'
      }
    />
  </box>
);
