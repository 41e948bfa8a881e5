/*
 * Shows an error Label at 90% width with side margins; the caller's style comes last and can
 * override both.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Label } from './Label';

type WarningCardProps = { errorMessage?: string; style?: StyleProp<ViewStyle> };

export function WarningCard({ errorMessage, style }: WarningCardProps) {
  return <Label type="error" message={errorMessage} style={[styles.label, style]} />;
}

const styles = StyleSheet.create({ label: { width: '90%', marginHorizontal: 20 } });
