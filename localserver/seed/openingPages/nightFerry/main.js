/**
 * Runs the opening page of a world: it fills in the texts, shows the characters, asks for the
 * player's origin and hands the choices to the app on entering. Behind it a canvas shows a flooded
 * city whose lantern follows a slider. The page waits for `window.Sorbix.ready()` for language and
 * world, and leaves through `window.Sorbix.enter()`. The picture runs in its own loop and is
 * reached only through the `setFlame` and `rest` that `startRiver` returns.
 */
const zh = {
  eyebrow: '沉钟城 · 入夜',
  down: '船还没走，往下看 ↓',
  people: '岸边有两个人在等你',
  'harbour-mistress': '灯油省着点用。人情不用省，都记在账上。',
  'mr-pale': '老位置，谢谢。不，我不下船。',
  nerve: '风来了，灯在你手里',
  nerveNote: '你的手有多稳？灯会听你的。',
  trembling: '微微发抖',
  steady: '纹丝不动',
  enter: '提灯上船',
};

/**
 * Needs the same keys as `zh`. They are looked up by the page's `data-text` attributes and by the
 * ids of the characters, and a missing one leaves its place empty.
 */
const en = {
  eyebrow: 'SUNKEN BELL, AFTER DARK',
  down: 'The boat is still here. Read on ↓',
  people: 'Two people are waiting on the quay',
  'harbour-mistress': 'Spare the oil. Never spare a favour: I write them all down.',
  'mr-pale': 'The usual seat, thank you. No, I shall not be getting off.',
  nerve: 'The wind rises, and you hold the lantern',
  nerveNote: 'How steady is your hand? The flame will know.',
  trembling: 'Trembling',
  steady: 'Like stone',
  enter: 'Take the lantern and board',
};

/** Drawn in lamp light: a shadow and the edge that the lantern finds. */
const portraits = {
  'harbour-mistress': `
    <circle cx="41" cy="17" r="8" />
    <path d="M26 40c0-13 5-20 13-20s14 7 14 19c0 8-4 15-8 18v7c10 3 22 7 25 32H8c2-24 13-29 23-32v-6c-3-4-5-11-5-18z" />
    <path class="rim" d="M53 39c0 8-4 15-8 18v7c10 3 22 7 25 32M33 70l7 9 8-10" />`,
  'mr-pale': `
    <path d="M12 34c8 4 46 5 53 0 2-2-3-4-11-5l-3-15c-1-4-21-5-24 0l-4 15c-8 1-13 3-11 5z" />
    <path d="M27 36h24c1 10-3 19-8 22v5l12 5c10 4 14 14 15 28H7c1-15 5-24 15-28l12-5v-5c-5-4-8-12-7-22z" />
    <path class="rim" d="M65 34c-2 1-7 2-14 3 1 9-3 18-8 21v5l12 5c10 4 14 14 15 28M34 66l6 18 7-19" />`,
};

const byId = (id) => document.getElementById(id);

function element(name, text, className = '') {
  const made = document.createElement(name);
  made.textContent = text;
  made.className = className;
  return made;
}

function showPeople({ characters }, texts) {
  for (const { id, name } of characters) {
    // A character without a drawing here is left out, so a new one needs a portrait and a line in
    // both languages.
    if (!portraits[id]) continue;
    const person = element('div', '', 'person');
    const words = element('div', '');
    words.append(element('h3', name), element('q', texts[id]));
    // Setting `innerHTML` replaces all content, so the words are appended afterwards. The gradient
    // carries the character's id because ids count for the whole document, and two portraits must
    // not share one.
    person.innerHTML = `<svg viewBox="0 0 76 96" aria-hidden="true">
      <defs><radialGradient id="light-${id}" cx="0.9" cy="0.55" r="1">
        <stop offset="0" stop-color="#d98b3c" /><stop offset="0.5" stop-color="#4a3350" />
        <stop offset="1" stop-color="#141a3c" />
      </radialGradient></defs>
      <rect width="76" height="96" fill="url(#light-${id})" />
      <g fill="#090c20">${portraits[id]}</g></svg>`;
    person.append(words);
    byId('people').append(person);
  }
}

