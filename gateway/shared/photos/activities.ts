/*
 * Holds SVG drawings of activities, keyed by subject. Each is a string of shapes that starts with
 * a backdrop and adds no svg element of its own, so its user has to supply one. General parts such
 * as the sun, trees and people are imported, while `bicycle` and `cross` hold what several
 * drawings here repeat. SVG paints later shapes over earlier ones, so each string runs from the
 * background to the front. The coordinates assume an area 480 wide and 270 high, and the strings
 * are put together once, when the module loads.
 */
import { backdrop, ground, person, sun, tree } from './parts.ts'

/**
 * The position is fixed, so drawings arrange their other shapes around it: with their strokes, the
 * wheels cover x from 130 to 350 and y from 132 to 224. The outer group turns filling off, as SVG
 * would otherwise fill the wheels and frame with black. The paths move by relative steps that must
 * end at the wheels: the fork starts at 278, 96 and moves by 26, 82 to reach 304, 178, the centre
 * of the front wheel. Moving a wheel means changing these paths too.
 */
const bicycle = `
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <g stroke="#2f3f52" stroke-width="8"><circle cx="176" cy="178" r="42"/><circle cx="304" cy="178" r="42"/></g>
    <path d="M176 178l36-60h74l-52 60zM206 104l28 74M278 96l26 82" stroke="#e4573d" stroke-width="8"/>
    <path d="M192 102h30M278 96l24-8" stroke="#2f3f52" stroke-width="9"/>
  </g><circle cx="234" cy="178" r="9" fill="#2f3f52"/>`

/**
 * `x` and `y` are the centre, and `size` is the length of one arm, so the cross is twice as wide
 * as `size`. With 244, 160 and 24, the first line runs from x 220 to 268 and the second from y 136
 * to 184, both 18 thick. The thickness grows with the size, which keeps the proportions.
 */
const cross = (x: number, y: number, size: number, colour: string) =>
  `<path d="M${x - size} ${y}h${2 * size}M${x} ${y - size}v${2 * size}" stroke="${colour}" stroke-width="${size * 0.75}"/>`

/**
 * The three bicycle drawings differ only in what surrounds the shared bicycle. In `films`, the row
 * of seats comes from a list of x positions: heads at an even index sit at y 188 and those at an
 * odd one at 182, and seats 46 wide at steps of 54 leave gaps of 8. `join('')` is needed there,
 * because an array inside a template would put commas between the shapes. In `rooftop`, the
 * planters come after the trees, so that they cover the foot of each one.
 */
