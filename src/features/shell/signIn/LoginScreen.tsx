import { useState } from 'react';

import { LoginForm } from './LoginForm';
import { ProfileStep } from './ProfileStep';
import { useLoginFlow } from './useLoginFlow';

export function LoginScreen() {
  const flow = useLoginFlow();
  // They outlive the form, which the choice of a profile replaces for a while.
  const [mobileNumber, setMobileNumber] = useState('');
  const [password, setPassword] = useState('');

  if (flow.profiles) {
    return (
      <ProfileStep
        testID="screen-login-profiles"
        flow={flow}
        profiles={flow.profiles}
        onBack={flow.backToForm}
      />
    );
  }
  return (
    <LoginForm
      flow={flow}
      mobileNumber={mobileNumber}
      onMobileNumber={setMobileNumber}
      password={password}
      onPassword={setPassword}
    />
  );
}
