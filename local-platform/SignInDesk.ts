/*
 * Leads a user from a captcha to a one-time code and from there to an account or a new password.
 * `captcha` must come first, since `sendCode` needs its id and digits; `identify` and
 * `changePassword` then check the code that `sendCode` stored. Captchas, codes and changed
 * passwords live in this instance's maps, and every refusal is thrown.
 */
import { randomUUID } from 'node:crypto';

import { DevFixtureRefusal } from '@/core/server/devFixtures';

import { type Account, accounts } from './accounts';
import { drawCaptcha, randomDigits } from './captcha';

export interface Credentials {
  mobileNumber: string;
  password?: string;
  otp?: string;
}

export interface CodeRequest {
  mobileNumber: string;
  captchaId: string;
  captchaAnswer: string;
}

export interface PasswordChange {
  otp: number;
  newPassword: string;
  confirmPassword: string;
}

const CODE_LENGTH = 4;
const CODE_LIFETIME_MS = 150_000;

/** Identifies users by password, or by a one-time code, which is sent only after a captcha. */
export class SignInDesk {
  private readonly captchas = new Map<string, string>();
  private readonly codes = new Map<string, { code: string; sentAt: number }>();
  /**
   * Overrides the sample passwords without touching the shared accounts. The key is the account
   * object itself, so callers must pass the one that `identify` returned, not a copy.
   */
  private readonly newPasswords = new Map<Account, string>();

  constructor(private readonly log: (line: string) => void) {}

  captcha(): { captchaId: string; imageDataUri: string } {
    const captchaId = randomUUID();
    const digits = randomDigits(CODE_LENGTH);
    this.captchas.set(captchaId, digits);
    return { captchaId, imageDataUri: drawCaptcha(digits) };
  }

  /** Returns the code itself to the app, like every server except production. */
  sendCode({ mobileNumber, captchaId, captchaAnswer }: CodeRequest): string {
    const digits = this.captchas.get(captchaId);
    // Deleted before the comparison, so each captcha allows one attempt, right or wrong.
    this.captchas.delete(captchaId);
    if (!digits || captchaAnswer !== digits) {
      throw new DevFixtureRefusal(400, 'کد امنیتی وارد شده صحیح نمی‌باشد');
    }
    const account = accountOf(mobileNumber);
    const code = randomDigits(CODE_LENGTH);
    // A second request replaces the earlier code and restarts its lifetime.
    this.codes.set(account.mobileNumber, { code, sentAt: Date.now() });
    this.log(`one-time code for ${account.mobileNumber}: ${code}`);
    return code;
  }

  /** The code stays valid, because the app sends it again if the user has to choose a profile. */
  identify({ mobileNumber, password, otp }: Credentials): Account {
    const account = accountOf(mobileNumber);
    // A code, even an empty one, takes precedence, and the password is then ignored.
    if (otp !== undefined) this.checkCode(account, otp);
    else if (password !== (this.newPasswords.get(account) ?? account.password)) {
      throw new DevFixtureRefusal(400, 'شماره موبایل یا رمز عبور صحیح نمی‌باشد.');
    }
    return account;
  }

  changePassword(account: Account, { otp, newPassword, confirmPassword }: PasswordChange): void {
    // The code arrives as a number and has lost its leading zeros: 42 becomes "0042" again.
    this.checkCode(account, String(otp).padStart(CODE_LENGTH, '0'));
    if (!newPassword || newPassword !== confirmPassword) {
      throw new DevFixtureRefusal(400, 'تکرار رمز عبور با رمز جدید یکسان نیست.');
    }
    // Used up only after all checks have passed, so a mistyped confirmation doesn't cost the user
    // the code.
    this.codes.delete(account.mobileNumber);
    this.newPasswords.set(account, newPassword);
  }

  /** What a user would read in the captcha picture and in text messages. */
  secrets(): { captchaAnswer: string | null; codes: Record<string, string> } {
    // A Map keeps the order of insertion, so the last value belongs to the newest captcha that is
    // still unanswered.
    return {
      captchaAnswer: [...this.captchas.values()].at(-1) ?? null,
      codes: Object.fromEntries([...this.codes].map(([mobileNumber, { code }]) => [mobileNumber, code])),
    };
  }

  private checkCode({ mobileNumber }: Account, code: string): void {
    const sent = this.codes.get(mobileNumber);
    // Without a stored code the left side is undefined and equals no string, so `sent` exists from
    // the next line on.
    if (sent?.code !== code) throw new DevFixtureRefusal(400, 'کد تایید صحیح نمی‌باشد.');
    if (Date.now() - sent.sentAt > CODE_LIFETIME_MS) {
      throw new DevFixtureRefusal(400, 'مهلت کد تایید به پایان رسیده است.');
    }
  }
}

function accountOf(mobileNumber: string): Account {
  const account = Object.values(accounts).find(each => each.mobileNumber === mobileNumber);
  if (!account) throw new DevFixtureRefusal(400, 'حسابی با این شماره موبایل پیدا نشد.');
  return account;
}
