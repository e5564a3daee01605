import type { ComponentProps } from 'react';
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import { ReaderScreen } from '../reader/ReaderScreen';
import { styles } from '../ui/styles';

/** The reader fills the screen. A novel has no chrome of its own, so the way back stands above it. */
export function ReaderFrame(props: ComponentProps<typeof ReaderScreen>) {
  return (
    <View style={styles.readerShell}>
      {props.target?.kind === 'novel' && (
        <View style={styles.readerBackRow}>
          <Pressable role="button" hitSlop={8} onPress={props.onBack}>
            <Text style={styles.readerBackText}>{t('← 返回', '← Back')}</Text>
          </Pressable>
        </View>
      )}
      <ReaderScreen {...props} />
    </View>
  );
}
