import { glow, mist } from '../brushes/light';
import { scatter } from '../brushes/scatter';
import { stars } from '../brushes/weather';
import type { Drawing } from '../svg';

/** Those who have no human face, or never show it. Each is drawn before the sky of its world. */
export const beings: Record<string, Record<string, Drawing>> = {
  'night-ferry': {
    /** Seen against the moon, if at all. */
    bellringer: `
      ${stars(3, 40, { width: 400, bottom: 300 })}
      <circle cx="200" cy="250" r="150" fill="#ffe3b4"/>${glow(200, 250, 300, '#ffcf9a', 0.6)}
      <path d="M200 0V120" stroke="#141834" stroke-width="12"/>
      <path d="M92 330C128 300 118 190 150 140C170 112 230 112 250 140C282 190 272 300 308 330Z" fill="across(#2a2c52 #6a5a78@52 #1c1e40)"/>
      <path d="M78 326H322V350H78Z" fill="#1c1e40"/><path d="M136 280H264" stroke="#8a7488" stroke-width="5"/><circle cx="200" cy="368" r="24" fill="#141834"/>
      <path d="M86 620C88 500 116 452 160 440C148 396 170 366 200 366S252 396 240 440C284 452 312 500 314 620Z" fill="#0a0d20"/>
      <path d="M240 440C284 452 312 500 314 620" fill="none" stroke="#ffd08a" stroke-width="5"/>
      <path d="M182 408q18-12 36 0v18q-18 14-36 0z" fill="#05071a"/>
      <path d="M300 330C306 420 300 500 304 620" stroke="#b98a5c" stroke-width="8" fill="none"/>
      <path d="M262 520C282 480 296 460 310 452L318 470C304 492 292 520 276 548Z" fill="#0a0d20"/>`,
  },
  'lighthouse-letters': {
    /** Known by a hand that leans to the left. */
    writer: `
      <path d="M50 40H350V330H50Z" fill="down(#1c3654 #55789a@60 #d9b8a4)"/>
      <path d="M116 210L360 110V196Z" fill="across(#fff3cfcc #fff3cf22)"/><path d="M104 330L110 220H124L130 330Z" fill="#e8e4dc"/>${glow(117, 210, 60, '#fff3cf', 0.95)}
      <path d="M200 40V330M50 190H350" stroke="#4a3428" stroke-width="12"/><path d="M50 40H350V330H50Z" fill="none" stroke="#4a3428" stroke-width="20"/>
      <path d="M0 370H400V600H0Z" fill="down(#7a5038 #3a241c)"/>
      ${glow(318, 340, 170, '#ffc873', 0.8)}
      <path d="M300 340h36v70h-36z" fill="#fff3dc"/><path d="M318 338c-14-16-4-26 0-42c6 16 14 26 0 42z" fill="#ffb84a"/><path d="M286 406h64l-8 20h-48z" fill="#b98a4a"/>
      <g transform="rotate(-9 190 470)">
        <path d="M70 376H290V590H70Z" fill="down(#fffaf0 #e8d6b8)"/>
        ${[404, 428, 452, 476, 500, 524].map((y, line) => `<path d="M96 ${y}${'l-3-9l11 9'.repeat(line === 5 ? 6 : 14 + (line % 3) * 2)}" fill="none" stroke="#6f8fb8" stroke-width="3"/>`).join('')}
      </g>
      <path d="M232 520C250 440 300 380 372 350C366 420 320 480 258 506Z" fill="#ffffff"/><path d="M222 536C256 460 310 400 366 356" fill="none" stroke="#9fb0c4" stroke-width="5"/>`,
  },
  'orbital-greenhouse': {
    /** The ship's mind borrows the lights of a corridor. */
    pine: `
      ${[0, 1, 2, 3, 4, 5].map((ring) => `<rect x="${ring * 30 - 10}" y="${ring * 44 - 20}" width="${420 - ring * 60}" height="${640 - ring * 88}" rx="60" fill="${ring % 2 ? '#0f2f3a' : '#0a2029'}" stroke="#9fffd0" stroke-opacity="${0.2 + ring * 0.14}" stroke-width="${6 - ring * 0.5}"/>`).join('')}
      ${glow(200, 280, 240, '#8fffca', 0.9)}
      <circle cx="200" cy="280" r="66" fill="none" stroke="#e9fff4" stroke-width="10"/><circle cx="200" cy="280" r="92" fill="none" stroke="#9fffd0" stroke-width="3" stroke-dasharray="30 12"/>
      <circle cx="200" cy="280" r="26" fill="#ffffff"/>
      <path d="M200 346V470M200 400L160 372M200 400L240 372M200 440L146 404M200 440L254 404" stroke="#c9ffe4" stroke-width="6" fill="none" stroke-linecap="round"/>
      <path d="M60 600L160 420H240L340 600Z" fill="down(#9fffd000 #9fffd055)"/>`,
  },
  'last-bus': {
    /** The mirror shows only a cap. */
    driver: `
      <path d="M0 0H400V420H0Z" fill="down(#0a1413 #2c4a40@60 #5a7f62)"/>${mist(200, 380, 500, 200, '#c9f0b0', 0.6)}
      <path d="M180 420L196 330H204L220 420Z" fill="#d7e8b0" opacity="0.6"/>${glow(130, 330, 40, '#f4ffd0', 0.9)}${glow(276, 326, 34, '#f4ffd0', 0.9)}
      <path d="M0 410H400V600H0Z" fill="down(#16241f #060a09)"/><path d="M0 410H400" stroke="#7fa878" stroke-width="4"/>
      <path d="M70 600C76 440 324 440 330 600" fill="none" stroke="#050808" stroke-width="24"/>
      <path d="M192 0h16v104h-16z" fill="#070c0b"/><rect x="44" y="96" width="312" height="164" rx="40" fill="#070c0b"/>
      <clipPath id="mirror"><rect x="58" y="110" width="284" height="136" rx="28"/></clipPath>
      <g clip-path="url(#mirror)"><path d="M58 110H342V246H58Z" fill="down(#b9e08a #5f8a58)"/>
        <path d="M70 250V196q0-18 18-18h34q18 0 18 18v54zM262 250V196q0-18 18-18h34q18 0 18 18v54z" fill="#2c4a38"/>
        <path d="M138 186C134 130 266 130 262 186C272 198 266 206 256 206H144C134 206 128 198 138 186Z" fill="#1c2c34"/>
        <path d="M150 188H250V206H150Z" fill="#d9c05a"/><path d="M146 206C180 200 220 200 254 206C246 226 154 226 146 206Z" fill="#05090a"/>
        <path d="M58 110H160L90 246H58Z" fill="#fff" opacity="0.14"/></g>`,
  },
  'harbour-gazette': {
    /** From behind, as everybody knows her: a voice and forty lines. */
    operator: `
      <path d="M0 0H400V600H0Z" fill="down(#3a2c24 #5b4432@60 #241a16)"/>
      ${scatter(5, 40, (chance, index) => {
        const x = 40 + (index % 8) * 46;
        const y = 44 + Math.floor(index / 8) * 50;
        const isLit = chance(0, 1) > 0.72;
        return `${isLit ? glow(x, y, 30, '#ffc25a', 0.9) : ''}<circle cx="${x}" cy="${y}" r="10" fill="${isLit ? '#ffe6a8' : '#1a1210'}" stroke="#b98a4a" stroke-width="3"/>`;
      })}
      <g fill="none" stroke-width="8" stroke-linecap="round"><path d="M40 94C60 260 10 340 60 460" stroke="#a8372a"/><path d="M316 144C350 260 330 360 350 470" stroke="#3f7a7c"/><path d="M362 44C300 200 390 300 330 480" stroke="#d9a650"/></g>
      <path d="M40 620C44 500 90 462 156 446V390H244V446C310 462 356 500 360 620Z" fill="#2f5a5c"/><path d="M200 446H244C310 462 356 500 360 620H250Z" fill="#000" opacity="0.2"/>
      <path d="M168 380H232V440C222 456 178 456 168 440Z" fill="#e0b08c"/>
      <path d="M112 300C104 210 150 170 200 170S296 210 288 300C286 366 250 410 200 410S114 366 112 300Z" fill="#7a3a22"/>
      <path d="M132 260C160 220 200 330 268 250M124 310C160 280 210 380 280 300M146 360C180 340 220 400 256 352" stroke="#4a2014" stroke-width="6" fill="none" stroke-linecap="round"/>
      <path d="M106 300C90 130 310 130 294 300" fill="none" stroke="#17171a" stroke-width="14"/><rect x="88" y="270" width="34" height="70" rx="15" fill="#17171a"/><rect x="278" y="270" width="34" height="70" rx="15" fill="#17171a"/>
      <path d="M294 250C300 270 300 300 294 330" stroke="#ffdf9e" stroke-width="5" fill="none"/>`,
  },
  'monkey-holiday': {
    wukong: `
      <g fill="none" stroke-width="17" stroke-linecap="round"><path d="M156 190C110 60 60 20-20 30M244 190C290 60 340 20 420 30" stroke="#a8322a"/><path d="M156 190C110 60 60 20-20 30M244 190C290 60 340 20 420 30" stroke="#ffd24f" stroke-dasharray="16 26"/></g>
      <path d="M20 620C24 500 90 450 150 436H250C310 450 376 500 380 620Z" fill="down(#ffc93f #e08a20)"/><path d="M152 370H248V450H152Z" fill="#8a4e20"/><path d="M150 430C166 470 234 470 250 430L290 452C270 520 130 520 110 452Z" fill="#d0402f"/><path d="M270 440C330 456 376 520 380 620H280Z" fill="#000" opacity="0.14"/>
      <path d="M170 500L196 620H220L226 500Z" fill="#d0402f"/>
      <circle cx="88" cy="296" r="34" fill="#8a4e20"/><circle cx="88" cy="296" r="18" fill="#f0b483"/><circle cx="312" cy="296" r="34" fill="#7a4018"/><circle cx="312" cy="296" r="18" fill="#d99468"/>
      <path d="M96 270C90 150 310 150 304 270L326 318L300 322L310 362L276 358C250 420 150 420 124 358L90 362L100 322L74 318Z" fill="down(#c9803a #9a5a26)"/>
      <path d="M200 254C222 214 290 226 286 288C284 350 250 396 200 396S116 350 114 288C110 226 178 214 200 254Z" fill="#ffd9ad"/>
      <path d="M206 250C236 220 290 230 286 288C284 350 250 396 208 396C214 370 210 350 216 330C208 310 200 280 206 250Z" fill="#e8a878" opacity="0.6"/>
      <path d="M138 292q22 18 44 0M218 292q22 18 44 0" fill="none" stroke="#5d2a18" stroke-width="8" stroke-linecap="round"/><path d="M188 326q12 10 24 0" fill="none" stroke="#a8603a" stroke-width="6" stroke-linecap="round"/>
      <path d="M160 352q40 26 80 0" fill="none" stroke="#5d2a18" stroke-width="7" stroke-linecap="round"/><circle cx="140" cy="330" r="14" fill="#f2906a" opacity="0.6"/><circle cx="260" cy="330" r="14" fill="#f2906a" opacity="0.6"/>
      <path d="M92 244C140 206 260 206 308 244L304 214C260 176 140 176 96 214Z" fill="#ffe07a"/><path d="M200 178l16 22l-16 20l-16-20z" fill="#d0402f"/>
      <path d="M348 620V330" stroke="#c23a2c" stroke-width="18"/><path d="M348 330v44" stroke="#ffd24f" stroke-width="22"/>`,
    demon: `
      <path d="M110 210C30 170 20 70 74 20C78 90 120 120 160 150ZM290 210C370 170 380 70 326 20C322 90 280 120 240 150Z" fill="across(#fff3d0 #d9b87a)"/>
      <path d="M10 620C10 490 90 440 150 430H250C310 440 390 490 390 620Z" fill="#4a4488"/>
      <path d="M30 560C10 460 80 420 150 440C166 500 130 560 90 580ZM370 560C390 460 320 420 250 440C234 500 270 560 310 580Z" fill="down(#f2f6fa #8fa3bb)"/><path d="M150 440H250L270 620H130Z" fill="across(#b9c7d6 #ffffff@45 #8fa3bb)"/>
      <path d="M200 450V620M136 520H264" stroke="#5a6a88" stroke-width="5"/>
      <path d="M96 290C90 170 140 130 200 130S310 170 304 290C300 380 260 430 200 430S100 380 96 290Z" fill="down(#8278cc #5a50a0)"/><path d="M204 130C264 132 308 176 304 290C300 380 260 430 206 430C220 380 200 340 214 310C200 260 208 200 204 130Z" fill="#2a2450" opacity="0.35"/>
      <circle cx="156" cy="278" r="34" fill="#fffbe0"/><circle cx="246" cy="278" r="34" fill="#fffbe0"/><circle cx="166" cy="284" r="13" fill="#2a2450"/><circle cx="252" cy="284" r="13" fill="#2a2450"/>
      <path d="M114 226q30-28 62-14M226 212q34-12 60 16" stroke="#2a2450" stroke-width="13" fill="none" stroke-linecap="round"/>
      <path d="M150 366q14-14 26 0t26 0t26 0t26 0" fill="none" stroke="#2a2450" stroke-width="8" stroke-linecap="round"/><path d="M160 364l8 24l10-22zM238 364l-8 24l-10-22z" fill="#fffbe0"/>
      <path d="M306 200c10 20 16 26 6 38c-14-4-16-18-6-38z" fill="#b9ecff"/>`,
  },
  'fox-night-school': {
    umbrella: `
      ${stars(8, 60, { width: 400, bottom: 500 })}
      <path d="M200 130V520q0 46-44 40" fill="none" stroke="#5a3a2c" stroke-width="18" stroke-linecap="round"/>
      <path d="M20 360C30 190 150 100 200 84C250 100 370 190 380 360C350 330 312 330 290 362C262 330 224 330 200 362C176 330 138 330 110 362C88 330 50 330 20 360Z" fill="across(#b08ad0 #7c5aa8@52 #4a3270)"/>
      <path d="M200 84C150 150 120 250 110 362M200 84C250 150 280 250 290 362M200 84V362" fill="none" stroke="#34204c" stroke-width="6"/>
      <g fill="#ffe9a8"><path d="M66 292l26-12l6 24l-22 10zM322 250l20 16l-18 16l-12-16zM262 170l16 10l-12 14z"/></g>${glow(82, 296, 50, '#ffe9a8', 0.8)}${glow(324, 266, 50, '#ffe9a8', 0.8)}
      <path d="M140 262q22-16 44 0M216 262q22-16 44 0" fill="none" stroke="#241436" stroke-width="9" stroke-linecap="round"/><circle cx="164" cy="268" r="9" fill="#241436"/><circle cx="238" cy="268" r="9" fill="#241436"/>
      <path d="M132 236l46 10M268 236l-46 10" stroke="#241436" stroke-width="9" stroke-linecap="round"/><path d="M182 312q18-12 36 0" fill="none" stroke="#241436" stroke-width="8" stroke-linecap="round"/>
      <path d="M188 62h24v30h-24z" fill="#5a3a2c"/>`,
  },
};
