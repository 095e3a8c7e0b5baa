import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes the phone's back action over while its caller is shown: for a step that is no route of its own. */
export function useSystemBack(onBack: () => void): void {
  const goBack = useEffectEvent(onBack);

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, []);
}
