/** The content of a notice that says what happened, and below it what to do. */
export const TwoLines = ({ title, text }: { title: string; text: string }) => (
  <div>
    <p className="bodySBold">{title}</p>
    <p className="bodySDefault">{text}</p>
  </div>
)
