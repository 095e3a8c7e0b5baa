/*
 * Puts the profile picker into the sign-in layout and connects it to the login flow. A pressed
 * profile goes to `flow.choose`, and the flow's `chosen`, `isPending` and `error` come back as the
 * state of the cards.
 */
import { AuthLayout } from './AuthLayout';
import { ProfilePicker } from './ProfilePicker';
import type { LoginProfile } from './rules';
import type { LoginFlow } from './useLoginFlow';

interface ProfileStepProps {
  flow: LoginFlow;
  profiles: LoginProfile[];
  onBack: () => void;
  testID: string;
}

/** Replaces the form if the number belongs to several businesses. */
export function ProfileStep({ flow, profiles, onBack, testID }: ProfileStepProps) {
  return (
    <AuthLayout testID={testID} title="ورود به حساب کاربری">
      <ProfilePicker
        profiles={profiles}
        chosen={flow.chosen}
        isBusy={flow.isPending}
        error={flow.error}
        onSelect={flow.choose}
        onBack={onBack}
      />
    </AuthLayout>
  );
}
