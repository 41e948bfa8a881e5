import Svg, { Circle, Defs, Path, RadialGradient, Stop } from 'react-native-svg';

export { Circle, Defs, Path, RadialGradient, Stop, Svg };
