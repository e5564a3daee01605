import { plotOf } from '../../storyteller/storyFormat';

/**
 * Two people on two reefs write to each other by a detour of eight hours, until the ice that stops
 * the post makes a road.
 */
export const lighthousePlot = plotOf({
  start: 'letter',
  places: { tower: {}, gallery: {}, landing: {}, ice: {}, fogStation: {} },
  items: {
    first_letter: { category: 'letter' },
    sea_lavender: { category: 'keepsake' },
    storm_list: { category: 'letter' },
    blank_letter: { category: 'letter' },
    unsent_letters: { category: 'letter' },
  },
  pages: {
    letter: {
      place: 'tower',
      hour: 'afternoon',
      people: [],
      items: { first_letter: 1 },
      choices: {
        honest: { to: 'radio', bonds: { writer: 3 } },
        yes: { to: 'radio', bonds: { writer: 5 }, vars: { solitude: -3 } },
        blink: { to: 'answer', bonds: { writer: 5 }, vars: { solitude: -3 } },
      },
    },
    radio: {
      place: 'tower',
      hour: 'night',
      people: ['skipper'],
      choices: {
        good: { to: 'second', bonds: { writer: 4 } },
        log: { to: 'second', vars: { warmth: 3 } },
      },
    },
    answer: {
      place: 'gallery',
      hour: 'night',
      people: [],
      vars: { warmth: -8 },
      choices: {
        night: { to: 'second', bonds: { writer: 4 } },
        chart: { to: 'second', vars: { warmth: 5 } },
      },
    },
    second: {
      place: 'tower',
      hour: 'noon',
      days: 12,
      people: [],
      items: { sea_lavender: 1 },
      choices: {
        left: { to: 'storm', bonds: { writer: 10 }, vars: { solitude: -8 } },
        sounds: { to: 'storm', bonds: { writer: 7 }, vars: { solitude: -4 } },
        who: { to: 'storm', bonds: { writer: 3 } },
      },
    },
    storm: {
      place: 'gallery',
      hour: 'night',
      days: 6,
      people: [],
      vars: { warmth: -20 },
      choices: {
        sing: { to: 'two', vars: { solitude: -3 } },
        tell: { to: 'two', vars: { solitude: -8 }, bonds: { writer: 5 } },
        count: { to: 'two', vars: { solitude: 2 } },
      },
    },
    two: {
      place: 'tower',
      hour: 'noon',
      days: 9,
      people: [],
      items: { storm_list: 1 },
      milestone: 'two_of_us',
      choices: {
        know: { to: 'bess', bonds: { writer: 10 }, vars: { solitude: -10 } },
        how: { to: 'bess', bonds: { writer: 4 } },
      },
    },
    bess: {
      place: 'tower',
      hour: 'afternoon',
      people: ['skipper'],
      vars: { warmth: 10 },
      choices: {
        ink: { to: 'pale', bonds: { skipper: 8, writer: 3 } },
        where: { to: 'pale', bonds: { skipper: 4 } },
      },
    },
    pale: {
      place: 'gallery',
      hour: 'dusk',
      days: 10,
      people: [],
      items: { blank_letter: 1 },
      choices: {
        colour: { to: 'ice', bonds: { writer: 12 } },
        pin: { to: 'ice', bonds: { writer: 15 } },
      },
    },
    ice: {
      place: 'gallery',
      hour: 'morning',
      days: 33,
      people: [],
      vars: { warmth: -10 },
      choices: { walk: { to: 'across' }, horn: { to: 'horn' }, write: { to: 'unsent' } },
    },
    across: {
      place: 'ice',
      hour: 'noon',
      days: 1,
      people: [],
      vars: { warmth: -15 },
      choices: {
        shout: { to: 'meeting', bonds: { writer: 3 } },
        quiet: { to: 'meeting' },
      },
    },
    meeting: {
      place: 'fogStation',
      hour: 'afternoon',
      people: ['writer'],
      vars: { warmth: 40, solitude: -40 },
      bonds: { writer: 20 },
      milestone: 'ending_ice',
      // No boat comes before the end of March.
      choices: { stay: { to: 'open', days: 75 }, back: { to: 'open', days: 75 } },
    },
    horn: {
      place: 'tower',
      hour: 'night',
      days: 7,
      people: [],
      choices: { four: { to: 'gong' }, long: { to: 'gong' } },
    },
    gong: {
      place: 'gallery',
      hour: 'night',
      people: [],
      vars: { solitude: -35, warmth: 10 },
      bonds: { writer: 20 },
      milestone: 'ending_sound',
      // The page itself tells of the time until April.
      choices: { stay: { to: 'open', days: 100 }, back: { to: 'open', days: 100 } },
    },
    unsent: {
      place: 'gallery',
      hour: 'night',
      days: 33,
      people: [],
      items: { unsent_letters: 1 },
      vars: { solitude: 10 },
      choices: {
        back: { to: 'thaw', bonds: { writer: 5 } },
        aloud: { to: 'thaw', bonds: { writer: 5 }, vars: { solitude: -5 } },
      },
    },
    thaw: {
      place: 'landing',
      hour: 'noon',
      days: 38,
      people: ['writer', 'skipper'],
      vars: { solitude: -45, warmth: 20 },
      bonds: { writer: 20 },
      milestone: 'ending_spring',
      choices: { stay: { to: 'open' }, back: { to: 'open' } },
    },
  },
  episodes: {
    whale: {
      place: 'gallery',
      hour: 'dawn',
      days: 3,
      people: [],
      choices: { light: { vars: { solitude: -2 } }, still: {}, name: { bonds: { writer: 2 } } },
    },
    inspector: {
      place: 'landing',
      hour: 'noon',
      days: 6,
      people: [],
      choices: { tea: { vars: { warmth: 3 } }, stairs: {}, cog: { bonds: { writer: 3 } } },
    },
    bird: {
      place: 'gallery',
      hour: 'night',
      days: 2,
      people: [],
      choices: {
        box: { vars: { solitude: -3 } },
        dim: { vars: { solitude: -1 } },
        write: { bonds: { writer: 3 } },
      },
    },
    band: {
      place: 'tower',
      hour: 'night',
      days: 4,
      people: [],
      choices: {
        dance: { vars: { warmth: 5, solitude: -3 } },
        request: { vars: { solitude: -2 } },
        open: { bonds: { writer: 3 }, vars: { warmth: -3 } },
      },
    },
    crate: {
      place: 'landing',
      hour: 'noon',
      days: 8,
      people: ['skipper'],
      choices: {
        cake: { bonds: { skipper: 4 } },
        cap: { bonds: { skipper: 6 } },
        swap: { vars: { warmth: 5 } },
      },
    },
    tooth: {
      place: 'tower',
      hour: 'afternoon',
      days: 5,
      people: [],
      choices: { leave: { bonds: { writer: 4 } }, mend: { vars: { solitude: 2 } }, ask: {} },
    },
  },
});
