import { Button, Dialog } from '#kit';

/** A question with up to three answers, one below the other. */
export default (
  <Dialog>
    <label var="labDesc" size="name" wrap height={102} textAlign="center" />
    <vBox var="boxButtons" space={16} height={272}>
      <Button var="btn1" width={320} label="确定" />
      <Button var="btn2" width={320} kind="neutral" label="取消" />
      <Button var="btn3" width={320} kind="neutral" label="取消" />
    </vBox>
  </Dialog>
);
