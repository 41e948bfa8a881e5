import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder, StyleSheet, View } from 'react-native';
import Svg, { Image, Path, Rect } from 'react-native-svg';

export type SignatureCanvasHandle = {
  clear: () => void;
  /** The drawing as a data URL of a PNG picture. */
  read: () => Promise<string>;
};

type SignatureCanvasProps = {
  ref?: Ref<SignatureCanvasHandle>;
  width: number;
  height: number;
  backgroundColor: string;
  penColor: string;
  /** A picture to go on drawing on. */
  initialPicture?: string | null;
  onStrokeStart?: () => void;
  accessibilityLabel?: string;
};

const getPoint = ({ nativeEvent }: GestureResponderEvent) =>
  `${nativeEvent.locationX.toFixed(1)} ${nativeEvent.locationY.toFixed(1)}`;

/** A field that the user writes on with a finger. */
export function SignatureCanvas({
  ref,
  width,
  height,
  backgroundColor,
  penColor,
  initialPicture,
  onStrokeStart,
  accessibilityLabel,
}: SignatureCanvasProps) {
  const drawing = useRef<Svg>(null);
  const [picture, setPicture] = useState(initialPicture);
  const [strokes, setStrokes] = useState<string[]>([]);

  useImperativeHandle(ref, () => ({
    clear: () => {
      setPicture(null);
      setStrokes([]);
    },
    read: () =>
      new Promise((resolve, reject) => {
        if (!drawing.current) reject(new Error('The signature is no longer shown'));
        // In its own size: in any other, Android would cut the drawing instead of fitting it.
        drawing.current?.toDataURL((base64) =>
          // iOS breaks the text into lines.
          resolve(`data:image/png;base64,${base64.replace(/\s/g, '')}`),
        );
      }),
  }));

  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        onStartShouldSetPanResponder: () => true,
        // A scroll view around the field must not take over in the middle of a stroke.
        onPanResponderTerminationRequest: () => false,
        onPanResponderGrant: (event) => {
          const point = getPoint(event);
          // The line of no length shows a dot where the finger only touches.
          setStrokes((drawn) => [...drawn, `M${point} L${point}`]);
          onStrokeStart?.();
        },
        onPanResponderMove: (event) => {
          const point = getPoint(event);
          setStrokes((drawn) => [...drawn.slice(0, -1), `${drawn.at(-1)} L${point}`]);
        },
      }),
    [onStrokeStart],
  );

  return (
    <View
      {...panHandlers}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      style={[styles.canvas, { width, height }]}
    >
      <View style={styles.drawing}>
        <Svg ref={drawing} width={width} height={height}>
          <Rect width={width} height={height} fill={backgroundColor} />
          {picture ? <Image href={picture} width={width} height={height} /> : null}
          {strokes.map((stroke, index) => (
            <Path
              key={index}
              d={stroke}
              stroke={penColor}
              strokeWidth={3}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          ))}
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a browser, moving a finger would otherwise scroll the page.
  canvas: { overflow: 'hidden', touchAction: 'none' } as object,
  // Touches are measured from the field's corner, not from the stroke under the finger.
  drawing: { pointerEvents: 'none' },
});
