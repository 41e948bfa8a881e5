/*
 * Draws a shadowed band with fixed content and a part that the user folds with a chevron. The fold
 * is local state that starts from the shared showFilter setting and is set again when that setting
 * or forceHideByDefault changes. Apart from the fold, useMakesWay can take away the whole band or
 * just the filter area.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type HostInstance,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { animationUtil } from '../config/animationUtil';
import { useLabels } from '../config/labels';
import { useConfig } from '../config/useConfig';
import { useMakesWay } from '../config/useMakesWay';
import { Icon } from '../elements/Icon';
import { useThemeColor } from '../theme/useThemeColor';
import { castShadow } from '../utils/castShadow';

type HeaderContainerProps = {
  fixedItems?: ReactNode;
  /**
   * Stays when the filters are folded, but disappears with them when the filter area makes way.
   */
  chipComponent?: ReactNode;
  /**
   * Folds together with children, yet lies outside the filter area and so stays when only that
   * area makes way.
   */
  topChildren?: ReactNode;
  children?: ReactNode;
  /**
   * When false, topChildren and children are left out whatever the setting, and there is no
   * chevron.
   */
  expandableFilter?: boolean;
  /**
   * Starts the band folded even if showFilter is on; the user can still unfold it.
   */
  forceHideByDefault?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function HeaderContainer({
  fixedItems,
  chipComponent,
  topChildren,
  children,
  expandableFilter = true,
  forceHideByDefault = false,
  style,
}: HeaderContainerProps) {
  const colors = useThemeColor();
  const { getLabel } = useLabels();
  const { showFilter } = useConfig();
  const [isUnfolded, setIsUnfolded] = useState(!forceHideByDefault && showFilter);
  // Folding takes the content out of the tree, so components in it lose their state, unlike with
  // the away style.
  const showFoldable = expandableFilter && isUnfolded;
  // The views behind both refs set collapsable to false, as React Native may otherwise flatten a
  // view away and leave no native view for the ref.
  const bandRef = useRef<HostInstance>(null);
  const makesWay = useMakesWay(bandRef, 'band');
  // While the user types into the search bar, the list is to be seen rather than the filters.
  const filtersRef = useRef<HostInstance>(null);
  const doFiltersMakeWay = useMakesWay(filtersRef, 'band');

  // A change of the setting overrides what the user chose with the chevron. Between changes that
  // choice stands, because the effect doesn't depend on isUnfolded.
  useEffect(
    () => setIsUnfolded(!forceHideByDefault && showFilter),
    [forceHideByDefault, showFilter],
  );

  return (
    <View
      ref={bandRef}
      collapsable={false}
      style={[
        styles.band,
        {
          backgroundColor: colors.backgroundColor,
          ...castShadow(colors.secondaryColor_dark.background, 0.12, 4, 2),
        },
        style,
        makesWay && styles.away,
      ]}
    >
      {showFoldable && topChildren}
      {fixedItems}
      <View ref={filtersRef} collapsable={false} style={doFiltersMakeWay && styles.away}>
        {showFoldable && children}
        {chipComponent}
        {expandableFilter && (
          <TouchableOpacity
            testID="filterChevron"
            accessibilityRole="button"
            accessibilityLabel={getLabel('Filters')}
            accessibilityState={{ expanded: isUnfolded }}
            hitSlop={{ top: 8, bottom: 12 }}
            style={styles.chevron}
            onPress={() => {
              animationUtil.animateNext();
              setIsUnfolded(!isUnfolded);
            }}
          >
            <Icon
              name={isUnfolded ? 'chevron-up' : 'chevron-down'}
              size={22}
              color={colors.primaryColor.background}
            />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    zIndex: 2,
    paddingBottom: 5,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    elevation: 3,
  },
  // Not gone: what it holds keeps its state.
  away: { display: 'none' },
  chevron: { width: '100%', minHeight: 28, alignItems: 'center', justifyContent: 'center' },
});
