import { plotOf } from '../../storyteller/storyFormat';

/**
 * A new lantern keeper, a passenger who never gets off, and an hour that was rung forty years ago
 * and never paid back. It was rung for a birth; the child drifted out of it seventeen years late.
 */
export const nightFerryPlot = plotOf({
  start: 'lantern',
  places: {
    customs: { pin: 'pin_customs' },
    street: {},
    market: { pin: 'pin_market' },
    lane: {},
    tower: { pin: 'pin_tower' },
  },
  items: {
    backward_watch: { category: 'key_item' },
    oil_flask: { category: 'lamp', reference_currency_id: 'coin', reference_unit_price: 8 },
    jonahs_lamp: { category: 'lamp' },
    door_plate: { category: 'key_item' },
    seal_ring: {
      category: 'salvage',
      sellable: true,
      reference_currency_id: 'coin',
      reference_unit_price: 24,
    },
  },
  pages: {
    lantern: {
      place: 'customs',
      hour: 'dusk',
      people: ['mr-pale', 'harbour-mistress'],
      picture: 'scenes/night-ferry/1.webp',
      choices: {
        name: { to: 'name' },
        oil: { to: 'crossing', vars: { oil: 4 } },
        keeper: { to: 'ledger' },
      },
    },
    name: {
      place: 'customs',
      hour: 'dusk',
      people: ['mr-pale', 'harbour-mistress'],
      choices: {
        tell: { to: 'crossing', bonds: { 'mr-pale': 8 } },
        keep: { to: 'crossing', bonds: { 'harbour-mistress': 5 } },
      },
    },
    ledger: {
      place: 'customs',
      hour: 'dusk',
      people: ['harbour-mistress', 'mr-pale'],
      choices: {
        promise: { to: 'crossing', bonds: { 'harbour-mistress': 8 } },
        hour: { to: 'crossing', vars: { nerve: 3 } },
      },
    },
    crossing: {
      place: 'street',
      hour: 'night',
      people: ['mr-pale'],
      vars: { oil: -6, passengers: 1 },
      milestone: 'first_crossing',
      choices: {
        tune: { to: 'diver' },
        cage: { to: 'diver', bonds: { 'mr-pale': 3 } },
        window: { to: 'window', vars: { oil: -4 } },
      },
    },
    window: {
      place: 'street',
      hour: 'night',
      people: ['mr-pale'],
      vars: { nerve: 4 },
      picture: 'scenes/night-ferry/window.webp',
      choices: {
        bow: { to: 'diver' },
        bread: { to: 'diver', bonds: { 'mr-pale': 4 } },
      },
    },
    diver: {
      place: 'street',
      hour: 'night',
      people: ['diver', 'mr-pale'],
      items: { backward_watch: 1 },
      choices: {
        pay: { to: 'market', vars: { coin: -6 }, bonds: { diver: 12 } },
        swim: { to: 'market', items: { backward_watch: -1 }, bonds: { diver: -6 } },
        ask: { to: 'engraving', bonds: { 'mr-pale': 4 } },
      },
    },
    engraving: {
      place: 'street',
      hour: 'midnight',
      people: ['mr-pale', 'diver'],
      choices: {
        keep: { to: 'market' },
        her: { to: 'market', items: { backward_watch: -1 }, bonds: { diver: 10 } },
      },
    },
    market: {
      place: 'market',
      hour: 'dawn',
      days: 1,
      people: ['diver'],
      picture: 'scenes/night-ferry/market.webp',
      choices: {
        notice: { to: 'confession' },
        watch: { to: 'counting', needs: { item: 'backward_watch' } },
        oil: { to: 'granny', vars: { coin: -8 }, items: { oil_flask: 1 } },
      },
    },
    counting: {
      place: 'market',
      hour: 'morning',
      people: ['diver'],
      vars: { nerve: 8, heard: true },
      choices: {
        tell: { to: 'cradle', bonds: { diver: 6 } },
        follow: { to: 'edge' },
        customs: { to: 'confession', vars: { oil: 30 } },
      },
    },
    granny: {
      place: 'market',
      hour: 'morning',
      people: ['diver'],
      choices: {
        lamp: { to: 'edge', items: { jonahs_lamp: 1 } },
        diver: { to: 'cradle' },
      },
    },
    confession: {
      place: 'customs',
      hour: 'afternoon',
      people: ['harbour-mistress'],
      choices: {
        comfort: { to: 'ebb', bonds: { 'harbour-mistress': 12 } },
        owed: { to: 'cradle', bonds: { 'harbour-mistress': 4 } },
      },
    },
    edge: {
      place: 'market',
      hour: 'afternoon',
      people: ['diver'],
      choices: {
        dark: { to: 'dark' },
        keep: { to: 'ebb', vars: { nerve: 3 } },
      },
    },
    dark: {
      place: 'market',
      hour: 'dusk',
      people: ['diver'],
      vars: { nerve: 12, heard: true },
      milestone: 'dark_water',
      choices: {
        answer: { to: 'ebb', vars: { nerve: 10 } },
        light: { to: 'ebb', vars: { oil: -5 } },
      },
    },
    cradle: {
      place: 'market',
      hour: 'dusk',
      people: ['diver'],
      choices: {
        together: { to: 'ebb', bonds: { diver: 12 } },
        alone: { to: 'ebb', bonds: { diver: -8 } },
      },
    },
    ebb: {
      place: 'street',
      hour: 'night',
      people: ['mr-pale'],
      opens: 'pin_tower',
      vars: { oil: -10 },
      choices: {
        house: { to: 'house' },
        tower: { to: 'tower', vars: { nerve: 3 } },
      },
    },
    house: {
      place: 'lane',
      hour: 'night',
      people: ['diver'],
      choices: {
        plate: { to: 'tower', items: { door_plate: 1 }, bonds: { diver: 15 } },
        leave: { to: 'tower', bonds: { diver: 6 } },
      },
    },
    tower: {
      place: 'tower',
      hour: 'midnight',
      people: ['mr-pale', 'diver'],
      picture: 'scenes/night-ferry/2.webp',
      choices: {
        name: {
          to: 'belfry',
          needs: { any: ['confession', 'dark', 'house'] },
          bonds: { 'mr-pale': 30 },
        },
        lend: { to: 'belfry', vars: { nerve: -5 }, bonds: { 'mr-pale': 15 } },
        push: { to: 'belfry', bonds: { 'mr-pale': 5 } },
      },
    },
    belfry: {
      place: 'tower',
      hour: 'midnight',
      people: ['diver', 'mr-pale'],
      unlocks: 'bellringer',
      choices: {
        ring: { to: 'silence' },
        light: { to: 'supper' },
        ask: { to: 'hers', bonds: { diver: 10 } },
      },
    },
    hers: {
      place: 'tower',
      hour: 'midnight',
      people: ['diver', 'mr-pale'],
      choices: { ring: { to: 'silence' }, light: { to: 'supper' } },
    },
    silence: {
      place: 'customs',
      hour: 'dawn',
      days: 1,
      people: ['diver', 'harbour-mistress'],
      vars: { passengers: 1 },
      leaves: ['mr-pale', 'bellringer'],
      milestone: 'ending_bell',
      choices: { landing: { to: 'open' }, stairs: { to: 'open' } },
    },
    supper: {
      place: 'customs',
      hour: 'dawn',
      days: 7,
      people: ['diver', 'harbour-mistress'],
      vars: { passengers: 9 },
      leaves: ['mr-pale', 'bellringer'],
      milestone: 'ending_keeper',
      choices: { landing: { to: 'open' }, stairs: { to: 'open' } },
    },
  },
  episodes: {
    school: {
      place: 'street',
      hour: 'morning',
      days: 1,
      vars: { oil: -3 },
      people: ['diver'],
      choices: {
        teacher: { vars: { coin: 12, passengers: 7 } },
        eight: { vars: { coin: 12, passengers: 8 } },
        song: { vars: { coin: 12, passengers: 7, nerve: 2 } },
      },
    },
    fare: {
      place: 'street',
      hour: 'night',
      people: ['diver'],
      vars: { oil: -4 },
      choices: {
        story: { vars: { passengers: 1 } },
        oar: { vars: { passengers: 1 }, items: { seal_ring: 1 } },
        free: { vars: { passengers: 1, coin: 5 } },
      },
    },
    inspection: {
      place: 'customs',
      hour: 'dusk',
      days: 1,
      people: ['harbour-mistress'],
      choices: {
        where: { bonds: { 'harbour-mistress': 6 } },
        round: { bonds: { 'harbour-mistress': 4 } },
        oars: { bonds: { 'harbour-mistress': 8 } },
      },
    },
    bottle: {
      place: 'market',
      hour: 'morning',
      days: 1,
      people: ['diver'],
      choices: {
        open: { bonds: { diver: 4 } },
        throw: { vars: { nerve: -2 } },
        answer: { vars: { nerve: 4 } },
      },
    },
  },
});
