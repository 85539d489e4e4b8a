import { LineArt } from '../LineArt'

/** Without `paint`, CSS has to set the colour. */
export const QrCodeShape = ({ paint }: { paint?: string }) => (
  <LineArt weight={1.5} paint={paint} dot={[17.25, 14.25]}>
    <rect x={3} y={3} width={18} height={18} rx={2} />
    <rect x={6.5} y={6.5} width={3.5} height={3.5} rx={0.5} />
    <rect x={14} y={6.5} width={3.5} height={3.5} rx={0.5} />
    <rect x={6.5} y={14} width={3.5} height={3.5} rx={0.5} />
    <path d="M14 14v3.5h3.5" />
  </LineArt>
)
