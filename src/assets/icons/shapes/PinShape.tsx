import { LineArt } from '../LineArt'

/** Without `paint`, CSS has to set the colour. */
export const PinShape = ({ paint }: { paint?: string }) => (
  <LineArt weight={1.5} paint={paint} dot={[12, 21.75]}>
    <path d="M12 18.75c-3.5-2.9-6.75-6-6.75-9.75a6.75 6.75 0 0 1 13.5 0c0 3.75-3.25 6.85-6.75 9.75z" />
    <circle cx={12} cy={9} r={2.25} />
  </LineArt>
)
