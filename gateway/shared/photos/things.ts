/*
 * Holds ready-made SVG drawings of objects, signs and rooms, keyed by words from the subject of a
 * photo. drawPhoto.ts puts this table first when it merges the scene tables, so its keys are tried
 * before those for buildings, food and activities. The strings are built once, on load, and later
 * shapes cover earlier ones. Lettering, such as the digits on the thermostat, is drawn as paths:
 * drawPhoto turns system fonts off, so SVG text could not count on a font.
 */
import { backdrop, ground } from './parts.ts'

/**
 * Draws one bin centred on x. The second rectangle over the lid has no fill of its own, so it is
 * black by default, and at an opacity of .2 it darkens whatever colour was passed. The sign is SVG
 * with its origin at (x, 170), the middle of the front, and should be drawn around (0, 0). It
 * inherits white unless it sets its own fill. Lids are 74 wide, so the centres 156, 240 and 324 in
 * 'waste' leave gaps of 10, and the row spans x 119 to 361, within the square that tiles show.
 */
const bin = (x: number, colour: string, sign: string) => `
  <path d="M${x - 32} 122h64l-7 104h-50z" fill="${colour}"/><rect x="${x - 37}" y="106" width="74" height="16" rx="5" fill="${colour}"/>
  <rect x="${x - 37}" y="106" width="74" height="16" rx="5" opacity=".2"/><g fill="#fff" transform="translate(${x} 170)">${sign}</g>`

/**
 * Order and wording of the keys decide which drawing a subject gets. "Quiet zones in the
 * workplace" shows the workplace, since that key comes earlier, and "Breakfast in room 312" shows
 * the room, since this table precedes FOOD. Keys match anywhere in the lowercased subject, even
 * inside longer words, so a short key catches more than a phrase like 'map of'. Use the backdrop
 * once per scene, because its gradient has a fixed id. Shapes may run past the canvas, as the
 * roads in 'map of' do, and are cut off there. The ribs of the radiator start 28 apart and are 24
 * wide, which leaves gaps of 4.
 */
