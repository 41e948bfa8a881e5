import { LayoutAnimation, type LayoutAnimationConfig } from 'react-native';

class Animation {
  readonly config = {
    easeInEaseOut: LayoutAnimation.Presets.easeInEaseOut,
    linear: LayoutAnimation.Presets.linear,
    spring: LayoutAnimation.Presets.spring,
  };

  /** To be called just before the state change that opens or closes a part of the layout. */
  animateNext(preset: LayoutAnimationConfig = this.config.easeInEaseOut): void {
    LayoutAnimation.configureNext(preset);
  }
}

export const animationUtil = new Animation();
