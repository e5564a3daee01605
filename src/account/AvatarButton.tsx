/*
 * Shows the account's picture, or an initial where there is none, and lets a press replace it. The
 * press runs one action: pick an image, compare it with the size limit, upload it, then have the
 * caller reload the account. The component keeps no copy of the picture, so the new one appears
 * when avatarUrl changes.
 */
import { ActivityIndicator, Pressable, Text, View } from 'react-native';

import { authUploadAvatarFromUri } from '../api/accountCalls';
import { exceededImageLimit } from '../api/imageService';
import { t } from '../locale/text';
import { isAnimatedImage } from '../model/pickedImage';
import { CoverImage } from '../ui/CoverImage';
import { pickImageFromLibrary } from '../ui/pickImage';
import { showAlert } from '../ui/showAlert';
import { styles } from '../ui/styles';
import { useUserAction } from '../ui/useUserAction';

interface AvatarButtonProps {
  avatarUrl: string;
  /** Stands for a missing picture. */
  initial: string;
  /** Brings the account's new record. */
  onChanged: () => Promise<void>;
}

export function AvatarButton({ avatarUrl, initial, onChanged }: AvatarButtonProps) {
  const { busy, run } = useUserAction();

  const changeAvatar = () =>
    run(
      [t('上传失败', 'Upload failed'), t('无法更换头像。', 'Could not update avatar.')],
      async () => {
        // Taken as it is: the circle shows the middle, and a moving avatar goes on moving.
        const image = await pickImageFromLibrary({ preserveAnimation: true, allowsEditing: false });
        // Without a picked image the action ends quietly, with no alert and no upload.
        if (!image) return;
        // A number comes back only for an image that is too large. With a limit of 5, a still
        // picture gets "Avatar must be 5MB or smaller" and is not uploaded; undefined lets it
        // pass.
        const limit = await exceededImageLimit(image);
        if (limit !== undefined) {
          const message = isAnimatedImage(image)
            ? t(`GIF/WebP 头像不能超过 ${limit}MB`, `GIF/WebP avatar must be ${limit}MB or smaller`)
            : t(`头像不能超过 ${limit}MB`, `Avatar must be ${limit}MB or smaller`);
          void showAlert(t('图片太大', 'Image too large'), message);
          return;
        }
        // The upload's own result is not used here. The reload has to come after it, or the record
        // could still hold the old picture.
        await authUploadAvatarFromUri(image);
        await onChanged();
      },
    );

  return (
    <Pressable
      role="button"
      aria-label={t('更换头像', 'Change avatar')}
      aria-busy={busy}
      disabled={busy}
      onPress={changeAvatar}
      style={styles.profileAvatar}
    >
      {avatarUrl ? (
        <CoverImage cover={{ avatar_url: avatarUrl }} style={styles.profileAvatarImage} />
      ) : (
        <Text style={styles.profileAvatarText}>{initial}</Text>
      )}
      {busy && (
        <View style={styles.profileAvatarBusy}>
          <ActivityIndicator size="small" color="#fff" />
        </View>
      )}
    </Pressable>
  );
}
