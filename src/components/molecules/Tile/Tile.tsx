/*
 * Assembles a tile from its picture, corner, details, actions and children, and makes the whole of
 * it respond to presses. One press handler is derived from the address or onClick and serves the
 * mouse directly, while clickOnActivationKey handles the keys. Parts with controls of their own
 * are wrapped in ownControls, so that their events don't count as a press on the tile.
 */
import { type MouseEvent, useId } from 'react'
import { readAddress } from '@/components/atoms/Link/readAddress'
import { Loader } from '@/components/atoms/Loader/Loader'
import { classNames } from '@/helpers/classNames'
import { clickOnActivationKey, ownControls } from './activation'
import { leadOn } from './leadOn'
import styles from './Tile.module.css'
import { TileActions } from './TileActions'
import { TileChildren } from './TileChildren'
import { TileCorner } from './TileCorner'
import { TileDetails } from './TileDetails'
import { TitleLink } from './TitleLink'
import { TileVariant, type TileProps } from './types'
import { useDelayedFocus } from './useDelayedFocus'

/** An item of a list, with an image, texts, tags and actions. */
export function Tile({
  title,
  to,
  onOpen,
  oneLineTile = false,
  variant = TileVariant.STANDARD,
  description,
  oneLineDescription = false,
  belowTitle,
  belowDescription,
  childText,
  strikethroughChildText,
  image,
  cornerContent,
  onCornerClick,
  preventBubblingForCorner = false,
  isHighlight = false,
  customContent,
  chips = [],
  stickers = [],
  tags = [],
  actions = [],
  actionsCollapseAfter,
  actionsWithLabel = false,
  popoverPosition,
  moreActionText,
  onClick,
  className,
  'data-testid': testId = 'tile',
  children,
  fullChildrenHeight = false,
  dark = false,
  isLoading = false,
  focusOnRender = false,
  ...attributes
}: TileProps) {
  const tile = useDelayedFocus<HTMLDivElement>(focusOnRender)
  // Links the heading in the details to the aria-labelledby of the tile, so both must receive the
  // same id.
  const titleId = useId()
  const address = to && readAddress(to)
  // With an address every press goes through leadOn, which gets both callbacks. Without one,
  // onClick is the handler itself; if that is missing too, the tile doesn't look clickable, though
  // it can still take the focus.
  const press = address
    ? (event: MouseEvent<HTMLElement>) => leadOn(event, address, { onOpen, onClick })
    : onClick
  // Also decides whether isLoading shows at all, because the loader stands in the place of the
  // actions.
  const hasActions = actions.length > 0
  // Counts everything that may hold something to press or focus. An address belongs here because
  // it turns the title into a link.
  const hasOwnControls = hasActions || Boolean(address || children || belowDescription || cornerContent)
  // Assistive technology treats the content of a button as plain text, so controls inside it would
  // be lost. A tile with just a title and onClick is a button; one more action makes it a group,
  // named by its title.
  const role = press && !hasOwnControls ? 'button' : 'group'

  // The remaining attributes come after role and tabIndex, which they can replace, but before the
  // class, the test id and the handlers, which therefore hold.
  return (
    <div className={classNames(styles.container, dark && styles.dark)}>
      {/* oxlint-disable-next-line jsx-a11y/no-static-element-interactions -- its role depends on what it holds */}
      <div
        ref={tile}
        role={role}
        aria-labelledby={title && role === 'group' ? titleId : undefined}
        tabIndex={0}
        {...attributes}
        className={classNames(
          styles.tile,
          styles[variant],
          Boolean(image) && styles.withImage,
          Boolean(children) && styles.withChildren,
          hasActions && actionsWithLabel && styles.labelledActions,
          Boolean(press) && styles.clickable,
          isHighlight && styles.highlight,
          className,
        )}
        data-testid={testId}
        onClick={press}
        onKeyDown={clickOnActivationKey}
      >
        {image && (
          // The alternative text of an item's picture repeats the title.
          <div aria-hidden className={styles.image}>
            {image}
          </div>
        )}
        {cornerContent && (
          <TileCorner onClick={onCornerClick} isApart={preventBubblingForCorner} data-testid={testId}>
            {cornerContent}
          </TileCorner>
        )}
        <TileDetails
          title={
            address ? (
              <TitleLink to={address} onOpen={onOpen}>
                {title}
              </TitleLink>
            ) : (
              title
            )
          }
          titleId={titleId}
          isTitleOneLine={oneLineTile}
          belowTitle={belowTitle}
          description={description}
          isTextOneLine={oneLineDescription}
          belowDescription={belowDescription}
          customContent={customContent}
          chips={chips}
          stickers={stickers}
          tags={tags}
        />
        {hasActions && (
          <div
            className={classNames(styles.actions, actionsWithLabel && styles.labelled)}
            data-testid={`${testId}-actions`}
            {...ownControls}
          >
            {isLoading ? (
              <Loader data-testid={testId} />
            ) : (
              <TileActions
                actions={actions}
                actionsCollapseAfter={actionsCollapseAfter}
                isLabelled={actionsWithLabel}
                popoverPosition={popoverPosition}
                moreActionText={moreActionText}
                data-testid={`${testId}-actions`}
              />
            )}
          </div>
        )}
        {children && (
          <TileChildren
            text={childText}
            formerText={strikethroughChildText}
            isFullHeight={fullChildrenHeight}
            data-testid={testId}
          >
            {children}
          </TileChildren>
        )}
      </div>
    </div>
  )
}
