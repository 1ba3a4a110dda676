/*
 * A dialog with one centred, wrapping text above a neutral and a gold button.
 */
import { Actions, Button, Dialog } from '#kit';

export default (
  <Dialog title="双倍奖励">
    <richText var="htmlDesc" width={470} height={90} size="name" wrap textAlign="center" />
    <Actions>
      <Button var="btnFree" kind="neutral" label="直接领取" />
      <Button var="btnAD" kind="gold" label="看广告" />
    </Actions>
  </Dialog>
);
