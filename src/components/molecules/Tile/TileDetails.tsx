/*
 * Arranges the texts and marks of a tile in two blocks. The heading holds custom content, chips,
 * stickers, the title and the text below it; the body holds the description, tags and further
 * content, and is left out when it would be empty.
 */
import type { ReactNode } from 'react'
import { classNames } from '@/helpers/classNames'
import styles from './Tile.module.css'
import { TileTagChip } from './TileTagChip'
import { TagType, type TileTag } from './types'

interface TileDetailsProps {
  title: ReactNode
  /**
   * Set on the heading element, which exists only if there is a title.
   */
  titleId: string
  isTitleOneLine: boolean
  belowTitle: ReactNode
  description: ReactNode
  isTextOneLine: boolean
  belowDescription: ReactNode
  customContent: ReactNode
  /**
   * Of chips and stickers only name, icon and colour are passed on, whereas a tag is passed whole,
   * with any element it has. Names are keys, so each list needs distinct ones.
   */
  chips: TileTag[]
  stickers: TileTag[]
  tags: TileTag[]
}

export function TileDetails(props: TileDetailsProps) {
  const { title, belowTitle, description, belowDescription, customContent, chips, stickers, tags } = props
  // Shared by the text below the title and the description, so isTextOneLine shortens both or
  // neither.
  const textClasses = classNames(styles.text, props.isTextOneLine && styles.oneLine)
  // Tags don't count here, because they have their own row of marks in the body.
  const hasMarks = chips.length > 0 || stickers.length > 0

  return (
    <div className={styles.details}>
      <div className={styles.heading}>
        {(customContent || hasMarks) && (
          <div className={styles.marks}>
            {customContent && <div className={styles.customContent}>{customContent}</div>}
            {chips.map(({ name, icon, color }) => (
              <TileTagChip key={name} name={name} icon={icon} color={color} variant={TagType.CHIP} />
            ))}
            {stickers.map(({ name, icon, color }) => (
              <TileTagChip key={name} name={name} icon={icon} color={color} />
            ))}
          </div>
        )}
        {title && (
          <h2 id={props.titleId} className={classNames(styles.title, props.isTitleOneLine && styles.oneLine)}>
            {title}
          </h2>
        )}
        {belowTitle && <div className={textClasses}>{belowTitle}</div>}
      </div>
      {(description || tags.length > 0 || belowDescription) && (
        <div className={styles.body}>
          {description && <div className={textClasses}>{description}</div>}
          {tags.length > 0 && (
            <div className={styles.marks}>
              {tags.map(tag => (
                <TileTagChip key={tag.name} {...tag} />
              ))}
            </div>
          )}
          {belowDescription}
        </div>
      )}
    </div>
  )
}
