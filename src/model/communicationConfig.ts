import { t } from '../locale/text';
import {
  COMMUNICATION_ICONS,
  COMMUNICATION_PRESETS,
  COMMUNICATION_SKIN_OPTIONS,
  type CommunicationPreset,
} from './communicationPresets';
import type { CommunicationConfig } from './playerConfig';
import { recordOf, textOf } from './unknown';

/**
 * How a world's characters are reached. The two switches count only in a record that carries the
 * version mark: older ones were stored while messaging was off by default.
 */
export function resolveCommunicationConfig(value: unknown): CommunicationConfig {
  const stored = recordOf(value);
  const switchesCount = stored.dialogue_defaults_version === 1;
  const icon = iconOf(stored.icon).id;
  const skin = COMMUNICATION_SKIN_OPTIONS.find(({ id }) => id === stored.skin)?.id ?? 'modern';
  return {
    dialogue_defaults_version: 1,
    enabled: !switchesCount || stored.enabled !== false,
    label: textOf(stored.label),
    icon,
    skin,
    channel: textOf(stored.channel) || icon,
    flavor: textOf(stored.flavor),
    entryPlacement: textOf(stored.entryPlacement) || 'topbar',
    allowPlayerInitiatedChat: !switchesCount || stored.allowPlayerInitiatedChat !== false,
  };
}

/** The record to store after an edit: complete, with whatever else a world keeps in it. */
export const editedCommunicationConfig = (
  stored: unknown,
  changes: Partial<CommunicationConfig>,
): CommunicationConfig => ({
  ...recordOf(stored),
  ...resolveCommunicationConfig(stored),
  ...changes,
});

/** What choosing a preset writes over the record, its texts in the language of the moment. */
export function applyCommunicationPreset(id: string): Partial<CommunicationConfig> {
  const preset = COMMUNICATION_PRESETS.find((entry) => entry.id === id) ?? COMMUNICATION_PRESETS[0];
  return {
    ...channelOf(preset),
    enabled: true,
    entryPlacement: 'topbar',
    allowPlayerInitiatedChat: true,
  };
}

/** What choosing an icon writes over the record. */
export function communicationDefaultsForIcon(icon: string): Partial<CommunicationConfig> {
  const preset = COMMUNICATION_PRESETS.find((entry) => entry.icon === icon);
  if (preset) return channelOf(preset);
  // Only "message" belongs to no preset; what is no icon at all becomes a phone.
  const { id } = iconOf(icon);
  const plain = { icon: id, channel: id, skin: 'modern', label: iconLabel(id) };
  if (id !== icon) return plain;
  return { ...plain, flavor: t('通用即时消息渠道。', 'Generic instant messaging channel.') };
}

export function iconLabel(icon: string): string {
  const { labelZh, labelEn } = iconOf(icon);
  return t(labelZh, labelEn);
}

/** The messaging sheet has one name, whatever the world calls its channel. */
export const communicationDisplayLabel = (): string => t('对话', 'Dialogue');

export function communicationUiCopy({ icon }: Pick<CommunicationConfig, 'icon'>) {
  const { emptyZh, emptyEn } = iconOf(icon);
  return {
    title: communicationDisplayLabel(),
    selectContact: t('选择一位角色开始对话', 'Choose a character'),
    messagePlaceholder: t('说些什么，或描述你的动作…', 'Say or do something…'),
    noContacts: t('从角色页开始对话', 'Open a dialogue from the Characters tab'),
    emptyMessages: t(emptyZh, emptyEn),
  };
}

const iconOf = (icon: unknown) =>
  COMMUNICATION_ICONS.find(({ id }) => id === icon) ?? COMMUNICATION_ICONS[0];

const channelOf = (preset: CommunicationPreset): Partial<CommunicationConfig> => ({
  icon: preset.icon,
  channel: preset.channel,
  skin: preset.skin,
  label: t(preset.commLabelZh, preset.commLabelEn),
  flavor: t(preset.flavorZh, preset.flavorEn),
});
