/**
 * The shadow of what has a colour of the theme, for iOS and browsers. It stays in one piece: a browser
 * draws none whose colour comes in another style than the rest.
 */
export const castShadow = (color: string, opacity: number, radius: number, height = 1) => ({
  shadowColor: color,
  shadowOpacity: opacity,
  shadowRadius: radius,
  shadowOffset: { width: 0, height },
});
