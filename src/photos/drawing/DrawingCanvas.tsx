/*
 * Lets the user draw on a photo with one finger and passes on a new picture with the shapes in it.
 * The photo is read into a `Picture`, `useFit` places it in the free area, and each touch is
 * converted to picture pixels before `grab`, `drag` and `release` change the drawing. All edits
 * are updates of a single `Drawing` state, which also knows the selected and the held shape.
 * Leaving and sending both go through `run`, and the gesture is off while that is busy.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg from 'react-native-svg';
import { Icon } from '@/components/icon/Icon';
import { confirm } from '@/core/overlay/dialogs';
import { useTakenHeight } from '@/core/overlay/StripFrame';
import { ToastError } from '@/core/overlay/toasts';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { font, radius, space, touch } from '@/Themes/tokens';
import { useBackOnTop } from '../viewer/showOnTop';
import { compose } from './compose';
import { type Picture, pictureOf } from './picture';
import { Shapes } from './Shapes';
import {
  type Drawing,
  drag,
  emptyDrawing,
  finished,
  grab,
  type Point,
  penOf,
  release,
  removeSelected,
  type Tool,
  tools,
  write,
} from './shapes';
import { useFit } from './useFit';

interface Props {
  photoPath: string | null | undefined;
  /** A drawing to go on with. */
  begun?: Drawing;
  /**
   * Called at once if nothing is drawn, otherwise after the user agrees to lose the drawing.
   */
  onClose: () => void;
  /** Gets the picture with the drawing on it. */
  onSend: (drawn: Picture, drawing: Drawing) => unknown;
}

/**
 * The `Record` type makes a new tool fail to compile until it has a label.
 */
const labels: Record<Tool, string> = {
  line: 'Đường thẳng',
  arrow: 'Mũi tên',
  rectangle: 'Khung',
  ellipse: 'Vòng tròn',
  text: 'Chữ',
};

