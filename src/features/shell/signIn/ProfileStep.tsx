import { InlineMessage } from '@/design';

import { AuthLayout } from './AuthLayout';
import { ProfilePicker } from './ProfilePicker';
import type { LoginCredentials, LoginProfile } from './rules';
import type { LoginFlow } from './useLoginFlow';

interface ProfileStepProps {
  flow: LoginFlow;
  profiles: LoginProfile[];
  /** Sent again, together with the chosen profile. */
  credentials: LoginCredentials;
  onBack: () => void;
  testID: string;
}

/** Takes the form's place when the number belongs to several businesses. */
export function ProfileStep({ flow, profiles, credentials, onBack, testID }: ProfileStepProps) {
  return (
    <AuthLayout testID={testID} title="ورود به حساب کاربری">
      <ProfilePicker
        profiles={profiles}
        loadingId={flow.loadingProfileId}
        onSelect={profile => flow.choose(credentials, profile)}
        onBack={onBack}
      />
      {flow.error && <InlineMessage tone="danger" text={flow.error} testID="login-error" />}
    </AuthLayout>
  );
}
