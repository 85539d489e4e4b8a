import type { ReactNode } from 'react'
import { partId } from '@/helpers/partId'
import styles from './ModalLayouts.module.css'

interface ModalLayoutProps {
  children?: ReactNode
  image?: ReactNode
}

/** The image stays visible beside the scrolling content, or above it on small screens. */
export const ColumnLayout = ({ children, image }: ModalLayoutProps) => (
  <div className={styles.columns}>
    <div className={styles.text}>{children}</div>
    {image && <div className={styles.sideImage}>{image}</div>}
  </div>
)

/** The image is above the content, at any screen size. */
export const RowLayout = ({
  children,
  image,
  'data-testid': testId,
}: ModalLayoutProps & { 'data-testid'?: string }) => (
  <div className={styles.rows} data-testid={partId(testId, 'wrapper')}>
    {image && (
      <div className={styles.topImage} data-testid={partId(testId, 'image-row')}>
        {image}
      </div>
    )}
    <div data-testid={partId(testId, 'children')}>{children}</div>
  </div>
)
