import { backdrop, ground, tree, windows } from './parts.ts'

/** The home page shows the middle half of their height: a sun above it would be cut. */
export const BUILDINGS = {
  'riverside campus': `${backdrop('#7fc4e8', '#e6f4f4')}<path d="M286 72a15 15 0 0 1 6-29 24 24 0 0 1 46-4 17 17 0 0 1 14 33zM136 60a10 10 0 0 1 4-20 17 17 0 0 1 32-2 12 12 0 0 1 8 22z" fill="#fff" opacity=".85"/>
    <path d="M0 176q60-40 130-14t150-12 200 4v60H0z" fill="#9cc79a"/>
    <path d="M118 86h92v118h-92z" fill="#f7f3ea"/><path d="M210 116h94v88h-94z" fill="#d7754f"/><path d="M304 98h66v106h-66z" fill="#5f8fa6"/>
    ${windows([128, 96], [4, 6], [12, 11], '#6fa9c4')}${windows([220, 128], [5, 4], [10, 11])}${windows([314, 108], [3, 5], [11, 11], '#cfe8f2')}
    ${tree(84, 208, 0.8)}${tree(398, 208, 0.9)}${tree(36, 210, 0.6, '#6fae4f')}${tree(446, 210, 0.6, '#6fae4f')}${ground('#3f8fb5', 64)}
    <path d="M0 206h480v8H0z" fill="#e6d5b8"/><path d="M130 232h70M250 246h90M30 250h60M390 232h60" stroke="#9fd3ea" stroke-width="5" stroke-linecap="round"/>`,

  observatory: `${backdrop('#6d6fb3', '#f7bfa3')}<circle cx="150" cy="104" r="20" fill="#fff2cf"/>
    <path d="M0 270V190h56v-30h44v40h60v-24h150v-14h50v36h54v-28h66v100z" fill="#574f8c"/>
    <path d="M204 86h72v184h-72z" fill="#ece6f2"/><path d="M252 86h24v184h-24z" fill="#cfc5de"/>${windows([212, 98], [4, 9], [6.5, 10.5], '#7f78b8')}
    <path d="M194 78h92v12h-92z" fill="#46407a"/><path d="M200 78a40 40 0 0 1 80 0z" fill="#4f9fae"/><path d="M248 40l34-20 7 12-30 20z" fill="#ece6f2"/>
    ${ground('#3d3768', 26)}`,

  'mill yard': `${backdrop('#f4c58f', '#fdeed9')}${ground('#a58d74', 50)}
    <path d="M316 40h26l6 190h-38z" fill="#8a3f30"/><path d="M312 36h34v12h-34z" fill="#6b2f24"/><path d="M330 28q10-20 34-12t30-8" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" opacity=".7"/>
    <path d="M116 116l36-32 36 32 36-32 36 32 36-32 36 32v112H116z" fill="#b5553f"/><path d="M116 116l36-32 36 32M188 116l36-32 36 32M260 116l36-32 36 32" fill="none" stroke="#6b2f24" stroke-width="8"/>
    ${windows([130, 130], [7, 2], [16, 20])}<path d="M204 228v-26a20 20 0 0 1 40 0v26z" fill="#4b2a22"/>${tree(70, 232, 0.9)}${tree(410, 232, 1)}`,

  'harbour court': `${backdrop('#9fd3e6', '#f3f3e4')}
    <g transform="translate(0 -6)"><path d="M112 200V100l32-34 32 34v100z" fill="#e4573d"/><path d="M176 200V84h14V70h14V56h20v14h14v14h14v116z" fill="#f2c25a"/><path d="M252 200V108l28-32 28 32v92z" fill="#f7f3ea"/><path d="M308 200V92h12V76h38v16h12v108z" fill="#4f8f9f"/>
    <path d="M30 200V120l36-30 46 30v80zM370 200v-76l34-32 34 32v76z" fill="#b98a6a"/>
    ${windows([126, 112], [2, 4], [13, 13])}${windows([190, 98], [3, 4], [11, 14], '#6b5a3a')}${windows([264, 116], [2, 4], [12, 12], '#7f9fb0')}${windows([322, 104], [2, 4], [14, 13])}</g>
    ${ground('#2f6f8f', 72)}<path d="M0 194h480v8H0z" fill="#c9b08a"/>
    <path d="M204 228h96l-16 22h-62z" fill="#fff"/><path d="M250 134v92M254 140l44 76h-44z" fill="#fff" stroke="#fff" stroke-width="4"/><path d="M244 150v66h-34z" fill="#e4573d"/>`,

  alpine: `${backdrop('#8fbfe6', '#eaf4fa')}<path d="M-20 230L110 70l70 84 66-116 90 128 50-56 120 120z" fill="#7f9ab5"/>
    <path d="M246 38l-38 66 22-8 16 14 18-14 26 6zM110 70l-36 44 22-4 16 12 16-14 14 0z" fill="#fff"/>${ground('#7fae78', 62)}
    <path d="M130 150h220v76H130z" fill="#f7f3ea"/><path d="M122 140h236v13H122z" fill="#4a5a6c"/>${windows([144, 166], [7, 2], [17, 15], '#4f9fc4')}
    ${[60, 92, 388, 424].map(x => `<path d="M${x} 150l24 46h-14l18 34h-56l18-34h-14z" fill="#3f7f5f"/>`).join('')}`,

  'dock street': `${backdrop('#c6d0d8', '#f3ece0')}${ground('#5f7f8f', 54)}
    <path d="M322 222V50M350 222V50M322 50l28 44M350 50l-28 44M322 94l28 44M350 94l-28 44M322 138l28 44M350 138l-28 44" stroke="#e0a021" stroke-width="6"/>
    <path d="M150 44h220v12H150z" fill="#e0a021"/><path d="M184 56v40" stroke="#39414d" stroke-width="4"/><path d="M160 96h50v26h-50z" fill="#e4573d"/>
    <path d="M116 222v-66l96-24 96 24v66z" fill="#7a5548"/><path d="M108 158l104-28 104 28" fill="none" stroke="#4b342c" stroke-width="9"/>${windows([132, 168], [6, 1], [17, 20])}
    <g fill="#3f7fb5"><path d="M30 192h66v30H30zM396 192h62v30h-62z"/></g><path d="M40 162h50v30H40z" fill="#4f9a5f"/>`,
}