/** The world's own question. What is picked here is already picked in the form that follows. */
function askForOrigin({ abilities }) {
  const question = abilities.find(({ categoryId }) => categoryId === 'origin');
  // The caller still gets a function, one that picks nothing, so entering works for a world
  // without this question.
  if (!question) return () => [];
  byId('origin-title').textContent = question.categoryName;
  const answers = question.options.map(({ optionId, label, description }) => {
    const answer = element('button', label);
    answer.type = 'button';
    answer.value = optionId;
    answer.setAttribute('role', 'radio');
    if (description) answer.append(element('small', description));
    answer.onclick = () => choose(answer);
    return answer;
  });
  const choose = (chosen) => {
    // The attribute is the only record of the choice: it becomes the text "true" on one answer and
    // "false" on the others, and is read back on entering.
    for (const answer of answers) answer.setAttribute('aria-checked', answer === chosen);
  };
  choose(answers[0]);
  byId('origins').append(...answers);
  return () =>
    answers
      .filter((answer) => answer.getAttribute('aria-checked') === 'true')
      .map(({ value }) => ({ categoryId: question.categoryId, optionId: value }));
}

/**
 * Started before the wait below, so the river already moves while the world's data is on its way.
 */
const river = startRiver(byId('river'));
const { locale, reducedMotion, publicWorld } = await window.Sorbix.ready();
const texts = locale === 'zh' ? zh : en;
document.documentElement.lang = locale;
for (const place of document.querySelectorAll('[data-text]')) {
  place.textContent = texts[place.dataset.text];
}
byId('title').textContent = publicWorld.title;
byId('blurb').textContent = publicWorld.blurb;
showPeople(publicWorld, texts);
const chosenOrigin = askForOrigin(publicWorld);
const nerve = byId('nerve');
// A slider value of 20 gives 0, 40 gives the 0.5 that the flame starts with, and 60 gives 1.
nerve.oninput = () => river.setFlame((nerve.value - 20) / 40);
if (reducedMotion) river.rest();
// Shown only now, when texts, people and answers are in place.
byId('page').hidden = false;

byId('enter').onclick = () => {
  byId('page').classList.add('leaving');
  const payload = {
    initialVariables: { nerve: Number(nerve.value) },
    abilitySelections: chosenOrigin(),
  };
  // The payload is fixed at the click; the 700 milliseconds leave time for the page to fade. With
  // reduced motion there is no such wait.
  setTimeout(() => window.Sorbix.enter(payload), reducedMotion ? 0 : 700);
};

/** The drowned city by night. The brighter the flame, the further one sees. */
function startRiver(canvas) {
  const pen = canvas.getContext('2d');
  const city = document.createElement('canvas');
  // `flame` is the strength asked for, `shown` the one drawn. Starting from 0, the light grows
  // when the page opens.
  let flame = 0.5;
  let shown = 0;
  let moving = true;

  const fit = () => {
    // At most two canvas pixels per CSS pixel, which bounds the work per frame on dense screens.
    const scale = Math.min(2, devicePixelRatio);
    canvas.width = innerWidth * scale;
    canvas.height = innerHeight * scale;
    drawCity(city, canvas.width, canvas.height);
  };

  const draw = (time) => {
    // The light follows the hand a little late, as a flame does.
    shown += (flame - shown) * 0.06;
    drawWater(pen, city, time);
    // At `shown` 0 the light is 0.55 with the full flicker of 0.16; at 0.5 it is 0.925 with half
    // of it; at 1 it is a still 1.3. A steady hand thus gives a steady flame.
    drawBoat(pen, time, 0.55 + shown * 0.75 + flicker(time) * (1 - shown) * 0.16);
    if (moving) requestAnimationFrame(draw);
  };

  addEventListener('resize', () => {
    fit();
    // A new size empties the canvas. With the loop at rest nobody else would draw it again.
    if (!moving) draw(0);
  });
  fit();
  requestAnimationFrame(draw);
  return {
    setFlame(strength) {
      flame = strength;
      if (!moving) {
        // At rest no later frames would close the gap, so the light jumps to its goal and one
        // frame is drawn.
        shown = flame;
        draw(0);
      }
    },
    rest() {
      // The frame already asked for still draws; after it the loop asks for no more.
      moving = false;
    },
  };
}

/**
 * Waves of unlike length take long to repeat, so the eye finds no beat. The sum stays within 1.4
 * either way and is 0 at time 0.
 */
