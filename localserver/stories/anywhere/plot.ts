import { plotOf } from '../../storyteller/storyFormat';

/** What can happen in any world. Its first scene is the world's own. */
export const anywherePlot = plotOf({
  start: 'opening',
  places: {},
  items: { half_cup: {}, plain_key: {} },
  pages: {},
  episodes: {
    opening: {
      choices: { speak: { bonds: { person: 4 } }, look: {}, begin: { vars: { first: 2 } } },
    },
    favour: {
      choices: {
        weather: { bonds: { person: 5 } },
        where: { bonds: { person: 2 } },
        refuse: { bonds: { person: -3 }, vars: { first: 2 } },
      },
    },
    list: { choices: { cross: { vars: { first: 3 } }, ask: {}, take: { vars: { first: -2 } } } },
    parcel: {
      items: { half_cup: 1 },
      choices: { show: { bonds: { person: 3 } }, keep: {}, drink: { bonds: { person: 2 } } },
    },
    argument: {
      choices: { button: {}, side: { bonds: { person: 6 } }, follow: { vars: { first: 2 } } },
    },
    debt: {
      choices: { truth: { vars: { first: 2 } }, invent: { bonds: { person: 3 } }, refuse: {} },
    },
    lie: {
      choices: { notice: { bonds: { person: 4 } }, stay: { bonds: { person: 6 } }, too: {} },
    },
    lights: {
      choices: { pocket: { items: { plain_key: 1 } }, arrow: { vars: { first: 2 } }, ask: {} },
    },
    meal: {
      choices: {
        swap: { bonds: { person: 5 } },
        recipe: { bonds: { person: 3 } },
        halve: { bonds: { person: 4 } },
      },
    },
    offer: { choices: { see: { vars: { first: -3 } }, refuse: { vars: { first: 3 } }, half: {} } },
    tune: {
      choices: { join: { bonds: { person: 5 } }, ask: { bonds: { person: 3 } }, listen: {} },
    },
    farewell: {
      hour: 'night',
      choices: {
        where: { bonds: { person: 4 } },
        along: { bonds: { person: 6 } },
        lend: { bonds: { person: 5 } },
      },
    },
  },
});
