import { DarkensSides } from '#classes';
import type { Common } from '#kit';
import { Actions, Button, TitlePlate } from '#kit';

interface SheetProps extends Common {
  var?: string;
  title: string;
  /** Field of the ground: a tap on it closes. */
  shield?: string;
  /** Field of the scroll itself. */
  sheet?: string;
}

/** A scroll over the whole screen; it closes when its box is hidden. */
export function Sheet({ var: name, title, shield, sheet, children, ...size }: SheetProps) {
  return (
    <box var={name} left={0} right={0} top={0} bottom={0} visible={name ? false : undefined} ground="paper">
      <picture var={shield} skin="shield" left={0} right={0} top={0} bottom={0} mouseEnabled>
        <DarkensSides />
      </picture>
      <picture
        var={sheet}
        skin="dialog"
        centerX={0}
        centerY={0}
        width={640}
        flow="column"
        pad={[104, 85, 68, 85]}
        gap={24}
        mouseEnabled
        {...size}
      >
        <TitlePlate free centerX={0} top={-12} text={title} />
        {children}
      </picture>
    </box>
  );
}

const Words = ({ var: name, height }: { var: string; height: number }) => (
  <panel scroll="vertical" height={height}>
    <richText var={name} x={0} y={0} width={470} />
  </panel>
);

const welcome =
  '欢迎来到雾泽。进入之前，请先阅读<br/>并同意<span href="用户协议" style="color:#1C8A6A">《用户协议》</span>与<span href="隐私政策" style="color:#1C8A6A">《隐私政策》</span>。<br/>我们只收集运行游戏所必需的信息。';
const rules =
  '一、账号由你本人使用，请妥善保管。<br/>二、请友善待人，不发布违法或冒犯他人的内容。<br/>三、不使用外挂，也不买卖账号与道具。<br/>' +
  '四、我们只收集运行游戏所必需的信息，不会向他人提供。<br/>五、未成年玩家请在监护人陪同下阅读。';

/** Asks once, before the first login. */
export const Welcome = () => (
  <Sheet var="newAgreeBox" title="守钟人">
    <richText var="labWelcome" height={140} text={welcome} />
    <Actions>
      <Button var="newAgreeBoxBtnCancel" kind="neutral" label="不同意" />
      <Button var="newAgreeBoxBtnSure" label="同意" />
    </Actions>
  </Sheet>
);

export const Agreement = () => (
  <Sheet var="boxAgreePop" title="用户协议" shield="imgAgreePopBg">
    <panel scroll="vertical" height={300}>
      <richText x={0} y={0} width={470} text={rules} />
    </panel>
    <Actions>
      <Button var="btnExit" kind="neutral" label="退出" />
      <Button var="btnAgree" label="同意" />
    </Actions>
    <Button free var="btnCloseAgreePop" skin="btn-close" right={24} top={24} />
  </Sheet>
);

export const AgeTip = () => (
  <Sheet var="boxAgeTip" title="适龄" shield="imgAgeTipsBg">
    <label var="labAgeTitle" size="head" bold textAlign="center" />
    <Words var="labAgeTip" height={160} />
    <Actions>
      <Button var="btnCloseAgeTip" label="知道了" />
    </Actions>
  </Sheet>
);

/** The same as a picture, where the channel gives one. */
export const AgePicture = () => (
  <Sheet var="boxAgeImgTip" title="适龄" shield="imgAgeImgTipsBg">
    <picture var="imgAgeImg" width={470} height={470} />
    <Actions>
      <Button var="btnCloseAgeImgTip" label="知道了" />
    </Actions>
  </Sheet>
);

export const Pass = () => (
  <Sheet var="whiteListpips" title="维护">
    <textInput var="txtInput" skin="field" height={64} textAlign="center" password prompt="请输入通行码" />
    <textInput
      var="inputSrvID"
      skin="field"
      height={64}
      textAlign="center"
      restrict="0-9"
      prompt="服务器编号，可不填"
    />
    <Actions>
      <Button var="btnSure" label="确定" />
    </Actions>
  </Sheet>
);

const tabs = (name: string) => (
  <tabBar var={name} height={72} selectedIndex={-1} space={8}>
    {[0, 1, 2].map((i) => (
      <button name={`item${i}`} skin="subtab" x={i * 138} width={130} label=" " labelColors="#5A5A5A,#5A5A5A,#EDEEF0" />
    ))}
  </tabBar>
);

/** Versions of the game have notices of their own; with one version, the upper tabs are hidden. */
export const Notices = () => (
  <Sheet var="boxNotice" title="公告" shield="imgCloseNotice" sheet="imgNotice" height={836}>
    {/* With a name it stays: code places the tabs and texts in it. */}
    <box name="boxWords" grow>
      {tabs('tabNoticeMain')}
      {tabs('tabNotice')}
      {tabs('tabNoticeSub')}
      <panel var="pNotice" scroll="vertical" left={0} right={0} top={0} bottom={0}>
        <richText var="labNotice" x={0} y={0} width={470} />
      </panel>
      <panel var="pNoticeNew" scroll="vertical" left={0} right={0} top={0} bottom={0} visible={false}>
        <richText var="labNoticeNew" x={0} y={0} width={470} />
      </panel>
    </box>
    <Actions>
      <Button var="btnConfirmNotice" label="知道了" />
    </Actions>
  </Sheet>
);
