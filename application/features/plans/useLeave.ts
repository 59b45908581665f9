import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** Tells that the member has left the screen: for good, or as a link opened another one above it. */
export function useLeave(onLeave: () => void): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const end = navigation?.addListener('blur', onLeave);
    return () => {
      end?.();
      onLeave();
    };
  }, [navigation, onLeave]);
}
