/** The place of the page where alerts are drawn. Open modals leave it within reach. */
export const AlertPortal = ({ id = 'alert-portal' }: { id?: string }) => (
  <div id={id} data-react-aria-top-layer />
)
