import { usePreventRemove } from '@react-navigation/native';
import { memo, useEffect, useRef, useState } from 'react';
import { Image, PanResponder, StyleSheet, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';
import { showAlert } from '@/platform/alert';
import { askBeforeLeaving } from '@/platform/browser-leave';
import { pictureOf } from '@/platform/pictures';
import { SCREEN_HEIGHT } from '@/shared/constants/const';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { TypeFileEnum } from './kinds';
import { AgainButton, EditorForm } from './parts';
import type { EditorProps } from './types';
import { useCapture } from './useCapture';

const Stroke = memo(({ line }: { line: string }) => (
  <Path
    d={line}
    fill="none"
    stroke={COLORS.BLACK}
    strokeWidth={3}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
));

const useStrokes = () => {
  const [strokes, setStrokes] = useState<string[]>([]);
  const [pad] = useState(() => {
    let [left, top] = [0, 0];
    const draw = (x: number, y: number) => {
      const point = `${Math.round(x)} ${Math.round(y)}`;
      setStrokes(drawn => [...drawn.slice(0, -1), `${drawn.at(-1)}L${point}`]);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        [left, top] = [nativeEvent.locationX, nativeEvent.locationY];
        setStrokes(drawn => [...drawn, `M${Math.round(left)} ${Math.round(top)}`]);
        // A tap is a dot.
        draw(left, top);
      },
      onPanResponderMove: (_event, { dx, dy }) => draw(left + dx, top + dy),
    });
  });
  return {
    strokes,
    pad,
    undo: () => setStrokes(drawn => drawn.slice(0, -1)),
    clear: () => setStrokes([]),
  };
};

/** A white sheet for the finger. `onSave` gets the address of the picture. */
const Canvas = ({ onSave }: { onSave: (address: string) => void }) => {
  const drawing = useRef<Svg>(null);
  const isSaving = useRef(false);
  const { strokes, pad, undo, clear } = useStrokes();
  const navigation = useScreenNavigation();
  const isDrawn = strokes.length > 0;
  useEffect(() => (isDrawn ? askBeforeLeaving() : undefined), [isDrawn]);
  // Android takes a stroke from the edge for the way back.
  usePreventRemove(isDrawn, ({ data: { action } }) => {
    // A message opens its screen over the drawing, which stays.
    if (action.type === 'POP_TO_TOP') return;
    showAlert('', 'Hình vẽ chưa được lưu. Bạn có muốn thoát không?', [
      { text: 'Ở lại', style: 'cancel' },
      { text: 'Thoát', onPress: () => navigation.dispatch(action) },
    ]);
  });
  const save = async () => {
    if (!drawing.current || isSaving.current) return;
    isSaving.current = true;
    try {
      // A name of its own: an earlier picture may be on its way, or still in sight.
      onSave(await pictureOf(drawing.current, `canvas-draw-${Date.now()}`));
    } catch {
      // The drawing stays, for another try.
    } finally {
      isSaving.current = false;
    }
  };
  const buttons: [label: string, icon: IconName, step: () => void][] = [
    ['Hoàn tác', 'undo', undo],
    ['Xóa hết', 'trash', clear],
    ['Lưu', 'save', () => void save()],
  ];
  return (
    <View style={styles.area}>
      <View {...pad.panHandlers} testID="canvas" style={styles.sheet}>
        <Svg ref={drawing} width="100%" height="100%">
          <Rect width="100%" height="100%" fill={COLORS.WHITE} />
          {strokes.map((line, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: strokes come and go at the end only
            <Stroke key={place} line={line} />
          ))}
        </Svg>
      </View>
      <View style={styles.buttons}>
        {buttons.map(([label, icon, step]) => (
          <RippleTouchable
            key={label}
            aria-label={label}
            hitSlop={4}
            radius={20}
            onPress={step}
            style={styles.button}
          >
            <Icon name={icon} size={20} color={COLORS.BLACK} />
          </RippleTouchable>
        ))}
      </View>
    </View>
  );
};

export const DrawingEditor = ({ assignId }: EditorProps) => {
  const { capture, keep, discard, form } = useCapture(assignId, TypeFileEnum.Draw);
  if (!capture) {
    return (
      <Canvas onSave={address => void keep({ address, extension: 'png', type: 'image/png' })} />
    );
  }
  return (
    <EditorForm {...form}>
      <Image alt="Hình đã vẽ" source={{ uri: capture.address }} style={styles.picture} />
      <AgainButton
        title="Vẽ lại"
        icon={<Icon name="pencil" size={16} color="#64656e" />}
        disabled={form.isBusy}
        onPress={discard}
      />
    </EditorForm>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  // Only the sheet itself takes touches: their place counts from the touched view.
  sheet: { flex: 1, pointerEvents: 'box-only' },
  buttons: {
    position: 'absolute',
    bottom: 100,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 20,
  },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: COLORS.LINE_LIGHT,
  },
  picture: { width: '100%', height: SCREEN_HEIGHT / 2, resizeMode: 'contain' },
});
