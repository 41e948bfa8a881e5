import { BackHandler } from 'react-native';

/** The one that listens last is asked first; its `true` means that nothing else happens. */
export function listenToBackButton(onBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => subscription.remove();
}
