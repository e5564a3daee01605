/*
 * Offers text and image models as rows of radio chips, each with a name and a price. Both rows use
 * the same chip, which takes its price as children because the two are priced differently: text
 * models by the turn, with an older price struck out where there is one, image models through a
 * helper that also knows free and plain backgrounds. No choice is stored here; a press passes the
 * model's id up, and the id that comes back as chosen marks the chip.
 */
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { adventureModelDisplayName, adventureModelPromoListCost } from '../api/modelCatalogues';
import { t } from '../locale/text';
import type { ImageModel, PlatformModel } from '../model/modelCatalogue';
import { firstText, positiveNumber, textOf } from '../model/unknown';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { EchoIcon } from '../ui/echoIcons';
import { styles } from '../ui/styles';

interface ModelChipsProps<Model> {
  models: Model[];
  /**
   * Compared with the id of each model, so a value that matches none leaves the whole row
   * unmarked.
   */
  chosen: string;
  onChoose: (id: string) => void;
}

/** What writes the story, with the price of a turn. */
export function TextModelChips({ models, chosen, onChoose }: ModelChipsProps<PlatformModel>) {
  return (
    <View role="radiogroup" style={styles.startWorldModelRow}>
      {models.map((model) => {
        // Tested against undefined below and not for truth, so a list cost of 0 would still be
        // drawn.
        const listCost = adventureModelPromoListCost(model);
        return (
          <ModelChip
            key={model.id}
            name={adventureModelDisplayName(model, t)}
            selected={model.id === chosen}
            onPress={() => onChoose(model.id)}
          >
            <EchoIcon size={12} />
            {listCost !== undefined && (
              <Text style={[styles.startWorldModelCostText, ownStyles.oldPrice]}>{listCost}</Text>
            )}
            <Text style={styles.startWorldModelCostText}>
              {textOf(model.cost_credits)}
              {t(' / 回合', ' / turn')}
            </Text>
          </ModelChip>
        );
      })}
    </View>
  );
}

/** What draws the pictures behind the story. */
export function ImageModelChips({ models, chosen, onChoose }: ModelChipsProps<ImageModel>) {
  // With no image models the row still has one chip, the id none for a plain background, so the
  // group is not left empty.
  const offered =
    models.length > 0
      ? models
      : [{ id: 'none', name: t('纯色背景', 'Solid color'), cost_credits: 0 }];
  return (
    <View role="radiogroup" style={styles.startWorldModelRow}>
      {offered.map(({ id, name, cost_credits }) => (
        <ModelChip
          key={id}
          name={firstText(name, id)}
          selected={id === chosen}
          onPress={() => onChoose(id)}
        >
          <ImageCost id={id} cost={positiveNumber(cost_credits)} />
        </ModelChip>
      ))}
    </View>
  );
}

/**
 * A missing cost means free. A cost of 5 gives the icon and 5, no cost gives the word free without
 * an icon, and the id none gives solid whatever its cost.
 */
function ImageCost({ id, cost }: { id: string; cost?: number }) {
  const isPaid = id !== 'none' && cost !== undefined;
  const text = id === 'none' ? t('纯色', 'solid') : (cost ?? t('免费', 'free'));
  return (
    <>
      {isPaid && <EchoIcon size={12} />}
      <Text style={styles.startWorldModelCostText}>{text}</Text>
    </>
  );
}

interface ModelChipProps {
  name: string;
  selected: boolean;
  onPress: () => void;
  /** What it costs. */
  children: ReactNode;
}

function ModelChip({ name, selected, onPress, children }: ModelChipProps) {
  return (
    <Pressable
      role="radio"
      aria-label={name}
      aria-checked={selected}
      onPress={onPress}
      style={[styles.startWorldModelChip, selected && styles.startWorldModelChipActive]}
    >
      <Text style={[styles.startWorldModelName, selected && styles.startWorldModelNameActive]}>
        {name}
      </Text>
      <View style={styles.startWorldModelCost}>{children}</View>
    </Pressable>
  );
}

const ownStyles = makeLiveStyles(() => ({
  oldPrice: { textDecorationLine: 'line-through' },
}));