/** Draws on a photo, in the whole window. */
export function DrawingCanvas({ photoPath, begun = emptyDrawing, onClose, onSend }: Props) {
  const insets = useSafeAreaInsets();
  const picture = usePicture(photoPath);
  // `begun` counts only on mount. `ImageDrawReview` relies on that: it replaces this canvas by the
  // stamp page, and coming back mounts a new canvas with the drawing it kept.
  const [drawing, setDrawing] = useState(begun);
  const [tool, setTool] = useState<Tool>('ellipse');
  const { frame, scale, onLayout } = useFit(picture);
  const [busy, run] = useBusy();
  const { selected, held } = drawing;

  // What is sent and what counts as unsaved both come from `finished`, while the canvas below
  // shows `drawing.shapes` as they are.
  const done = finished(drawing);
  const isEmpty = !done.shapes.length;
  useUnsaved(!isEmpty);
  const leave = () =>
    run(async () => {
      if (isEmpty || (await confirm('Chú ý', 'Nét vẽ chưa lưu sẽ mất.', 'Bỏ nét vẽ', 'Vẽ tiếp'))) onClose();
    });
  useBackOnTop(leave);
  const send = () =>
    run(async () => {
      if (!picture) return;
      // `selected` is not passed here, so the round handles of a selected shape do not end up in
      // the picture. A failure of `compose` becomes null and leads to the toast, with the drawing
      // still on the screen.
      const uri = await compose(picture, <Shapes shapes={done.shapes} picture={picture} />).catch(() => null);
      // Only the `uri` changes. Width and height stay those of the photo, so the pixel positions
      // in `done` still fit if the user goes on drawing.
      if (uri) await onSend({ ...picture, uri }, done);
      else ToastError('Xảy ra lỗi khi lưu!');
    });

  // The 0 stands in while there is no picture; the gesture is disabled then.
  const pen = picture ? penOf(picture) : 0;
  // Half a touch target, turned from points into picture pixels: a `touch` of 48 at scale 0.25
  // reaches 96 pixels. The 1 avoids a division by a scale of 0.
  const reach = touch / 2 / (scale || 1);
  // Touches are relative to the area inside the detector, the same view that `onLayout` measures.
  // With the frame at left 0 and top 100 and scale 0.25, a touch at (50, 200) is pixel (200, 400).
  const at = ({ x, y }: { x: number; y: number }): Point => [(x - frame.left) / scale, (y - frame.top) / scale];
  // The callbacks set React state, so they must run on the JS thread. `onBegin` fires as soon as
  // the finger is down, so a tap can grab a shape too, and `onFinalize` also runs after a
  // cancelled gesture, so that no shape stays held.
  const finger = Gesture.Pan()
    .runOnJS(true)
    .enabled(!!picture && !busy)
    .minDistance(0)
    .maxPointers(1)
    .onBegin((event) => setDrawing((known) => grab(known, at(event), tool, reach, pen)))
    .onUpdate((event) => setDrawing((known) => drag(known, at(event))))
    .onFinalize(() => setDrawing((known) => release(known, reach)));

  // The `viewBox` is in picture pixels, so the shapes need no scaling of their own. The text field
  // waits until the finger lets go, and its key is the shape's id, so that choosing another text
  // mounts a new field that takes the focus.
  return (
    // `KeyboardAvoidingView` replaces its own bottom padding, also while there is no keyboard.
    <View style={[styles.window, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={useTakenHeight()} style={styles.area}>
        <View style={styles.bar}>
          <CanvasButton icon="close" label="Đóng" onPress={leave} />
          <CanvasButton
            icon="trash-can-outline"
            label="Xoá nét đã chọn"
            disabled={!selected}
            onPress={() => setDrawing(removeSelected)}
          />
          <CanvasButton icon="check" label="Xong" disabled={!picture || busy} onPress={send} />
        </View>
        <GestureDetector gesture={finger}>
          <View style={styles.area} onLayout={onLayout} aria-label="Hình đang vẽ">
            {picture ? (
              <View style={[styles.picture, frame]}>
                <Image source={{ uri: picture.uri }} style={StyleSheet.absoluteFill} />
                <Svg style={[StyleSheet.absoluteFill]} viewBox={`0 0 ${picture.width} ${picture.height}`}>
                  <Shapes shapes={drawing.shapes} selected={selected} picture={picture} />
                </Svg>
              </View>
            ) : (
              picture === undefined && <ActivityIndicator color="#fff" style={{ flex: 1 }} />
            )}
          </View>
        </GestureDetector>
        {selected?.tool === 'text' && !held && (
          <TextInput
            key={selected.id}
            autoFocus
            value={selected.text}
            onChangeText={(text) => setDrawing((known) => write(known, text))}
            placeholder="Nhập chữ"
            placeholderTextColor="#9a9a9a"
            aria-label="Chữ trên hình"
            style={styles.text}
          />
        )}
        <View style={styles.bar}>
          {(Object.keys(tools) as Tool[]).map((name) => (
            <CanvasButton
              key={name}
              icon={tools[name]}
              label={labels[name]}
              chosen={name === tool}
              onPress={() => setTool(name)}
            />
          ))}
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

/** Undefined while the picture loads, null when it cannot be read. */
function usePicture(photoPath: string | null | undefined) {
  const [picture, setPicture] = useState<Picture | null>();
  useEffect(() => {
    // Keeps a slow read of an earlier path, or one that ends after unmounting, from setting the
    // picture.
    let current = true;
    void pictureOf(photoPath).then((found) => current && setPicture(found));
    return () => {
      current = false;
    };
  }, [photoPath]);
  return picture;
}

interface ButtonProps {
  icon: string;
  label: string;
  /**
   * Left out by the buttons that act at once, so only the tools are announced as pressed or not.
   */
  chosen?: boolean;
  disabled?: boolean;
  onPress: () => unknown;
}

const CanvasButton = ({ icon, label, chosen, disabled, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-pressed={chosen}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.button, chosen && styles.chosen, (pressed || disabled) && { opacity: 0.4 }]}
  >
    <Icon type="material-community" name={icon} size={26} color={chosen ? '#000' : '#fff'} />
  </Pressable>
);

/**
 * `picture` is absolute because the frame from `useFit` gives its left and top.
 */
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#000' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: space.l, paddingVertical: space.s },
  area: { flex: 1 },
  picture: { position: 'absolute' },
  button: { width: 48, height: 48, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: '#fff' },
  text: {
    marginHorizontal: space.l,
    minHeight: touch,
    paddingHorizontal: space.m,
    borderRadius: radius.s,
    backgroundColor: '#2a2a2a',
    color: '#fff',
    fontSize: font.body,
  },
});
