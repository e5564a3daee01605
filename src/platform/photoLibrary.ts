import {
  launchImageLibraryAsync,
  requestMediaLibraryPermissionsAsync,
  type ImagePickerAsset,
} from 'expo-image-picker';

/** A picture as the library gives it; it knows more of some pictures than of others. */
export type LibraryPhoto = Pick<
  ImagePickerAsset,
  'uri' | 'fileName' | 'mimeType' | 'fileSize' | 'width' | 'height'
>;

/** Lets the player choose pictures; none when the library is closed without a choice. */
export async function openPhotoLibrary({
  severalPhotos = false,
  // Anything below 1 stills a moving picture.
  quality = 1,
} = {}): Promise<LibraryPhoto[]> {
  const { granted } = await requestMediaLibraryPermissionsAsync();
  if (!granted) throw new Error('Photo library permission denied');
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: severalPhotos,
    quality,
  });
  return assets ?? [];
}
