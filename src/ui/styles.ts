import { makeLiveStyles } from '../theme/makeLiveStyles';
import { accountStyles } from './styles/account';
import { adventureChromeStyles } from './styles/adventureChrome';
import { adventureDrawerStyles } from './styles/adventureDrawers';
import { adventurePageStyles } from './styles/adventurePage';
import { characterCardStyles } from './styles/characterCards';
import { chipStyles } from './styles/chips';
import { buttonStyles, textStyles } from './styles/controls';
import { exploreStyles, promoStyles } from './styles/explore';
import { newSaveStyles } from './styles/newSave';
import { novelReaderStyles } from './styles/novelReader';
import { panelStyles } from './styles/panels';
import { savedStoryStyles } from './styles/savedStories';
import { emptyStateStyles, screenStyles } from './styles/screens';
import { worldCardStyles } from './styles/worldCards';
import { worldPageStyles } from './styles/worldPage';

/**
 * The styles that screens share, one family a file. Read a name while drawing: the sheet is
 * replaced as a whole when the theme changes.
 */
export const styles = makeLiveStyles(() => ({
  ...screenStyles(),
  ...textStyles(),
  ...buttonStyles(),
  ...chipStyles(),
  ...emptyStateStyles(),
  ...panelStyles(),
  ...accountStyles(),
  ...exploreStyles(),
  ...promoStyles(),
  ...worldCardStyles(),
  ...worldPageStyles(),
  ...newSaveStyles(),
  ...characterCardStyles(),
  ...savedStoryStyles(),
  ...novelReaderStyles(),
  ...adventurePageStyles(),
  ...adventureChromeStyles(),
  ...adventureDrawerStyles(),
}));
