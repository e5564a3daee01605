import type { Scenery } from '../scenery';
import { bakerStreet } from './bakerStreet';
import { beeLedger } from './beeLedger';
import { debtInn } from './debtInn';
import { defaultCover } from './defaultCover';
import { dustRadio } from './dustRadio';
import { embroideredCourt } from './embroideredCourt';
import { foxNightSchool } from './foxNightSchool';
import { glassOrchard } from './glassOrchard';
import { harbourGazette } from './harbourGazette';
import { lastBus } from './lastBus';
import { lighthouseLetters } from './lighthouseLetters';
import { monkeyHoliday } from './monkeyHoliday';
import { nightFerry } from './nightFerry';
import { orbitalGreenhouse } from './orbitalGreenhouse';
import { outerGateLedger } from './outerGateLedger';
import { patchDay } from './patchDay';
import { rentDue } from './rentDue';
import { snowLinePost } from './snowLinePost';

/** By the name that the pictures of a world share. */
export const worlds = new Map<string, Scenery>([
  ['night-ferry', nightFerry],
  ['outer-gate-ledger', outerGateLedger],
  ['rent-due', rentDue],
  ['lighthouse-letters', lighthouseLetters],
  ['orbital-greenhouse', orbitalGreenhouse],
  ['last-bus', lastBus],
  ['embroidered-court', embroideredCourt],
  ['dust-radio', dustRadio],
  ['debt-inn', debtInn],
  ['harbour-gazette', harbourGazette],
  ['monkey-holiday', monkeyHoliday],
  ['baker-street', bakerStreet],
  ['fox-night-school', foxNightSchool],
  ['patch-day', patchDay],
  ['snow-line-post', snowLinePost],
  ['glass-orchard', glassOrchard],
  ['bee-ledger', beeLedger],
  ['default-cover', defaultCover],
]);
