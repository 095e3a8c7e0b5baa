import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Handles the phone's back button while the component is mounted. For a step without its own route. */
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
