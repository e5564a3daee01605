/*
 * Lets the player place and zoom a picture behind a fixed frame, then saves the part inside it.
 * Drag, pinch, wheel, arrow keys and buttons all go through useCropView, whose view cropGeometry
 * turns into a rectangle of the source picture. That one rectangle both places the preview and is
 * what gets saved, so the two agree. The request ends through finishImageCrop, with the saved
 * image or with null on cancel.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { cropFrame, cropGeometry, MAX_CROP_ZOOM, type CropRectangle, type Size } from './imageCrop';
import { finishImageCrop, type ImageCropRequest } from './imageCropRequests';
import { messageFromError } from './messageFromError';
import { saveCroppedImage } from './saveCroppedImage';
import { useCropView } from './useCropView';
import { WheelAndKeys } from './WheelAndKeys';

/**
 * The buttons add or take away this much, so four presses lead from 1 to 2. Pinch and wheel
 * multiply the zoom instead, which makes equal turns forth and back cancel out.
 */
const ZOOM_STEP = 0.25;
/** How far an arrow key moves the picture on screen. */
const KEY_STEP = 16;

export function ImageCropDialog({ request }: { request: ImageCropRequest }) {
  const { id, image, aspect, quality } = request;
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // A size of 0 means not known yet. CropPicture then reports the size on load, and it is taken
  // only while the width is still 0, so a size that came with the request is kept.
  const [source, setSource] = useState({ width: image.width ?? 0, height: image.height ?? 0 });
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  // Two quick taps come before the first one's state is drawn.
  const saving = useRef(false);

  // Worked out on each render from the window, so turning the device or resizing the window gives
  // a new frame.
  const frame = cropFrame(window, aspect);
  const crop = useCropView({ source, aspect, frame }, busy);
  const { zoom } = crop.view;
  // Measured in the source's own units, not in screen units. While it is null, confirm does
  // nothing and its button is disabled.
  const rectangle = cropGeometry(source, aspect, crop.view);

  // The callbacks change React state, so they must run on the JS thread. One pointer at most
  // leaves two fingers to the pinch. Translations count from the start of the gesture, which is
  // why startDrag has to come before the first drag.
  const dragging = Gesture.Pan()
    .runOnJS(true)
    .maxPointers(1)
    .minDistance(1)
    .onStart(crop.startDrag)
    .onUpdate(({ translationX, translationY }) => crop.drag(translationX, translationY));
  // scaleChange is the ratio to the last event, not to the start, so it multiplies the current
  // zoom: two changes of 1.1 give 1.21 times the zoom.
  const pinching = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) => crop.changeZoom((now) => now * scaleChange));
  // Makes a key handler that plays a whole drag in one go. Without startDrag first, the step would
  // be measured from where an earlier drag began.
  const nudge = (x: number, y: number) => () => {
    crop.startDrag();
    crop.drag(x, y);
  };

  const cancel = () => {
    // Once a save is running, the back action must not end the request with null as well. The ref
    // is read because it changes at once, while busy waits for a render.
    if (!saving.current) finishImageCrop(id, null);
  };
  const confirm = async () => {
    // The Enter key calls this directly, past the button's disabled state, so the conditions are
    // checked again here.
    if (saving.current || !rectangle) return;
    saving.current = true;
    setBusy(true);
    setError('');
    try {
      // The request is finished only after the save has succeeded. If it throws, the dialog stays
      // open with the message and the same view, and the player can try again.
      finishImageCrop(id, await saveCroppedImage(image, rectangle, quality));
    } catch (failure) {
      setError(messageFromError(failure, t('裁剪失败，请重试。', 'Crop failed. Please retry.')));
    } finally {
      // Released after a failure too, otherwise neither a retry nor cancel would work.
      saving.current = false;
      setBusy(false);
    }
  };

  return (
    <Modal transparent animationType="fade" onRequestClose={cancel}>
      {/* On Android a modal page is a window of its own, which gestures do not reach otherwise. */}
      <GestureHandlerRootView style={styles.root}>
        <WheelAndKeys
          onWheelTurn={(distance) => crop.changeZoom((now) => now * Math.exp(-distance / 500))}
          keys={{
            ArrowLeft: nudge(-KEY_STEP, 0),
            ArrowRight: nudge(KEY_STEP, 0),
            ArrowUp: nudge(0, -KEY_STEP),
            ArrowDown: nudge(0, KEY_STEP),
            Enter: confirm,
          }}
          style={[
            styles.backdrop,
            { paddingTop: insets.top + 24, paddingBottom: insets.bottom + 24 },
          ]}
        >
          <ScrollView style={styles.panel} contentContainerStyle={styles.content} bounces={false}>
            <View>
              <Text role="heading" style={styles.title}>
                {t('裁剪图片', 'Crop image')}
              </Text>
              <Text style={styles.hint}>
                {t(
                  '拖动图片调整位置，缩放选择保留的区域。',
                  'Drag to position the image and zoom to choose the area to keep.',
                )}
              </Text>
            </View>
            <GestureDetector gesture={Gesture.Simultaneous(dragging, pinching)}>
              <View style={[styles.frame, frame]}>
                <CropPicture
                  uri={image.uri}
                  source={source}
                  rectangle={rectangle}
                  scale={rectangle ? frame.width / rectangle.width : 1}
                  onSize={(size) => setSource((known) => (known.width > 0 ? known : size))}
                  onError={() => setError(t('无法读取图片。', 'Could not load the image.'))}
                />
              </View>
            </GestureDetector>
            <View style={styles.row}>
              <CropButton
                label="−"
                disabled={busy || zoom <= 1}
                onPress={() => crop.changeZoom((now) => now - ZOOM_STEP)}
              />
              <Text style={styles.zoom}>{zoom.toFixed(2)}×</Text>
              <CropButton
                label="＋"
                disabled={busy || zoom >= MAX_CROP_ZOOM}
                onPress={() => crop.changeZoom((now) => now + ZOOM_STEP)}
              />
              <CropButton label={t('重置', 'Reset')} disabled={busy} onPress={crop.reset} />
            </View>
            {error !== '' && (
              <Text role="alert" style={styles.error}>
                {error}
              </Text>
            )}
            <View style={[styles.row, styles.actions]}>
              {busy && <ActivityIndicator color={colors.primary} />}
              <CropButton label={t('取消', 'Cancel')} disabled={busy} onPress={cancel} />
              <CropButton
                primary
                label={t('使用图片', 'Use image')}
                disabled={busy || !rectangle}
                onPress={confirm}
              />
            </View>
          </ScrollView>
        </WheelAndKeys>
      </GestureHandlerRootView>
    </Modal>
  );
}

