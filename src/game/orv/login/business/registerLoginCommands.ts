/*
 * Tells the shared encoder and decoder factories which message type each login command carries, so
 * that requests can be packed and replies unpacked. The tables hold bare message names, and the
 * function adds the "netData." prefix while it walks them. It has to run before the first login
 * command is sent or received.
 */
import { RpcDecoderFac } from '../../netconnection/business/RpcDecoderFac';
import { RpcEncoderFac } from '../../netconnection/business/RpcEncoderFac';
import { GameSvrChangeCus } from '../cmd/GameSvrChangeCus';
import { LoginCmd } from '../cmd/LoginCmd';
import { LoginNotice } from '../notice/LoginNotice';

const requests: readonly (readonly [cmd: string, message: string])[] = [
  [LoginCmd.REQ_PRE_LOGIN, 'stUserPreLogin'],
  [LoginCmd.REQ_LOGIN, 'stPhoneLogin'],
  [LoginCmd.REQ_CREATE_ROLE, 'stCreatePlayerCmd'],
  [LoginCmd.REQ_SELECT_ROLE, 'stUserSelPlayer'],
  [LoginCmd.REQ_RELOGIN, 'stUserReLoginGameSvr'],
  ['2.114', 'pbNoticeInviter'],
];

/**
 * Kept apart from the requests because these go to the decoder factory: a row in the wrong table
 * would leave its command without the codec it needs.
 */
const replies: readonly (readonly [cmd: string, message: string])[] = [
  [LoginCmd.RET_PRE_LOGIN, 'stUserRetPreLogin'],
  [LoginCmd.RET_LOGIN, 'stUserLoginRet'],
  [LoginCmd.UPDATE_TOKEN, 'stUserUpdateToken'],
  [LoginCmd.RET_CREATE_ROLE, 'stCreatePlayerCmdRet'],
  [LoginCmd.UPDATE_ROLE_LIST, 'stUpdateUserList'],
  [LoginCmd.RET_SELECT_ROLE, 'stUserSelPlayerRet'],
  [LoginCmd.RET_RELOGIN, 'stUserReLoginRet'],
  [LoginCmd.TIP_ACCOUNT_FREEZE, 'stBlockingPlayer'],
  [LoginCmd.INFO_LOGIN_ELSEWHERE, 'stNoticeLoginOther'],
  [LoginCmd.INFO_KICKED, 'pbPlayerKicked'],
  ['2.47', 'stServerWaittingClient'],
];

/** What login speaks, before the features bring their commands. */
export function registerLoginCommands(): void {
  for (const [cmd, message] of requests) RpcEncoderFac.getMe().registerEncoder(cmd, `netData.${message}`);
  const decoders = RpcDecoderFac.getMe();
  for (const [cmd, message] of replies) decoders.registerDecoder(cmd, `netData.${message}`);
  // Stands outside the table because it needs a customizer: the login flow reads renamed fields,
  // such as dwMapId for mapid and btSrvChangeType for Zoneid.
  decoders.registerDecoder(LoginNotice.LOGIN_SERVER_CHANGE, 'netData.stChangeGameSvrCmd', GameSvrChangeCus);
}
