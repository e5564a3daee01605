import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import { styles } from '../ui/styles';

interface PortraitActionsProps {
  /** Side by side instead of one below the other. */
  inRow: boolean;
  /** This character's portrait is being uploaded; `busy`: some character's is. */
  uploading: boolean;
  busy: boolean;
  hasPortrait: boolean;
  onUpload: () => void;
  /** Missing where there is no library to choose from. */
  onChoose?: () => void;
  onClear: () => void;
}

/** What can be done about a character's portrait. */
export function PortraitActions({
  inRow,
  uploading,
  busy,
  hasPortrait,
  onUpload,
  onChoose,
  onClear,
}: PortraitActionsProps) {
  return (
    <View style={inRow ? styles.advCharPortraitActions : styles.advCharPortraitActionsColumn}>
      <PortraitAction
        label={uploading ? t('上传中…', 'Uploading…') : t('上传/裁剪', 'Upload/crop')}
        disabled={busy}
        onPress={onUpload}
      />
      {onChoose && (
        <PortraitAction
          label={t('从立绘库选择', 'Choose from library')}
          disabled={uploading}
          onPress={onChoose}
        />
      )}
      {hasPortrait && (
        <PortraitAction label={t('清除', 'Clear')} disabled={uploading} onPress={onClear} />
      )}
    </View>
  );
}

interface PortraitActionProps {
  label: string;
  disabled: boolean;
  onPress: () => void;
}

const PortraitAction = ({ label, disabled, onPress }: PortraitActionProps) => (
  <Pressable
    role="button"
    aria-disabled={disabled}
    disabled={disabled}
    hitSlop={4}
    onPress={onPress}
    style={({ pressed }) => [
      styles.advCharPortraitActionCompact,
      pressed && styles.pressed,
      disabled && styles.disabledButton,
    ]}
  >
    <Text style={styles.advCharPortraitAction}>{label}</Text>
  </Pressable>
);
