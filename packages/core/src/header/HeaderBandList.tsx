/*
 * Stacks the bands that are switched on, lowest `order` first, inside the safe area. The filter
 * yields a new array, so sorting leaves the context's own list as it was.
 */
import { StyleSheet } from 'react-native';
import { SafeArea } from '../platform/SafeArea';
import { HeaderBand } from './HeaderBand';
import { HeaderBandHelper } from './HeaderBandHelper';
import { useHeaderBand } from './useHeaderBand';

export function HeaderBandList() {
  const { allBands } = useHeaderBand();

  return (
    <SafeArea style={styles.bands}>
      {HeaderBandHelper.filterBands(allBands).map((band) => (
        <HeaderBand key={band.key} color={band.color} text={band.text} showIf={band.showIf} />
      ))}
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  bands: { width: '100%' },
});