export const ACTIVITIES = {
  yoga: `${backdrop('#f9c9a8', '#fdeedd')}${sun(240, 92, '#ffb35c')}${ground('#86b98f', 56)}
    <rect x="124" y="218" width="232" height="14" rx="7" fill="#6b5aa6"/>
    <path d="M156 214q4-22 60-26h48q56 4 60 26-44 10-84 0-40 10-84 0z" fill="#2f5f7f"/>
    <path d="M208 192q-4-72 32-74 36 2 32 74z" fill="#e4573d"/>
    <path d="M216 132q-34 26-44 66M264 132q34 26 44 66" fill="none" stroke="#c98d63" stroke-width="11" stroke-linecap="round"/>
    <circle cx="240" cy="94" r="21" fill="#c98d63"/><path d="M218 92q2-24 22-24t22 24q-22-8-44 0z" fill="#3a2a22"/><circle cx="240" cy="64" r="10" fill="#3a2a22"/>`,

  stars: `${backdrop('#141d45', '#4a4f93')}
    <g fill="#fff"><circle cx="130" cy="50" r="3"/><circle cx="176" cy="92" r="2.500"/><circle cx="206" cy="36" r="4"/><circle cx="300" cy="30" r="3"/>
      <circle cx="352" cy="102" r="3"/><circle cx="60" cy="80" r="3"/><circle cx="420" cy="50" r="3"/><circle cx="262" cy="66" r="2.500"/></g>
    <path d="M336 40l5 13 14 1-11 9 4 13-12-8-12 8 4-13-11-9 14-1z" fill="#ffd86b"/>
    <path d="M0 270v-42h60v-20h50v26h270v-30h50v22h50v44z" fill="#0f1633"/>
    <path d="M220 158l-34 78M226 158v78M232 158l36 78" stroke="#c3cbe0" stroke-width="7" stroke-linecap="round"/>
    <path d="M156 160l122-76 18 30-124 74z" fill="#e8edf6"/><path d="M272 80l14-9 25 42-15 9z" fill="#e4573d"/><path d="M156 160l-14 9 16 28 14-9z" fill="#8f9cc0"/>`,

  'bicycle repair': `${backdrop('#d4e7ee', '#f1f8fa')}${ground('#aebcc4', 50)}
    <rect x="128" y="26" width="224" height="52" rx="6" fill="#d8a66c"/>
    <path d="M160 40v26M150 40h20" stroke="#5b6b7c" stroke-width="8"/><circle cx="214" cy="52" r="11" fill="none" stroke="#5b6b7c" stroke-width="7"/>
    <path d="M252 40l24 24" stroke="#e0a021" stroke-width="9"/><path d="M310 38v28" stroke="#2f7fbf" stroke-width="11" stroke-linecap="round"/>${bicycle}`,

  'for your bicycle': `${backdrop('#fbd9be', '#fff1e4')}${ground('#c9b49c', 50)}${bicycle}
    <circle cx="316" cy="74" r="34" fill="#3f9a63"/><path d="M300 75l12 12 20-24" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`,

  'bicycle workshop': `${backdrop('#cfe6d6', '#eef7f0')}${ground('#8aa396', 50)}${bicycle}
    <path d="M110 24h260v26H110z" fill="#3f7f63"/><path d="M334 56l-16 28h14l-6 26 24-34h-16l8-20z" fill="#f2b632"/>`,

  blood: `${backdrop('#f9d3d3', '#fdeeee')}
    <path d="M240 34q72 88 72 132a72 72 0 0 1-144 0q0-44 72-132z" fill="#d6363f"/>
    <path d="M190 168q2 38 38 46" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".6"/>${cross(244, 160, 24, '#fff')}`,

  'first aid': `${backdrop('#cde9e0', '#eef8f5')}${ground('#7fb3a3', 50)}
    <path d="M204 92V72q0-12 12-12h48q12 0 12 12v20" fill="none" stroke="#a32c33" stroke-width="11"/>
    <rect x="136" y="88" width="208" height="138" rx="18" fill="#e2464b"/><circle cx="240" cy="157" r="46" fill="#fff"/>${cross(240, 157, 27, '#e2464b')}`,

  water: `${backdrop('#e4ecf3')}<rect x="140" y="24" width="200" height="112" rx="6" fill="#2f6f9f"/>
    <path d="M240 40q30 36 30 56a30 30 0 0 1-60 0q0-20 30-56z" fill="#9fdcf2"/>
    <path d="M0 214h480v56H0z" fill="#b9c7d4"/>${person(154, 206, '#e4573d')}${person(240, 206, '#f2b632', '#6b4630', '#c98d63')}${person(326, 206, '#4f9a5f', '#2b2f3a', '#8a5736')}`,

  photographs: `${backdrop('#ece6dc')}${ground('#b98a5f', 46)}
    <g stroke="#3a3f4a" stroke-width="7"><rect x="120" y="46" width="112" height="84" fill="#f9c38f"/><rect x="250" y="36" width="102" height="134" fill="#a9d8ec"/><rect x="138" y="146" width="94" height="62" fill="#bfe0c0"/></g>
    <path d="M124 108q28-14 52 0t52-2v20H124zM254 130q26-18 48 0t46-4v40h-94z" fill="#2f7fa8"/><circle cx="176" cy="82" r="13" fill="#ee6a3a"/>
    <path d="M142 204q40-10 30-28t56-22v50z" fill="#4f9fc4"/><path d="M282 118l20-46 20 46z" fill="#fff"/>`,

  films: `${backdrop('#3a2340', '#6f3f5f')}<path d="M240 196l-96-170h192z" fill="#fff2c0" opacity=".2"/><rect x="134" y="34" width="212" height="112" rx="5" fill="#fff6dc"/>
    <path d="M224 66l48 24-48 24z" fill="#d6363f"/><path d="M0 206h480v64H0z" fill="#241529"/>
    ${[132, 186, 240, 294, 348].map((x, seat) => `<circle cx="${x}" cy="${seat % 2 ? 182 : 188}" r="15" fill="#160c1a"/><rect x="${x - 23}" y="200" width="46" height="50" rx="12" fill="#a32c43"/>`).join('')}`,

  wellbeing: `${backdrop('#d9e8f5', '#f6fafd')}<path d="M0 222q120-16 240 0t240 0v48H0z" fill="#8fc4dc"/>
    <g fill="#f28aa8"><path d="M240 60q44 60 0 142-44-82 0-142z"/><path d="M168 92q64 28 72 110-74-24-72-110zM312 92q-64 28-72 110 74-24 72-110z" opacity=".8"/>
      <path d="M122 150q74-10 118 52-80 20-118-52zM358 150q-74-10-118 52 80 20 118-52z" opacity=".6"/></g>`,

  sport: `${backdrop('#ffd98a', '#fff3d3')}${ground('#d9653f', 60)}<path d="M0 232h480" stroke="#fff" stroke-width="5"/>
    <path d="M138 118q26 18 50-6l62 52q26 16 72 18 26 4 24 30H138q-14-46 0-94z" fill="#2f7fbf"/>
    <path d="M134 206h214v10q0 12-12 12H146q-12 0-12-12z" fill="#fff"/><path d="M206 130l-18 16M224 146l-18 16M242 160l-18 16" stroke="#fff" stroke-width="7" stroke-linecap="round"/>`,

  gym: `${backdrop('#d6d9ea', '#f0f1f8')}${ground('#6f7896', 56)}
    <path d="M160 150h160" stroke="#39414d" stroke-width="14"/><g fill="#e4573d"><rect x="150" y="84" width="30" height="132" rx="9"/><rect x="300" y="84" width="30" height="132" rx="9"/></g>
    <g fill="#39414d"><rect x="124" y="106" width="22" height="88" rx="8"/><rect x="334" y="106" width="22" height="88" rx="8"/></g>`,

  rooftop: `${backdrop('#8fd0ee', '#e8f6f4')}${sun(320, 56)}
    <path d="M0 190v-50h50v-30h60v40h50v-24h44v40h70v-54h56v44h60v-30h90v64z" fill="#a9c6d6"/>${ground('#d5b48c', 84)}
    ${tree(150, 196, 1.1)}${tree(336, 196, 0.9, '#6fae4f')}
    <rect x="116" y="186" width="70" height="34" rx="4" fill="#a5603d"/><rect x="304" y="186" width="64" height="34" rx="4" fill="#a5603d"/>
    <path d="M200 126q44-44 88 0z" fill="#e4573d"/><path d="M244 108v112" stroke="#6b4630" stroke-width="5"/><path d="M208 182h72M224 184l-8 38M264 184l8 38" stroke="#fff" stroke-width="8"/>`,
}
