import { plotOf } from '../../storyteller/storyFormat';

/**
 * A bookkeeper finds out who has been eating in an empty storehouse for six hundred years, and an
 * error in a bill from Heaven.
 */
export const outerGatePlot = plotOf({
  start: 'stone',
  places: { office: {}, path: {}, pawnshop: {}, tea: {}, storehouse: {}, arena: {} },
  items: {
    red_note: { category: 'key_item' },
    pawn_copy: { category: 'key_item' },
    heaven_bill: { category: 'key_item' },
    founder_seeds: { category: 'food' },
  },
  pages: {
    stone: {
      place: 'office',
      hour: 'midnight',
      people: ['elder-he'],
      vars: { stones: 1 },
      choices: {
        enter: { to: 'entry', vars: { standing: 2 } },
        sleeve: { to: 'hum' },
        back: { to: 'tray', vars: { stones: -1 }, bonds: { 'elder-he': 3 } },
      },
    },
    entry: {
      place: 'office',
      hour: 'midnight',
      people: ['elder-he'],
      items: { red_note: 1 },
      choices: {
        hands: { to: 'ning' },
        answer: { to: 'ning', vars: { standing: 3 } },
      },
    },
    hum: {
      place: 'office',
      hour: 'midnight',
      people: ['elder-he'],
      choices: {
        follow: { to: 'tray' },
        drawer: { to: 'ning' },
      },
    },
    tray: {
      place: 'path',
      hour: 'midnight',
      people: ['elder-he'],
      choices: {
        carry: { to: 'ning', bonds: { 'elder-he': 8 } },
        cat: { to: 'ning' },
      },
    },
    ning: {
      place: 'office',
      hour: 'dawn',
      days: 1,
      people: ['ning'],
      choices: {
        lend: {
          to: 'pawn',
          needs: { vars: { stones: 10 } },
          vars: { stones: -10 },
          bonds: { ning: 10 },
        },
        hire: { to: 'door', bonds: { ning: 6 } },
        receipt: { to: 'pawn', bonds: { ning: 2 } },
      },
    },
    pawn: {
      place: 'pawnshop',
      hour: 'noon',
      days: 1,
      people: ['ning'],
      choices: {
        copy: { to: 'tea', items: { pawn_copy: 1 }, vars: { deficit: -10 } },
        redeem: { to: 'tea', vars: { deficit: 5 }, bonds: { ning: 15 } },
      },
    },
    tea: {
      place: 'tea',
      hour: 'afternoon',
      days: 2,
      people: ['elder-he'],
      choices: {
        rice: { to: 'door', bonds: { 'elder-he': 2 } },
        drink: { to: 'door', vars: { standing: 5 }, bonds: { 'elder-he': 5 } },
      },
    },
    door: {
      place: 'storehouse',
      hour: 'night',
      people: ['ning'],
      milestone: 'storehouse_c',
      choices: {
        knock: { to: 'founder', vars: { standing: 3 } },
        ruler: { to: 'founder' },
      },
    },
    founder: {
      place: 'storehouse',
      hour: 'night',
      people: ['elder-he', 'ning'],
      choices: {
        bill: { to: 'sums' },
        why: { to: 'sums', bonds: { 'elder-he': 6 } },
        give: { to: 'sums', needs: { vars: { stones: 12 } }, bonds: { 'elder-he': 10 } },
      },
    },
    sums: {
      place: 'storehouse',
      hour: 'dawn',
      days: 3,
      people: ['elder-he', 'ning'],
      vars: { deficit: -40 },
      items: { heaven_bill: 1 },
      choices: {
        fair: { to: 'duel' },
        again: { to: 'duel', vars: { standing: 2 } },
      },
    },
    duel: {
      place: 'arena',
      hour: 'morning',
      days: 3,
      people: ['ning'],
      choices: {
        count: { to: 'auditor', bonds: { ning: 8 } },
        trust: { to: 'auditor', bonds: { ning: 10 } },
      },
    },
    auditor: {
      place: 'arena',
      hour: 'noon',
      people: ['elder-he', 'ning'],
      choices: {
        bill: { to: 'paid' },
        aloud: { to: 'honest' },
        smooth: { to: 'beautiful' },
      },
    },
    paid: {
      place: 'arena',
      hour: 'afternoon',
      people: ['elder-he', 'ning'],
      vars: { deficit: -100, stones: 12, standing: 20 },
      items: { founder_seeds: 1 },
      milestone: 'ending_paid',
      choices: { work: { to: 'open' }, soup: { to: 'open' } },
    },
    honest: {
      place: 'arena',
      hour: 'afternoon',
      people: ['elder-he', 'ning'],
      vars: { deficit: 10, standing: 30 },
      items: { founder_seeds: 1 },
      milestone: 'ending_honest',
      choices: { work: { to: 'open' }, soup: { to: 'open' } },
    },
    beautiful: {
      place: 'office',
      hour: 'midnight',
      people: ['elder-he', 'ning'],
      vars: { deficit: -100, stones: 30, standing: -10 },
      milestone: 'ending_beautiful',
      choices: { work: { to: 'open' }, soup: { to: 'open' } },
    },
  },
  episodes: {
    crane: {
      place: 'office',
      hour: 'morning',
      days: 2,
      people: ['elder-he'],
      choices: {
        late: { vars: { stones: 3 } },
        ride: { vars: { stones: -1, standing: 3 } },
        feed: { bonds: { 'elder-he': 4 } },
      },
    },
    expenses: {
      place: 'office',
      hour: 'noon',
      days: 1,
      people: ['ning'],
      choices: {
        approve: { vars: { deficit: 3 }, bonds: { ning: 5 } },
        itemise: { vars: { deficit: -3 } },
        see: { bonds: { ning: 4 } },
      },
    },
    ancestor: {
      place: 'office',
      hour: 'dusk',
      days: 1,
      people: ['elder-he'],
      choices: {
        interest: { vars: { deficit: -2 } },
        incense: { vars: { standing: 2 } },
        forget: { bonds: { 'elder-he': 5 } },
      },
    },
  },
});
