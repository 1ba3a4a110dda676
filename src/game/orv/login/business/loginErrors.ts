import type { StartTextId } from '../../render/sysTools/utils/startText';
import { startText } from '../../render/sysTools/utils/startText';

const loginErrors: Readonly<Record<number, StartTextId>> = {
  [-1]: 490, // 账号不存在
  [-2]: 491, // 登录验证失败，请重新登录
  [-4]: 492, // 账号已在别处登录
  [-5]: 493, // 账号已被冻结
  [-6]: 494, // 服务器维护中
  [-7]: 495, // 服务器人数已满，请稍后再试
  [-8]: 496, // 登录已过期，请重新登录
  [-15]: 497, // 客户端版本过旧，请更新
  [-20]: 498, // 服务器尚未开放
  [-25]: 499, // 登录太频繁，请稍后再试
  [-26]: 504, // 当前时段无法登录
  [-27]: 505, // 今日游戏时长已用完，明天再来吧
  [-30]: 507, // 数据正在读取，请稍后再试
  [-50]: 508, // 无法连接数据中心，请稍后再试
  [-51]: 509, // 角色数据有误，请联系客服
  [-55]: 510, // 服务器正在合服，请稍后再来
  [-56]: 511, // 该服务器已合并，请重新选择
  [-100]: 513, // 未知的登录错误，请重试
  [-101]: 512, // 网络超时，请重试
};
const createErrors: Readonly<Record<number, StartTextId>> = {
  246: 453, // 这个名字已经有人用了
  245: 454, // 名字中含有不合适的字词
  244: 455, // 名字中含有无法使用的符号
  243: 456, // 名字太短了
  242: 453, // 这个名字已经有人用了
  241: 460, // 名字不能为空
  240: 461, // 名字太长了
  235: 462, // 创建角色失败，请稍后再试
  225: 464, // 该服务器角色已满，请选择其他服务器
  224: 466, // 该账号在本服的角色数已达上限
  223: 462, // 创建角色失败，请稍后再试
  222: 468, // 登录已过期，请重新登录
  221: 471, // 服务器繁忙，请稍后再试
};
const deleteResults: Readonly<Record<number, StartTextId>> = {
  0: 476, // 操作成功
  [-10]: 481, // 没有找到该角色，请重新登录
  [-11]: 486, // 该角色暂时不能删除，请稍后再试
  [-12]: 487, // 删除角色失败，请稍后再试
  [-31]: 488, // 今日删除次数已用完，明天再来吧
  [-32]: 489, // 该角色正在游戏中，请退出后再试
};

const textOf = (ids: Readonly<Record<number, StartTextId>>, code: number): string =>
  Object.hasOwn(ids, code) ? startText(ids[code]) : startText(379 /* 未知错误： */) + code;

/** What the player reads when the login server refuses, by its code. */
export const getLoginErrorInfo = (code: number): string => textOf(loginErrors, code);
export const getCreateErrorInfo = (code: number): string => textOf(createErrors, code);
export const getDeleteMsg = (code: number): string => textOf(deleteResults, code);
/** The role can't be chosen: the login server uses its login codes here too. */
export const getSelectErrorInfo = (code: number): string => textOf(loginErrors, code);
