import { Image } from '@yav/ui';
import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { logo } from './logo';
import { useServerLogo } from './useServerLogo';

type LogoImageProps = {
  url?: string | null;
  filePath?: string;
  logoFile?: ImageSourcePropType;
};

export function LogoImage({ url, filePath = 'logo.png', logoFile }: LogoImageProps) {
  const [fallback] = useState(logoFile ?? logo);
  const source = useServerLogo(url, filePath, fallback);

  return <Image source={source} resizeMode="contain" imageSize={styles.image} />;
}

const styles = StyleSheet.create({ image: { width: '100%', height: '100%' } });
