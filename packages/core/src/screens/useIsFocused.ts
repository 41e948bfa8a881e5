import { useNavigation } from '@react-navigation/native';
import { afterFrame } from '@yav/ui';
import { useEffect, useState } from 'react';

/**
 * Whether the screen is in front. The library's own hook has the screen that is left drawn again
 * before the one that opens is seen.
 */
export function useIsFocused(): boolean {
  const navigation = useNavigation();
  const [isFocused, setIsFocused] = useState(() => navigation.isFocused());

  useEffect(() => {
    const update = () => setIsFocused(navigation.isFocused());
    update();
    const subscriptions = [
      navigation.addListener('focus', update),
      navigation.addListener('blur', () => afterFrame(update)),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation]);

  return isFocused;
}