function flicker(time) {
  return Math.sin(time / 71) * Math.sin(time / 113) + Math.sin(time / 37) * 0.4;
}

/** Always the same city: a small row of numbers that only looks like chance. */
function chance(seed) {
  let state = seed;
  return () => {
    // The products stay far below 2^53, so they are exact and give the same row in every browser.
    // Seed 7 goes to 117649 first; a seed of 0 would stay 0 for good.
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/** Everything above the water, drawn once. */
function drawCity(city, width, height) {
  const horizon = Math.round(height * 0.56);
  city.width = width;
  city.height = horizon;
  const pen = city.getContext('2d');
  // Sizes are given for a screen 390 wide: at 780 a unit is 2 pixels. House widths scale along, so
  // a resize keeps the same houses.
  const unit = width / 390;
  const next = chance(7);

  const sky = pen.createLinearGradient(0, 0, 0, horizon);
  sky.addColorStop(0, '#060817');
  sky.addColorStop(0.5, '#141b45');
  sky.addColorStop(0.82, '#41345f');
  sky.addColorStop(1, '#8d5a5c');
  pen.fillStyle = sky;
  pen.fillRect(0, 0, width, horizon);

  for (let star = 0; star < 90; star++) {
    pen.fillStyle = `rgba(255, 244, 222, ${0.15 + next() * 0.6})`;
    const size = (0.6 + next()) * unit;
    pen.fillRect(next() * width, next() * horizon * 0.7, size, size);
  }

  const moon = { x: width * 0.8, y: horizon - 74 * unit, r: 30 * unit };
  const halo = pen.createRadialGradient(moon.x, moon.y, moon.r, moon.x, moon.y, moon.r * 6);
  halo.addColorStop(0, 'rgba(255, 226, 176, 0.34)');
  halo.addColorStop(1, 'rgba(255, 226, 176, 0)');
  pen.fillStyle = halo;
  pen.fillRect(0, 0, width, horizon);
  pen.fillStyle = '#ffe9c4';
  pen.beginPath();
  pen.arc(moon.x, moon.y, moon.r, 0, Math.PI * 2);
  pen.fill();

  // From back to front the rows grow darker, lower and wider, with more lit windows. At `lit` 0 no
  // window shines, as `next()` is never below 0.
  const rows = [
    { color: '#3a3157', tall: 74, wide: 40, lit: 0 },
    { color: '#221f42', tall: 54, wide: 50, lit: 0.25 },
    { color: '#0f1130', tall: 32, wide: 62, lit: 0.45 },
  ];
  for (const row of rows) {
    // Drawn between the first and second row, so nearer houses cover the tower's foot.
    if (row === rows[1]) drawBellTower(pen, width * 0.27, horizon, unit);
    for (let x = -20 * unit; x < width;) {
      const wide = row.wide * (0.6 + next() * 0.7) * unit;
      const tall = row.tall * (0.5 + next() * 0.8) * unit;
      drawHouse(pen, { x, wide, tall, horizon, color: row.color, lit: next() < row.lit, unit });
      // Each step is 86% of the house's width, so neighbours overlap and no sky shows between
      // them.
      x += wide * 0.86;
    }
  }
}

/** Only roofs and attics still stand above the water. */
function drawHouse(pen, { x, wide, tall, horizon, color, lit, unit }) {
  pen.fillStyle = color;
  pen.beginPath();
  pen.moveTo(x, horizon);
  // Walls end at 55% of the height and the ridge stands at 100%; the lit window starts at 62%, in
  // the attic.
  pen.lineTo(x, horizon - tall * 0.55);
  pen.lineTo(x + wide / 2, horizon - tall);
  pen.lineTo(x + wide, horizon - tall * 0.55);
  pen.lineTo(x + wide, horizon);
  pen.fill();
  if (!lit) return;
  pen.fillStyle = '#ffbf62';
  pen.fillRect(x + wide / 2 - 2 * unit, horizon - tall * 0.62, 4 * unit, 6 * unit);
}

function drawBellTower(pen, x, horizon, unit) {
  // Turns units right of the tower's middle and up from the horizon into canvas points, where y
  // grows downwards.
  const at = (dx, up) => [x + dx * unit, horizon - up * unit];
  pen.fillStyle = '#2c2749';
  pen.beginPath();
  for (const point of [
    at(-15, 0),
    at(-15, 118),
    at(-19, 122),
    at(0, 178),
    at(19, 122),
    at(15, 118),
    at(15, 0),
  ]) {
    pen.lineTo(...point);
  }
  pen.fill();
  // The sky's colour at the horizon, so the belfry looks open. The half circle painted over it is
  // the bell.
  pen.fillStyle = '#8d5a5c';
  pen.fillRect(...at(-7, 108), 14 * unit, 20 * unit);
  pen.fillStyle = '#1a1836';
  pen.beginPath();
  pen.arc(...at(0, 96), 5 * unit, Math.PI, 0);
  pen.fill();
}

/** The city once more, upside down, in strips that the waves push about. */
function drawWater(pen, city, time) {
  const { width, height } = pen.canvas;
  const horizon = city.height;
  pen.drawImage(city, 0, 0);
  pen.fillStyle = '#0a0e26';
  pen.fillRect(0, horizon, width, height - horizon);
  const strip = Math.max(2, Math.round(height / 260));
  pen.globalAlpha = 0.5;
  for (let y = 0; y < height - horizon; y += strip) {
    const depth = y / (height - horizon);
    // The sway grows from 1 unit at the horizon to 10 at the bottom edge, and the waves get
    // longer, which makes the water seem to come nearer.
    const push = Math.sin(y / (9 + depth * 26) - time / 620) * (1 + depth * 9) * (width / 390);
    // Mirrors by order: the strip at the horizon shows the city's lowest rows, the next one those
    // above. With a horizon of 448 and strips of 3, the first reads from row 445.
    const from = Math.max(0, horizon - y - strip);
    pen.drawImage(city, 0, from, width, strip, push, horizon + y, width, strip);
  }
  pen.globalAlpha = 1;
  const deep = pen.createLinearGradient(0, horizon, 0, height);
  deep.addColorStop(0, 'rgba(6, 8, 23, 0)');
  deep.addColorStop(1, 'rgba(6, 8, 23, 0.94)');
  pen.fillStyle = deep;
  pen.fillRect(0, horizon, width, height - horizon);
}

function drawBoat(pen, time, light) {
  const { width, height } = pen.canvas;
  const unit = width / 390;
  pen.save();
  // From here on the boat is the origin and lengths are units. It bobs by 3 units and rolls by
  // about one degree; `restore` at the end undoes this for the next frame.
  pen.translate(width * 0.47, height * 0.745 + Math.sin(time / 900) * 3 * unit);
  pen.rotate(Math.sin(time / 1300) * 0.018);
  pen.scale(unit, unit);

  // Centred on the lantern, so the glow moves with the boat. Its radius is 190 times the light,
  // 247 at full flame, which the rectangle below covers.
  const glow = pen.createRadialGradient(74, -46, 0, 74, -46, 190 * light);
  glow.addColorStop(0, `rgba(255, 206, 122, ${0.72 * Math.min(1, light)})`);
  glow.addColorStop(0.16, 'rgba(255, 170, 74, 0.3)');
  glow.addColorStop(1, 'rgba(255, 150, 60, 0)');
  // Adds the glow to the colours beneath. The mode must go back before the silhouettes, because
  // adding their near-black would leave them almost invisible.
  pen.globalCompositeOperation = 'lighter';
  pen.fillStyle = glow;
  pen.fillRect(-330, -330, 800, 600);
  pen.globalCompositeOperation = 'source-over';

  pen.fillStyle = '#05071a';
  pen.fill(new Path2D('M-92-12C-70 14 58 16 88-16 60-7-62-6-92-12z'));
  // The keeper, with the pole that finds the streets below.
  pen.fill(new Path2D('M-40-6c-2-26 1-44 9-50 -5-9 1-17 7-17s12 8 7 17c9 6 12 25 11 50z'));
  pen.strokeStyle = '#05071a';
  pen.lineWidth = 2.4;
  pen.stroke(new Path2D('M-62-96L-16 34M-22-44L-46-52M70-8C68-40 66-62 74-66'));
  pen.fillStyle = '#ffe3a6';
  pen.fill(new Path2D('M69-54h10l2 13h-14z'));
  pen.fillStyle = '#05071a';
  pen.fill(new Path2D('M68-57h12l-2-5h-8zM66-41h16v3H66z'));
  pen.restore();
}
