/*
 * Holds ready-made SVG drawings of food and of places to eat, keyed by the words that a subject
 * has to contain. The strings are put together once, when the module loads, from the shared parts
 * and hand-written shapes. drawPhoto.ts merges them with the other scene tables, and drawScene
 * wraps the chosen one in an svg element of 480 by 270 units. A scene is thus a fragment without a
 * root element of its own. Later shapes cover earlier ones, so each scene starts with its backdrop
 * and works towards the front.
 */
import { backdrop, ground, steam, sun, tree } from './parts.ts'

/**
 * Draws a cup on a white saucer at a fixed place, centred on x 240 with its rim at y 106. The
 * handle is an open stroke that starts at x 296 and ends at x 292, and the body reaches to x 304.
 * The body therefore has to come after the handle to hide both ends, and the drink comes last to
 * lie over the rim. To move or shrink the cup, wrap it in a transformed group as 'two coffees'
 * does: with scale .62 and a shift of 32, its centre lands at 240 * .62 + 32 = 180.8.
 */
const cup = (colour: string) => `
  <ellipse cx="240" cy="216" rx="92" ry="13" fill="#fff"/>
  <path d="M296 128h20q26 0 26 24t-26 26h-24" fill="none" stroke="${colour}" stroke-width="13"/>
  <path d="M176 106h128v52q0 54-46 54h-36q-46 0-46-54z" fill="${colour}"/>
  <ellipse cx="240" cy="106" rx="64" ry="13" fill="#6b4026"/>`

/**
 * Keys must be lower case, because findScene lowercases the subject and looks for the key inside
 * it. It takes the first hit, so if a subject contains two of these keys, the upper one wins:
 * 'night canteen' beats 'soup station'. A key that ACTIVITIES also has would get its drawing from
 * there. Keep the main motif between x 105 and 375, the middle square that tiles show. Goods stand
 * on the upper edge of a stroke, not on its centre: the first shelf in 'market' is at y 96 with
 * width 10, so the goods on it end at y 91.
 */
