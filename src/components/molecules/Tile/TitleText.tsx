import styles from './Tile.module.css'

/** One or two words of up to three letters, such as articles, with a word that follows them. */
const SHORT_WORDS = /((?<!\S)(?:\p{L}{1,3} ){1,2}\S{4,12}(?!\S))/u

/** A title whose lines don't end with "The" or "A". */
export const TitleText = ({ children }: { children: string }) =>
  children.split(SHORT_WORDS).map((part, index) =>
    // The matches are at the odd places.
    index % 2 === 1 ? (
      <span key={index} className={styles.together}>
        {part}
      </span>
    ) : (
      part
    ),
  )
