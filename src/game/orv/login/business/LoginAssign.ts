/** The account that logs in. */
export class LoginAssign {
  readonly vo = { username: '' };
}
