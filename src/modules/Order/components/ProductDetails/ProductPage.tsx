/*
 * Shows one product with its illustration, name, price and description, or a message that nothing
 * was found. The product and the menu's existence come separately, because a product may be known
 * although its menu isn't there.
 */
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { CONTENT_HEADING } from '@/components/molecules/ContentTitle/ContentTitle'
import { InfoMessage } from '@/components/molecules/InfoMessage/InfoMessage'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import { getProductIllustration } from '../../helpers/getProductIllustration'
import { useOrderTranslation } from '../../hooks/useOrderTranslation'
import { usePrice } from '../../hooks/usePrice'
import type { MenuItem } from '../../types/menuSelector.types'
import styles from './ProductPage.module.css'

interface ProductPageProps {
  /**
   * Undefined if none of the loaded menus contains it.
   */
  product: MenuItem | undefined
  /** False if the menu in the link doesn't exist on that day. Then only the illustration is shown. */
  isOnMenu: boolean
}

export function ProductPage({ product, isOnMenu }: ProductPageProps) {
  const label = useOrderTranslation('ProductDetails')
  // Called even without a product, as hooks have to run in the same order on every render.
  const price = usePrice(product?.priceWithTax)
  // Decides on everything but the illustration and the tab's title, which use `product` itself and
  // so stay even if the menu is missing.
  const shownProduct = isOnMenu ? product : undefined
  // `headingId` is set only together with the heading that carries this id, so it never names an
  // element that isn't rendered.
  return (
    <ContentDetailsPage
      title={label('Ref: Page title')}
      tabTitle={product?.name}
      headingId={shownProduct && CONTENT_HEADING}
      header={{
        imageNode: <div className={styles.drawing}>{getProductIllustration(product?.genericCategory)}</div>,
        children: shownProduct && (
          <div className={styles.heading}>
            <Title id={CONTENT_HEADING} tag={TitleTag.H2} size={TitleSize.HEADLINES}>
              {shownProduct.name}
            </Title>
            <Title size={TitleSize.HEADLINEXS}>{price}</Title>
          </div>
        ),
      }}
    >
      {shownProduct ? (
        shownProduct.description && <p className={styles.description}>{shownProduct.description}</p>
      ) : (
        <InfoMessage title={label('Your selection did not return any result.')} />
      )}
    </ContentDetailsPage>
  )
}