export const THINGS = {
  lockers: `${backdrop('#f6dfb5', '#fdf4e1')}${ground('#c9a274', 40)}<rect x="122" y="36" width="236" height="196" rx="8" fill="#2f5f8f"/>
    <g fill="#4f8cc4"><rect x="132" y="46" width="66" height="84"/><rect x="206" y="46" width="66" height="38"/><rect x="206" y="92" width="66" height="38"/>
      <rect x="282" y="46" width="66" height="84"/><rect x="132" y="138" width="66" height="84"/><rect x="282" y="138" width="66" height="84"/></g>
    <rect x="206" y="138" width="66" height="84" fill="#16344f"/><rect x="214" y="174" width="50" height="46" fill="#d8a066"/><path d="M239 174v46" stroke="#b87a3d" stroke-width="7"/>
    <path d="M272 138l30 12v82l-30-10z" fill="#6fa8d8"/><g fill="#f2c230"><circle cx="188" cy="88" r="4"/><circle cx="188" cy="180" r="4"/><circle cx="292" cy="88" r="4"/></g>`,

  waste: `${backdrop('#d6ecd2', '#f2f9ef')}${ground('#9db59a', 50)}
    ${bin(156, '#3f8fbf', '<path d="M-12-18h16l8 8v28h-24z"/>')}${bin(240, '#f0b02c', '<path d="M-5-22h10v10l6 8v24h-22V-4l6-8z"/>')}
    ${bin(324, '#4f9a5f', '<path d="M-14 14q-6-34 30-34 4 36-30 34z"/>')}`,

  workplace: `${backdrop('#dfe3f4', '#f5f6fc')}${ground('#b7a18a', 40)}<path d="M112 172h256v12H112zM132 184v48M348 184v48" fill="#a66d45" stroke="#a66d45" stroke-width="8"/>
    <rect x="176" y="70" width="128" height="84" rx="7" fill="#2f3f52"/><rect x="184" y="78" width="112" height="68" fill="#fff"/><path d="M240 154v18M216 170h48" stroke="#2f3f52" stroke-width="9"/>
    <circle cx="212" cy="112" r="14" fill="#e4573d"/><circle cx="240" cy="112" r="14" fill="#f2b632"/><circle cx="268" cy="112" r="14" fill="#4f9a5f"/>
    <path d="M324 172v-20h24v20z" fill="#e4573d"/><path d="M336 152q-26-18-14-42 20 12 14 42 2-26 22-30 2 22-22 30z" fill="#4f9a5f"/>
    <path d="M134 172l14-52 22-18" fill="none" stroke="#5b6b7c" stroke-width="6"/><path d="M158 92l28 20-24 8z" fill="#5b6b7c"/>`,

  'quiet zones': `${backdrop('#cbd3f0', '#eef0fb')}<path d="M160 166v-26a80 80 0 0 1 160 0v26" fill="none" stroke="#39414d" stroke-width="14"/>
    <rect x="140" y="146" width="42" height="72" rx="18" fill="#5f6fc4"/><rect x="298" y="146" width="42" height="72" rx="18" fill="#5f6fc4"/>
    <path d="M212 132h30l-30 38h30M252 96h20l-20 26h20" fill="none" stroke="#5f6fc4" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`,

  calm: `${backdrop('#cfdde8', '#eef4f8')}${ground('#a9b7c4', 46)}<circle cx="334" cy="66" r="40" fill="#ffe9ac" opacity=".6"/>
    <path d="M334 84v146M314 230h40" stroke="#5b6b7c" stroke-width="6"/><path d="M318 46h32l14 38h-60z" fill="#f2b632"/>
    <rect x="148" y="88" width="124" height="112" rx="34" fill="#3d7f86"/><rect x="130" y="140" width="38" height="76" rx="17" fill="#2f666d"/><rect x="252" y="140" width="38" height="76" rx="17" fill="#2f666d"/>
    <rect x="164" y="162" width="92" height="50" rx="12" fill="#4f98a0"/><rect x="184" y="118" width="50" height="46" rx="10" fill="#f4d9a8" transform="rotate(-8 209 141)"/>`,

  guide: `${backdrop('#c6e3ef', '#eef8fb')}${ground('#8fbf7d', 46)}<path d="M240 40v196" stroke="#7a5238" stroke-width="13" stroke-linecap="round"/>
    <path d="M150 58h140l24 21-24 21H150z" fill="#e4573d"/><path d="M330 112H190l-24 21 24 21h140z" fill="#2f7fbf"/><path d="M160 166h126l22 19-22 19H160z" fill="#4f9a5f"/>
    <path d="M172 79h90M212 133h92M182 185h78" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".85"/>`,

  'fire drill': `${backdrop('#e3e8ea')}<rect x="120" y="54" width="240" height="150" rx="12" fill="#1f8f5a"/>
    <path d="M274 74h62v112h-62z" fill="#fff"/><circle cx="214" cy="88" r="13" fill="#fff"/>
    <path d="M210 110l-16 38 26 12-8 30M194 148l-14 26h-26M208 114l30 18 20-8M204 112l-26 8-10 20" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>`,

  'map of': `${backdrop('#e8ecdf')}<rect x="300" y="20" width="130" height="80" rx="12" fill="#b9dba4"/><rect x="60" y="150" width="90" height="60" rx="12" fill="#b9dba4"/>
    <path d="M-10 250Q160 170 240 214T490 170" fill="none" stroke="#a9d3ea" stroke-width="36"/>
    <path d="M90-10l40 290M206-10l40 290M350-10l40 290M-10 66l500-30M-10 148l500-30" stroke="#fff" stroke-width="13"/>
    <path d="M240 160q-36-44-36-70a36 36 0 0 1 72 0q0 26-36 70z" fill="#d9482f"/><circle cx="240" cy="90" r="13" fill="#fff"/>`,

  radiator: `${backdrop('#f1e2cf', '#f9f1e6')}${ground('#b98a5f', 36)}<rect x="146" y="20" width="188" height="62" fill="#a9d8ec"/><path d="M138 82h204v9H138zM240 20v62" fill="#fff" stroke="#fff" stroke-width="5"/>
    <g fill="#fff" stroke="#c5ccd3" stroke-width="4">${[0, 1, 2, 3, 4, 5, 6].map(rib => `<rect x="${136 + rib * 28}" y="112" width="24" height="104" rx="10"/>`).join('')}</g>
    <path d="M332 198h26v36" fill="none" stroke="#9aa5b0" stroke-width="8"/><circle cx="344" cy="198" r="11" fill="#e4573d"/>`,

  thermostat: `${backdrop('#d3dde8', '#e9eff5')}<rect x="152" y="47" width="176" height="176" rx="30" fill="#fff"/><circle cx="240" cy="135" r="68" fill="#2f3f52"/>
    <path d="M194 171a58 58 0 1 1 92 0" fill="none" stroke="#5b6b7c" stroke-width="8" stroke-linecap="round"/><path d="M194 171a58 58 0 0 1-8-56" fill="none" stroke="#4fb0e0" stroke-width="8" stroke-linecap="round"/>
    <path d="M218 112v48M242 112v24h22M264 112v48" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/><circle cx="282" cy="112" r="5" fill="none" stroke="#fff" stroke-width="3"/>`,

  'bicycle pump': `${backdrop('#dbe6cf', '#f1f6ea')}${ground('#8d9a82', 46)}<path d="M180 48h100" stroke="#39414d" stroke-width="17" stroke-linecap="round"/><path d="M230 50v60" stroke="#aeb8c2" stroke-width="10"/>
    <rect x="212" y="100" width="36" height="116" rx="6" fill="#e4573d"/><path d="M186 220h88" stroke="#39414d" stroke-width="13" stroke-linecap="round"/>
    <path d="M246 202q64 10 66-44t30-46" fill="none" stroke="#39414d" stroke-width="7"/><circle cx="230" cy="190" r="13" fill="#fff"/>`,

  carpet: `${backdrop('#c7a27c', '#b58e67')}<path d="M108 66l250-14 22 168-282 8z" fill="#8f3e4d"/><path d="M130 86l210-12 16 128-236 6z" fill="none" stroke="#f0cf9c" stroke-width="7"/>
    <path d="M240 104l44 38-42 38-46-36z" fill="#f0cf9c"/><path d="M282 158q40-22 52 6t-24 32-52-4 24-34z" fill="#4a2230" opacity=".75"/>`,

  'room 312': `${backdrop('#d9e0ee', '#f1f4fa')}${ground('#b08a68', 40)}<rect x="190" y="28" width="100" height="58" fill="#f6b98a"/><path d="M190 72l30-24 26 20 18-12 26 20v10H190z" fill="#5f7fa8"/>
    <rect x="122" y="104" width="236" height="84" rx="12" fill="#7a4f3a"/><rect x="142" y="126" width="86" height="42" rx="12" fill="#fff"/><rect x="252" y="126" width="86" height="42" rx="12" fill="#fff"/>
    <path d="M122 164h236v52H122z" fill="#3f7fb5"/><path d="M122 164h236v15H122z" fill="#eaf1f8"/><path d="M132 216v18M348 216v18" stroke="#5a3727" stroke-width="11"/>`,

  gift: `${backdrop('#e7d3ee', '#f8f0fb')}${ground('#9a7fb0', 50)}<rect x="154" y="128" width="172" height="98" fill="#f2b632"/><rect x="142" y="98" width="196" height="36" rx="5" fill="#e4a21f"/>
    <path d="M240 98v128" stroke="#d6363f" stroke-width="24"/><path d="M240 96q-60-4-56-34t56 34q60-4 56-34t-56 34z" fill="none" stroke="#d6363f" stroke-width="13"/>`,
}