interface CropPictureProps {
  uri: string;
  source: Size;
  rectangle: CropRectangle | null;
  /**
   * Screen units for one source unit: the frame's width over the rectangle's. Without a rectangle
   * it is 1 and goes unused.
   */
  scale: number;
  onSize: (size: Size) => void;
  onError: () => void;
}

/** Lies in the frame so that the part that is kept fills it; whole while its size is unknown. */
function CropPicture({ uri, source, rectangle, scale, onSize, onError }: CropPictureProps) {
  // The whole picture is scaled, then shifted so that the rectangle's corner meets the frame's.
  // For a source 1000 wide, a rectangle 500 wide from x = 100 and a frame 300 wide, the scale is
  // 0.6: the picture is 600 wide with left at -60, and the frame shows just the 500 that are kept.
  // The frame's hidden overflow cuts off the rest.
  const place = rectangle && {
    left: -rectangle.originX * scale,
    top: -rectangle.originY * scale,
    width: source.width * scale,
    height: source.height * scale,
  };
  return (
    <Image
      source={{ uri }}
      // With "fill" a change of size does not load the picture again.
      contentFit={place ? 'fill' : 'contain'}
      accessibilityLabel=""
      draggable={false}
      style={[StyleSheet.absoluteFill, place]}
      onLoad={({ source: { width, height } }) => onSize({ width, height })}
      onError={onError}
    />
  );
}

interface CropButtonProps {
  label: string;
  onPress: () => void;
  disabled: boolean;
  primary?: boolean;
}

/**
 * Later styles win, so a disabled button is drawn at 0.4 opacity whatever else applies.
 */
function CropButton({ label, onPress, disabled, primary = false }: CropButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        primary && styles.primary,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <Text style={[styles.buttonText, primary && styles.primaryText]}>{label}</Text>
    </Pressable>
  );
}

const styles = makeLiveStyles(() => ({
  root: { flex: 1 },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  panel: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 680,
    borderRadius: radii.lg,
    backgroundColor: colors.surfaceSolid,
  },
  content: { gap: 12, padding: spacing.lg },
  title: { color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '800' },
  hint: { marginTop: 2, color: colors.muted, fontSize: 13, lineHeight: 19 },
  frame: {
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: radii.sm,
    backgroundColor: '#15121c',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  actions: { justifyContent: 'flex-end' },
  zoom: {
    minWidth: 48,
    color: colors.textSoft,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
  error: { color: colors.danger, fontSize: 13, lineHeight: 19 },
  button: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radii.md,
  },
  buttonText: { color: colors.text, fontSize: 14, fontWeight: '700' },
  primary: { borderColor: colors.primary, backgroundColor: colors.primary },
  primaryText: { color: '#fff' },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.4 },
}));