export const FOOD = {
  'winter menu': `${backdrop('#9fc3de', '#dcebf5')}${ground('#7c9dbb')}${steam(240, 104)}
    <g fill="#fff"><circle cx="130" cy="60" r="5"/><circle cx="170" cy="110" r="4"/><circle cx="330" cy="50" r="6"/>
      <circle cx="350" cy="118" r="4"/><circle cx="60" cy="90" r="6"/><circle cx="420" cy="80" r="5"/></g>
    <path d="M136 126h208q0 90-76 98h-56q-76-8-76-98z" fill="#d9543f"/>
    <ellipse cx="240" cy="126" rx="104" ry="20" fill="#f4ead9"/><ellipse cx="240" cy="128" rx="90" ry="14" fill="#f0a03c"/>
    <g fill="#5a9a3c"><circle cx="210" cy="126" r="5"/><circle cx="252" cy="131" r="6"/><circle cx="284" cy="125" r="4"/></g>`,

  breakfast: `${backdrop('#fbe3c0', '#fdf3e1')}${ground('#d79c62')}${steam(184, 112)}
    <path d="M222 134h10q22 0 22 20t-22 20h-8" fill="none" stroke="#3f8fbf" stroke-width="10"/>
    <path d="M140 118h88v44q0 40-30 40h-28q-30 0-30-40z" fill="#3f8fbf"/><ellipse cx="184" cy="118" rx="44" ry="9" fill="#6b4026"/>
    <ellipse cx="314" cy="204" rx="66" ry="12" fill="#fff"/>
    <path d="M254 196q2-48 60-50 58 2 60 50-16 4-24-8-14-14-36-14t-36 14q-8 12-24 8z" fill="#e0983f"/>
    <path d="M284 154l10 24M314 148v26M344 154l-10 24" stroke="#b56d23" stroke-width="5" stroke-linecap="round"/>`,

  cook: `${backdrop('#f6c9b6', '#fbe7dc')}${ground('#b5583f', 50)}
    <path d="M184 196V128q-42-4-40-40 4-36 44-32 16-32 52-32t52 32q40-4 44 32 2 36-40 40v68z" fill="#fff"/>
    <path d="M184 176h112v34H184z" fill="#e6edf2"/>
    <path d="M214 100v58M240 92v66M266 100v58" stroke="#dbe4ea" stroke-width="5" stroke-linecap="round"/>`,

  orangery: `${backdrop('#8fd0e6', '#e3f5ee')}${sun(330, 50)}${ground('#86bd6c', 50)}
    <path d="M120 224V120Q240 10 360 120v104z" fill="#fff" opacity=".55"/>
    ${tree(190, 224, 1.2)}${tree(290, 224, 1.2)}
    <g fill="#f28c1e"><circle cx="176" cy="148" r="7"/><circle cx="204" cy="160" r="7"/><circle cx="190" cy="136" r="6"/>
      <circle cx="276" cy="158" r="7"/><circle cx="304" cy="150" r="7"/><circle cx="292" cy="172" r="6"/></g>
    <path d="M120 224V120Q240 10 360 120v104zM120 120h240M240 66v158M180 84v140M300 84v140" fill="none" stroke="#3c7f6d" stroke-width="6"/>`,

  grill: `${backdrop('#f9b27c', '#fde3c4')}${ground('#4f8fae', 70)}
    <path d="M196 196l-26 60M284 196l26 60" stroke="#39414d" stroke-width="9"/>
    <path d="M196 122q-10-24 8-44 2 18 14 18-4-34 22-54 0 26 16 36 8-8 8-18 28 30 8 62z" fill="#ee5b2b"/>
    <path d="M138 126h204q-6 80-102 80T138 126z" fill="#39414d"/><path d="M128 120h224v12H128z" fill="#6d7a88"/>
    <g stroke="#c98b4e" stroke-width="5"><path d="M150 112h90M246 112h90"/></g>
    <g fill="#b0432f"><rect x="162" y="99" width="22" height="22" rx="6"/><rect x="262" y="99" width="22" height="22" rx="6"/></g>
    <g fill="#74a840"><rect x="188" y="99" width="18" height="22" rx="6"/><rect x="288" y="99" width="18" height="22" rx="6"/></g>
    <g fill="#f2c230"><rect x="210" y="99" width="20" height="22" rx="6"/><rect x="310" y="99" width="20" height="22" rx="6"/></g>`,

  'garden kitchen': `${backdrop('#cfe6c3', '#eef6e4')}${ground('#a9713f', 64)}
    <rect x="126" y="150" width="228" height="76" rx="14" fill="#d8a66c"/>
    <path d="M158 96q52-12 60 90-46-12-60-90z" fill="#ee7f27"/><path d="M160 98q-24-14-26-40 20 6 24 24 2-22 20-30 4 28-18 46z" fill="#4f9a3f"/>
    <circle cx="264" cy="160" r="34" fill="#dc4331"/><path d="M264 130l-16 6 10-12-4-10 10 6 10-6-4 10 10 12z" fill="#3f8a3a"/>
    <path d="M318 196q-30-40 4-104 40 60 12 104z" fill="#5e3a78"/><path d="M322 94l-12 14h26z" fill="#4f9a3f"/>`,

  'yard canteen': `${backdrop('#f3d9a6', '#faf0d8')}
    <rect x="112" y="52" width="256" height="172" rx="18" fill="#b4553c"/><rect x="124" y="64" width="232" height="148" rx="12" fill="#c96a4c"/>
    <circle cx="210" cy="140" r="62" fill="#fff"/><circle cx="210" cy="140" r="45" fill="#eef1f3"/>
    <path d="M176 128q20-26 44-16 6 22-14 34-24 4-30-18z" fill="#8a4f2b"/><circle cx="236" cy="134" r="13" fill="#f0b63a"/>
    <path d="M192 158h48q-6 18-24 18t-24-18z" fill="#5fa043"/>
    <path d="M296 88h40l-6 46h-28z" fill="#8fcbe2"/><path d="M294 156v46M306 156v46M300 170v34M330 156v48" stroke="#eef1f3" stroke-width="6" stroke-linecap="round"/>`,

  'night canteen': `${backdrop('#1f2a52', '#46568f')}${ground('#172040', 46)}
    <path d="M330 36a26 26 0 1 0 22 40 24 24 0 0 1-22-40z" fill="#fbe7a1"/>
    <g fill="#fff"><circle cx="140" cy="44" r="2.500"/><circle cx="210" cy="30" r="2"/><circle cx="270" cy="56" r="2.500"/><circle cx="60" cy="70" r="3"/></g>
    <rect x="128" y="92" width="224" height="134" fill="#7a4f3a"/><rect x="144" y="122" width="192" height="62" fill="#ffd778"/>
    <path d="M120 92h240v26q-20 16-40 0-20 16-40 0-20 16-40 0-20 16-40 0-20 16-40 0-20 16-40 0z" fill="#e2573f"/>
    <rect x="136" y="180" width="208" height="12" fill="#5a3727"/>
    <path d="M172 156h30v14q0 10-15 10t-15-10zM278 156h30v14q0 10-15 10t-15-10z" fill="#fff"/><circle cx="240" cy="150" r="13" fill="#c98d63"/><path d="M218 181q2-20 22-20t22 20z" fill="#fff"/>`,

  'soup station': `${backdrop('#f7d48b', '#fdf0cf')}${ground('#7b5a46', 56)}${steam(240, 82)}
    <rect x="152" y="112" width="176" height="112" rx="16" fill="#7f8fa0"/><rect x="152" y="112" width="60" height="112" rx="16" fill="#98a7b6"/>
    <path d="M140 92h200v22H140z" fill="#5f6e7e"/><circle cx="240" cy="86" r="11" fill="#39414d"/>
    <path d="M152 142h-24v30h24M328 142h24v30h-24" fill="none" stroke="#5f6e7e" stroke-width="10"/>`,

  'coffee corner': `${backdrop('#bfe0d6', '#e7f4ef')}${ground('#a06a43')}${steam(240, 90)}${cup('#e4573d')}
    <path d="M240 160c-9-14-27-2-18 12l18 17 18-17c9-14-9-26-18-12z" fill="#fff"/>`,

  'two coffees': `${backdrop('#f6d5c2', '#fdf1ea')}${ground('#8d5a3f')}
    <g transform="translate(32 78) scale(.62)">${cup('#2f7f8f')}</g><g transform="translate(152 78) scale(.62)">${cup('#f2b632')}</g>
    <circle cx="240" cy="72" r="36" fill="#e4573d"/><path d="M224 72h32M240 56v32" stroke="#fff" stroke-width="8" stroke-linecap="round"/>`,

  weaver: `${backdrop('#d8cbe8', '#f1ebf7')}${ground('#6a5a86', 54)}
    <path d="M186 78h108l-13 150h-82z" fill="#f7f1e6"/><path d="M178 58h124v24H178zM190 46h100v14H190z" fill="#4a3426"/>
    <path d="M190 122h100l-6 62h-88z" fill="#b5794a"/>
    <path d="M224 153q16-26 32 0-16 26-32 0z" fill="#4a2f1d"/><path d="M226 153q14-8 28 0" stroke="#b5794a" stroke-width="3" fill="none"/>`,

  bakery: `${backdrop('#fbe0b8', '#fff4e0')}${ground('#9b6238', 56)}
    <path d="M118 214q-14-74 58-80 74-4 66 80z" fill="#c97c34"/><path d="M146 152l16 28M176 146l14 30M206 150l10 28" stroke="#f3cf96" stroke-width="8" stroke-linecap="round"/>
    <path d="M232 214q-4-52 64-56t70 56z" fill="#e0a050"/><path d="M262 176l14 20M292 170l12 22M322 174l10 20" stroke="#fbe6c0" stroke-width="7" stroke-linecap="round"/>
    <path d="M212 124l100-80q22-10 28 10 2 12-10 20l-98 66z" fill="#d48d3f"/><path d="M252 100l18 10M278 80l18 10M304 60l16 10" stroke="#f8dcab" stroke-width="6" stroke-linecap="round"/>`,

  market: `${backdrop('#cfe3f2')}<rect x="112" y="26" width="256" height="220" rx="6" fill="#fff"/>
    <path d="M112 96h256M112 168h256M112 240h256" stroke="#8fa6b8" stroke-width="10"/>
    <g fill="#e4573d"><rect x="128" y="50" width="26" height="41" rx="3"/><rect x="276" y="193" width="78" height="42" rx="3"/></g>
    <g fill="#f2b632"><rect x="160" y="42" width="30" height="49" rx="3"/><circle cx="142" cy="150" r="13"/><circle cx="170" cy="150" r="13"/><circle cx="156" cy="130" r="13"/></g>
    <g fill="#4f9a5f"><path d="M206 91V58l6-12h10l6 12v33zM236 91V58l6-12h10l6 12v33z"/><circle cx="216" cy="150" r="14"/><circle cx="246" cy="150" r="14"/></g>
    <g fill="#3f7fb5"><rect x="272" y="56" width="36" height="35" rx="3"/><rect x="314" y="56" width="36" height="35" rx="3"/><rect x="128" y="187" width="44" height="48" rx="3"/></g>
    <g fill="#a9713f"><path d="M278 163q0-26 34-26t34 26zM184 235q0-34 38-34t38 34z"/></g>`,

  juice: `${backdrop('#fbd5a0', '#fff1d6')}${ground('#3d8f7f', 52)}
    <path d="M216 80l22-48" stroke="#e4573d" stroke-width="8" stroke-linecap="round"/>
    <path d="M160 76h100l-12 152h-76z" fill="#fff" opacity=".7"/><path d="M164 106h92l-10 116h-72z" fill="#f59320"/>
    <circle cx="306" cy="182" r="44" fill="#f59320"/><circle cx="306" cy="182" r="36" fill="#ffc766"/>
    <path d="M306 146v72M270 182h72M281 157l50 50M331 157l-50 50" stroke="#f59320" stroke-width="4"/>`,

  'tea room': `${backdrop('#e3ead2', '#f6f8ec')}${ground('#c18d62', 56)}${steam(160, 112)}
    <path d="M292 150h18q34 0 34 28t-34 28h-24" fill="none" stroke="#5f8f7d" stroke-width="11"/>
    <path d="M172 158l-38-38 14-8 34 22" fill="#5f8f7d"/><path d="M168 166q2-50 66-50t66 50q0 56-40 58h-52q-40-2-40-58z" fill="#5f8f7d"/>
    <path d="M200 122q34-22 68 0z" fill="#47705f"/><circle cx="234" cy="104" r="9" fill="#47705f"/>
    <path d="M234 196q-26-16-12-38 26 8 12 38zM238 196q0-26 22-30 6 24-22 30z" fill="#d5e8c3"/>`,

  'ice cream': `${backdrop('#a9dff0', '#f9e6ef')}
    <path d="M186 132h108l-54 122z" fill="#dfa257"/><path d="M204 134l52 82M232 134l38 54M276 134l-52 82M248 134l-38 54" stroke="#b87a33" stroke-width="4"/>
    <circle cx="208" cy="106" r="36" fill="#f28aa8"/><circle cx="272" cy="106" r="36" fill="#f6e3b4"/><circle cx="240" cy="62" r="36" fill="#8fcf9f"/>
    <path d="M178 130q14 16 28 2 16 16 34 2 18 14 34 0 16 12 28-4z" fill="#fff" opacity=".6"/><circle cx="248" cy="26" r="10" fill="#d6363f"/>`,

  catering: `${backdrop('#d5dcef', '#eff2fa')}${ground('#aab5cf', 62)}
    <path d="M138 194a102 96 0 0 1 204 0z" fill="#8d9db1"/><path d="M164 180q8-54 54-66" fill="none" stroke="#dfe6ee" stroke-width="9" stroke-linecap="round"/>
    <circle cx="240" cy="90" r="12" fill="#6d7e93"/><rect x="120" y="194" width="240" height="14" rx="7" fill="#6d7e93"/>`,
}
