/*
 * Renders the foldable card of story options for a new save, from narrative perspective to the
 * models for text and pictures. It holds no state of its own: each control shows a value from the
 * form and passes a change of one field to update, and even whether the card is open is a form
 * field. The text model group is left out when the setup lists no such models, while the image
 * group is drawn regardless, because its chips offer a plain background for an empty list.
 */
import { Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { FilterChip } from '../ui/FilterChip';
import { Segmented } from '../ui/Segmented';
import { styles } from '../ui/styles';
import { ThemedSwitch } from '../ui/ThemedSwitch';
import { Fold } from './Fold';
import { ImageModelChips, TextModelChips } from './ModelChips';
import type { FormPartProps, WorldSetup, WritingStyleChoice } from './newSaveForm';
import { SetupGroup } from './SetupGroup';

/** How the story is told. Most players leave this as the creator has set it. */
export function AdventurePreferences({
  setup,
  form,
  update,
}: Omit<FormPartProps, 'world'> & { setup: WorldSetup }) {
  // Folding the card unmounts the controls inside, yet no choice is lost, since their values live
  // in the form. The writing styles come from a function called during render, so their labels are
  // looked up each time and not fixed once when the module loads.
  return (
    <View style={styles.startWorldCard}>
      <Fold
        title={t('冒险偏好', 'Adventure preferences')}
        open={form.preferencesOpen}
        onToggle={(preferencesOpen) => update({ preferencesOpen })}
      >
        <View style={styles.startWorldPreferences}>
          <SetupGroup label={t('叙事视角', 'Narrative perspective')}>
            <Segmented
              value={form.pov}
              options={[
                { value: 'first_person', label: t('第一人称', 'First') },
                { value: 'second_person', label: t('第二人称', 'Second') },
                { value: 'third_person', label: t('第三人称', 'Third') },
              ]}
              onChange={(pov) => update({ pov })}
            />
          </SetupGroup>
          <SetupGroup label={t('剧情节奏', 'Pacing')}>
            <Segmented
              value={form.pacing}
              options={[
                { value: 'fast', label: t('快', 'Fast') },
                { value: 'balanced', label: t('均衡', 'Balanced') },
                { value: 'detailed', label: t('细腻', 'Detailed') },
              ]}
              onChange={(pacing) => update({ pacing })}
            />
          </SetupGroup>
          <SetupGroup label={t('文风', 'Writing style')}>
            <View role="radiogroup" style={styles.startWorldModelRow}>
              {writingStyles().map(({ value, label }) => (
                <FilterChip
                  key={value}
                  role="radio"
                  label={label}
                  selected={value === form.writingStyle}
                  onPress={() => update({ writingStyle: value })}
                />
              ))}
            </View>
          </SetupGroup>
          <DeviceSwitch
            enabled={form.deviceEnabled}
            onChange={(deviceEnabled) => update({ deviceEnabled })}
          />
          {setup.textModels.length > 0 && (
            <SetupGroup label={t('文游模型', 'Adventure model')}>
              <TextModelChips
                models={setup.textModels}
                chosen={form.textModel}
                onChoose={(textModel) => update({ textModel })}
              />
            </SetupGroup>
          )}
          <SetupGroup label={t('背景图片模型', 'Background image model')}>
            <ImageModelChips
              models={setup.imageModels}
              chosen={form.imageModel}
              onChoose={(imageModel) => update({ imageModel })}
            />
          </SetupGroup>
        </View>
      </Fold>
    </View>
  );
}

/** Fewer than a running save offers, and under names of their own. */
const writingStyles = (): { value: WritingStyleChoice; label: string }[] => [
  { value: 'creator_default', label: t('继承创作者', 'Creator default') },
  { value: 'balanced', label: t('均衡', 'Balanced') },
  { value: 'fast_payoff', label: t('快节奏', 'Fast payoff') },
  { value: 'light_daily', label: t('轻松日常', 'Light daily') },
];

interface DeviceSwitchProps {
  enabled: boolean;
  /**
   * Receives the state the switch is to have next, which the card writes to deviceEnabled as it
   * is.
   */
  onChange: (enabled: boolean) => void;
}

function DeviceSwitch({ enabled, onChange }: DeviceSwitchProps) {
  // Used twice, as the visible text and as the switch's aria-label. The text is a separate element
  // beside the switch, so without the label a screen reader would meet a switch with no name.
  const label = t('启用小手机', 'Enable story device');
  return (
    <View style={styles.startWorldSwitchRow}>
      <View style={ownStyles.switchCopy}>
        <Text style={styles.startWorldFieldLabel}>{label}</Text>
        <Text style={styles.sectionHint}>
          {t(
            '关闭后使用顶部日志和通讯入口。',
            'Turn off to use top-bar journal and communication.',
          )}
        </Text>
      </View>
      <ThemedSwitch aria-label={label} value={enabled} onValueChange={onChange} />
    </View>
  );
}

/**
 * flex lets the text take the room the switch leaves over, and minWidth 0 lets it become narrower
 * than its content, so that a long hint wraps and does not press against the switch.
 */
const ownStyles = makeLiveStyles(() => ({
  switchCopy: { flex: 1, minWidth: 0 },
}));
