/** The portal that alerts are rendered in. The attribute keeps it accessible while a modal is open. */
export const AlertPortal = ({ id = 'alert-portal' }: { id?: string }) => (
  <div id={id} data-react-aria-top-layer />
)
