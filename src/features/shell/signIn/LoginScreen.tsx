import { useState } from 'react';

import { LoginForm } from './LoginForm';
import { ProfileStep } from './ProfileStep';
import { useLoginFlow } from './useLoginFlow';

export function LoginScreen() {
  const flow = useLoginFlow();
  // These values are kept here, because the choice of a profile unmounts the form for a while.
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
